import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

const SERVICE = 'com.asterinet.react.bgactions.RNBackgroundActionsTask'

/** Android lets only a service of this type hear the microphone once the user has left the app. */
const withCallService: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== SERVICE)
    const service = {
      'android:name': SERVICE,
      'android:foregroundServiceType': 'microphone',
      // Whoever swipes the app away hangs up.
      'android:stopWithTask': 'true',
    }
    application.service = [...others, { $: service }]
    return manifest
  })
export default withCallService
