/*
 * Asks before it opens the record of network requests on a shake. The session is read when OK is
 * pressed, so signing in after the subscription still leads to the right screen.
 */
import { Alert } from 'react-native'

import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { getSession } from '@/core/session'
import { settings } from '@/core/settings'
import { I18n } from '@/i18n'
import { subscribeToShake } from '@/platform/shake'

const openLog = () =>
  globalNavigate(getSession() === 'signedIn' ? ScreenEnum.LoggedInNetworkLogger : ScreenEnum.NetworkLogger)

/** Testers reach the record of requests by shaking their phone. */
export function offerRequestLog() {
  // startUp calls every stop it collects, so even here it needs a function.
  if (!settings.IS_SIT && !settings.IS_UAT) return () => {}
  return subscribeToShake(() =>
    Alert.alert(
      I18n.notification,
      'Do you want to start networking debug?',
      [
        { text: I18n.cancel, style: 'cancel' },
        { text: I18n.OK, onPress: openLog },
      ],
      { cancelable: true },
    ),
  )
}
