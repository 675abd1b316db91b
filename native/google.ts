import {
  CodeGenerator,
  type ConfigPlugin,
  withAppDelegate,
  withPodfile,
  withPodfileProperties,
} from 'expo/config-plugins'

/** Google's libraries come as pods, like all others, and want to be frameworks. */
const withPods: ConfigPlugin = (app) =>
  withPodfile(
    withPodfileProperties(app, (properties) => {
      properties.modResults['ios.useFrameworks'] = 'static'
      return properties
    }),
    (podfile) => {
      const chosen = CodeGenerator.mergeContents({
        tag: 'google-pods',
        src: podfile.modResults.contents,
        newSrc: '$RNFirebaseDisableSPM = true',
        anchor: 'prepare_react_native_project!',
        offset: 1,
        comment: '#',
      })
      podfile.modResults.contents = chosen.contents
      return podfile
    },
  )

const lines = [
  { tag: 'google-import', newSrc: 'import FirebaseCore', anchor: /^import React$/ },
  {
    tag: 'google-start',
    newSrc: '    FirebaseApp.configure()',
    anchor: 'let delegate = ReactNativeDelegate',
  },
]

/** The kit's own plugin finds no place to start the service on an iPhone, and wants Android's file for it, too. */
const withGoogleOnIPhone: ConfigPlugin = (app) =>
  withAppDelegate(withPods(app), (delegate) => {
    for (const line of lines) {
      const src = delegate.modResults.contents
      const extended = CodeGenerator.mergeContents({ ...line, src, offset: 0, comment: '//' })
      delegate.modResults.contents = extended.contents
    }
    return delegate
  })
export default withGoogleOnIPhone
