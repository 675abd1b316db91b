/*
 * Lets the user change the mPIN and switch signing in by face or fingerprint on or off. The
 * sensor's kind is asked of the device and kept here, while the switch shows what the store says.
 * Turning it on starts the offer, whose dialog is drawn at the end of the page; turning it off
 * calls the service directly.
 */
import { useState } from 'react'

import { passwordImg } from '@/assets/image/account'
import { signInUpdateMethodBanner } from '@/assets/image/banner'
import { faceIdImg, touchIdIcon } from '@/assets/image/sign-in'
import { BiometricDialog, BiometricSettingSelector, BiometricSettingService, useBiometricOffer } from '@/auth'
import { Header, MenuRow, PageTitle, Screen, SupportPill, SwitchRow } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { biometrics, type BiometricKind } from '@/platform/biometrics'

import { TableBanner } from '@/components/banners'
import { AccountInfoFlowEnum } from '../flows'

/**
 * The type makes CheckCurrentMPin lead on to a new mPIN rather than to a new phone number.
 */
const changeMPin = () =>
  globalNavigate(ScreenEnum.AccountCheckCurrentMPin, { type: AccountInfoFlowEnum.changeAccountMPin })

/**
 * The offer wants a callback, but on this page there is nowhere to go afterwards.
 */
const stay = () => {}

export default function SignInMethod() {
  useLanguage()
  // Undefined until the sensor has answered, and afterwards too if it reports no kind. The switch
  // is then left out, and the mPIN row counts as the last one.
  const [kind, setKind] = useState<BiometricKind>()
  useEffectOnce(() => void biometrics.getSensor().then((sensor) => setKind(sensor.kind)))
  // Read from the store and not set by the press, so an offer that is given up leaves the value as
  // it was.
  const isOn = useRootSelector(BiometricSettingSelector.approveUseBiometrics)
  const offer = useBiometricOffer(stay)

  return (
    <Screen
      isPaper
      header={<Header end={<SupportPill />} />}
      banner={<TableBanner picture={signInUpdateMethodBanner} />}
    >
      <PageTitle title={I18n.signInMethod} text={I18n.changeMPinAndSignInMethod} />
      <MenuRow icon={passwordImg} title={I18n.changeMPin} onPress={changeMPin} isLast={!kind} />
      {kind && (
        <SwitchRow
          icon={kind === 'face' ? faceIdImg : touchIdIcon}
          title={kind === 'face' ? I18n.faceID : I18n.fingerprint}
          isOn={isOn}
          onChange={(isWanted) =>
            void (isWanted ? offer.start() : BiometricSettingService.turnOffMethodUsingBiometrics())
          }
        />
      )}
      <BiometricDialog {...offer.dialog} />
    </Screen>
  )
}
