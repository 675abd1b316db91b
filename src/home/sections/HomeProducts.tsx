/*
 * Lists products of the home layout as cards, each with an icon, a name, the insurer and, where
 * known, one amount. What is shown comes from the metadata inside the item's action, while a press
 * hands the whole item to pressItem.
 */
import { StyleSheet, View } from 'react-native'

import { Card, Picture, Text } from '@/components'
import { getSubCategoryHomeIcon } from '@/components/pictures/subCategories'
import { fmtDong } from '@/core/amount'
import { I18n } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { pressItem } from '../actions'
import type { HomeItem } from '../layout'

/** What most people buy. */
export const HomeProducts = ({ categories }: { categories: readonly HomeItem[] }) => (
  <View style={styles.list}>
    {categories.map((item, index) => (
      <ProductButton key={index} item={item} />
    ))}
  </View>
)

function ProductButton({ item }: { item: HomeItem }) {
  // Action, data and metadata may each be missing. The card is then drawn without texts and
  // without an amount.
  const { name, insurerName, CarrierId, ProdutSubCategory, premium, sum } =
    item.actionData?.data?.metadata ?? {}
  // The premium goes first, and the label below makes the same choice. With premium 0 and sum
  // 500000 the card shows 500000 as the sum insured; with neither, the figure is left out.
  const amount = premium || sum
  return (
    <Card onPress={() => pressItem(item)} style={styles.card}>
      <Picture source={getSubCategoryHomeIcon(ProdutSubCategory)} size={56} />
      <View style={styles.words}>
        <Text look="name">{name}</Text>
        <Text look="note">{insurerName || CarrierId}</Text>
      </View>
      {!!amount && (
        <View style={styles.figure}>
          <Text look="note" right>
            {premium ? I18n.premium : I18n.sumInsured}
          </Text>
          <Text look="total" right>
            {fmtDong(amount)}
          </Text>
        </View>
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  list: { gap: Sizes.Regular },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fit(12),
    paddingVertical: fit(12),
    paddingLeft: fit(12),
  },
  words: { flex: 1 },
  figure: { flexShrink: 0, maxWidth: '45%' },
})
