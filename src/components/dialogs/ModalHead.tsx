import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Shadows, Sizes } from '@/theme'

import { CloseButton } from '../CloseButton'
import { Text } from '../Text'

interface ModalHeadProps {
  title: string
  /** Beside the title, such as what explains it. */
  info?: ReactNode
  /** The way out, where it isn't "Close". */
  closeTitle?: string
  /** In place of the way out. */
  end?: ReactNode
  onClose: () => void
  /** Further lines below. */
  children?: ReactNode
}

/** Heads a `FullScreenModal`. */
export const ModalHead = ({ title, info, closeTitle, end, onClose, children }: ModalHeadProps) => (
  <View style={styles.head}>
    <View style={styles.line}>
      <View style={styles.title}>
        <Text role="heading" look="amount" style={styles.words}>
          {title}
        </Text>
        {info}
      </View>
      {end ?? <CloseButton title={closeTitle} onPress={onClose} />}
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  head: {
    gap: Sizes.RegularNext,
    paddingTop: Sizes.Medium,
    paddingBottom: Sizes.SemiLarge,
    paddingHorizontal: Sizes.Medium,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight },
  words: { flexShrink: 1 },
})
