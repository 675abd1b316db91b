import { writeFileSync } from 'node:fs'

import {
  CodeGenerator,
  type ConfigPlugin,
  IOSConfig,
  withDangerousMod,
  withPodfileProperties,
} from 'expo/config-plugins'

/**
 * Google's pods want to be frameworks, and the kit's own plugin finds no place to start the service. It stands before
 * this one, and finds the service started.
 */
const withGoogleOnIPhone: ConfigPlugin = (app) =>
  withDangerousMod(
    withPodfileProperties(app, (properties) => {
      properties.modResults['ios.useFrameworks'] = 'static'
      return properties
    }),
    [
      'ios',
      (project) => {
        const { path, contents } = IOSConfig.Paths.getAppDelegate(project.modRequest.projectRoot)
        const started = CodeGenerator.mergeContents({
          tag: 'google-start',
          src: contents,
          newSrc: '    FirebaseApp.configure()',
          anchor: 'let delegate = ReactNativeDelegate',
          offset: 0,
          comment: '//',
        })
        writeFileSync(path, started.contents)
        return project
      },
    ],
  )
export default withGoogleOnIPhone
