import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { ResendLink, useCountdown } from '../countdown'
import { InputWithAction } from '../fields'

const WAIT = 90

interface VerifyOTOProps {
  onVerify?: (code: string) => void
  onResend?: () => void
}

/** A code that was just sent: its entry, the press that checks it, and the way to another one. */
export function VerifyOTO({ onVerify, onResend }: VerifyOTOProps) {
  useLanguage()
  const [code, setCode] = useState('')
  const { secondsLeft, restart } = useCountdown(WAIT)

  function resend() {
    void restart()
    onResend?.()
  }

  return (
    <View style={styles.block}>
      <InputWithAction
        label="OTP"
        isOptional
        hint={I18n.enterOTP}
        value={code}
        onChange={setCode}
        action={I18n.verify}
        onAction={() => onVerify?.(code)}
        note={I18n.verificationCodeSentToYourPhoneNumber}
      />
      <ResendLink secondsLeft={secondsLeft} onPress={resend} />
    </View>
  )
}

const styles = StyleSheet.create({ block: { gap: Sizes.Medium } })
