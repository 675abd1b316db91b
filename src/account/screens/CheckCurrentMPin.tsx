/*
 * Has the backend check the current mPIN, then opens the screen that the route's type asks for.
 * The result of a wrong try goes into the store rather than into this component: the entry
 * callback writes it, and the render reads it back to show the tries left or to offer recovery.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import { AuthenticationService, checkMPin, MPIN_TRIES, MPinPage, RightMPin, useMPinEntry } from '@/auth'
import { GeneralInformationSelectors } from '@/backend'
import { globalGoBack, globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { AuthenticationSelectors } from '@/core/session'
import { RootStore, useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import { AccountInfoFlowEnum } from '../flows'

/**
 * Milliseconds for which the sign of a right mPIN stays on the screen.
 */
const TO_READ = 500

function recover() {
  const phone = GeneralInformationSelectors.phoneSeletor(RootStore.getState())
  globalNavigate(ScreenEnum.RecoverPassword, { currentPhone: fmtPhoneNumberNot84(phone) })
}

function check(mpin: string) {
  crash.log(CrashlyticsEnum.CustomerDoValidateWithMPin)
  return checkMPin(() => AuthenticationService.validateMPin({ mpin }))
}

/** Only who knows the mPIN changes it, or the number that it belongs to. */
export default function CheckCurrentMPin() {
  useLanguage()
  const { type } = useParams<'AccountCheckCurrentMPin'>()
  const navigation = useNavigation()
  // Holds the tries left after a wrong mPIN, not the wrong tries. 0 means there is nothing to
  // report, and MPIN_TRIES means that none is left.
  const count = useRootSelector(AuthenticationSelectors.countWrongPasswordSelector)
  const [isRight, setRight] = useState(false)

  const { field } = useMPinEntry(async (mpin) => {
    const verdict = await check(mpin)
    // Without a verdict the mPIN was neither right nor wrong, so the stored number stays as it is.
    if (!verdict) return false
    if (!verdict.isMatched) {
      // With 2 tries left, 2 is stored and shown. With 0 left, MPIN_TRIES is stored instead,
      // because 0 already means that nothing is wrong; the render turns it back into 0 and offers
      // recovery.
      AuthenticationService.setCountWrongPassword(verdict.triesLeft || MPIN_TRIES)
      return true
    }
    crash.log(CrashlyticsEnum.CustomerEnterMatchedMPin)
    AuthenticationService.setCountWrongPassword(0)
    if (type === AccountInfoFlowEnum.changeAccountPhoneNumber) {
      setRight(true)
      await new Promise((resolve) => void setTimeout(resolve, TO_READ))
      setRight(false)
      // The user may have gone back during the wait. Without this check they would be pulled on to
      // the next screen all the same.
      if (navigation.isFocused()) globalNavigate(ScreenEnum.AccountUpdateChangePhoneNumber)
    } else globalNavigate(ScreenEnum.AccountUpdateNewMPin)
    return true
  })

  const isLocked = count === MPIN_TRIES
  return (
    <MPinPage
      onBack={globalGoBack}
      label={I18n.enterCurrentMPin}
      text={I18n.enterCurrentMPinToConfirmItsYou}
      field={field}
      triesLeft={isLocked ? 0 : count || undefined}
      // The backend alone decides when nothing more is accepted.
      isOpen
      action={isLocked ? { title: I18n.recoverPassword, onPress: recover } : undefined}
    >
      {isRight && <RightMPin />}
    </MPinPage>
  )
}
