import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Press } from '@/components'
import { CardHead } from '@/components/cards'
import { Sizes } from '@/theme'

interface MemberRowProps {
  /** Their number, or a picture that says who they are or how far they are. */
  start: ReactNode
  title: string
  note?: string
  end?: ReactNode
  /** Further lines below. */
  children?: ReactNode
  /** One of several that can be ticked. */
  isTicked?: boolean
  disabled?: boolean
  onPress?: () => void
}

/** Somebody who is insured, in a list. */
export function MemberRow({ isTicked, disabled, onPress, ...words }: MemberRowProps) {
  if (!onPress) {
    return (
      <View style={styles.row}>
        <CardHead {...words} />
      </View>
    )
  }
  return (
    <Press
      role={isTicked === undefined ? 'button' : 'checkbox'}
      aria-checked={isTicked}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, disabled && styles.off]}
    >
      <CardHead {...words} />
    </Press>
  )
}

const styles = StyleSheet.create({
  row: { paddingVertical: Sizes.RegularNext },
  off: { opacity: 0.4 },
})
