/*
 * Shows the policy's head, its figures, the deductible, the price breakdown and the subtotal in
 * one card. The figures and the breakdown are worked out by helpers from the situation that
 * useSituation returns. The deductible and the breakdown wait for a plan, while the subtotal reads
 * the premium through get and has its row in any case.
 */
import { checkGeneralSetting } from '@/backend'
import { Card, DataRow, ItemHeading, ItemRow, Rows, SectionTitle, Text } from '@/components'
import { CardPart } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { ProductIdEnum } from '@/core/products'
import { I18n, useLanguage } from '@/i18n'
import { tellAs } from '@/review'

import { breakdownOf } from '../price/breakdown'
import { figuresOf } from '../price/figures'
import { PolicyHead } from '../price/PolicyInformation'
import { useSituation } from '../price/useSituation'
import { PlanFailed } from '../quote/PlanToCome'

/** What the car is to be insured for, and what that will cost as far as is known. */
export default function QuoteSection() {
  useLanguage()
  // The head, figuresOf and breakdownOf all receive this one situation, so they work from the same
  // plan and journey. The quote is needed only to tell that asking has failed and to fill
  // PlanFailed.
  const { situation, quote } = useSituation()
  const { plan, journey, get } = situation
  const { ProductShowPDCarPropertyInformation } = GeneralSettingPropertyEnum
  // The row needs both a deductible other than zero and the setting for this product. The check
  // also proves to TypeScript that plan exists where the row reads plan.Deductible.
  const hasDeductible =
    !!plan?.Deductible && checkGeneralSetting(ProductShowPDCarPropertyInformation, journey.carrierProductId)
  // breakdownOf mixes headings with priced lines; the heading property tells them apart. The note
  // that the premium is an estimate appears for PD_CAR alone.
  return (
    <>
      <SectionTitle title={I18n.policyInformation} />
      <Card isList>
        <Rows>
          <PolicyHead {...situation} />
          {journey.carrierProductId === ProductIdEnum.PD_CAR && (
            <CardPart>
              <Text look="name">{I18n.noteThisIsTheEstimatedPremium}</Text>
            </CardPart>
          )}
          {figuresOf(situation).map((figure, index) => (
            <DataRow key={index} {...figure} />
          ))}
          {hasDeductible && (
            <DataRow
              label={I18n.deductible}
              info={I18n.theDeductibleIsTheAmountToBe}
              value={fmtDong(plan.Deductible)}
              note={I18n.perCase}
            />
          )}
          {plan && (
            <CardPart>
              {breakdownOf(situation).map((line, index) =>
                'heading' in line ? (
                  <ItemHeading key={index} title={line.heading} />
                ) : (
                  <ItemRow key={index} {...line} />
                ),
              )}
            </CardPart>
          )}
          {quote.state === 'failed' && (
            <CardPart>
              <PlanFailed {...quote} />
            </CardPart>
          )}
          <DataRow isLabelBold label={I18n.subTotal} value={tellAs('money', get('premium'))} kind="amount" />
        </Rows>
      </Card>
    </>
  )
}
