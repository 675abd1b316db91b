import { useId } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'

import { Sizes, TOUCH_SIZE } from '@/theme'

import type { FieldBinding } from '../fields'
import { Alert } from '../Alert'
import { HtmlText } from '../HtmlText'
import { PinCode } from './PinCode'
import { useCodeEntry, type CodeEntry } from './useCodeEntry'

interface PinFieldProps extends Omit<FieldBinding<string>, 'isOptional'>, Pick<CodeEntry, 'onComplete'> {
  autoFocus?: boolean
}

/** The six discs of an mPIN. The digits go into an unseen input that lies over them, so that a tap brings the keys. */
export function PinField({ label, error, isReadOnly, autoFocus = true, ...entry }: PinFieldProps) {
  const enter = useCodeEntry(entry)
  const errorId = useId()

  return (
    <View style={styles.field}>
      <View style={styles.row}>
        <PinCode currentIndex={entry.value.length} />
        <TextInput
          aria-label={label}
          {...{ 'aria-invalid': !!error, 'aria-describedby': error ? errorId : undefined }}
          value={entry.value}
          onChangeText={(text) => enter(text.replace(/\D/g, ''))}
          inputMode="numeric"
          autoComplete="off"
          secureTextEntry
          autoFocus={autoFocus}
          editable={!isReadOnly}
          caretHidden
          style={styles.input}
        />
      </View>
      {error ? (
        <Alert id={errorId} message={error}>
          <HtmlText look="error" smallNext center html={error} />
        </Alert>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: Sizes.RegularNext },
  row: { minHeight: TOUCH_SIZE, justifyContent: 'center' },
  // An iPhone gives a touch only to what can be seen, if hardly.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, outlineStyle: 'solid', outlineWidth: 0 },
})
