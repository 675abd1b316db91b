import { CodeGenerator, type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins'

/** The kit takes any newer library. This one has the files that the kit's manifest names. */
const LIBRARY = '18.3.0'

const withFacebookLibrary: ConfigPlugin = (app) =>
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
  })
export default withFacebookLibrary
