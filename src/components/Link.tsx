import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Sizes, Tone } from '@/theme'

import { splitArrows } from './arrows'
import { Press } from './Press'
import { Sign, type SignName } from './Sign'
import { Text } from './Text'

interface LinkProps {
  /** An arrow at either end of the words is drawn as a sign. */
  title: string
  /** What is pressed, where the title leaves it open. */
  name?: string
  onPress: () => void
  disabled?: boolean
  isSmall?: boolean
  /** Stands before the words. */
  sign?: SignName
  color?: string
  style?: StyleProp<ViewStyle>
}

/** Words that do something when pressed. */
export function Link({
  title,
  name,
  onPress,
  disabled,
  isSmall,
  sign,
  color = disabled ? Tone.onDisabled : Tone.link,
  style,
}: LinkProps) {
  const { before = sign, words, after } = splitArrows(title)
  return (
    <Press name={name} disabled={disabled} onPress={onPress} style={[styles.link, style]}>
      {before && <Sign name={before} size={isSmall ? 16 : 20} color={color} />}
      <Text look={isSmall ? 'smallLink' : 'link'} color={color}>
        {words}
      </Text>
      {after && <Sign name="on" size={isSmall ? 16 : 20} color={color} />}
    </Press>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight },
})
