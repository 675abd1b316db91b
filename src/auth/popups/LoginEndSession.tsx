/*
 * Lets a known user back in by mPIN or by biometrics, and both ways end in openSession. An entered
 * mPIN goes through signIn, which has it checked and either opens the session or puts the count of
 * tries into the store; a passed biometric check goes to renewSession, which needs a fresh token
 * first. The stored count drives the card: 0 stands for no wrong entry, MPIN_TRIES for locked, and
 * a number between them for the tries left.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { biometricIcon } from '@/assets/image/biometric-icon'
import { logoImg, touchIdIcon } from '@/assets/image/sign-in'
import { ask, GeneralInformationSelectors, isRefusal, OfflineSettingSelector, showRefusal } from '@/backend'
import { CustomsActivityIndicatorComponent, Link, Picture, SocialButton } from '@/components'
import { navigationToRecoverPassword, resetNavigation, ScreenEnum } from '@/core/navigation'
import { AuthenticationSelectors, endSession } from '@/core/session'
import { RootStore, useRootSelector } from '@/core/state'
import { fill, I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { Colors, fit, Shadows, Sizes } from '@/theme'
import { CrashlyticsEnum } from '@/tracking'

import { BiometricDialog, useBiometricSignIn } from '../biometrics'
import { SignInPage } from '../components/SignInPage'
import { checkMPin, HotlineHelp, MPIN_TRIES, MPinCard, useMPinEntry } from '../mPin'
import { reportReturn } from '../reports'
import { AuthenticationService } from '../service'

const { phoneSeletor, userProfileSelector } = GeneralInformationSelectors
/**
 * Reads the store at the moment of the call, so a callback gets the present number and not that of
 * an earlier render. Without a number it gives an empty text.
 */
const phoneOfUser = () => phoneSeletor(RootStore.getState()) ?? ''

const openSession = () => AuthenticationService.updateIsAuthenticated({ isAuthenticated: true })

/** Answers how many tries are left after a wrong mPIN. */
async function signIn(mpin: string) {
  // Undefined comes back in two cases: the mPIN matched, or the check ended without a verdict. In
  // the second case neither the session nor the stored count is touched.
  const mobileNumber = phoneOfUser()
  crash.log(CrashlyticsEnum.CustomerDoValidateWithMPin)
  const verdict = await checkMPin(() => AuthenticationService.validateMPinPhone({ mpin, mobileNumber }))
  if (!verdict?.isMatched) {
    // Among the wrong entries 0 means none, so the lock has a number of its own.
    if (verdict) AuthenticationService.setCountWrongPassword(verdict.triesLeft || MPIN_TRIES)
    return verdict?.triesLeft
  }
  openSession()
  const profile = userProfileSelector(RootStore.getState())
  // The report needs to know who it is about, so it is left out without a profile. The session is
  // open by then either way.
  if (profile) reportReturn(profile)
  return undefined
}

/**
 * Passing the sensor is not enough: the session opens only when the backend has answered with
 * data. Otherwise the user stays here and can still enter the mPIN.
 */
async function renewSession() {
  const answer = await ask(AuthenticationService.refreshToken)
  if (answer.data) openSession()
  // A refusal has ended the session, which was told.
  else if (!isRefusal(answer)) showRefusal(answer)
}

/**
 * The number travels without its leading plus, so "+84912345678" becomes "84912345678".
 */
const recover = () => navigationToRecoverPassword({ currentPhone: phoneOfUser().replace('+', '') })

function forgetUser() {
  resetNavigation(ScreenEnum.LogIn)
  endSession('clear')
}

/**
 * The keys are the kinds that the biometric hook reports. The titles are keys of I18n and not
 * texts, so the words are looked up at each render.
 */
const ways = {
  face: { title: 'useFaceId', icon: biometricIcon },
  fingerprint: { title: 'useTouchId', icon: touchIdIcon },
} as const

/** Brings a known user back in. What lies beneath is still there afterwards. */
export default function LoginEndSessionComponent() {
  useLanguage()
  // The greeting takes the last word: "Nguyễn Văn An" is welcomed as "An". Without a profile the
  // name is empty, and so is what goes into the title.
  const name = useRootSelector(userProfileSelector)?.name ?? ''
  const wrongPassword = useRootSelector(AuthenticationSelectors.countWrongPasswordSelector)
  const isLocked = wrongPassword === MPIN_TRIES
  // The lock may have been lifted since it was seen, so the next start of the app lets the user try.
  const [isOpen, setOpen] = useState(true)
  // The field closes only when this very entry used up the last try. A lock found in the store at
  // the start leaves it open. The callback answers true for a wrong entry and false otherwise.
  const { field } = useMPinEntry(async (mpin) => {
    const triesLeft = await signIn(mpin)
    if (triesLeft === 0) setOpen(false)
    return triesLeft !== undefined
  })
  const isBusy = useRootSelector(OfflineSettingSelector.isShowGlobalLoadingSelector)
  // Neither a locked user nor one whose request is under way is welcome to biometrics.
  const byBiometrics = useBiometricSignIn({ isWelcome: !isLocked && !isBusy, onPassed: renewSession })

  const way = byBiometrics.kind && !isLocked ? ways[byBiometrics.kind] : undefined
  return (
    <>
      <SignInPage
        top={<Picture source={logoImg} size={76} />}
        title={fill(I18n.welcomeBack, { '%s%': name.split(' ').at(-1) ?? '' })}
        text={I18n.enterPasswordToSignIn}
        foot={<HotlineHelp question={I18n.needSupport} />}
      >
        <MPinCard
          field={field}
          isJudging={isBusy}
          label={I18n.enterPasswordToSignIn}
          triesLeft={isLocked ? 0 : wrongPassword || undefined}
          isOpen={isOpen}
          lockedText={I18n.youHaveExceededTheNumberOfAttempts}
          action={{ title: isLocked ? I18n.recoverPassword : I18n.forgotMPin, onPress: recover }}
        />
        {way && (
          <SocialButton
            title={I18n[way.title]}
            imgSource={way.icon}
            onPress={byBiometrics.start}
            style={styles.biometrics}
          />
        )}
        <Link title={I18n.loginWithAnotherAccount} onPress={forgetUser} style={styles.other} />
      </SignInPage>
      {isBusy && <CustomsActivityIndicatorComponent isHiddenActivityIndicator />}
      <BiometricDialog {...byBiometrics.dialog} />
    </>
  )
}

const styles = StyleSheet.create({
  biometrics: { marginTop: Sizes.Medium, backgroundColor: Colors.White, ...Shadows.card },
  other: { alignSelf: 'center', minHeight: fit(44), marginTop: Sizes.Medium },
})
