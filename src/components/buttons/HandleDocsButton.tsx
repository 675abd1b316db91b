/*
 * Draws a bordered row that is one press target: a picture, a title with an optional second line,
 * and a sign. Only the words have `flex`, so they take the room left over and keep the sign at the
 * right edge.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

import { Picture, type PictureHandle } from '../Picture'
import { Press } from '../Press'
import { Sign, type SignName } from '../Sign'
import { Text } from '../Text'

interface HandleDocsButtonProps {
  icon: PictureHandle
  title: string
  /**
   * An empty string counts as none, so no blank line is drawn.
   */
  subTitle?: string
  /** What a press does with the paper. */
  sign?: SignName
  /**
   * Runs without arguments; the row wraps it, so the press event doesn't reach it.
   */
  action: () => void
}

/** A paper that opens when pressed. */
export const HandleDocsButton = ({ icon, title, subTitle, sign = 'next', action }: HandleDocsButtonProps) => (
  <Press onPress={() => action()} style={styles.row}>
    <Picture source={icon} size={32} />
    <View style={styles.words}>
      <Text look="name">{title}</Text>
      {subTitle ? <Text look="note">{subTitle}</Text> : null}
    </View>
    <Sign name={sign} size={18} strip={2.4} />
  </Press>
)

const styles = StyleSheet.create({
  row: {
    minHeight: Sizes.LightWide,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fit(12),
    paddingVertical: fit(6),
    paddingHorizontal: fit(16),
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: Colors.Silver,
    backgroundColor: Colors.White,
  },
  words: { flex: 1 },
})
