/*
 * Draws a button with a title and an arrow that points up when open and down when closed.
 */
import { StyleSheet } from 'react-native'

import { Disc, Press, Sign, Text } from '@/components'
import { Colors, Sizes } from '@/theme'

interface MoreOrLessProps {
  /**
   * Also the name for screen readers, so it is needed even with `isDiscAlone`.
   */
  title: string
  /**
   * Held by the caller. `GroupCard` leaves it false, since its press leads elsewhere.
   */
  isOpen: boolean
  /** Leaves the words to screen readers, where room is short. */
  isDiscAlone?: boolean
  onPress: () => void
}

/** Opens a group or closes it. */
export const MoreOrLess = ({ title, isOpen, isDiscAlone, onPress }: MoreOrLessProps) => (
  <Press name={title} aria-expanded={isOpen} onPress={onPress} style={styles.action}>
    {!isDiscAlone && (
      <Text look="label" right style={styles.title}>
        {title}
      </Text>
    )}
    <Disc color={Colors.Orange}>
      <Sign name={isOpen ? 'up' : 'down'} size={12} strip={3.5} color={Colors.White} />
    </Disc>
  </Press>
)

const styles = StyleSheet.create({
  action: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: Sizes.Light },
  title: { flexShrink: 1 },
})
