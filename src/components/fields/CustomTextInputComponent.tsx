import { useRef, useState, type ComponentRef, type ReactNode } from 'react'
import { Platform, StyleSheet, TextInput, type TextInputProps, type TextStyle, type View } from 'react-native'

import { I18n } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { CrossDisc } from '../Disc'
import { Press } from '../Press'
import { Text } from '../Text'
import { bareInput } from './bareInput'
import type { FieldBinding } from './binding'
import { FieldBox } from './FieldBox'
import { useFieldAccess } from './fieldContext'
import { kindOf, type TextKindName } from './textKinds'
import { useCaret } from './useCaret'

type PassedOn = 'autoFocus' | 'maxLength' | 'onSubmitEditing' | 'returnKeyType' | 'style'

export interface TextInputOptions extends Pick<TextInputProps, PassedOn> {
  kind?: TextKindName
  /** Shown while the input is empty. */
  hint?: string
  /** Called with the final text when the input is left. */
  onEndEditing?: (text: string) => void
  isHiddenClearButtonMode?: boolean
  /** Stands before the text. */
  start?: ReactNode
  /** Follows the text, such as a currency. */
  unit?: string
}

type CustomTextInputProps = TextInputOptions &
  Pick<FieldBinding<string>, 'value' | 'onChange' | 'isReadOnly'> & {
    /** What was typed isn't taken over. */
    onRefuse?: () => void
  }

/** The text input without a frame. It is named after the frame that it stands in. */
export function CustomTextInputComponent({
  kind = 'text',
  value,
  onChange,
  onRefuse,
  isReadOnly = false,
  hint,
  onEndEditing,
  isHiddenClearButtonMode = false,
  start,
  unit,
  maxLength,
  style,
  ...props
}: CustomTextInputProps) {
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  const clear = useRef<ComponentRef<typeof View>>(null)
  const [isFocused, setFocused] = useState(false)
  const access = useFieldAccess()
  const { keep, show, refusal: _, ...keyboard } = kindOf(kind)
  const keepCaret = useCaret(input)

  function change(text: string) {
    const kept = keep ? keep(text) : text
    if (kept === undefined) return onRefuse?.()
    if (show) keepCaret()
    onChange(kept)
  }

  return (
    <FieldBox isReadOnly={isReadOnly} isError={access['aria-invalid']} isFocused={isFocused}>
      {start}
      <TextInput
        ref={input}
        {...keyboard}
        // What can only be read is read whole, in as many lines as it takes.
        multiline={isReadOnly || keyboard.multiline}
        {...access}
        aria-label={access['aria-label'] ?? hint}
        value={show ? show(value) : value}
        onChangeText={change}
        placeholder={hint}
        placeholderTextColor={Colors.Nobel}
        editable={!isReadOnly}
        // A browser selects a moment after the focus, when the first letter may be there already.
        selectTextOnFocus={!isReadOnly && !!value}
        onFocus={() => setFocused(true)}
        onBlur={({ nativeEvent }) => {
          // In a browser the button that clears the text takes the focus before it is pressed.
          const next = 'relatedTarget' in nativeEvent && nativeEvent.relatedTarget
          if (next && next === clear.current) return
          setFocused(false)
          onEndEditing?.(value)
        }}
        allowFontScaling={false}
        {...(!keyboard.multiline && !props.returnKeyType && returnKey())}
        {...props}
        maxLength={maxLength || keyboard.maxLength}
        style={[bareInput, keyboard.multiline ? styles.letter : isReadOnly && styles.whole, style]}
      />
      {unit && <Text look="note">{unit}</Text>}
      {isFocused && value && !isReadOnly && !isHiddenClearButtonMode && !keyboard.multiline ? (
        <Press
          ref={clear}
          name={I18n.clear}
          tabIndex={-1}
          onBlur={() => setFocused(false)}
          onPress={() => {
            onChange('')
            input.current?.focus()
          }}
        >
          <CrossDisc size={18} color={Colors.Silver} />
        </Press>
      ) : null}
    </FieldBox>
  )
}

const returnKey = (): TextInputProps =>
  Platform.OS === 'android' ? { returnKeyType: 'next', returnKeyLabel: I18n.next } : { returnKeyType: 'done' }

const styles = StyleSheet.create({
  whole: {
    alignSelf: 'center',
    paddingVertical: Sizes.Light,
    textAlignVertical: 'center',
    // A browser gives an input the height of its text only when told to.
    ...(Platform.OS === 'web' && ({ fieldSizing: 'content', resize: 'none' } as TextStyle)),
  },
  letter: { height: fit(110), paddingVertical: Sizes.RegularNext, textAlignVertical: 'top' },
})
