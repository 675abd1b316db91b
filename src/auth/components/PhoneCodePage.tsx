import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Answer } from '@/backend'
import { Card, OneTimeCodeField, ResendLink, TearLine, Text, useCountdown } from '@/components'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { Sizes } from '@/theme'
import { CrashlyticsEnum } from '@/tracking'

import { ask, showRefusal } from '../steps'
import { SignInPage } from './SignInPage'

const RESEND_WAIT = 90

interface PhoneCodePageProps {
  /** As it was typed. */
  phoneNumber: string
  onBack: () => void
  /** Sends the code as soon as it is whole, and answers whether it was a wrong one. */
  check: (code: string) => Promise<boolean>
  resend: () => Promise<Answer>
}

/** Takes the one-time code that went to a phone. */
export function PhoneCodePage({ phoneNumber, onBack, check, resend }: PhoneCodePageProps) {
  useLanguage()
  const [code, setCode] = useState<string>()
  const [isWrong, setWrong] = useState(false)
  const [isSent, setSent] = useState(true)
  const { secondsLeft, restart } = useCountdown(RESEND_WAIT)

  function change(next: string) {
    setCode(next)
    setWrong(false)
  }

  async function submit(entered: string) {
    if (!(await check(entered))) return
    setWrong(true)
    setCode('')
  }

  async function sendAgain() {
    crash.log(CrashlyticsEnum.CustomerCallResendOTP)
    void restart()
    const answer = await ask(resend)
    const isAccepted = !!answer.data
    setSent(isAccepted)
    crash.log(
      isAccepted
        ? CrashlyticsEnum.CustomerCallResendOTPSuccessful
        : CrashlyticsEnum.CustomerCallResendOTPFailed,
    )
    showRefusal(answer)
  }

  const error = isWrong ? I18n.wrongOtpPleaseTryAgain : code === '' ? I18n.otpIsRequired : undefined
  return (
    <SignInPage
      onBack={onBack}
      title={I18n.otpVerifyTitle}
      text={fill(I18n.otpDesc, { '{1}': bold(phoneNumber) })}
    >
      <Card isForm>
        <OneTimeCodeField
          label={I18n.otpCodeTitle}
          value={code ?? ''}
          onChange={change}
          onComplete={submit}
          error={error}
          isOptional
          autoFocus
        />
        <View>
          <TearLine style={styles.line} />
          <Text look="note" center>
            {isSent && secondsLeft > 0 ? I18n.otpResentDesc : I18n.otpNotReceived}
          </Text>
          <ResendLink secondsLeft={secondsLeft} onPress={sendAgain} />
        </View>
      </Card>
    </SignInPage>
  )
}

const styles = StyleSheet.create({
  line: { marginTop: 0, marginBottom: Sizes.Medium },
})
