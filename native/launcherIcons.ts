import { copyFileSync } from 'node:fs'
import { basename, join } from 'node:path'

import { withAlternateAppIconsGenerator } from 'expo-alternate-app-icons/plugin/build/ios/withAlternateAppIconsGenerator'
import { withXcodeProjectUpdate } from 'expo-alternate-app-icons/plugin/build/ios/withXcodeProjectUpdate'
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins'

import { FIRST_ICON, NEW_YEAR_ICON } from '../src/platform/launcherIcon/icons.ts'

type Application = AndroidConfig.Manifest.ManifestApplication

const LAUNCHER = 'android.intent.category.LAUNCHER'

const entry = (name: string, icon: string): NonNullable<Application['activity-alias']>[number] => ({
  $: {
    'android:name': `.icon.${name}`,
    'android:targetActivity': '.MainActivity',
    'android:enabled': name === FIRST_ICON ? 'true' : 'false',
    'android:exported': 'true',
    'android:icon': `@mipmap/${icon}`,
  },
  'intent-filter': [
    {
      action: [{ $: { 'android:name': 'android.intent.action.MAIN' } }],
      category: [{ $: { 'android:name': LAUNCHER } }],
    },
  ],
})

/**
 * The main activity always stays enabled, since links lead to it. So the launcher finds the app by an alias for each
 * icon, of which the module beside this file enables one.
 */
const withEntries: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest
    const activity = getMainActivityOrThrow(manifest.modResults)
    activity['intent-filter'] = activity['intent-filter']?.filter(
      ({ category }) => !category?.some(({ $ }) => $['android:name'] === LAUNCHER),
    )
    getMainApplicationOrThrow(manifest.modResults)['activity-alias'] = [
      entry(FIRST_ICON, 'ic_launcher'),
      entry(NEW_YEAR_ICON, 'ic_tet'),
    ]
    return manifest
  })

/** The package writes its icon with an alpha channel, which the store refuses. The picture itself has none. */
const withOpaqueIcon: ConfigPlugin<string> = (app, picture) =>
  withDangerousMod(app, [
    'ios',
    (project) => {
      const { projectRoot, platformProjectRoot, projectName = '' } = project.modRequest
      const icons = join(platformProjectRoot, projectName, `Images.xcassets/${NEW_YEAR_ICON}.appiconset`)
      copyFileSync(join(projectRoot, picture), join(icons, basename(picture)))
      return project
    },
  ])

/** For an iPhone the package writes its icons. Its half for Android would close the app at every switch. */
const withLauncherIcons: ConfigPlugin<{ newYear: string }> = (app, { newYear }) => {
  const icon = { name: NEW_YEAR_ICON, ios: newYear, android: undefined }
  return withEntries(
    withXcodeProjectUpdate(withAlternateAppIconsGenerator(withOpaqueIcon(app, newYear), [icon]), [
      NEW_YEAR_ICON,
    ]),
  )
}
export default withLauncherIcons
