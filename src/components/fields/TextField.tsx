import type { FieldBinding } from './binding'
import { CustomTextInputComponent, type TextInputOptions } from './CustomTextInputComponent'
import { InputWrapper, type FrameOptions } from './InputWrapper'

type TextFieldProps = FieldBinding<string> & FrameOptions & TextInputOptions

export function TextField({ label, error, isOptional, index, info, ...input }: TextFieldProps) {
  return (
    <InputWrapper {...{ label, error, isOptional, index, info }}>
      <CustomTextInputComponent {...input} />
    </InputWrapper>
  )
}
