/*
 * Shows a code, its discount and a cross in one row. It keeps no state: the cross only calls
 * `onRemove`, and the row stays until its owner stops drawing it.
 */
import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import { CrossDisc } from '../Disc'
import { Press } from '../Press'
import { Text } from '../Text'

interface AppliedCodeProps {
  /**
   * It is part of the cross's name too, which tells the crosses apart when several codes are
   * listed.
   */
  code: string
  /** How much less is paid. */
  discount: string
  onRemove: () => void
}

/** A promotion that counts towards the total. */
export function AppliedCode({ code, discount, onRemove }: AppliedCodeProps) {
  useLanguage()
  return (
    <View style={styles.row}>
      <Text look="name" style={styles.code}>
        {code}
      </Text>
      <Text look="name" tone="success">
        {discount}
      </Text>
      <Press name={`${I18n.remove}: ${code}`} onPress={onRemove}>
        <CrossDisc color={Colors.Silver} />
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, paddingVertical: Sizes.ExtraLight },
  code: { flex: 1 },
})
