import { type ConfigPlugin, withAppDelegate, withPodfile, withPodfileProperties } from 'expo/config-plugins'

import { withLines } from './lines.ts'

/** Google's libraries want to be frameworks. */
const withFrameworks: ConfigPlugin = (app) =>
  withPodfileProperties(app, (properties) => {
    properties.modResults['ios.useFrameworks'] = 'static'
    return properties
  })

/** They come as pods, like all others, and without the one that reads the advertising id. */
const withPods = withLines(withPodfile, {
  tag: 'google-pods',
  text: '$RNFirebaseDisableSPM = true\n$RNFirebaseAnalyticsWithoutAdIdSupport = true',
  anchor: 'prepare_react_native_project!',
  offset: 1,
  comment: '#',
})

const withImport = withLines(withAppDelegate, {
  tag: 'google-import',
  text: 'import FirebaseCore',
  anchor: /^import React$/,
  offset: 0,
})

const withStart = withLines(withAppDelegate, {
  tag: 'google-start',
  text: '    FirebaseApp.configure()',
  anchor: 'let delegate = ReactNativeDelegate',
  offset: 0,
})

/** The kit's own plugin finds no place to start the service on an iPhone, and wants Android's file for it, too. */
const withGoogleOnIPhone: ConfigPlugin = (app) => withStart(withImport(withPods(withFrameworks(app))))
export default withGoogleOnIPhone
