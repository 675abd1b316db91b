/*
 * Stacks a section title, the given rows and, unless the group is the last, a thin line that parts
 * it from the next.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { SectionTitle } from './SectionTitle'

interface MenuGroupProps {
  title: string
  /** No line follows. */
  isLast?: boolean
  children: ReactNode
}

/** Menu rows that belong together, on white paper. */
export const MenuGroup = ({ title, isLast, children }: MenuGroupProps) => (
  <View>
    <SectionTitle isFirst title={title} />
    {children}
    {!isLast && <View style={styles.line} />}
  </View>
)

/**
 * The negative margin draws the line out by Sizes.Medium beyond the rows on both sides.
 */
const styles = StyleSheet.create({
  line: {
    height: 0.5,
    marginTop: Sizes.Regular,
    marginHorizontal: -Sizes.Medium,
    backgroundColor: Colors.Silver,
  },
})
