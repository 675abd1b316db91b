import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { InputWithAction, Link, ResendLink, Text, TextField } from '@/components'
import { EMAIL_REGEX } from '@/core/email'
import { fmtSecToTime } from '@/core/periods'
import { JourneyTypeEnum } from '@/core/session'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { sendEmailVerify, verifyEmailCode } from './emailCodes'
import { useVerification } from './useVerification'

interface EmailVerificationProps {
  /** Verified already. */
  email: string
  /** Told the address once it is verified, and an empty one when the user drops it. */
  setEmail: (email: string) => void
  /** Stands for a newcomer, whose tokens the phone doesn't hold yet. */
  newToken?: string
  /** An address that is typed but not verified holds the form back; none does not. */
  setCanGoNext: (canGoNext: boolean) => void
}

type Verification = ReturnType<typeof useVerification>

/** An e-mail address with the proof that it is the user's own. */
export function EmailVerification({ email, setEmail, newToken, setCanGoNext }: EmailVerificationProps) {
  useLanguage()
  const verification = useVerification({
    initial: email,
    waits: { resend: 'verifyEmail', lock: 'disabelVerifyEmail' },
    send: (address) => sendEmailVerify({ email: address, newToken }),
    check: (address, code) =>
      verifyEmailCode({ email: address, code, journeyType: JourneyTypeEnum.KYC, newToken }),
    onChange: setEmail,
  })
  const { step, address } = verification

  const canGoNext = step === 'verified' || !address
  useEffect(() => setCanGoNext(canGoNext), [canGoNext, setCanGoNext])

  const Step = steps[step]
  return (
    <View style={styles.block}>
      <Step {...verification} />
    </View>
  )
}

const steps = { address: Address, code: Code, verified: Verified }

function Address({ address, setAddress, requestCode }: Verification) {
  const isWhole = EMAIL_REGEX.test(address)
  return (
    <InputWithAction
      kind="email"
      label={I18n.email}
      hint={I18n.exampleEmail}
      value={address}
      onChange={setAddress}
      isOptional
      error={address && !isWhole ? I18n.invalidEmail : undefined}
      action={I18n.verify}
      onAction={requestCode}
      isReady={isWhole}
      note={I18n.weWillSendTheEPolicyToYouViaThisEmail}
    />
  )
}

function Code({
  code,
  setCode,
  wrongCodes,
  triesLeft,
  secondsLocked,
  secondsToResend,
  submitCode,
  requestCode,
  startOver,
}: Verification) {
  const tries = bold(fill(I18n.otpAttempRemainCount, { '{1}': triesLeft }).trim())
  const wrongText = `${I18n.wrongVerifyCodeYouHave.trim()} ${tries}${I18n.passwordAttempRemainFinal}`
  const lockedText = I18n.youHaveExceededTheMaximumNumberOfFailedAttemptsEmail
  return (
    <>
      <InputWithAction
        // After a wrong code the next one can be typed at once.
        key={wrongCodes}
        kind="oneTimeCode"
        label={I18n.enterVerificationCode}
        hint="OTP"
        value={code}
        onChange={setCode}
        isOptional
        isReadOnly={secondsLocked > 0}
        autoFocus
        error={wrongCodes ? (secondsLocked ? lockedText : wrongText) : undefined}
        action={secondsLocked ? fmtSecToTime(secondsLocked) : I18n.submit}
        onAction={submitCode}
        note={wrongCodes ? undefined : I18n.verificationCodeSentToYourEmail}
      />
      {!secondsLocked && (
        <View style={styles.resend}>
          <Text look="note">{I18n.notReceiveEmail}</Text>
          <ResendLink
            title={I18n.resendVerificationCode}
            secondsLeft={secondsToResend}
            onPress={requestCode}
          />
        </View>
      )}
      <Link isSmall title={I18n.iWillDoItLater} onPress={startOver} />
    </>
  )
}

function Verified({ address, setAddress, startOver }: Verification) {
  const { useAnotherEmail: another } = I18n
  return (
    <>
      <TextField
        kind="email"
        label={I18n.email}
        value={address}
        onChange={setAddress}
        isOptional
        isReadOnly
      />
      <Text look="note" greenToast>
        {I18n.emailVerifySuccessful}
      </Text>
      <Link isSmall title={another} onPress={startOver} />
    </>
  )
}

const styles = StyleSheet.create({
  block: { gap: Sizes.Regular },
  resend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Sizes.Light },
})
