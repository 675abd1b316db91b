import { CodeGenerator, type ConfigPlugin, withPodfile, withProjectBuildGradle } from 'expo/config-plugins'

/** The kit takes any newer library. This one has the files that the kit's manifest names. */
const LIBRARY = '18.3.0'

/** Without an app id, the part that starts with the app on an iPhone stays out: it would stop the app. */
const withFacebook: ConfigPlugin<{ hasAppId: boolean }> = (app, { hasAppId }) =>
  withPodfile(
    withProjectBuildGradle(app, (gradle) => {
      const pinned = CodeGenerator.mergeContents({
        tag: 'facebook-library',
        src: gradle.modResults.contents,
        newSrc: `ext.facebookSdkVersion = '${LIBRARY}'`,
        anchor: 'apply plugin: "com.facebook.react.rootproject"',
        offset: 1,
        comment: '//',
      })
      gradle.modResults.contents = pinned.contents
      return gradle
    }),
    (podfile) => {
      const { modResults } = podfile
      const all = 'use_expo_modules!'
      const others = `${all}(exclude: ['react-native-fbsdk-next'])`
      modResults.contents = modResults.contents.replace(others, all)
      if (!hasAppId) modResults.contents = modResults.contents.replace(all, others)
      return podfile
    },
  )
export default withFacebook
