/*
 * Draws a strip of fixed height with one centred note, asking the reader to scroll to the end to
 * submit; it takes no props and handles no presses.
 */
import { StyleSheet, View } from 'react-native'

import { Text } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

/** Tells those who are to agree where they can. */
export function HeaderSectionBarPage() {
  useLanguage()
  return (
    <View style={styles.strip}>
      <Text look="note">{I18n.scrollToTheEndToSubmit}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    height: Sizes.ExtraLarge,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.SerenadeLight,
  },
})
