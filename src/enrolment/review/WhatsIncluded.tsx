/*
 * Shows the benefits of the quoted plan, and the riders or packages chosen with it, in the review
 * before signing. It takes the plan from the shared quote: with none, a placeholder or a retry
 * stands under the title, and once there is one, Included works out which lists to show. Business
 * owners with packages get those in a list of their own.
 */
import { useMemo, useState } from 'react'

import { checkGeneralSetting } from '@/backend'
import {
  BenefitCard,
  excludesBenefitOutOfCollections,
  getOptionRiderFromGroup,
  hiddenInCard,
  PackageList,
  PRODUCT_HAS_RIDER,
  RIDER_BENEFITS,
  RiderList,
  variantInReview,
} from '@/benefits'
import { SectionTitle } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { checkExistedRider, getFlowFieldTitle, getSelectedRiders } from '@/core/journeyFields'
import { findBy } from '@/core/lists'
import { I18n, useLanguage } from '@/i18n'
import type { PlanDetail } from '@/plan'
import type { SectionProps } from '@/sections'

import { useJourney, useJourneyFields } from '../journey/state'
import { useApplicationQuote } from '../quote'
import { PlanToCome } from '../quote/PlanToCome'

/** What the customer is about to buy, told once more before it is signed. */
export default function WhatsIncluded({ group: { headline } }: SectionProps) {
  useLanguage()
  const quote = useApplicationQuote()
  const { plan } = quote
  const title = getFlowFieldTitle(headline) || I18n.whatsIncluded
  // Tests for a plan, not for a price: while a new quote is asked for or has failed, the earlier
  // plan of this application stays on show.
  if (plan) return <Included title={title} plan={plan} />
  return (
    <>
      <SectionTitle title={title} />
      <PlanToCome {...quote} />
    </>
  )
}

function Included({ title, plan }: { title: string; plan: PlanDetail }) {
  const { carrierProductId, numberOfEmployees, policyRaiderId, productElementCode } = useJourney()
  const fields = useJourneyFields()
  const [isWhole, setWhole] = useState(false)
  const ridersValue = findBy(fields, 'id', 'riders')?.value
  const { PlanBenefits: benefits } = useMemo(
    () => excludesBenefitOutOfCollections(ridersValue, plan),
    [ridersValue, plan],
  )
  const riders = useMemo(() => getSelectedRiders(fields), [fields])

  const variant = variantInReview(carrierProductId)
  const hasRiders = checkExistedRider(fields)
  // Without employees, or with 0, no package is looked up, and the ordinary title and riders
  // apply.
  const packages = numberOfEmployees
    ? getOptionRiderFromGroup(plan.RiderRelations, policyRaiderId, productElementCode)
    : []
  // True where riders are to be hidden in the benefit card, for any one of three reasons; packages
  // rule this out.
  const areRidersApart =
    !packages.length &&
    (hasRiders ||
      PRODUCT_HAS_RIDER.includes(carrierProductId) ||
      checkGeneralSetting(GeneralSettingPropertyEnum.ProductCarNeedValidate, carrierProductId))
  return (
    <>
      <SectionTitle title={packages.length ? I18n.benefitForBusinessOwner : title} />
      <BenefitCard
        benefits={benefits}
        variant={variant}
        hidden={hiddenInCard(variant, carrierProductId, areRidersApart ? RIDER_BENEFITS : undefined)}
        hidesParts
        isWhole={isWhole}
        onToggle={() => setWhole(!isWhole)}
      />
      {packages.length > 0 && <PackageList riders={packages} employees={numberOfEmployees} />}
      {hasRiders && (variant === 'general' || variant === 'car') && (
        <RiderList riders={riders} benefits={benefits} productId={carrierProductId} />
      )}
    </>
  )
}
