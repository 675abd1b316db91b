/*
 * Shows the benefits of the quoted plan on a card that can be switched between a part and the
 * whole, or `PlanToCome` as long as there is no plan. For one headline the riders follow under a
 * title of their own.
 */
import { useState } from 'react'

import { BenefitCard, RIDER_BENEFITS, RIDER_PART_BENEFITS, RiderSummary, variantInReview } from '@/benefits'
import { SectionTitle } from '@/components'
import { labelText } from '@/core/label'
import { I18n, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { useJourney } from '../journey/state'
import { useVehicleCover } from '../price/vehicle'
import { PlanToCome } from '../quote/PlanToCome'

/** What the liability cover of a vehicle pays for. One insurer's has its only rider below. */
export default function VehicleCover({ group: { headline } }: SectionProps) {
  useLanguage()
  const { applicationStage, carrierProductId } = useJourney()
  const { quote, riders } = useVehicleCover()
  const [isWhole, setWhole] = useState(false)
  const { plan } = quote
  // Decides two things that belong together: which benefits the card leaves out, and whether the
  // riders are told below it.
  const tellsRider = headline.id === 'whatsIncludedForMSIG'
  // In review the riders are shown only if at least one was chosen. At other stages they are shown
  // even when none is.
  const isRiderShown = applicationStage !== 'REVIEW' || riders.length > 0
  // The rider part is chosen with a ternary since the condition ends in a length: with `&&`, an
  // empty list would put a bare 0 among the views, which React Native can't draw outside a text.
  return (
    <>
      <SectionTitle title={labelText(headline.params) || I18n.whatsIncluded} />
      {plan ? (
        <BenefitCard
          benefits={plan.PlanBenefits}
          variant={variantInReview(carrierProductId)}
          hidden={tellsRider ? RIDER_PART_BENEFITS : RIDER_BENEFITS}
          hidesParts
          isWhole={isWhole}
          onToggle={() => setWhole(!isWhole)}
        />
      ) : (
        <PlanToCome {...quote} />
      )}
      {tellsRider && isRiderShown && plan?.RiderRelations?.length ? (
        <>
          <SectionTitle title={I18n.ridersAdded} note={I18n.driverAndPassengerAccidentInsurance} />
          <RiderSummary plan={plan} />
        </>
      ) : null}
    </>
  )
}
