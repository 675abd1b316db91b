import { useState } from 'react'

import { TextField, type FieldBinding } from '@/components'
import { PHONE_NUMBER_REGEX, phoneNumberLength } from '@/core/phone'
import { I18n, type TextKey } from '@/i18n'

function faultOf(phone: string): TextKey | undefined {
  if (!phone) return 'phoneNumberIsRequired'
  return PHONE_NUMBER_REGEX.test(phone) ? undefined : 'phoneNumberIsInvalid'
}

interface PhoneEntryOptions {
  initial?: string
  /** Finds no fault with a number before it has once been as long as a whole one. */
  isPatient?: boolean
}

/** The entry of a mobile number: its digits, and what is wrong with them. */
export function usePhoneEntry({ initial = '', isPatient = false }: PhoneEntryOptions = {}) {
  const [phone, setPhone] = useState(initial)
  const [isJudged, setJudged] = useState(false)
  const [refusal, setRefusal] = useState<TextKey>()
  const fault = refusal ?? faultOf(phone)

  function onChange(next: string) {
    setPhone(next)
    setRefusal(undefined)
    if (!isPatient || next.length === phoneNumberLength(next)) setJudged(true)
  }

  return {
    phone,
    isRight: !fault,
    /** Says what the backend has against the number, until it is changed. */
    refuse(reason: TextKey) {
      setRefusal(reason)
      setJudged(true)
    },
    field: { value: phone, onChange, error: isJudged && fault ? I18n[fault] : undefined },
  }
}

interface PhoneFieldProps extends FieldBinding<string> {
  hint?: string
  autoFocus?: boolean
}

export const PhoneField = ({ hint = I18n.phoneNumberHolder, ...field }: PhoneFieldProps) => (
  <TextField label={I18n.phoneNumber} kind="phone" returnKeyType="done" isOptional hint={hint} {...field} />
)
