/*
 * Joins the labelled frame to the text input and uses the frame's error line to explain a refused
 * text. The input reports either a kept text or a refusal: a refusal raises a flag here, and the
 * next kept text lowers it before it goes on to the form.
 */
import { useState } from 'react'

import { I18n } from '@/i18n'

import type { FieldBinding } from './binding'
import { CustomTextInputComponent, type TextInputOptions } from './CustomTextInputComponent'
import { InputWrapper, type FrameOptions } from './InputWrapper'
import { kindOf } from './textKinds'

type TextFieldProps = FieldBinding<string> & FrameOptions & TextInputOptions

export function TextField({ label, error, isOptional, index, info, onChange, ...input }: TextFieldProps) {
  const [isRefused, setRefused] = useState(false)
  const { refusal } = kindOf(input.kind ?? 'text')
  // An error from the form goes before a refusal. Kinds without a `refusal` show nothing new, even
  // while the flag is up.
  const wrong = error || (isRefused && refusal ? I18n[refusal] : undefined)
  return (
    <InputWrapper {...{ label, error: wrong, isOptional, index, info }}>
      <CustomTextInputComponent
        {...input}
        onChange={(text) => {
          setRefused(false)
          onChange(text)
        }}
        onRefuse={() => setRefused(true)}
      />
    </InputWrapper>
  )
}
