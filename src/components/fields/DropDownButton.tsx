import { Colors, Sizes } from '@/theme'
import { StyleSheet } from 'react-native'

import { Press } from '../Press'
import { Sign, type SignName } from '../Sign'
import { Text } from '../Text'
import { FieldBox } from './FieldBox'
import { useFieldAccess } from './fieldContext'

interface DropDownButtonProps {
  /** What is chosen. */
  title?: string
  /** Shown while nothing is. */
  placeHolder?: string
  sign?: SignName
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
  return (
    <Press
      role="combobox"
      {...access}
      name={access['aria-label'] ?? placeHolder}
      aria-valuetext={title}
      aria-expanded={isOpen}
      disabled={disable}
      onPress={onPress}
    >
      <FieldBox isReadOnly={disable} isError={access['aria-invalid']} isFocused={isOpen}>
        <Text look="entry" numberOfLines={2} grayLine={disable} style={styles.words}>
          {title || placeHolder}
        </Text>
        <Sign
          name={sign}
          size={sign === 'down' ? 18 : 22}
          strip={2.6}
          color={disable ? Colors.GrayLine : sign === 'down' ? Colors.Coral : Colors.Black}
        />
      </FieldBox>
    </Press>
  )
}

const styles = StyleSheet.create({
  words: { flex: 1, paddingVertical: Sizes.Thin },
})
