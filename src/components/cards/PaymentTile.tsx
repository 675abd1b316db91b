/*
 * Draws a way to pay as a tile with a logo above its title. A disabled tile loses its shadow and
 * its content fades, while its white ground stays full.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

import { Picture, type PictureHandle } from '../Picture'
import { Press } from '../Press'
import { Text } from '../Text'

interface PaymentTileProps {
  /**
   * Without one the plate still keeps its place, so the title doesn't move.
   */
  picture: PictureHandle | undefined
  title: string
  /** It can't be paid this way now. */
  disabled?: boolean
  onPress: () => void
}

/** One way to pay. Four fit into a row of a close `Flow`. */
export const PaymentTile = ({ picture, title, disabled, onPress }: PaymentTileProps) => (
  <Press disabled={disabled} onPress={onPress} style={[styles.tile, !disabled && Shadows.card]}>
    <View style={[styles.content, disabled && styles.off]}>
      <View style={styles.logo}>
        <Picture source={picture} size={LOGO - 4} />
      </View>
      <Text look="note" onion center>
        {title}
      </Text>
    </View>
  </Press>
)

/**
 * The picture is 4 smaller than its plate, 61 on 65.
 */
const LOGO = 65
/**
 * A row has one gap fewer than tiles. On a screen of 375, with margins of 16 and gaps of 8, a tile
 * would be (375 - 32 - 24) / 4 = 79.75 wide.
 */
const PER_ROW = 4

const styles = StyleSheet.create({
  tile: {
    width: (SCREEN_WIDTH - 2 * Sizes.Medium - (PER_ROW - 1) * Sizes.ExtraLight) / PER_ROW,
    minHeight: fit(123),
    paddingTop: fit(10),
    paddingBottom: fit(8),
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.White,
  },
  content: { alignItems: 'center', gap: fit(6), paddingHorizontal: fit(4) },
  off: { opacity: 0.5 },
  logo: {
    width: fit(LOGO),
    height: fit(LOGO),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.SeashellOrangePeach,
  },
})
