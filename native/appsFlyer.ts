import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withProjectBuildGradle,
} from 'expo/config-plugins'

const tag = 'appsflyer'

/** The library brings backup rules of its own. Ours keep the user's secrets out of backups, and have to win. */
const withOurBackupRules: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules'
    return manifest
  })

/** The kit sets a field of a class that its build no longer generates by itself. */
const withBuildConfig: ConfigPlugin = (app) =>
  withProjectBuildGradle(app, (gradle) => {
    const generated = CodeGenerator.mergeContents({
      tag,
      src: gradle.modResults.contents,
      newSrc: `subprojects { library ->
  if (library.name == 'react-native-appsflyer') {
    library.plugins.withId('com.android.library') { library.android.buildFeatures.buildConfig = true }
  }
}`,
      anchor: 'apply plugin: "com.facebook.react.rootproject"',
      offset: 1,
      comment: '//',
    })
    gradle.modResults.contents = generated.contents
    return gradle
  })

/** Only release builds are shrunk, and would lose classes that the library finds by name. */
const withAllClasses: ConfigPlugin = (app) =>
  withDangerousMod(app, [
    'android',
    (project) => {
      const path = join(project.modRequest.platformProjectRoot, 'app/proguard-rules.pro')
      const kept = CodeGenerator.mergeContents({
        tag,
        src: readFileSync(path, 'utf8'),
        newSrc: '-keep class com.appsflyer.** { *; }',
        anchor: 'Add any project specific keep options here',
        offset: 1,
        comment: '#',
      })
      writeFileSync(path, kept.contents)
      return project
    },
  ])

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
const withLinkMethods: ConfigPlugin = (app) =>
  withAppDelegate(app, (delegate) => {
    const extended = CodeGenerator.mergeContents({
      tag,
      src: delegate.modResults.contents,
      newSrc: linkMethods,
      anchor: /return super.*didFinishLaunchingWithOptions/,
      // Behind the end of that method.
      offset: 2,
      comment: '//',
    })
    delegate.modResults.contents = extended.contents
    return delegate
  })

/** What the kit's own plugin leaves out. Stands behind it in the list, and so writes before it. */
const withAppsFlyer: ConfigPlugin = (app) =>
  withLinkMethods(withAllClasses(withBuildConfig(withOurBackupRules(app))))
export default withAppsFlyer
