import { StyleSheet } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { Press } from '../Press'
import { Sign } from '../Sign'
import { Text } from '../Text'
import { FieldBox } from './FieldBox'
import { useFieldAccess } from './fieldContext'

const signs = {
  down: { size: 18, strip: 2.6, color: Colors.Coral },
  calendar: { size: 22, strip: 2, color: Colors.Black },
  clock: { size: 22, strip: 2, color: Colors.Black },
} as const

interface DropDownButtonProps {
  /** What is chosen. */
  title?: string
  /** Shown while nothing is. */
  placeHolder?: string
  /** What opens: a list, a calendar or a clock. */
  sign?: keyof typeof signs
  disable?: boolean
  /** Whether the picker that it opens is open. */
  isOpen?: boolean
  onPress: () => void
}

/** A field that is filled in by choosing. */
export function DropDownButton({
  title,
  placeHolder,
  sign = 'down',
  disable = false,
  isOpen = false,
  onPress,
}: DropDownButtonProps) {
  const access = useFieldAccess()
  const look = signs[sign]
  return (
    <Press
      role="combobox"
      {...access}
      aria-label={access['aria-label'] ?? placeHolder}
      // In a browser the words within are the value.
      accessibilityValue={{ text: title }}
      // While its picker is open, that covers it.
      aria-expanded={false}
      disabled={disable}
      onPress={onPress}
    >
      <FieldBox isReadOnly={disable} isError={access['aria-invalid']} isFocused={isOpen}>
        <Text look="entry" numberOfLines={2} color={title ? undefined : Colors.Nobel} style={styles.words}>
          {title || placeHolder}
        </Text>
        <Sign name={sign} {...look} color={disable ? Colors.GrayLine : look.color} />
      </FieldBox>
    </Press>
  )
}

const styles = StyleSheet.create({
  words: { flex: 1, paddingVertical: Sizes.Light },
})
