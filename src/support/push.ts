import { AppState } from 'react-native'

import { PUSH_NOTIFICATION_CHANNEL_DEFAULT } from '@/core/constants'
import { getSession, onSessionEnd, onSignIn } from '@/core/session'
import { settings } from '@/core/settings'
import { engagement } from '@/platform/engagement'
import { push, type PushData } from '@/platform/push'
import { succeeds } from '@/platform/succeeds'

import { fetchParkedMessages, parkMessage, receiveMessage } from './inbox/inbox'
import { screens } from './routes'

const LATER = 2000

const channel = { id: PUSH_NOTIFICATION_CHANNEL_DEFAULT, name: 'CleverTap Tavaro Global Channel' }

/** Everybody gets what is sent to all, guests too. */
async function join() {
  await push.subscribeToTopic('all')
  engagement.registerPush(await push.getToken())
}

/** A user who has signed out gets no more messages on this phone. Its token stays if the next one is there already. */
async function forgetUser() {
  if (getSession() !== 'guest') return
  await push.dropToken()
  await join()
}

/** A message may have started the app, of which nothing else runs then. */
export async function takeInBackground(data: PushData) {
  engagement.configure({ account: settings.CLEVERTAP_ACCOUNT_ID, address: settings.ENGAGEMENT_URL })
  engagement.showPush(data)
  await parkMessage(data)
}

function take(data: PushData) {
  engagement.showPush(data)
  receiveMessage(data)
}

/** Takes in the messages, as long as the app runs; answers how to stop. */
export function followPush() {
  fetchParkedMessages()
  void push.createChannel(channel)
  void join()
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') fetchParkedMessages()
  })
  const stops = [
    () => subscription.remove(),
    push.onMessage(take),
    push.onOpened(receiveMessage),
    engagement.onPushOpened(receiveMessage),
    // The badge invites to it; what its first opening costs is paid once nobody waits for the home screen any more.
    onSignIn(() => void setTimeout(() => void succeeds(screens.Notification()), LATER)),
    onSessionEnd((end) => {
      if (end === 'clear') setTimeout(() => void forgetUser())
    }),
  ]
  return () => stops.forEach((stop) => stop())
}
