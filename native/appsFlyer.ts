import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withPodfileProperties,
  withProjectBuildGradle,
} from 'expo/config-plugins'

import { withLines } from './lines.ts'

const tag = 'appsflyer'

/** The library brings backup rules of its own. Ours keep the user's secrets out of backups, and have to win. */
const withOurBackupRules: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules'
    return manifest
  })

/** The kit sets a field of a class that its build no longer generates by itself. */
const withBuildConfig = withLines(withProjectBuildGradle, {
  tag,
  text: `subprojects { library ->
  if (library.name == 'react-native-appsflyer') {
    library.plugins.withId('com.android.library') { library.android.buildFeatures.buildConfig = true }
  }
}`,
  anchor: 'apply plugin: "com.facebook.react.rootproject"',
  offset: 1,
})

/**
 * Beside Google's kit all pods become frameworks, but for those that take in React Native's headers. Expo knows them by
 * the name of what they depend on, and this one calls it otherwise.
 */
const withoutFramework: ConfigPlugin = (app) =>
  withPodfileProperties(app, (properties) => {
    properties.modResults['ios.forceStaticLinking'] = JSON.stringify(['react-native-appsflyer'])
    return properties
  })

// Letter by letter as the kit's plugin looks for them.
const linkMethods = `
  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    return super.application(app, open: url, options: options)
  }

  public override func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler)
  }`

/** The kit's plugin has the service hear of opened links, in two methods that the app's delegate has to have. */
const withLinkMethods = withLines(withAppDelegate, {
  tag,
  text: linkMethods,
  anchor: /return super.*didFinishLaunchingWithOptions/,
  // Behind the end of that method.
  offset: 2,
})

/** What the kit's own plugin leaves out. Stands behind it in the list, and so writes before it. */
const withAppsFlyer: ConfigPlugin = (app) =>
  withLinkMethods(withoutFramework(withBuildConfig(withOurBackupRules(app))))
export default withAppsFlyer
