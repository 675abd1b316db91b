const { existsSync } = require('node:fs')
const { join } = require('node:path')

// Whoever builds in Android Studio or Xcode has the keys in this file only.
const file = join(__dirname, '.env')
if (existsSync(file)) process.loadEnvFile(file)
const { APPSFLYER_DEV_KEY, CLEVERTAP_ACCOUNT_ID, FACEBOOK_APP_ID, GOOGLE_SERVICE_INFO_PLIST } = process.env

/** On these phones a package stays out of the build. */
const without = (...phones) => ({ platforms: Object.fromEntries(phones.map((phone) => [phone, null])) })
const unless = (key) => (key ? {} : without('android', 'ios'))

const google = ['app', 'messaging', 'analytics', 'crashlytics']

module.exports = {
  dependencies: {
    'react-native-background-actions': without('ios'),
    'react-native-appsflyer': unless(APPSFLYER_DEV_KEY),
    'clevertap-react-native': unless(CLEVERTAP_ACCOUNT_ID),
    'react-native-fbsdk-next': unless(FACEBOOK_APP_ID),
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
