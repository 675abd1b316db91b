import { useId, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Sizes } from '@/theme'

import { Disc } from '../Disc'
import { Text } from '../Text'
import type { FieldBinding } from './binding'
import { ErrorMessageText } from './ErrorMessageText'
import { FieldContext } from './fieldContext'
import { FieldInfo } from './FieldInfo'

export interface FrameOptions {
  /** Numbers the field, counted from 0. */
  index?: number
  /** Explains the field, in a text with markup that the user can open. */
  info?: string
}

interface InputWrapperProps
  extends FrameOptions, Pick<FieldBinding<unknown>, 'label' | 'error' | 'isOptional'> {
  /** Holds several controls, each named by its own hint. */
  isGroup?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * The frame around one form field: its label above it, what is wrong below it. Without either, the field belongs
 * to the frame further out.
 */
export function InputWrapper({
  label,
  error,
  isOptional = false,
  index,
  info,
  isGroup = false,
  style,
  children,
}: InputWrapperProps) {
  const errorId = useId()
  if (!label && !error) return children
  const state = {
    label: isGroup ? undefined : label,
    errorId: error ? errorId : undefined,
    isRequired: !isOptional,
  }
  return (
    <FieldContext value={state}>
      <View {...(isGroup && { role: 'group', 'aria-label': label })} style={[styles.frame, style]}>
        {label ? (
          <View style={styles.title}>
            {index !== undefined && (
              <Disc>
                <Text look="label" white>
                  {index + 1}
                </Text>
              </Disc>
            )}
            <Text look="label" style={styles.label}>
              {label.trim()}
              {!isOptional && <Text tone="danger"> *</Text>}
            </Text>
            {info ? <FieldInfo label={label} info={info} /> : null}
          </View>
        ) : null}
        {children}
        {error ? <ErrorMessageText id={errorId} message={error} /> : null}
      </View>
    </FieldContext>
  )
}

const styles = StyleSheet.create({
  frame: { gap: Sizes.ExtraLight },
  // Above the field, so that a finger finds the small button beside the label.
  title: { zIndex: 1, flexDirection: 'row', alignItems: 'center', gap: Sizes.Light },
  label: { flexShrink: 1 },
})
