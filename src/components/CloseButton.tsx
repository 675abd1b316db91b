import { StyleSheet } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { CrossDisc } from './Disc'
import { Press } from './Press'
import { Text } from './Text'

interface CloseButtonProps {
  /** For what is taken away rather than closed. */
  title?: string
  /** What is pressed, where the title leaves it open. */
  name?: string
  onPress: () => void
}

/** Puts away what lies over the screen, or what was added to it. */
export function CloseButton({ title, name, onPress }: CloseButtonProps) {
  useLanguage()
  return (
    <Press name={name} onPress={onPress} style={styles.close}>
      <CrossDisc />
      <Text look="name" coral>
        {title ?? I18n.close}
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  close: { flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight },
})
