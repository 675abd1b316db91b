import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { Button } from '../Button'
import { ResendLink, useCountdown } from '../countdown'
import { CustomTextInputComponent, InputWrapper } from '../fields'
import { Text } from '../Text'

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
      <InputWrapper label="OTP" isOptional>
        <View style={styles.row}>
          <View style={styles.entry}>
            <CustomTextInputComponent hint={I18n.enterOTP} value={code} onChange={setCode} />
          </View>
          <Button look="square" title={I18n.verify} onPress={() => onVerify?.(code)} />
        </View>
        <Text look="note">{I18n.verificationCodeSentToYourPhoneNumber}</Text>
      </InputWrapper>
      <ResendLink secondsLeft={secondsLeft} onPress={resend} />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Sizes.Medium },
  row: { flexDirection: 'row', gap: Sizes.Regular },
  entry: { flex: 1 },
})
