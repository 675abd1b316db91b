/*
 * Draws a small pill that holds a sign and a short text side by side, with no press handling of
 * its own.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, fit, PILL_RADIUS, Sizes } from '@/theme'

import { Sign, type SignName } from './Sign'
import { Text } from './Text'

interface HintProps {
  sign: SignName
  title: string
}

/** Says what a finger can do here. */
export const Hint = ({ sign, title }: HintProps) => (
  <View style={styles.hint}>
    <Sign name={sign} size={16} strip={2.4} />
    <Text look="body" small>
      {title}
    </Text>
  </View>
)

/**
 * alignSelf keeps the pill as narrow as its content, where a stretching parent would pull it
 * across the whole width.
 */
const styles = StyleSheet.create({
  hint: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingVertical: fit(5),
    paddingHorizontal: Sizes.Medium,
    borderRadius: PILL_RADIUS,
    backgroundColor: Colors.SeashellPeach,
  },
})
