/*
 * Shows the entry of a one-time code and, below it, the wait until another can be sent. A whole
 * code goes to `check`; a fault that comes back is shown over an emptied field, while no answer
 * means that the caller has taken over. Sending again runs beside this and touches neither the
 * code nor its fault.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { ask, showFailure, type Answer } from '@/backend'
import { Card, OneTimeCodeField, ResendLink, TearLine, Text, useCountdown } from '@/components'
import { bold, fill, I18n, useLanguage, type TextKey } from '@/i18n'
import { crash } from '@/platform/crash'
import { Sizes } from '@/theme'
import { CrashlyticsEnum } from '@/tracking'

import type { Success } from '../answers'
import { SignInPage } from './SignInPage'

/**
 * In seconds; counted from the opening of the page and again from each resend.
 */
const RESEND_WAIT = 90

interface PhoneCodePageProps {
  title?: string
  /** As it was typed. */
  phoneNumber: string
  onBack: () => void
  /** Sends the code as soon as it is whole, and answers what is wrong with it. */
  check: (code: string) => Promise<TextKey | undefined>
  /** Without it the code can't be sent again from here. */
  resend?: () => Promise<Answer<Success>>
}

/** Takes the one-time code that went to a phone. */
export function PhoneCodePage({
  title = I18n.otpVerifyTitle,
  phoneNumber,
  onBack,
  check,
  resend,
}: PhoneCodePageProps) {
  useLanguage()
  const [code, setCode] = useState('')
  const [fault, setFault] = useState<TextKey>()
  // Starts as true because a code has gone out before this page opens. Together with the countdown
  // it picks the note: 90 to 1 seconds left tells of the sent code, 0 or a failed resend that none
  // arrived.
  const [isSent, setSent] = useState(true)
  const { secondsLeft, restart } = useCountdown(RESEND_WAIT)

  // Typing clears the last fault; deleting everything puts the "required" one in its place.
  function change(next: string) {
    setCode(next)
    setFault(next ? undefined : 'otpIsRequired')
  }

  async function submit(entered: string) {
    const found = await check(entered)
    if (!found) return
    setFault(found)
    // Emptied directly and not through `change`, which would replace the fault just found with
    // `otpIsRequired`.
    setCode('')
  }

  async function sendAgain(call: () => Promise<Answer<Success>>) {
    crash.log(CrashlyticsEnum.CustomerCallResendOTP)
    // Restarted before the answer is in, so a failed resend has to wait as well.
    void restart()
    const answer = await ask(call)
    // An answer without data counts as a failure, just like an explicit no.
    const isAccepted = !!answer.data?.success
    setSent(isAccepted)
    crash.log(
      isAccepted
        ? CrashlyticsEnum.CustomerCallResendOTPSuccessful
        : CrashlyticsEnum.CustomerCallResendOTPFailed,
    )
    if (!isAccepted) showFailure(answer)
  }

  return (
    <SignInPage onBack={onBack} title={title} text={fill(I18n.otpDesc, { '{1}': bold(phoneNumber) })}>
      <Card isForm>
        <OneTimeCodeField
          label={I18n.otpCodeTitle}
          value={code}
          onChange={change}
          onComplete={submit}
          error={fault && I18n[fault]}
          isOptional
          autoFocus
        />
        <View>
          <TearLine style={styles.line} />
          <Text look="note" center>
            {isSent && secondsLeft > 0 ? I18n.otpResentDesc : I18n.otpNotReceived}
          </Text>
          {resend && <ResendLink secondsLeft={secondsLeft} onPress={() => sendAgain(resend)} />}
        </View>
      </Card>
    </SignInPage>
  )
}

const styles = StyleSheet.create({
  line: { marginBottom: Sizes.Medium },
})
