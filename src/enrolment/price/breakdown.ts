/*
 * Turns a quoted situation into the lines that explain its premium, with texts and amounts already
 * worded for display. breakdownOf gives up without a plan, then picks a teller by the journey's
 * product, with mainAndAdded for products that have none. Riders are read from the answers, save
 * for staff, which goes by the rider and the number of employees in the journey. Liability covers
 * are priced by vehiclePrice, as in VehicleParts.
 */
import { getProductConfig } from '@/backend'
import { forSeats, getOptionRiderFromGroup } from '@/benefits'
import { fmtDong, readAmount } from '@/core/amount'
import { masterText } from '@/core/label'
import { getMatchingLanguage, matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { getSpecificRiderFee } from '@/core/riders'
import { fill, I18n } from '@/i18n'
import type { PlanDetail } from '@/plan'
import { tellAs } from '@/review'

import { allRiders, RIDERS, ridersNamedIn } from '../riders'
import type { Situation } from './situation'
import { coverAnswers, vehiclePrice } from './vehicle'

/**
 * PolicyInformation tells the two kinds apart by the heading key, so a line with an amount must
 * not have one.
 */
export type Line = { heading: string } | { label: string; value: string; note?: string }
/**
 * Here the plan is required, so a teller can read it without a check of its own.
 */
type Quoted = Situation & { plan: PlanDetail }
type Tell = (situation: Quoted) => Line[]

const chosenRiders = ({ get }: Situation) => ridersNamedIn(get(RIDERS))

/** Riders that the quote prices, each by its benefit. */
const pricedRiders: Tell = (situation) => {
  const { PlanBenefits, Premiums } = situation.plan
  const riders = chosenRiders(situation)
  // No heading is told without riders or benefits. After that each rider gets a line: its price is
  // the RiderPremium of its benefit, else Premiums.CI, else 0.
  if (!riders.length || !PlanBenefits?.length) return []
  return [
    { heading: fill(I18n.riders1Items, { '{%s%}': riders.length }) },
    ...riders.map((rider) => ({
      label: masterText(rider),
      value: fmtDong(
        readAmount(findBy(PlanBenefits, 'RiderId', rider.Id)?.RiderPremium) ?? readAmount(Premiums?.CI) ?? 0,
      ),
    })),
  ]
}

interface Liability {
  label?: () => string
  /** For a year. */
  premiumOf?: (plan: PlanDetail) => unknown
}

/** Liability covers last for the years that were chosen, and so do their riders. */
const liability =
  ({ label, premiumOf = ({ Premium }) => Premium }: Liability = {}): Tell =>
  (situation) => {
    const { plan, journey } = situation
    const productId = journey.carrierProductId
    const { riders, ...told } = coverAnswers(situation)
    // The answers without the riders, joined by the product and the quoted premiums. The product
    // matters to the price: a rider may go by its published offer or by these premiums.
    const cover = { productId, ...told, premiums: plan.Premiums }
    // The years are counted in here, so nothing below multiplies again: a premium of 500,000 for
    // two years comes back as 1,000,000.
    const price = vehiclePrice(premiumOf(plan), riders, cover)
    const main = {
      label: label?.() ?? matchingText(getProductConfig(productId)?.name),
      value: tellAs('money', price.main),
    }
    // A quote without benefits tells the main line alone, even where riders were chosen.
    if (!riders.length || !plan.PlanBenefits?.length) return [main]
    return [
      main,
      { heading: fill(I18n.ridersTitleAdded, { '{%s%}': riders.length }) },
      ...price.riders.map(({ id, amount }) => ({
        label: masterText(findBy(allRiders(), 'Id', id)),
        value: fmtDong(amount),
        note: forSeats(cover),
      })),
    ]
  }

const staff: Tell = ({ journey, plan }) => {
  const { policyRaiderId, productElementCode } = journey
  const employees = journey.numberOfEmployees ?? 0
  const [rider] = getOptionRiderFromGroup(plan.RiderRelations, policyRaiderId, productElementCode)
  // A missing number of employees counts as 0 and so tells nothing, as does a rider that isn't in
  // the quote.
  if (!rider || employees <= 0) return []
  // The price for one person, from the first package. An unreadable price stays undefined in the
  // product below instead of becoming NaN. At 50,000 each, 1,200 employees make 60,000,000.
  const each = readAmount(rider.PackageOptions[0]?.DiscountedPremium)
  return [
    { label: I18n.selfEmployedProtection, value: tellAs('money', plan.Premiums?.MainBenefitPremium) },
    {
      label: getMatchingLanguage(rider.RiderDescription, rider.RiderTagDescription),
      value: tellAs('money', each && each * employees),
      note: fill(I18n.forNPerson, { '{n}': employees }),
    },
  ]
}

const mainAndAdded: Tell = (situation) => {
  const { Premiums } = situation.plan
  const riders = chosenRiders(situation)
  // Without riders not even the main line is told.
  if (!riders.length) return []
  return [
    { label: I18n.mainPolicyDesc, value: tellAs('money', Premiums?.['Main Benefits']) },
    { heading: fill(I18n.additionalBenefit, { '{1}': riders.length }) },
    ...riders.map((rider) => ({
      label: masterText(rider),
      value: fmtDong(getSpecificRiderFee(Premiums, rider.Id)),
    })),
  ]
}

const forProduct: Partial<Record<string, Tell>> = {
  // The empty teller is needed: with no entry the product would fall to mainAndAdded.
  [ProductIdEnum.UVL]: () => [],
  [ProductIdEnum.TERM_LIFE]: (situation) => {
    const { Premiums } = situation.plan
    // The main policy and PPDRider are told together or not at all. If the main premium can't be
    // read both are left out; if it can, a missing PPDRider is told as 0. The chosen riders follow
    // in either case.
    const main = readAmount(Premiums?.['Main Policy'])
    return [
      ...(main === undefined
        ? []
        : [
            { label: I18n.mainPolicy, value: fmtDong(main) },
            { label: I18n.ppdRider, value: fmtDong(readAmount(Premiums?.PPDRider) ?? 0) },
          ]),
      ...pricedRiders(situation),
    ]
  },
  [ProductIdEnum.CTPL_CAR]: liability(),
  [ProductIdEnum.CTPL]: liability(),
  // An AssetPremium that is missing or 0 leaves out its line, and the riders are told without it.
  [ProductIdEnum.PD_CAR]: (situation) => [
    ...(situation.plan.AssetPremium
      ? [
          {
            label: I18n.automobilePhysicalDamageInsurance,
            value: tellAs('money', situation.plan.AssetPremium),
          },
        ]
      : []),
    ...pricedRiders(situation),
  ],
  [ProductIdEnum.MSIG_CTPL]: liability({
    // A function, so that I18n is read when the line is told and not when this table is built.
    label: () => I18n.motorcyclesOwnersCompulsoryLiabilityInsuranceAndRoadSideAssistance,
    // The yearly premium is the entry for the main policy here, where the other liability covers
    // take plan.Premium.
    premiumOf: ({ Premiums }) => Premiums?.['Main Policy'],
  }),
  [ProductIdEnum.SELF_EMPLOYEE_PROTECTION]: staff,
}

/** What the premium is made of; nothing before the quote is there. */
export function breakdownOf({ plan, ...situation }: Situation) {
  // Once this check is passed, the plan is put back below as one that is surely there, which is
  // what a teller asks for.
  if (!plan) return []
  const tell = forProduct[situation.journey.carrierProductId ?? ''] ?? mainAndAdded
  return tell({ ...situation, plan })
}
