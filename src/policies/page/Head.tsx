/*
 * Draws the title of a policy's page and the card with its number, dates and insured period. Texts
 * and colours come from the helpers of `../view`, several of which are asked for their "page"
 * form, so that this component only decides which rows appear. The name in today's plan goes
 * before the one derived from the policy, which therefore stands in while the plan is still being
 * fetched.
 */
import { StyleSheet, View } from 'react-native'

import { Button, Card, Columns, inFlow, Rows, StateLabel, Text } from '@/components'
import { CardPart, Figure } from '@/components/cards'
import { formatDay } from '@/core/day'
import { I18n } from '@/i18n'
import { Sizes } from '@/theme'

import { productNameOf } from '../names'
import { RenewalPart } from '../RenewalPart'
import { Stamp } from '../Stamp'
import { chipOf, dueDateColorOf, dueDateOf, isPastRenewal, numberOf, periodColorOf, periodOf } from '../view'
import type { PolicyPage } from './context'

/** Which policy it is, and how it stands. */
export function Head({ page: { policy, plan } }: { page: PolicyPage }) {
  const chip = chipOf(policy, 'page')
  // Without a due date the whole payment row is left out, whereas a missing policy number or
  // insured period keeps its place and shows "--".
  const dueDate = dueDateOf(policy, 'page')
  // When there is no start, an empty view takes the place of the figure, so `Columns` has two
  // children either way. The "--" is for a start that is there but that `formatDay` turns into
  // nothing.
  const start = policy.insuredPeriodFrom
  return (
    <>
      <View style={styles.title}>
        <Text look="pageTitle">{plan?.CarrierProductName || productNameOf(policy)}</Text>
        {chip && <StateLabel {...chip} />}
      </View>
      <Card isList>
        <Rows>
          <CardPart>
            <Columns>
              <Figure isInWords label={I18n.policyNumberVi} value={numberOf(policy) ?? '--'} />
              {start ? (
                <Figure isInWords label={I18n.effectiveDate} value={formatDay(start) || '--'} />
              ) : (
                <View />
              )}
            </Columns>
          </CardPart>
          {dueDate && (
            <CardPart>
              <View style={styles.pair}>
                <Figure
                  isInWords
                  label={I18n.paymentDueDateRenew}
                  value={dueDate}
                  color={dueDateColorOf(policy)}
                />
                <Button disabled look="small" title={I18n.payNow} />
              </View>
            </CardPart>
          )}
          <CardPart>
            <View style={styles.pair}>
              <Figure
                isInWords
                label={I18n.insuredPeriod}
                value={periodOf(policy, 'page') ?? '--'}
                color={periodColorOf(policy)}
              />
              <Stamp policy={policy} />
            </View>
            <RenewalPart policy={policy} place="page" />
            {isPastRenewal(policy) && (
              <Text look="note" tone="danger">
                {inFlow(I18n.renewalPeriodHasExpiredPolicyDetail)}
              </Text>
            )}
          </CardPart>
        </Rows>
      </Card>
    </>
  )
}

const styles = StyleSheet.create({
  title: { gap: Sizes.ExtraLight, marginTop: Sizes.SemiLarge, marginBottom: Sizes.RegularNext },
  /** Beside each other where there is room. */
  pair: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Sizes.Regular,
  },
})
