import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, fit, Shadows, Sizes } from '@/theme'

import { Text } from './Text'

interface NoticeProps {
  /** Stands before the words, 18 wide. */
  icon?: ReactNode
  /** Opens the page, below its header. */
  isFirst?: boolean
  /** Words, with links among them where there are any. */
  children: ReactNode
}

/** Something to know before going on, told within the page. */
export function Notice({ icon, isFirst, children }: NoticeProps) {
  return (
    <View role="note" style={[styles.notice, isFirst && styles.first]}>
      {icon}
      <Text look="body" small tone="link" style={styles.words}>
        {children}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: fit(10),
    paddingVertical: fit(12),
    paddingHorizontal: Sizes.Medium,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.SerenadeLight,
    ...Shadows.card,
  },
  first: { marginTop: Sizes.Medium },
  words: { flex: 1 },
})
