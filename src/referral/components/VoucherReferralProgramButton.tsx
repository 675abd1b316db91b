/*
 * Draws a small outlined voucher label; despite its name it has no press handler, so it can stand
 * inside other rows as plain decoration.
 */
import { StyleSheet, View } from 'react-native'

import { orangeVoucheNoneBorderColorIcon } from '@/assets/image/referral-program'
import { Picture, Text } from '@/components'
import { I18n } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

/** What a step earns. */
export const VoucherReferralProgramButton = () => (
  <View style={styles.voucher}>
    <Text look="note">{I18n.voucher}</Text>
    <View style={styles.line} />
    <Picture source={orangeVoucheNoneBorderColorIcon} size={14} />
  </View>
)

/**
 * `line` is an empty view whose dashed left border is the divider, so it needs a height of its own
 * to be seen.
 */
const styles = StyleSheet.create({
  voucher: {
    minHeight: fit(24),
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: Sizes.Light,
    paddingHorizontal: Sizes.Light,
    borderRadius: 6,
    borderWidth: 0.5,
    borderColor: Colors.Silver,
  },
  line: { height: fit(14), borderLeftWidth: 1, borderStyle: 'dashed', borderColor: Colors.Negroni },
})
