const google = ['app', 'messaging', 'analytics', 'crashlytics']
const hasGoogleOnIPhone = !!process.env.GOOGLE_SERVICE_INFO_PLIST

module.exports = {
  dependencies: Object.fromEntries(
    google.map((name) => [
      `@react-native-firebase/${name}`,
      {
        platforms: {
          // On Android the messages come by another package, and only one of them can have them.
          ...(name === 'messaging' && { android: null }),
          // On an iPhone none of it starts without the file that names the project.
          ...(!hasGoogleOnIPhone && { ios: null }),
        },
      },
    ]),
  ),
}
