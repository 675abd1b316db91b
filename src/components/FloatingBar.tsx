/*
 * Draws a white bar with rounded upper corners and sets its children in a row. It takes no
 * position of its own, so the caller's layout or `style` has to put it at the foot.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Shadows, Sizes } from '@/theme'

import { useEdges } from './edges'

interface FloatingBarProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Stays at the foot of a list that moves beneath it. */
export function FloatingBar({ style, children }: FloatingBarProps) {
  const { bottom } = useEdges()
  // Keeps clear of the screen's lower edge, but never below the medium room; `style` comes last
  // and can override this.
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom + Sizes.Regular, Sizes.Medium) }, style]}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingTop: Sizes.Medium,
    paddingHorizontal: Sizes.Medium,
    borderTopLeftRadius: Sizes.SemiLarge,
    borderTopRightRadius: Sizes.SemiLarge,
    backgroundColor: Colors.White,
    ...Shadows.bar,
  },
})
