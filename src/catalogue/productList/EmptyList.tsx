import { StyleSheet, View } from 'react-native'

import { searchNoResult } from '@/assets/image/search'
import { Message, Notice, Text } from '@/components'
import { getMatchingLanguage } from '@/core/language'
import { I18n } from '@/i18n'
import { noPriceText } from '@/prequote'
import type { ListedPlan } from '@/search'
import { Sizes } from '@/theme'

interface EmptyListProps {
  /** There are plans, but none for the car that the user told of. */
  lacksPlansForCar: boolean
  /** There are plans, but none that meets the criteria. */
  onReset?: () => void
}

export function EmptyList({ lacksPlansForCar, onReset }: EmptyListProps) {
  const isUnsuitable = lacksPlansForCar && !onReset
  return (
    <Message
      picture={searchNoResult}
      title={isUnsuitable ? I18n.sorryThereAreNoProductSuitableForyourProperty : I18n.noResults}
      text={isUnsuitable ? I18n.pleaseUpdatPropertyInformationToHaveSuitableProduct : undefined}
      answers={onReset && [{ title: I18n.reset, onPress: onReset }]}
    />
  )
}

/** Above a list without the product that the user comes from. */
export const MissingProductNote = ({ plan }: { plan: ListedPlan }) => (
  <Notice>
    {`${getMatchingLanguage(plan.productNameVi, plan.productNameEn)}: ${noPriceText(plan.subCategoryId ?? '')}`}
  </Notice>
)

/** Below a list that lacks the plans without a price for the user's car. */
export const HiddenPlansNote = () => (
  <View role="note" style={styles.note}>
    <Text look="name" center>
      {I18n.sorryThereAreNoProductSuitableForyourProperty}
    </Text>
    <Text look="note" center>
      {I18n.pleaseUpdatPropertyInformationToHaveSuitableProduct}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  note: {
    alignSelf: 'center',
    width: '80%',
    gap: Sizes.ExtraLight,
    paddingTop: Sizes.SemiLarge,
  },
})
