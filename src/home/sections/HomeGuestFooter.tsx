/*
 * Draws a row with an invitation and a sign-in button, which replaces the navigation state with
 * the LogIn screen through resetNavigation.
 */
import { StyleSheet, View } from 'react-native'

import { Button, Text } from '@/components'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

/** Invites a guest to sign in. */
export function HomeGuestFooter() {
  // I18n reads the language at the moment of drawing, so this hook is what redraws the row when
  // the language changes.
  useLanguage()
  return (
    <View style={styles.row}>
      <Text look="amount" style={styles.words}>
        {I18n.signInToSaveYourProgress}
      </Text>
      <Button look="small" title={I18n.signIn} onPress={() => resetNavigation(ScreenEnum.LogIn)} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Medium },
  words: { flex: 1 },
})
