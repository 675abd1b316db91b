/*
 * Builds the premium row of a plan summary in three variants: for a quote, for a unit-linked plan
 * and for a bought policy. Each variant first checks that the plan tells a premium at all, and
 * gives undefined when it doesn't. Lists of products in the general settings then decide which
 * amount is read and how the row is titled. The quote takes its figure from the plan alone, while
 * the other two prefer what the policy says and fall back on the plan.
 */
import { checkGeneralSetting } from '@/backend'
import { readAmount } from '@/core/amount'
import { GeneralSettingPropertyEnum as Setting, type GeneralSettingProperty } from '@/core/generalSetting'
import { matchingText } from '@/core/language'
import { coversShop, ProductIdEnum } from '@/core/products'
import { TravelTypeEnum } from '@/core/travel'
import { fill, I18n } from '@/i18n'

import { isSet, planIs, policyTitleOf, titleOf, type RowDefinition, type Summary } from './summary'
import type { GatewayPlan, SummaryRow } from './types'

type Amount = SummaryRow['desc']

/**
 * Turns an amount that can't be read into 0, so the caller gets a number in any case.
 */
const whole = (value: Amount) => readAmount(value) ?? 0

/**
 * A premium of 0 counts as told, since `isSet` rejects only undefined, null and the empty text.
 * `AnnualPremium` or `TotalPremium` alone don't bring a row.
 */
const isPriced = ({ plan }: Summary) =>
  isSet(plan.Premium) || isSet(plan.PremiumDescription) || isSet(plan.Premiums)

/** Where the premium of a quote stands; the first list that holds the product decides. */
const QUOTED_PREMIUMS: [GeneralSettingProperty, (plan: GatewayPlan) => Amount][] = [
  [Setting.ProductShowCardInvestInformation, ({ AnnualPremium }) => AnnualPremium],
  [Setting.ProductShowInforCardTrip, ({ TotalPremium }) => TotalPremium],
  [
    Setting.ProductNeedToValidateMembers,
    ({ CarrierProductId, Premium, DiscountedPremium }) =>
      coversShop(CarrierProductId) ? Premium : DiscountedPremium,
  ],
  [Setting.ProductShowPDCarPropertyInformation, ({ AssetPremium }) => AssetPremium],
]

/** The premium of a quote. Products of the given list have it by age. */
export function premiumOf(plan: GatewayPlan, byAge: GeneralSettingProperty) {
  const isIn = (setting: GeneralSettingProperty) => checkGeneralSetting(setting, plan.CarrierProductId)
  // Pricing by age goes before the list above, so a product in both takes `Premiums.TotalPremium`.
  if (isIn(byAge)) return readAmount(plan.Premiums?.TotalPremium)
  // The empty array leaves `read` undefined when no list holds the product, and the plain
  // `Premium` is used.
  const [, read] = QUOTED_PREMIUMS.find(([setting]) => isIn(setting)) ?? []
  return readAmount(read ? read(plan) : plan.Premium)
}

function travelTitle(
  summary: Summary,
  travelType: string = TravelTypeEnum.INDIVIDUAL,
  people: number | string = '',
) {
  // A missing travel type arrives here as the individual one through the default. Whatever is
  // neither individual nor group ends up with the family title.
  if (travelType === TravelTypeEnum.INDIVIDUAL) return titleOf(summary, 'premium')
  if (travelType === TravelTypeEnum.GROUP) return fill(I18n.premiumForNPerson, { '{%n%}': people })
  return I18n.premiumForFamily
}

/** The shares of the main cover and of the rider. */
function quotedShares({ plan, configuration }: Summary): SummaryRow['children'] {
  const { CarrierProductId, Premiums, MainProductPremium, RiderPremium } = plan
  const titles = configuration?.premiumBaseOnAge
  // Both lines appear even if one share is missing: a main share of 7 without a rider gives 7 and
  // 0.
  const share = (main: Amount, rider: Amount) => [
    { title: matchingText(titles?.mainPolicy), desc: main || 0 },
    { title: matchingText(titles?.rider), desc: rider || 0 },
  ]
  if (CarrierProductId === ProductIdEnum.TERM_LIFE && Premiums) {
    return share(Premiums['Main Policy'], Premiums.PPDRider)
  }
  // One known share is enough, and a share of 0 counts as known.
  if (CarrierProductId === ProductIdEnum.UVL && (isSet(MainProductPremium) || isSet(RiderPremium))) {
    return share(MainProductPremium, RiderPremium)
  }
  return undefined
}

export const quotedPremium: RowDefinition = (summary) => {
  if (!isPriced(summary)) return undefined
  const { plan, trip } = summary
  // The amount may be 0 because only `PremiumDescription` was told; outside travel, `descString`
  // then carries those words.
  const row = {
    kind: 'premium' as const,
    desc: premiumOf(plan, Setting.ProductsNeedPremiumBaseOnAge) || 0,
    children: quotedShares(summary),
  }
  const isTravel =
    planIs(summary, Setting.ProductShowInforCardTrip) &&
    !planIs(summary, Setting.ProductsNeedPremiumBaseOnAge)
  return isTravel
    ? { ...row, title: travelTitle(summary, trip?.travelType, trip?.numberOfPeople) }
    : { ...row, title: titleOf(summary, 'premium'), descString: plan.PremiumDescription ?? '' }
}

/** What was paid for a policy, nothing included; else what it costs, or what the plan does. */
function paidPremium({ policy }: Summary, quoted: Amount) {
  // A paid 0 is kept, but a policy premium of 0 gives way to the quote: `whatYouPay` 0 with
  // premium 7 gives 0, while premium 0 alone with a quoted 6 gives 6.
  if (isSet(policy?.whatYouPay)) return policy?.whatYouPay
  return policy?.premium || quoted
}

export const unitLinkedPremium: RowDefinition = (summary) => {
  if (!isPriced(summary)) return undefined
  const { plan } = summary
  // Decides only the fallback figure: the policy's own amounts still come first in `paidPremium`.
  const isInvestment =
    planIs(summary, Setting.ProductShowCardInvestInformation) &&
    !planIs(summary, Setting.ProductsNeedPremiumBaseOnAge)
  return {
    kind: 'premium',
    title: titleOf(summary, 'premium'),
    desc: paidPremium(summary, isInvestment ? whole(plan.AnnualPremium) : plan.Premiums?.TotalPremium),
    descString: plan.PremiumDescription ?? '',
    children: quotedShares(summary),
  }
}

function policyPremiumName({ policy, ...summary }: Summary) {
  // Looks at the product of the policy, not that of the plan; only the check for pricing by age
  // reads the plan.
  const isNamedPlainly =
    !planIs(summary, Setting.ProductsNeedPremiumBaseOnAge) &&
    (policy?.carrierProductId === ProductIdEnum.PD_CAR ||
      policy?.carrierProductId === ProductIdEnum.MSIG_CTPL)
  return isNamedPlainly ? I18n.premium : policyTitleOf(summary, 'premium')
}

export const policyPremium: RowDefinition = (summary) => {
  // A product in the ignore list gets no row, even if its policy has a premium.
  if (!isPriced(summary) || planIs(summary, Setting.ProductIgnorePremium)) return undefined
  const { plan, policy } = summary
  const { CarrierProductId, Premiums } = plan
  const row = {
    kind: 'premium' as const,
    desc: paidPremium(summary, Premiums?.TotalPremium),
    children:
      CarrierProductId === ProductIdEnum.TERM_LIFE && Premiums
        ? [
            { title: I18n.mainPolicy, desc: Premiums['Main Policy'] || 0 },
            { title: I18n.ppdRider, desc: Premiums.PPDRider || 0 },
          ]
        : undefined,
  }
  const isTravel =
    planIs(summary, Setting.ProductShowInforCardTrip) &&
    !planIs(summary, Setting.ProductsNeedPremiumBaseOnAge)
  // An absent or empty list of members counts as one person, so a group title never names 0.
  const people = policy?.insuredTravelMembers?.length || 1
  return isTravel
    ? { ...row, title: travelTitle(summary, policy?.tripInformation?.travelPolicyType, people) }
    : { ...row, title: policyPremiumName(summary), descString: plan.PremiumDescription ?? '' }
}
