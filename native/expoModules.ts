/*
 * Writes one list of excluded packages into both native projects, the Gradle settings for Android
 * and the Podfile for iOS.
 */
import { type ConfigPlugin, withPodfile, withSettingsGradle } from 'expo/config-plugins'

/**
 * The optional part also matches an exclusion written by an earlier run, which is then replaced
 * and not doubled.
 */
const PODS = /use_expo_modules!(\(exclude: .*\))?/
const LIBRARIES = /(expoAutolinking\.exclude = .*\n)?expoAutolinking\.useExpoModules\(\)/

/** Leaves out packages that would start with the app and lack their keys. `react-native.config.js` knows the others. */
const withoutExpoModules: ConfigPlugin<string[]> = (app, packages) => {
  // Names `a` and `b` become `'a', 'b'`, a form that Groovy and Ruby both read.
  const list = packages.map((name) => `'${name}'`).join(', ')
  return withPodfile(
    withSettingsGradle(app, (settings) => {
      const { modResults } = settings
      modResults.contents = modResults.contents.replace(
        LIBRARIES,
        `expoAutolinking.exclude = [${list}]\nexpoAutolinking.useExpoModules()`,
      )
      return settings
    }),
    (podfile) => {
      const { modResults } = podfile
      modResults.contents = modResults.contents.replace(PODS, `use_expo_modules!(exclude: [${list}])`)
      return podfile
    },
  )
}
export default withoutExpoModules
