import { useEffect, useEffectEvent } from 'react'

import { I18n } from '@/i18n'
import { subscribeToSmsCode } from '@/platform/smsCode'

import { TextField, type FieldBinding } from '../fields'
import { useCodeEntry, type CodeEntry } from './useCodeEntry'

interface OneTimeCodeFieldProps extends FieldBinding<string>, Pick<CodeEntry, 'onComplete'> {
  hint?: string
  autoFocus?: boolean
}

/** A code sent by message or e-mail. Where the phone lets the app read the message, the code fills itself in. */
export function OneTimeCodeField({
  onComplete,
  hint = I18n.otpCodePlaceHolder,
  ...field
}: OneTimeCodeFieldProps) {
  const enter = useCodeEntry({ ...field, onComplete })

  const readMessage = useEffectEvent((message: string) => {
    const code = /\d{6}/.exec(message)?.[0]
    if (code && !field.isReadOnly) enter(code)
  })
  useEffect(() => subscribeToSmsCode(readMessage), [])

  return <TextField {...field} kind="oneTimeCode" hint={hint} onChange={enter} />
}
