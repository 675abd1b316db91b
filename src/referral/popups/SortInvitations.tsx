/*
 * Lets the user choose the order in which invited friends are listed. A tap writes the order to
 * shared state and closes the sheet; the referral screen reads it through the same selector and
 * sorts its list again.
 */
import { StyleSheet, View } from 'react-native'

import { CloseButton, CustomBottomSheet, Text } from '@/components'
import { PickerRow } from '@/components/pickers/PickerRow'
import type { QuestionProps } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { orders, selectOrder, sorting, type Order } from '../order'

export default function BotomSheetFilterReferralProgram({
  visible,
  onClose,
}: QuestionProps<'BotomSheetFilterReferralProgram'>) {
  useLanguage()
  const chosen = useRootSelector(selectOrder) ?? 'recentlyJoined'
  function choose(order: Order) {
    sorting.write({ order })
    onClose()
  }
  // Rows follow the sequence of the keys in orders. Each key is also the name of its text in I18n,
  // so a new order needs a text of the same name.
  return (
    <CustomBottomSheet visible={visible} onClose={onClose} title={I18n.sortByRP}>
      <View style={styles.head}>
        <Text look="body" style={styles.words}>
          {I18n.selectYourSortType}
        </Text>
        <CloseButton onPress={onClose} />
      </View>
      {(Object.keys(orders) as Order[]).map((order) => (
        <PickerRow key={order} name={I18n[order]} isChosen={order === chosen} onPress={() => choose(order)} />
      ))}
    </CustomBottomSheet>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: Sizes.Regular },
  words: { flex: 1 },
})
