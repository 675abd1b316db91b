/*
 * Lays out one policy's card as a pressable line: a shrunken front face at the left, and insurer,
 * product name, members and end of cover at the right. Everything shown comes from the card
 * record, and what a press leads to is left to the caller.
 */
import { StyleSheet, View } from 'react-native'

import { getPartnerText } from '@/backend'
import { Press, Text } from '@/components'
import { formatDay } from '@/core/day'
import { getMatchingLanguage } from '@/core/language'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import type { PolicyCardRecord } from '../cards'
import { productNameOf } from '../names'
import { CardFront } from './Faces'

/** A card in a list. */
export function CardRow({ card, onPress }: { card: PolicyCardRecord; onPress: () => void }) {
  useLanguage()
  const { product, insurerId, insuredPeriodTo } = card.policy
  // With `||` an empty match counts as missing too, so productNameOf steps in for a product
  // without names as well as for a policy without a product.
  const name =
    getMatchingLanguage(product?.productNameVi, product?.productNameEn) || productNameOf(card.policy)
  return (
    <Press onPress={onPress} style={styles.row}>
      {/* Too small to be read; the words beside it say the same. */}
      <View aria-hidden>
        <CardFront card={card} ratio={0.3} />
      </View>
      <View style={styles.words}>
        <Text look="note">{getPartnerText(insurerId)}</Text>
        <Text look="name">{name}</Text>
        <Text look="note">{card.members.map((member) => member.customerName || member.name).join(', ')}</Text>
        <Text look="note">{`${I18n.validTo}: ${formatDay(insuredPeriodTo)}`}</Text>
      </View>
    </Press>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Medium, paddingVertical: Sizes.Regular },
  words: { flex: 1 },
})
