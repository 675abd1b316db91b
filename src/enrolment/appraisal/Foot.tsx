/*
 * Stacks its children with even gaps and pads them below by the phone's bottom inset plus a medium
 * size, which keeps buttons off the screen's edge.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { usePhoneEdges } from '@/components'
import { Sizes } from '@/theme'

/** The way on, below what scrolls. */
export function Foot({ children }: { children: ReactNode }) {
  const { bottom } = usePhoneEdges()
  return <View style={[styles.foot, { paddingBottom: bottom + Sizes.Medium }]}>{children}</View>
}

const styles = StyleSheet.create({
  foot: { gap: Sizes.Regular, paddingTop: Sizes.Regular, paddingHorizontal: Sizes.Medium },
})
