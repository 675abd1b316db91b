import { withProjectBuildGradle } from 'expo/config-plugins'

import { withLines } from './lines.ts'

/** The kit takes any newer library. This one has the files that the kit's manifest names. */
const LIBRARY = '18.3.0'

export default withLines(withProjectBuildGradle, {
  tag: 'facebook-library',
  text: `ext.facebookSdkVersion = '${LIBRARY}'`,
  anchor: 'apply plugin: "com.facebook.react.rootproject"',
  offset: 1,
})
