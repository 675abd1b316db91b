import type { ExpoConfig } from 'expo/config'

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

// The site's own pages stay in the browser; links of campaigns have a host to themselves.
const { ASSOCIATED_DOMAINS_HOST: site, ONELINK_HOST: campaigns } = environment
const appPath = `/${environment.PATH_APP ?? settingDefaults.PATH_APP}`
const linksIntoApp = [
  ...(site
    ? [
        { host: site, path: appPath },
        { host: site, pathPrefix: `${appPath}/` },
      ]
    : []),
  ...(campaigns ? [{ host: campaigns }] : []),
]
const linkedHosts = [site, campaigns].filter(Boolean)

/** What an iPhone says when it asks for a permission, by the name under which it looks the reason up. */
const reasons = {
  en: {
    NSCameraUsageDescription: 'Take photos of your documents and insured property',
    NSPhotoLibraryUsageDescription: 'Choose photos of your documents and insured property',
    NSPhotoLibraryAddUsageDescription: 'Save payment codes and insurance cards as pictures',
    NSFaceIDUsageDescription: 'Sign in to Tavaro24 with Face ID',
    NSMicrophoneUsageDescription: 'Talk to the call centre in the app',
    NSMotionUsageDescription: 'Notice when the phone is shaken',
    NSUserTrackingUsageDescription: 'Sign in to Tavaro24 with your Facebook account',
  },
  vi: {
    NSCameraUsageDescription: 'Chụp ảnh giấy tờ và tài sản được bảo hiểm của bạn',
    NSPhotoLibraryUsageDescription: 'Chọn ảnh giấy tờ và tài sản được bảo hiểm của bạn',
    NSPhotoLibraryAddUsageDescription: 'Lưu mã thanh toán và thẻ bảo hiểm thành ảnh',
    NSFaceIDUsageDescription: 'Đăng nhập Tavaro24 bằng Face ID',
    NSMicrophoneUsageDescription: 'Nói chuyện với tổng đài ngay trong ứng dụng',
    NSMotionUsageDescription: 'Nhận biết khi điện thoại được lắc',
    NSUserTrackingUsageDescription: 'Đăng nhập Tavaro24 bằng tài khoản Facebook của bạn',
  },
}

const name = environment.APP_NAME ?? settingDefaults.APP_NAME
const { IOS_CLIENT_ID, FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN } = environment
const signInPlugins: ExpoConfig['plugins'] = ['expo-apple-authentication', './native/facebook.ts']
if (IOS_CLIENT_ID) {
  const iosUrlScheme = IOS_CLIENT_ID.split('.').toReversed().join('.')
  signInPlugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme }])
}
if (FACEBOOK_APP_ID) {
  const facebook = { appID: FACEBOOK_APP_ID, clientToken: FACEBOOK_CLIENT_TOKEN, displayName: name }
  const userTrackingPermission = reasons.en.NSUserTrackingUsageDescription
  signInPlugins.push(
    ['react-native-fbsdk-next', facebook],
    ['expo-tracking-transparency', { userTrackingPermission }],
  )
}

/** How Android shows messages. */
const notice = { icon: './src/assets/app/notification.png', color: '#FF8050' }

// Each partner's kit wants its own keys or files; a build without them does without the partner.
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST, CLEVERTAP_ACCOUNT_ID, CLEVERTAP_TOKEN } = environment
const partnerPlugins: ExpoConfig['plugins'] = []
if (GOOGLE_SERVICE_INFO_PLIST) partnerPlugins.push('./native/google.ts')
if (GOOGLE_SERVICES_JSON) partnerPlugins.push('@react-native-firebase/crashlytics')
if (CLEVERTAP_ACCOUNT_ID) {
  const options = {
    accountId: CLEVERTAP_ACCOUNT_ID,
    accountToken: CLEVERTAP_TOKEN,
    accountRegion: environment.CLEVERTAP_REGION,
    android: { notificationIcon: notice.icon },
    ios: { mode: environment.ENV === 'production' ? 'production' : 'development' },
  }
  partnerPlugins.push(['@clevertap/clevertap-expo-plugin', options])
}
if (environment.APPSFLYER_DEV_KEY) {
  // It does without the advertising id, which the user allows for signing in only.
  partnerPlugins.push(['react-native-appsflyer', { shouldUseStrictMode: true }], './native/appsFlyer.ts')
}
/** Android libraries that look for their own classes by name. */
const keptClasses = [
  'io.legere.pdfiumandroid',
  ...(environment.APPSFLYER_DEV_KEY ? ['com.appsflyer', 'com.android.installreferrer'] : []),
]
const leftOut = [
  ...(FACEBOOK_APP_ID ? [] : ['react-native-fbsdk-next', 'expo-tracking-transparency']),
  ...(CLEVERTAP_ACCOUNT_ID ? [] : ['@clevertap/clevertap-expo-plugin']),
]

const androidPermissions = {
  // A talk goes on when the user leaves the app, and through a headset without a wire.
  wanted: [
    'RECORD_AUDIO',
    'MODIFY_AUDIO_SETTINGS',
    'FOREGROUND_SERVICE',
    'FOREGROUND_SERVICE_MICROPHONE',
    'BLUETOOTH',
    'BLUETOOTH_CONNECT',
  ],
  // Kits ask for them, and nobody uses them.
  blocked: [
    'SYSTEM_ALERT_WINDOW',
    'ACTIVITY_RECOGNITION',
    'ACCESS_ADSERVICES_AD_ID',
    'com.google.android.gms.permission.AD_ID',
  ],
}

/** Scripts that arrive later run in the same native app, and only when they are signed. */
function updatesFrom(url: string, certificate?: string): ExpoConfig['updates'] {
  if (!certificate) throw new Error('UPDATE_URL needs UPDATE_CERTIFICATE: only signed updates may run')
  const codeSigningMetadata = { keyid: 'main', alg: 'rsa-v1_5-sha256' } as const
  return { url, codeSigningCertificate: certificate, codeSigningMetadata }
}
const { UPDATE_URL, UPDATE_CERTIFICATE } = environment

export default {
  name,
  slug: 'tavaro24',
  version: environment.APP_VERSION_NAME ?? '1.0.138',
  scheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon: './src/assets/app/icon.png',
  extra: { settings },
  ...(UPDATE_URL && {
    runtimeVersion: { policy: 'nativeVersion' },
    updates: updatesFrom(UPDATE_URL, UPDATE_CERTIFICATE),
  }),
  locales: { en: { ios: reasons.en }, vi: { ios: reasons.vi } },
  plugins: [
    ['./native/permissions.ts', androidPermissions.blocked],
    ['./native/languages.ts', Object.keys(reasons)],
    ['expo-font', builtInFonts],
    ['expo-splash-screen', { image: './src/assets/app/splash.png', backgroundColor: '#FFFFFF' }],
    [
      'expo-media-library',
      {
        savePhotosPermission: reasons.en.NSPhotoLibraryAddUsageDescription,
        // Android needs none to save pictures, or to let the user choose some.
        granularPermissions: [],
      },
    ],
    ['expo-notifications', { ...notice, enableBackgroundRemoteNotifications: true }],
    ['expo-secure-store', { faceIDPermission: reasons.en.NSFaceIDUsageDescription }],
    // Shaking is felt without being allowed to, but the package counts steps as well, and its store wants a reason.
    ['expo-sensors', { motionPermission: reasons.en.NSMotionUsageDescription }],
    'expo-system-ui',
    [
      'expo-image-picker',
      {
        cameraPermission: reasons.en.NSCameraUsageDescription,
        photosPermission: reasons.en.NSPhotoLibraryUsageDescription,
        microphonePermission: reasons.en.NSMicrophoneUsageDescription,
      },
    ],
    [
      'expo-audio',
      { microphonePermission: reasons.en.NSMicrophoneUsageDescription, enableBackgroundPlayback: false },
    ],
    ['./native/launcherIcons.ts', { newYear: './src/assets/app/icon-tet.png' }],
    './native/calls.ts',
    './native/textReader.ts',
    ['./native/keptClasses.ts', keptClasses],
    ...signInPlugins,
    ...partnerPlugins,
    ['./native/expoModules.ts', leftOut],
  ],
  ios: {
    bundleIdentifier: identifier,
    buildNumber: environment.APP_VERSION_CODE ?? '138',
    supportsTablet: false,
    googleServicesFile: GOOGLE_SERVICE_INFO_PLIST || undefined,
    ...(linkedHosts.length && { associatedDomains: linkedHosts.map((host) => `applinks:${host}`) }),
    infoPlist: {
      // A talk goes on while the phone is locked.
      UIBackgroundModes: ['audio'],
      CFBundleLocalizations: Object.keys(reasons),
      CFBundleAllowMixedLocalizations: true,
    },
  },
  android: {
    package: identifier,
    adaptiveIcon: { foregroundImage: './src/assets/app/adaptive-icon.png', backgroundColor: '#FF8050' },
    versionCode: Number(environment.APP_VERSION_CODE ?? 138),
    // The file with the keys of Google's push service. Without it no push message arrives.
    googleServicesFile: GOOGLE_SERVICES_JSON || undefined,
    permissions: androidPermissions.wanted,
    intentFilters: linksIntoApp.map((link) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [{ scheme: 'https', ...link }],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  experiments: { chunking: { mode: 'granular' } },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
} satisfies ExpoConfig
