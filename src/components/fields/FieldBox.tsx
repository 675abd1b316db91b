/*
 * Frames the contents of a field in a row and shows its state by background, border and ring.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

interface FieldBoxProps {
  isReadOnly?: boolean
  isError?: boolean
  isFocused?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The box that everything filled in stands in. Of its looks the first that applies is drawn. */
export function FieldBox({ isReadOnly, isError, isFocused, style, children }: FieldBoxProps) {
  // A focused field with an error gets the red look. The caller's style comes last and can
  // override the look, but is dropped while read-only.
  const look = isReadOnly ? looks.readOnly : isError ? looks.error : isFocused && looks.focused
  return <View style={[styles.box, look, !isReadOnly && style]}>{children}</View>
}

/**
 * Without blur the ring is solid and fit(3) wide; with blur the spread is 0 and only the soft glow
 * remains.
 */
const ring = (colour: string, blur = 0): ViewStyle => ({
  boxShadow: `0 0 ${blur}px ${blur ? 0 : fit(3)}px ${colour}`,
})

const looks = StyleSheet.create({
  readOnly: { backgroundColor: Colors.Concrete },
  error: { borderColor: Colors.Red, ...ring(Colors.Red, fit(3)) },
  focused: { borderColor: Colors.TanHide, ...ring(Colors.Derby) },
})

/**
 * A least height, not a fixed one, lets the box grow with several lines.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: Sizes.Wide,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
    paddingHorizontal: Sizes.RegularNext,
    borderWidth: 1,
    borderColor: Colors.Silver,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
  },
})
