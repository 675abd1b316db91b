import InCallManager from 'react-native-incall-manager'
import { registerGlobals } from 'react-native-webrtc'

// A telephone takes from here what a browser has by itself.
registerGlobals()

export const sound = {
  canBeLoud: true,
  /** A phone plays the other side by itself. */
  play(_connection: unknown) {},
  start: () => InCallManager.start({ media: 'audio' }),
  setLoud: (isLoud: boolean) => InCallManager.setForceSpeakerphoneOn(isLoud),
  stop() {
    InCallManager.setForceSpeakerphoneOn(false)
    InCallManager.stop()
  },
}
