import type { ExpoConfig } from 'expo/config'
import { type ConfigPlugin, withPodfile } from 'expo/config-plugins'

import { settingDefaults } from './src/core/settingDefaults.ts'
import { builtInFonts } from './src/theme/builtInFonts.ts'

const environment: Record<string, string | undefined> = process.env
const settings = Object.fromEntries(
  Object.keys(settingDefaults)
    .filter((name) => environment[name] !== undefined)
    .map((name) => [name, environment[name]]),
)

const scheme = environment.DEEPLINK_SCHEME ?? settingDefaults.DEEPLINK_SCHEME
const identifier = environment.APP_IDENTIFIER ?? 'vn.tavaro24.app'
const associatedHosts = [environment.ASSOCIATED_DOMAINS_HOST, environment.ONELINK_HOST].filter(
  (host): host is string => !!host,
)

const name = environment.APP_NAME ?? settingDefaults.APP_NAME
const { IOS_CLIENT_ID, FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN } = environment
const signInPlugins: ExpoConfig['plugins'] = ['expo-apple-authentication']
if (IOS_CLIENT_ID) {
  const iosUrlScheme = IOS_CLIENT_ID.split('.').toReversed().join('.')
  signInPlugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme }])
}
if (FACEBOOK_APP_ID) {
  const facebook = { appID: FACEBOOK_APP_ID, clientToken: FACEBOOK_CLIENT_TOKEN, displayName: name }
  signInPlugins.push(['react-native-fbsdk-next', facebook])
}

// On an iPhone Facebook's kit starts with the app, and must not without an app id.
const withoutFacebook: ConfigPlugin = (app) =>
  withPodfile(app, (podfile) => {
    const { modResults } = podfile
    modResults.contents = modResults.contents.replace(
      'use_expo_modules!\n',
      "use_expo_modules!(exclude: ['react-native-fbsdk-next'])\n",
    )
    return podfile
  })

const config: ExpoConfig = {
  name,
  slug: 'tavaro24',
  version: environment.APP_VERSION_NAME ?? '1.0.138',
  scheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon: './src/assets/app/icon.png',
  extra: { settings },
  plugins: [
    ['expo-font', builtInFonts],
    ['expo-splash-screen', { image: './src/assets/app/splash.png', backgroundColor: '#FFFFFF' }],
    [
      'expo-media-library',
      {
        savePhotosPermission: 'Save payment codes and insurance cards as pictures',
        // Android needs none to save pictures, or to let the user choose some.
        granularPermissions: [],
      },
    ],
    ['expo-notifications', { enableBackgroundRemoteNotifications: true }],
    ['expo-secure-store', { faceIDPermission: 'Sign in to Tavaro24 with Face ID' }],
    [
      'expo-image-picker',
      {
        cameraPermission: 'Take photos of your documents and insured property',
        photosPermission: 'Choose photos of your documents and insured property',
        microphonePermission: 'Talk to the call centre in the app',
      },
    ],
    ...signInPlugins,
  ],
  ios: {
    bundleIdentifier: identifier,
    buildNumber: environment.APP_VERSION_CODE ?? '138',
    supportsTablet: false,
    associatedDomains: associatedHosts.map((host) => `applinks:${host}`),
  },
  android: {
    package: identifier,
    adaptiveIcon: { foregroundImage: './src/assets/app/adaptive-icon.png', backgroundColor: '#FF8050' },
    versionCode: Number(environment.APP_VERSION_CODE ?? 138),
    // The file with the keys of Google's push service. Without it no push message arrives.
    googleServicesFile: environment.GOOGLE_SERVICES_JSON,
    intentFilters: associatedHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [{ scheme: 'https', host }],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  experiments: { chunking: { mode: 'granular' } },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
}

export default FACEBOOK_APP_ID ? config : withoutFacebook(config)
