/*
 * Draws a press target with a picture and a title, side by side, or stacked when `isTile` is set.
 * The tile's styles are laid over the row's, and the caller's `style` comes last and wins over
 * both.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

import { Picture, type PictureHandle } from '../Picture'
import { Press, type PressProps } from '../Press'
import { Text } from '../Text'

interface SocialButtonProps {
  title: string
  imgSource: PictureHandle
  /** Puts the mark above the name. */
  isTile?: boolean
  onPress?: PressProps['onPress']
  style?: StyleProp<ViewStyle>
}

/** Signs in with an account from elsewhere. */
export const SocialButton = ({ title, imgSource, isTile, onPress, style }: SocialButtonProps) => (
  <Press onPress={onPress} style={[styles.button, isTile && styles.tile, style]}>
    <Picture source={imgSource} size={21} />
    <Text look={isTile ? 'tag' : 'label'} center style={styles.words}>
      {title}
    </Text>
  </Press>
)

/**
 * `tile` holds only what differs from `button`. Its `flex: 1` lets tiles beside each other share
 * the width, and `flexShrink` lets a long title wrap.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: Sizes.Wide,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.Regular,
    paddingVertical: fit(10),
    paddingHorizontal: fit(12),
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.SeashellOrangePeach,
  },
  tile: { flex: 1, flexDirection: 'column', gap: fit(6), paddingHorizontal: fit(4) },
  words: { flexShrink: 1 },
})
