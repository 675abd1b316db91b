/*
 * Compares the two plans that the route holds, with a tray below to choose others from the
 * shortlist. The pair lives in the route parameters alone: the tray writes a new one there, and
 * the screen renders with it. Clearing the tray leaves the screen.
 */
import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet } from 'react-native'

import { Header, Screen, SupportPill } from '@/components'
import { globalGoBack, useParams, type ParamsOf } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { answersFor } from '@/plan'
import { fit, Sizes } from '@/theme'

import { CompareTray } from '../compare/CompareTray'
import { ProductComparison } from '../comparison/ProductComparison'

type Params = ParamsOf<'ComparatorProducts'>

/** Two plans side by side; others of the shortlist may take their places. */
export default function ComparatorProducts() {
  const { compareItems } = useParams<'ComparatorProducts'>()
  const navigation = useNavigation<{ setParams: (params: Params) => void }>()
  // Their pages may have led to other answers, and with them to other prices.
  const key = useRootSelector(() =>
    JSON.stringify(compareItems.map((plan) => [plan.productId, plan.planId, answersFor(plan, 'forQuote')])),
  )
  // The key holds the ids of both plans and the answers their quotes rest on. When any of these
  // changes, the comparison is mounted anew and nothing of the former pair or prices stays in its
  // state.
  return (
    <Screen isStill header={<Header end={<SupportPill />} />}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <ProductComparison key={key} pair={compareItems} />
      </ScrollView>
      <CompareTray
        onCompare={(pair) => navigation.setParams({ compareItems: pair })}
        onClear={globalGoBack}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({ page: { paddingHorizontal: Sizes.Medium, paddingBottom: fit(64) } })
