/*
 * Draws a welcome page with one button and clears the flag that asks for it once the page gains
 * focus. The button then leads a signed-in user to the main screen in the register flow, and
 * anyone else to the login.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

import { welcomeDravikUserGIF } from '@/assets/image/sign-in'
import { OfflineSettingService } from '@/backend'
import { NoticePage } from '@/components'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { FlowEnum, getSession } from '@/core/session'
import { I18n, useLanguage } from '@/i18n'

const start = () =>
  getSession() === 'signedIn'
    ? resetNavigation(ScreenEnum.Main, { type: FlowEnum.Register })
    : resetNavigation(ScreenEnum.LogIn)

/** Greets, once, whoever comes from the earlier app with their account and policies. */
export default function WelcomeMovedOver() {
  useLanguage()
  // Without useCallback each render would hand over a new function and run the effect again.
  useFocusEffect(useCallback(() => OfflineSettingService.setShowWelcomeFromDravik(false), []))
  return (
    <NoticePage
      picture={welcomeDravikUserGIF}
      title={I18n.welcomeToTavaro24}
      text={I18n.welcomeToTavaro24Desc}
      answers={[{ title: I18n.getStartedNow, onPress: start }]}
    />
  )
}
