const { APPSFLYER_DEV_KEY, GOOGLE_SERVICE_INFO_PLIST } = process.env

/** On these phones a package stays out of the build. */
const without = (...phones) => ({ platforms: Object.fromEntries(phones.map((phone) => [phone, null])) })

const google = ['app', 'messaging', 'analytics', 'crashlytics']

module.exports = {
  dependencies: {
    'react-native-background-actions': without('ios'),
    ...(!APPSFLYER_DEV_KEY && { 'react-native-appsflyer': without('android', 'ios') }),
    ...Object.fromEntries(
      google.map((name) => [
        `@react-native-firebase/${name}`,
        without(
          // On Android the messages come by another package, and only one of them can have them.
          ...(name === 'messaging' ? ['android'] : []),
          // On an iPhone none of it starts without the file that names the project.
          ...(GOOGLE_SERVICE_INFO_PLIST ? [] : ['ios']),
        ),
      ]),
    ),
  },
}
