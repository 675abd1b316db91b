/*
 * Draws a bar with a title and an arrow that opens or closes something. It keeps no state: the
 * owner holds `isOpen` and turns it over in `onPress`.
 */
import { StyleSheet } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

import { Disc } from '../Disc'
import { Press } from '../Press'
import { Sign } from '../Sign'
import { Text } from '../Text'

interface FootBarProps {
  title: string
  /**
   * Sets the arrow and `aria-expanded` but not the title, so the owner has to change the title
   * along with it.
   */
  isOpen: boolean
  onPress: () => void
}

/** Shows the rest of a card. It stands in the card's `foot`. */
export const FootBar = ({ title, isOpen, onPress }: FootBarProps) => (
  <Press aria-expanded={isOpen} onPress={onPress} style={styles.bar}>
    <Text look="label">{title}</Text>
    <Disc color={Colors.Orange}>
      <Sign name={isOpen ? 'up' : 'down'} size={14} strip={3} color={Colors.White} />
    </Disc>
  </Press>
)

const styles = StyleSheet.create({
  bar: {
    height: fit(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.Light,
    borderTopWidth: 0.5,
    borderTopColor: Colors.Silver,
    backgroundColor: Colors.SeashellOrangePeach,
  },
})
