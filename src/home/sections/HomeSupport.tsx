/*
 * Draws two tiles side by side, one opening the FAQ screen and one calling the support line. Both
 * come from one table that holds text key, icon, colour and action.
 */
import { StyleSheet, View } from 'react-native'

import { callIconImg, faqImg } from '@/assets/image/home'
import { Picture, Press, Text } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'
import { callSupporter } from '@/tracking'

/**
 * Holds keys, not texts, because a text read here would stay in the language current at loading.
 * The label is looked up in I18n at drawing, and `as const` keeps it a literal type that I18n
 * accepts as a key.
 */
const ways = [
  { label: 'faq', icon: faqImg, color: Colors.Zircon, open: () => globalNavigate(ScreenEnum.FAQ) },
  { label: 'contactHotline', icon: callIconImg, color: Colors.Fetal, open: callSupporter },
] as const

/** The ways to an answer. */
export const HomeSupport = () => (
  <View style={styles.row}>
    {ways.map(({ label, icon, color, open }) => (
      <Press key={label} onPress={open} style={[styles.tile, { backgroundColor: color }]}>
        <Picture source={icon} size={32} />
        <Text look="label" style={styles.words}>
          {I18n[label]}
        </Text>
      </Press>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Sizes.Regular },
  tile: {
    flex: 1,
    minHeight: fit(78),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingVertical: Sizes.Medium,
    paddingHorizontal: Sizes.Medium,
    borderRadius: Sizes.SemiLarge,
  },
  words: { flexShrink: 1, maxWidth: fit(76) },
})
