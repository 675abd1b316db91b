import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent'

import type { Unsubscribe } from '../listeners'

/** Android shows the user each message that brings a code, and hands it over when the user allows it. */
export const subscribeToSmsCode = (listener: (message: string) => void): Unsubscribe =>
  startSmsHandling((event) => {
    if (event?.sms) listener(event.sms)
  })
