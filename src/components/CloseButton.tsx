import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { Press } from './Press'
import { Sign } from './Sign'
import { Text } from './Text'

/** Puts away what lies over the whole screen. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  useLanguage()
  return (
    <Press onPress={onPress} style={styles.close}>
      <View style={styles.disc}>
        <Sign name="cross" size={14} strip={3.5} color={Colors.White} />
      </View>
      <Text look="name" coral>
        {I18n.close}
      </Text>
    </Press>
  )
}

const DISC = fit(20)

const styles = StyleSheet.create({
  close: { flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Coral,
  },
})
