import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

const SERVICE = 'com.asterinet.react.bgactions.RNBackgroundActionsTask'

/** The kit for calls could share the screen, too. Nobody does, and the store would ask what for. */
const SCREEN_SHARING = 'com.oney.WebRTCModule.MediaProjectionService'

/** Android lets only a service of this type hear the microphone once the user has left the app. */
const withCallService: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    const others = (application.service ?? []).filter(
      ({ $ }) => ![SERVICE, SCREEN_SHARING].includes($['android:name']),
    )
    const service = {
      'android:name': SERVICE,
      'android:foregroundServiceType': 'microphone',
      // Whoever swipes the app away hangs up.
      'android:stopWithTask': 'true',
    }
    const left = { 'android:name': SCREEN_SHARING, 'tools:node': 'remove' }
    application.service = [...others, { $: service }, { $: left }]
    return manifest
  })
export default withCallService
