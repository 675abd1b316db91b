import type { StyleProp, ViewStyle } from 'react-native'

import { clearIcon } from '@/assets/image/clear'
import { I18n, useLanguage } from '@/i18n'

import { Picture } from '../Picture'
import { Press } from '../Press'

interface RemoveComponentProps {
  /** What is taken away, where there are several. */
  name?: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Empties a box, or takes a word off a list. */
export function RemoveComponent({ name, onPress, style }: RemoveComponentProps) {
  useLanguage()
  return (
    <Press name={name ? `${I18n.delete} ${name}` : I18n.clear} onPress={onPress} style={style}>
      <Picture source={clearIcon} size={20} />
    </Press>
  )
}
