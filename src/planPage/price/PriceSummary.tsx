/*
 * Shows what a quoted plan costs and what that is made of, or in its place a spinner while the
 * quote is on its way and a link to ask again once it has failed. The total and its rows are
 * worked out from the same plan and the same choices, so a rider that is added changes both
 * without another quote. The texts around the amount come from usePriceTexts, which needs what was
 * told to name the people and to count the employees.
 */
import { StyleSheet, View } from 'react-native'

import type { Told } from '@/answers'
import { GeneralInformationSelectors } from '@/backend'
import { ItemHeading, ItemRow, Link, Spinner, Text, Total } from '@/components'
import { fmtDong } from '@/core/amount'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import type { PlanQuote } from '@/plan'
import { Sizes } from '@/theme'

import { priceLines, shownPremium, type Choice } from './price'
import { usePriceTexts } from './usePriceTexts'

interface PriceSummaryProps {
  planId: string
  productId: string
  told: Told
  quote: PlanQuote
  chosen: readonly Choice[]
}

/** What is to be paid, and for what. */
export function PriceSummary({ planId, productId, told, quote, chosen }: PriceSummaryProps) {
  useLanguage()
  // The master data gives the rows their labels and their order; a chosen rider that isn't in it
  // gets no row.
  const riders = useRootSelector(GeneralInformationSelectors.ridersSelector)
  const { title, notes, write } = usePriceTexts({ planId, productId, told })
  const { plan, state, retry } = quote
  return (
    <>
      <Text look="sectionTitle">{I18n.paymentSummary}</Text>
      {plan && state === 'priced' ? (
        <Total label={title} value={write(shownPremium(plan, chosen))} notes={notes}>
          {priceLines(plan, chosen, riders).map((line, index) =>
            'heading' in line ? (
              <ItemHeading key={index} title={line.heading} />
            ) : (
              <ItemRow key={index} label={line.label} value={fmtDong(line.amount)} />
            ),
          )}
        </Total>
      ) : (
        <View style={styles.open}>
          <Text look="name" style={styles.title}>
            {title}
          </Text>
          {state === 'failed' ? <Link title={I18n.tryAgain} onPress={retry} /> : <Spinner />}
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  open: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  title: { flex: 1 },
})
