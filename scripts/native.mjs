// Writes the native projects, with made-up keys for every partner and without any, and tells which line is missing
// that a build needs:
//   npx node scripts/native.mjs
import { spawnSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join, relative } from 'node:path'
import { fileURLToPath } from 'node:url'

const root = join(dirname(fileURLToPath(import.meta.url)), '..')

const manifest = 'android/app/src/main/AndroidManifest.xml'
const delegate = 'ios/Tavaro24/AppDelegate.swift'

/**
 * Pairs of a file, relative to the root, and a text that has to occur in it exactly once. They are
 * checked after the runs with keys and again after the run without, so a line that depends on a
 * key doesn't belong here.
 */
const always = [
  [manifest, 'ACTIVITY_RECOGNITION" tools:node="remove"'],
  [manifest, 'ACCESS_ADSERVICES_AD_ID" tools:node="remove"'],
  [manifest, 'gms.permission.AD_ID" tools:node="remove"'],
  [manifest, 'android.permission.FOREGROUND_SERVICE_MICROPHONE"'],
  [manifest, 'android.permission.BLUETOOTH_CONNECT"'],
  [manifest, 'RNBackgroundActionsTask" android:foregroundServiceType="microphone"'],
  [manifest, 'com.google.mlkit.vision.DEPENDENCIES" android:value="ocr"'],
  [manifest, 'android:name=".icon.plain" android:targetActivity=".MainActivity" android:enabled="true"'],
  [manifest, 'android:name=".icon.tet" android:targetActivity=".MainActivity" android:enabled="false"'],
  ['native/launcher-icon/android/build.gradle', "namespace 'vn.tavaro24.launchericon'"],
  ['android/app/proguard-rules.pro', '-keep class io.legere.pdfiumandroid.** { *; }'],
  [manifest, 'com.oney.WebRTCModule.MediaProjectionService" tools:node="remove"'],
  ['ios/Tavaro24/Info.plist', '<key>NSMotionUsageDescription</key>'],
  ['android/build.gradle', "ext.facebookSdkVersion = '18.3.0'"],
  ['ios/Tavaro24/Images.xcassets/tet.appiconset/Contents.json', '"icon-tet.png"'],
]
/**
 * Checked only while the folders hold what the made-up keys brought. The last run blanks the keys,
 * and these lines aren't asked for then.
 */
const withPartners = [
  [manifest, 'tools:replace="android:fullBackupContent,android:dataExtractionRules"'],
  [manifest, 'CLEVERTAP_NOTIFICATION_ICON'],
  [manifest, 'expo.modules.updates.CODE_SIGNING_CERTIFICATE'],
  ['android/build.gradle', 'library.android.buildFeatures.buildConfig = true'],
  ['android/app/proguard-rules.pro', '-keep class com.appsflyer.** { *; }'],
  ['android/app/proguard-rules.pro', '-keep class com.android.installreferrer.** { *; }'],
  ['ios/Podfile', '$RNFirebaseDisableSPM = true'],
  ['ios/Podfile', '$RNFirebaseAnalyticsWithoutAdIdSupport = true'],
  ['ios/Podfile', '$RNAppsFlyerStrictMode=true'],
  ['ios/Podfile.properties.json', '"ios.useFrameworks": "static"'],
  ['ios/Podfile.properties.json', '"ios.forceStaticLinking": "[\\"react-native-appsflyer\\"]"'],
  [delegate, 'import FirebaseCore'],
  [delegate, 'FirebaseApp.configure()'],
  [delegate, 'AppsFlyerAttribution.shared().handleOpen(url, options: options)'],
  [delegate, 'AppsFlyerAttribution.shared().continue(userActivity, restorationHandler: nil)'],
]
/**
 * Quotes, commas and order all count, since check compares character for character. Both files in
 * withoutPartners have to hold this very list.
 */
const leftOut =
  "['react-native-fbsdk-next', 'expo-tracking-transparency', '@clevertap/clevertap-expo-plugin']"
const withoutPartners = [
  ['android/settings.gradle', `expoAutolinking.exclude = ${leftOut}`],
  ['ios/Podfile', `use_expo_modules!(exclude: ${leftOut})`],
]

/**
 * The keys are spread last, so an empty string among them also hides a value that the caller's own
 * environment has set. The output of prebuild is caught, and shown only as part of the error.
 */
function write(keys, ...options) {
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...keys }
  const expo = join(root, 'node_modules/.bin/expo')
  const { status, stdout, stderr } = spawnSync(expo, ['prebuild', '--no-install', ...options], {
    cwd: root,
    env,
    encoding: 'utf8',
  })
  if (status) throw new Error(`The native projects can't be written:\n${stdout}${stderr}`)
}

let isComplete = true
/**
 * A miss only clears isComplete and the loop goes on, so one run names all lines that are missing
 * or doubled. The exit code follows at the very end.
 */
function check(lines) {
  for (const [file, line] of lines) {
    // Splitting at a text that occurs n times gives n + 1 pieces. A line written twice leaves
    // three pieces and counts 2, which is reported just as 0 is.
    const count = readFileSync(join(root, file), 'utf8').split(line).length - 1
    if (count === 1) continue
    isComplete = false
    console.error(`${file} holds ${count} times, and not once: ${line}`)
  }
}

/** The store takes no icon that could be seen through, as its header tells. */
function checkIcon(file) {
  // A PNG starts with 8 bytes of signature, 4 of length, 4 of type, 4 of width, 4 of height and 1
  // of bit depth. That makes 25, so the colour type is the byte at index 25. A value other than 2
  // is reported.
  const COLOUR_TYPE = 25
  const OPAQUE = 2
  if (readFileSync(join(root, file))[COLOUR_TYPE] === OPAQUE) return
  isComplete = false
  console.error(`${file} has an alpha channel`)
}

const work = mkdtempSync(join(tmpdir(), 'native-'))
function madeUp(name, text) {
  const path = join(work, name)
  writeFileSync(path, text)
  return path
}
/**
 * The names are used twice: the last run sets each of them to an empty string, so a key added here
 * is blanked there as well. The certificate's path is made relative to the root, which is also the
 * folder that expo runs in.
 */
const keys = {
  GOOGLE_SERVICES_JSON: madeUp('google-services.json', '{}'),
  GOOGLE_SERVICE_INFO_PLIST: madeUp('GoogleService-Info.plist', '<plist version="1.0"><dict/></plist>'),
  IOS_CLIENT_ID: '1-a.apps.googleusercontent.com',
  FACEBOOK_APP_ID: '1',
  FACEBOOK_CLIENT_TOKEN: 'token',
  CLEVERTAP_ACCOUNT_ID: 'ACCOUNT',
  CLEVERTAP_TOKEN: 'token',
  APPSFLYER_DEV_KEY: 'key',
  UPDATE_URL: 'https://updates.invalid',
  UPDATE_CERTIFICATE: relative(root, madeUp('certificate.pem', 'certificate')),
}

write(keys, '--clean')
// Whoever writes them again into the same folders finds each line once, too.
write(keys, '--no-clean')
// Has to stand before the next write, which makes the folders anew without the partners' lines. It
// looks at the result of two runs, so a line that is added again on every run counts 2 here.
check([...always, ...withPartners])
checkIcon('ios/Tavaro24/Images.xcassets/tet.appiconset/icon-tet.png')
// What stays behind holds no made-up keys.
write(Object.fromEntries(Object.keys(keys).map((name) => [name, ''])), '--clean')
check([...always, ...withoutPartners])
rmSync(work, { recursive: true })
if (!isComplete) process.exit(1)
console.log('The native projects hold what their builds need.')
