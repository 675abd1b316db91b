/*
 * Shows what a policy covers, in the shape that fits its product. BenefitsToCome holds the place
 * while the plan is awaited or has failed. Benefits needs the loaded plan; it sends shop products
 * one way and the others through a card of included benefits and lists of riders. Which riders
 * were bought comes from the policy, what they contain from the plan.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import {
  BenefitCard,
  getOptionRiderFromGroup,
  hiddenInCard,
  PackageList,
  pricesFor,
  PRODUCT_HAS_RIDER,
  RIDER_BENEFITS,
  RIDER_PART_BENEFITS,
  RiderList,
  RiderSummary,
  variantOf,
  type VariantName,
} from '@/benefits'
import { Failed, SectionTitle, Skeleton } from '@/components'
import { readAmount } from '@/core/amount'
import { monthsBetween } from '@/core/day'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { sortByKeyName } from '@/core/lists'
import { coversShop, ProductIdEnum } from '@/core/products'
import { I18n } from '@/i18n'
import type { PlanDetail } from '@/plan'
import { fit } from '@/theme'

import { ridersOf } from '../view'
import { isIn, isProduct, type PolicyPage } from './context'
import { isForSelfEmployed } from './kinds'
import { isPricedAsBought } from './parts'

/** What stands in the place of the benefits until they are there. */
export function BenefitsToCome({ page }: { page: PolicyPage }) {
  // Any state besides 'none' and 'failed' shows the skeleton, so whoever renders this has to stop
  // once the plan is there.
  const { planState, retry } = page
  if (planState === 'none' || isProduct(page, ProductIdEnum.EMPLOYEE) || isForSelfEmployed(page)) return null
  return (
    <>
      <SectionTitle title={I18n.whatsInclude} />
      {planState === 'failed' ? (
        <Failed onRetry={retry} />
      ) : (
        <View style={styles.toCome}>
          <Skeleton rows={2} />
        </View>
      )}
    </>
  )
}

interface BenefitsProps {
  page: PolicyPage
  plan: PlanDetail
}

const NONE: readonly string[] = []

/** Those that were paid for at once. */
const yearsOf = ({ insuredPeriodFrom: from, insuredPeriodTo: to }: PolicyPage['policy']) =>
  Math.max(1, Math.round(monthsBetween(from, to) / 12) || 1)

/** What the policy pays for, and what was added to it. */
export function Benefits({ page, plan }: BenefitsProps) {
  if (isProduct(page, ProductIdEnum.EMPLOYEE)) return null
  if (coversShop(page.policy.carrierProductId)) return <ShopBenefits page={page} plan={plan} />
  return (
    <>
      {!!plan.PlanBenefits?.length && <Included page={page} plan={plan} />}
      <Riders page={page} plan={plan} />
    </>
  )
}

/**
 * Settles the variant, title and hidden benefits of the card. The order counts: MSIG_CTPL is dealt
 * with before the 'groups' variant, so it keeps its third-party title whatever its variant is. An
 * undefined title leaves the heading to Included, which falls back on whatsInclude.
 */
function lookOf(page: PolicyPage): { variant: VariantName; title?: string; hidden: readonly string[] } {
  const { carrierProductId } = page.policy
  const variant = variantOf(carrierProductId)
  const title = isIn(page, Setting.ProductCarNeedValidate) ? I18n.whatSIncludedForThe3RdParty : undefined
  if (isProduct(page, ProductIdEnum.MSIG_CTPL)) {
    return { variant, title: I18n.whatSIncludedForThe3RdParty, hidden: RIDER_PART_BENEFITS }
  }
  if (variant === 'groups') return { variant, title: I18n.benefit, hidden: RIDER_PART_BENEFITS }
  // A product listed in PRODUCT_HAS_RIDER counts as having riders even when this policy was sold
  // with none, so for the 'car' and 'general' variants hiddenInCard is given RIDER_BENEFITS either
  // way.
  const hasRiders = ridersOf(page.policy).length > 0 || PRODUCT_HAS_RIDER.includes(carrierProductId)
  const tellsRidersApart = variant === 'car' || variant === 'general'
  const hidden = hasRiders && tellsRidersApart ? RIDER_BENEFITS : NONE
  return { variant, title, hidden: hiddenInCard(variant, carrierProductId, hidden) }
}

function Included({ page, plan }: BenefitsProps) {
  const [isWhole, setWhole] = useState(false)
  // hidesParts below compares hidden with RIDER_PART_BENEFITS by identity, so lookOf has to hand
  // on that very array: a copy with the same entries would turn it off.
  const { variant, title, hidden } = lookOf(page)
  const isOnlyRider = isProduct(page, ProductIdEnum.MSIG_CTPL) && ridersOf(page.policy).length > 0
  return (
    <>
      <SectionTitle title={title ?? I18n.whatsInclude} />
      <BenefitCard
        benefits={plan.PlanBenefits}
        variant={variant}
        hidden={hidden}
        hidesParts={hidden === RIDER_PART_BENEFITS}
        isWhole={isWhole}
        onToggle={() => setWhole(!isWhole)}
      />
      {isOnlyRider && !!plan.RiderRelations?.length && (
        <>
          <SectionTitle title={I18n.ridersAdded} note={I18n.driverAndPassengerAccidentInsurance} />
          <RiderSummary plan={plan} />
        </>
      )}
    </>
  )
}

function Riders({ page, plan }: BenefitsProps) {
  const { policy } = page
  const riders = ridersOf(policy).map((RiderId) => ({ RiderId }))
  if (!riders.length) return null
  // These products are kept out of the first list only; the second one, with its prices, can still
  // show their riders.
  const isApart = isProduct(page, ProductIdEnum.UVL, ProductIdEnum.CTPL_CAR, ProductIdEnum.MSIG_CTPL)
  const [car] = policy.insuredProperties ?? []
  // The years are whole and at least one: 24 months give 2, while 5 months round to 0 and become
  // 1.
  const cover = {
    productId: policy.carrierProductId,
    seats: readAmount(car?.seatingCapacity),
    years: yearsOf(policy),
  }
  const shared = { benefits: plan.PlanBenefits, productId: policy.carrierProductId }
  const isMotorbike = isProduct(page, ProductIdEnum.CTPL)
  // Without an insured property there is no car, and the second list is then left to CTPL. A
  // product in ProductsR2 that also counts as a car gets both lists, unless it is one of those set
  // apart.
  const isCar = !!car && !isIn(page, Setting.ProductShowPDCarPropertyInformation)
  return (
    <>
      {isIn(page, Setting.ProductsR2) && !isApart && (
        <RiderList {...shared} riders={riders} isPriced={isPricedAsBought(page)} />
      )}
      {(isMotorbike || isCar) && (
        <RiderList
          {...shared}
          riders={sortByKeyName(riders, 'RiderId')}
          note={isCar ? I18n.accidentInsuranceForPersonSittingOnTheCar : undefined}
          priceOf={pricesFor(cover)}
        />
      )}
    </>
  )
}

/** What protects the owner of a shop, and the package for those who work there. */
function ShopBenefits({ page, plan }: BenefitsProps) {
  const [isWhole, setWhole] = useState(false)
  const { riderOpted, productElementCode, numberOfEmployees } = page.policy
  // Zero or nothing leaves out the package for employees.
  const employees = readAmount(numberOfEmployees)
  return (
    <>
      {!isForSelfEmployed(page) && (
        <>
          <SectionTitle title={I18n.benefitForBusinessOwner} />
          <BenefitCard
            benefits={plan.PlanBenefits}
            variant="general"
            isWhole={isWhole}
            onToggle={() => setWhole(!isWhole)}
          />
        </>
      )}
      {!!employees && (
        <PackageList
          riders={getOptionRiderFromGroup(plan.RiderRelations, riderOpted, productElementCode)}
          employees={employees}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  // As high as most cards of benefits, which end in a bar: the documents below are to stay where they are.
  toCome: { paddingBottom: fit(49) },
})
