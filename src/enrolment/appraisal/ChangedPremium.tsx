/*
 * Shows the changed sum insured and premium next to the former ones, and lets the riders be
 * reconsidered before the user agrees. The journey supplies the old and new amounts, the form
 * supplies the riders and the rest of the quote request, and the quote supplies the premium and
 * the rider fees. Rider choices stay in local state until agreeing puts them into the application
 * and then submits.
 */
import { useState } from 'react'

import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { RiderList, toggleRider } from '@/benefits'
import {
  Button,
  Card,
  DataRow,
  Header,
  Link,
  Message,
  Rows,
  Screen,
  SectionTitle,
  Stack,
  Text,
} from '@/components'
import { fmtDong, readAmount } from '@/core/amount'
import { recordsOf } from '@/core/lists'
import { globalGoBack } from '@/core/navigation'
import { getSpecificRiderFee } from '@/core/riders'
import { useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { usePlanQuote } from '@/plan'
import { NOTHING } from '@/review'
import { Tone } from '@/theme'

import { RegisterFlowService } from '../journey/service'
import { application, useJourney } from '../journey/state'
import type { JourneyInfo } from '../journey/types'
import { pricedPlan } from '../quote'
import { quoteRequestOf } from '../quote/request'
import { riderAnswer, type ChosenRider } from '../riders'

/**
 * The riderOpted value of an entry in which no rider was chosen; chosenIn drops such entries.
 */
const NONE = '0'
const chosenIn = (list: unknown) =>
  recordsOf<ChosenRider>(list).filter(({ riderOpted }) => riderOpted !== NONE)

const Former = ({ amount }: { amount: JourneyInfo['oldPremium'] }) => (
  <Text look="note" right decorationLine="line-through">
    {fmtDong(amount)}
  </Text>
)

/** The insurer thinks that the car is worth more or less. The riders can be thought over before agreeing. */
export default function ChangedPremium() {
  useLanguage()
  const journey = useJourney()
  const { newSumInsured, oldSumInsured, oldPremium, carrierProductId } = journey
  const known = useFormValue((form) => chosenIn(form.get('riderDetailsList')), application)
  // Only the first value of known is taken as the start. Later changes in the form alter the
  // riders on offer, not the choice being made here.
  const [riders, setRiders] = useState(known)
  // EstimatedValue must come after the spread to override what quoteRequestOf put there. If the
  // new sum insured is missing or zero, the form's own estimate is used.
  const request = useFormValue(
    (form) => ({
      ...quoteRequestOf(journey, form),
      EstimatedValue: readAmount(newSumInsured) || form.get('estimateValueOfVehicle'),
    }),
    application,
  )
  const quote = usePlanQuote(request)
  const plan = pricedPlan(quote)
  const premium = readAmount(plan?.AssetPremium)
  // A premium of 5,000,000 with rider fees of 200,000 and 100,000 gives 5,300,000. Without a
  // premium the sum starts from 0, but the summary then shows NOTHING instead of the total.
  const total = riders.reduce(
    (sum, { riderOpted }) => sum + getSpecificRiderFee(plan?.Premiums, riderOpted),
    premium ?? 0,
  )
  // Zero counts as not known, just like undefined.
  const tell = (amount: number | undefined) => (amount ? fmtDong(amount) : NOTHING)

  // submitFormField takes no arguments, so the riders have to be in the application before it is
  // called.
  function agree() {
    application.put(riderAnswer(riders))
    return RegisterFlowService.submitFormField()
  }

  // Loading covers the page only while there is no plan yet. The rider list offers what known
  // holds, so a rider that was dropped can be chosen again here.
  return (
    <Screen
      header={<Header />}
      isLoading={quote.state === 'asking' && !plan}
      foot={
        <>
          <Button title={I18n.agreeAndContinue} disabled={!premium} onPress={agree} />
          <Button look="plain" title={I18n.cancelContactCompany} onPress={globalGoBack} />
        </>
      }
    >
      <Message
        picture={premiumChangedLogo}
        title={I18n.thePremiumIshanged}
        text={I18n.basedOnPropertyInformationThePremiumIsChanged}
      />
      <SectionTitle title={I18n.newPremium} />
      <Card isList>
        <Rows>
          <DataRow label={I18n.sumInsured} value={fmtDong(newSumInsured)} kind="amount" color={Tone.amount}>
            <Former amount={oldSumInsured} />
          </DataRow>
          <DataRow label={I18n.premium} value={tell(premium)} kind="amount" color={Tone.amount}>
            <Former amount={oldPremium} />
          </DataRow>
        </Rows>
      </Card>
      {quote.state === 'failed' && (
        <Stack>
          <Link title={I18n.tryAgain} onPress={quote.retry} />
        </Stack>
      )}
      {plan?.RiderRelations && (
        <RiderList
          title={I18n.newRidersPremium}
          riders={known.map(({ riderOpted }) => ({ RiderId: riderOpted }))}
          benefits={plan.PlanBenefits}
          productId={carrierProductId}
          chosen={riders}
          onToggle={({ riderOpted }) =>
            setRiders(
              (chosen) =>
                toggleRider(chosen, { riderOpted, productElementCode: 'RIDERDETAILS' }) as ChosenRider[],
            )
          }
        />
      )}
      <SectionTitle title={I18n.paymentSummary} />
      <Card isList>
        <DataRow
          isLabelBold
          label={I18n.totalPremiumDot}
          value={premium ? fmtDong(total) : NOTHING}
          kind="amount"
          color={Tone.amount}
        />
      </Card>
    </Screen>
  )
}
