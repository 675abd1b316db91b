import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button, CustomTextInputComponent, InputWrapper, Link, ResendLink, Text } from '@/components'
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

  return (
    <View style={styles.block}>
      {step === 'code' ? (
        // After a wrong code the next one can be typed at once.
        <CodeEntry key={verification.wrongCodes} {...verification} />
      ) : (
        <AddressEntry {...verification} />
      )}
      <Ways {...verification} />
    </View>
  )
}

function AddressEntry({ step, address, setAddress, requestCode }: Verification) {
  const isVerified = step === 'verified'
  const isWhole = EMAIL_REGEX.test(address)
  return (
    <InputWrapper
      label={I18n.email}
      isOptional
      error={address && !isWhole && !isVerified ? I18n.invalidEmail : undefined}
    >
      <View style={styles.row}>
        <View style={styles.entry}>
          <CustomTextInputComponent
            kind="email"
            hint={I18n.exampleEmail}
            value={address}
            onChange={setAddress}
            isReadOnly={isVerified}
          />
        </View>
        {!isVerified && (
          <Button look="square" title={I18n.verify} disabled={!isWhole} onPress={requestCode} />
        )}
      </View>
    </InputWrapper>
  )
}

function CodeEntry({ code, setCode, wrongCodes, triesLeft, secondsLocked, submitCode }: Verification) {
  const tries = bold(fill(I18n.otpAttempRemainCount, { '{1}': triesLeft }).trim())
  const wrongText = `${I18n.wrongVerifyCodeYouHave.trim()} ${tries}${I18n.passwordAttempRemainFinal}`
  const error = secondsLocked ? I18n.youHaveExceededTheMaximumNumberOfFailedAttemptsEmail : wrongText
  return (
    <InputWrapper label={I18n.enterVerificationCode} isOptional error={wrongCodes ? error : undefined}>
      <View style={styles.row}>
        <View style={styles.entry}>
          <CustomTextInputComponent
            kind="oneTimeCode"
            hint="OTP"
            value={code}
            onChange={setCode}
            isReadOnly={secondsLocked > 0}
            autoFocus
          />
        </View>
        <Button
          look="square"
          title={secondsLocked ? fmtSecToTime(secondsLocked) : I18n.submit}
          disabled={!code}
          onPress={submitCode}
        />
      </View>
    </InputWrapper>
  )
}

/** What happens with the address, and the ways on. */
function Ways({ step, wrongCodes, secondsLocked, secondsToResend, requestCode, startOver }: Verification) {
  if (step === 'address') return <Text look="note">{I18n.weWillSendTheEPolicyToYouViaThisEmail}</Text>
  if (step === 'verified') {
    const { useAnotherEmail: another } = I18n
    return (
      <>
        <Text look="note" greenToast>
          {I18n.emailVerifySuccessful}
        </Text>
        <Link isSmall title={another} onPress={startOver} />
      </>
    )
  }
  return (
    <>
      {!wrongCodes && <Text look="note">{I18n.verificationCodeSentToYourEmail}</Text>}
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

const styles = StyleSheet.create({
  block: { gap: Sizes.Regular },
  row: { flexDirection: 'row', gap: Sizes.Regular },
  entry: { flex: 1 },
  resend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Sizes.Light },
})
