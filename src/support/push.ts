import { AppState } from 'react-native'

import { getSession, onSessionEnd } from '@/core/session'
import { push } from '@/platform/push'

import { fetchParkedMessages, receiveMessage } from './inbox/inbox'

/** Everybody gets what is sent to all, guests too. */
const joinAll = () => push.subscribeToTopic('all')

/** Whoever has left the phone gets no more messages on it. Who takes it over at once is reached by the same name. */
async function forgetUser() {
  if (getSession() !== 'guest') return
  await push.dropToken()
  await joinAll()
}

/** Takes in the messages, as long as the app runs; answers how to stop. */
export function followPush() {
  fetchParkedMessages()
  void joinAll()
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') fetchParkedMessages()
  })
  const stops = [
    () => subscription.remove(),
    push.onMessage(receiveMessage),
    push.onOpened(receiveMessage),
    onSessionEnd((end) => {
      if (end === 'clear') setTimeout(() => void forgetUser())
    }),
  ]
  return () => stops.forEach((stop) => stop())
}
