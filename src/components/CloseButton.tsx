import { StyleSheet } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { CrossDisc } from './Disc'
import { Press } from './Press'
import { Text } from './Text'

/** Puts away what lies over the whole screen. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  useLanguage()
  return (
    <Press onPress={onPress} style={styles.close}>
      <CrossDisc />
      <Text look="name" coral>
        {I18n.close}
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  close: { flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight },
})
