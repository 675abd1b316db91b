import { AppState, PermissionsAndroid, Platform } from 'react-native'
import service from 'react-native-background-actions'

import { storage } from '../storage'
import { succeeds } from '../succeeds'
import type { Notice } from './types'

const { BLUETOOTH_CONNECT, RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS

const ASKED = 'headsetAsked'
/** Before Android 12 headsets needn't be allowed. */
const FIRST_TO_ASK = 31

async function begin({ title, text }: Notice, over: Promise<void>) {
  // Android ends an app that begins this without the microphone, or from behind another app.
  const isAllowed = await PermissionsAndroid.check(RECORD_AUDIO)
  if (!isAllowed || AppState.currentState !== 'active') return
  // It ends by itself when its task is over, and never before it has begun: Android would end the app for that, too.
  await service.start(() => over, {
    taskName: 'call',
    taskTitle: title,
    taskDesc: text,
    taskIcon: { name: 'notification_icon', type: 'drawable' },
    foregroundServiceType: ['microphone'],
  })
}

/** Without a service in front, Android silences the microphone and stops the timers of an app that was left. */
export const background = {
  async prepare() {
    if (Number(Platform.Version) < FIRST_TO_ASK || storage.get(ASKED)) return
    storage.set(ASKED, 'true')
    await succeeds(PermissionsAndroid.request(BLUETOOTH_CONNECT))
  },
  hold(notice: Notice) {
    let end = () => {}
    const over = new Promise<void>((resolve) => {
      end = resolve
    })
    void succeeds(begin(notice, over))
    return end
  },
}
