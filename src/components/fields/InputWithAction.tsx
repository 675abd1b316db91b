import { StyleSheet, View } from 'react-native'

import { FontSizes, Sizes } from '@/theme'

import { Button } from '../Button'
import { HtmlText } from '../HtmlText'
import type { FieldBinding } from './binding'
import { CustomTextInputComponent, type TextInputOptions } from './CustomTextInputComponent'
import { InputWrapper } from './InputWrapper'

interface InputWithActionProps extends FieldBinding<string>, TextInputOptions {
  /** What the button beside the input does with the text. */
  action: string
  onAction: () => void
  /** Whether the text can be sent off; without a word on it, any text can. */
  isReady?: boolean
  /** The button finds a text rather than sends one off. */
  isForEmpty?: boolean
  /** Stands below; may hold markup. */
  note?: string
}

/** A code that counts once it is sent off by the button beside it. */
export const InputWithAction = ({
  label,
  error,
  isOptional,
  action,
  onAction,
  isReady = true,
  isForEmpty = false,
  note,
  ...input
}: InputWithActionProps) => (
  <View style={styles.field}>
    <InputWrapper {...{ label, error, isOptional }}>
      <View style={styles.row}>
        <View style={styles.input}>
          <CustomTextInputComponent {...input} style={input.kind === 'code' && !input.value && styles.hint} />
        </View>
        <Button
          look="square"
          title={action}
          disabled={!(isForEmpty || input.value.trim()) || !isReady}
          onPress={onAction}
          style={styles.action}
        />
      </View>
    </InputWrapper>
    {note ? <HtmlText look="note" html={note} /> : null}
  </View>
)

const styles = StyleSheet.create({
  field: { gap: Sizes.ExtraLight },
  row: { flexDirection: 'row', gap: Sizes.Regular },
  input: { flex: 1 },
  // Those of codes are too long for the usual letters beside the button.
  hint: { fontSize: FontSizes.Smaller },
  action: { minHeight: Sizes.Wide, maxWidth: '45%', borderRadius: Sizes.Regular },
})
