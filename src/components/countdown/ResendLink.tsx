import { StyleSheet } from 'react-native'

import { fill, I18n } from '@/i18n'
import { Colors, Sizes, Tone } from '@/theme'

import { splitArrows } from '../arrows'
import { Press } from '../Press'
import { Sign } from '../Sign'
import { Text } from '../Text'

interface ResendLinkProps {
  /** May say with "{1}" where the seconds stand; otherwise they follow it. */
  title?: string
  secondsLeft: number
  onPress: () => void
}

/** Sends a code again, once the wait for it is over. */
export function ResendLink({ title = I18n.otpResentTime, secondsLeft, onPress }: ResendLinkProps) {
  const isWaiting = secondsLeft > 0
  const color = isWaiting ? Colors.SilverChaliceSimilar : Tone.link
  const { words: plain } = splitArrows(title)
  const pattern = plain.includes('{1}') ? plain : `${plain.trim()} ({1}s)`
  const words = isWaiting ? fill(pattern, { '{1}': secondsLeft }) : pattern.replace(/ \(\{1\}s?\)/, '')
  return (
    <Press disabled={isWaiting} onPress={onPress} style={styles.link}>
      <Text look="link" color={color}>
        {words}
      </Text>
      {!isWaiting && <Sign name="on" size={20} color={color} />}
    </Press>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: Sizes.ExtraLight },
})
