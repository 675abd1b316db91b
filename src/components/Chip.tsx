import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

import { Picture, type PictureHandle } from './Picture'
import { Press } from './Press'
import { Sign, type SignName } from './Sign'
import { Text } from './Text'

interface ChipProps {
  title: string
  /** What a press does, where the title leaves it open. */
  name?: string
  isSelected?: boolean
  /** What the chip opens stands before the words. */
  sign?: SignName
  /** A picture in the place of a sign. */
  icon?: PictureHandle
  /** What a further press changes stands behind them. */
  endSign?: SignName
  onPress?: () => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** Stands behind the words, such as how many filters are on. */
  children?: ReactNode
}

/** A filter that is on or off, or opens more of them. */
export function Chip({
  title,
  name,
  isSelected,
  sign,
  icon,
  endSign,
  onPress,
  disabled,
  style,
  children,
}: ChipProps) {
  return (
    <Press
      name={name}
      aria-pressed={isSelected}
      onPress={onPress}
      disabled={disabled}
      style={[styles.chip, isSelected && styles.chosen, disabled && styles.off, style]}
    >
      {icon && <Picture source={icon} size={16} />}
      {sign && <Sign name={sign} size={16} color={Colors.Black} />}
      <Text look="entry" small bold={isSelected} dustyGray={disabled} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {children}
      {endSign && <Sign name={endSign} size={16} color={disabled ? Colors.DustyGray : Colors.Black} />}
    </Press>
  )
}

const styles = StyleSheet.create({
  chip: {
    height: fit(32),
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Light,
    paddingHorizontal: fit(10),
    borderWidth: 0.5,
    borderRadius: fit(6),
    borderColor: Colors.DustyGray,
    backgroundColor: Colors.WildSand,
  },
  title: { flexShrink: 1 },
  chosen: { borderColor: Colors.Coral, backgroundColor: Colors.SerenadeNext },
  off: { backgroundColor: Colors.White },
})
