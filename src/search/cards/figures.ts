/*
 * Turns a plan and the user's answers into the two figures of a card, the sum insured first and
 * the premium second. Each kind of card has its own function, built from shared helpers for
 * labels, prices and the word "From". Much depends on general settings that list product ids, so
 * one plan can look different once the settings change. Texts are read from I18n at the call, and
 * figures must be built anew after a change of language.
 */
import type { Told } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { fmtDong } from '@/core/amount'
import { GeneralSettingPropertyEnum, type GeneralSettingProperty } from '@/core/generalSetting'
import { getMatchingLanguage } from '@/core/language'
import { coversShop, ProductCodeEnum } from '@/core/products'
import { TravelTypeEnum } from '@/core/travel'
import { fill, I18n } from '@/i18n'
import type { ListedPlan } from '../quotes/quotes'

/** One of the two figures of a card. */
export interface Figure {
  label: string
  /** It may need two lines; its neighbour is then given as many. */
  isLabelLong?: boolean
  amount: string
  /** Directly before the amount: "From ". */
  before?: string
  /** On a line of its own above the amount, where there is no room before it: "Up To". */
  above?: string
  /** What the amount replaces. */
  replaced?: string
  isHighlighted?: boolean
  /** There is no amount, but a description. */
  isInWords?: boolean
  /** Beside the label: "-10%". */
  discount?: string
  /** On a line of its own below the amount. */
  below?: string
}

/** The labels follow what was told in the plan's sub-category. */
export type FiguresOf = (plan: ListedPlan, told: Told) => readonly [Figure, Figure]

const isListed = (plan: ListedPlan, setting: GeneralSettingProperty) =>
  checkGeneralSetting(setting, plan.productId)

type Label = Pick<Figure, 'label' | 'isLabelLong'>

const isForTrips = (plan: ListedPlan) => isListed(plan, GeneralSettingPropertyEnum.ProductShowInforCardTrip)

/** What a premium is called that is for several people at once. */
function premiumForSeveral(plan: ListedPlan, { trip, family }: Told) {
  // For a product listed for trips the trip alone decides; a family told elsewhere is not looked
  // at.
  if (isForTrips(plan)) {
    // Undefined means one person, or not known yet, and leads to the plain label.
    if (!trip || trip.travelType === TravelTypeEnum.INDIVIDUAL) return undefined
    // Whatever is neither individual nor group counts as a family. A group of 4 reads "Premium for
    // 4 Person" in English, with a line break after the first word.
    return trip.travelType === TravelTypeEnum.GROUP
      ? fill(I18n.premiumForNPerson, { '{%n%}': trip.numberOfPeople })
      : I18n.premiumForFamily
  }
  const isForMembers = isListed(plan, GeneralSettingPropertyEnum.ProductNeedToValidateMembers)
  // Products for shops are left out although they may be listed, because their owners are insured
  // alone.
  return family && isForMembers && !coversShop(plan.productId) ? I18n.premiumForFamily : undefined
}

export const premiumLabel = (plan: ListedPlan, told: Told) => premiumForSeveral(plan, told) ?? I18n.premium

/** What the two figures are called depends on how many people they are for. */
function labelsOf(plan: ListedPlan, told: Told, sumInsured = I18n.sumInsuredVi): readonly [Label, Label] {
  const premium = premiumForSeveral(plan, told)
  // Both labels change together: once the premium is for several people, the sum insured is named
  // per person. Otherwise the caller's own wording holds, except for trips, which keep
  // sumInsuredVi.
  return premium
    ? [
        { label: I18n.sumInsuredPerson, isLabelLong: true },
        { label: premium, isLabelLong: true },
      ]
    : [{ label: isForTrips(plan) ? I18n.sumInsuredVi : sumInsured }, { label: I18n.premium }]
}

const fromIf = (isLowest: boolean) => (isLowest ? I18n.from : undefined)

/**
 * Products under the first setting show "From" at all times, those under the second only until the
 * plan is quoted. A plan without isQuoted counts as not quoted.
 */
const isStartingPrice = (plan: ListedPlan) =>
  isListed(plan, GeneralSettingPropertyEnum.ProductsShowFrom) ||
  (!plan.isQuoted && isListed(plan, GeneralSettingPropertyEnum.ProductsCheckAgeShowFrom))

/**
 * Rounds to one decimal, and Number drops a trailing zero: 0.07 gives -7%, 0.125 gives -12.5%.
 * Zero or a missing percentage gives no discount.
 */
const discountOf = ({ discountPercent }: ListedPlan) =>
  discountPercent ? `-${Number((discountPercent * 100).toFixed(1))}%` : undefined

type Price = Pick<Figure, 'amount' | 'isHighlighted' | 'replaced'>

function priceOf({ premium, oldPremium }: ListedPlan): Price {
  const amount = fmtDong(premium)
  // An old premium equal to the present one replaces nothing, so it is neither shown nor
  // highlighted. With 1,200,000 before and 1,000,000 now, the new amount stands out and the old
  // one goes along as replaced.
  if (!oldPremium || oldPremium === premium) return { amount }
  return { amount, isHighlighted: true, replaced: fmtDong(oldPremium) }
}

function groupPriceOf(plan: ListedPlan): Price {
  // Comes first, so for these products neither an old premium nor that of a vehicle is shown.
  if (isListed(plan, GeneralSettingPropertyEnum.ShowHightLightPremium)) {
    return { amount: fmtDong(plan.premium), isHighlighted: true }
  }
  const price = priceOf(plan)
  const isForVehicle = isListed(plan, GeneralSettingPropertyEnum.ProductShowPDCarPropertyInformation)
  // Until a vehicle is declared, there is but the premium of the catalogue.
  const isKnown = isForVehicle && !price.replaced && plan.assetPremium
  // The vehicle's premium gives way to a price that replaces an old one. It may be a string such
  // as 777000.5, shown as 777,000 đ.
  return isKnown ? { amount: fmtDong(plan.assetPremium) } : price
}

/** Puts the premium below the sum insured, where it needs the room. */
export const isStacked = (plan: ListedPlan) =>
  isListed(plan, GeneralSettingPropertyEnum.ShowSpecialPremiumVariant)

export const groupFigures: FiguresOf = (plan, told) => {
  const { ProductsShowUpToSumInsured, ProductsShowFromSumInsured } = GeneralSettingPropertyEnum
  // A product listed under both settings shows "Up To" alone, since "From" is added only where
  // there is no limit.
  const isLimit = isListed(plan, ProductsShowUpToSumInsured)
  const [sumInsured, premium] = labelsOf(plan, told)
  return [
    {
      ...sumInsured,
      amount: fmtDong(plan.sumInsured),
      above: isLimit ? I18n.upTo : undefined,
      before: fromIf(!isLimit && isListed(plan, ProductsShowFromSumInsured)),
    },
    {
      ...premium,
      ...groupPriceOf(plan),
      before: fromIf(isStartingPrice(plan)),
      discount: discountOf(plan),
      below: isStacked(plan) ? I18n.premiumPerson : undefined,
    },
  ]
}

/**
 * Takes its price from priceOf, so the highlight setting and the vehicle's premium, which count on
 * the group's card, have no effect here.
 */
export const childFigures: FiguresOf = (plan, told) => {
  const [sumInsured, premium] = labelsOf(plan, told, I18n.sumInsured)
  return [
    { ...sumInsured, amount: fmtDong(plan.sumInsured) },
    {
      ...premium,
      ...priceOf(plan),
      before: fromIf(isStartingPrice(plan)),
      discount: discountOf(plan),
    },
  ]
}

/**
 * Shows a replaced premium but, unlike the group and child cards, no percentage.
 */
export const sortedFigures: FiguresOf = (plan, told) => {
  const [sumInsured, premium] = labelsOf(plan, told)
  return [
    { ...sumInsured, amount: fmtDong(plan.sumInsured) },
    { ...premium, ...priceOf(plan), before: fromIf(isStartingPrice(plan)) },
  ]
}

const sumInsuredInWords = (plan: ListedPlan) =>
  getMatchingLanguage(plan.sumInsuredDescriptionVi, plan.sumInsuredDescriptionEn)
const premiumInWords = (plan: ListedPlan) =>
  getMatchingLanguage(plan.premiumDescriptionVi, plan.premiumDescriptionEn)

/**
 * Zero counts as no amount here: a premium of 0 with the description "By value" shows those words.
 */
export const foundFigures: FiguresOf = (plan) => [
  {
    label: I18n.sumInsuredVi,
    amount: plan.sumInsured ? fmtDong(plan.sumInsured) : sumInsuredInWords(plan),
  },
  {
    label: I18n.premium,
    amount: plan.premium ? fmtDong(plan.premium) : premiumInWords(plan),
    before: fromIf(isStartingPrice(plan)),
  },
]

/**
 * Shows the descriptions even if the plan has amounts.
 */
export const motorLossFigures: FiguresOf = (plan) => [
  { label: I18n.sumInsuredVi, amount: sumInsuredInWords(plan), isInWords: true },
  { label: I18n.premium, amount: premiumInWords(plan), isInWords: true, isHighlighted: true },
]

/**
 * "From" stands above both amounts whatever the settings say.
 */
export const motorLiabilityFigures: FiguresOf = (plan) => [
  { label: I18n.sumInsured, amount: fmtDong(plan.sumInsured), above: I18n.from },
  { label: I18n.premium, amount: fmtDong(plan.premium), above: I18n.from, isHighlighted: true },
]

/**
 * Only null or undefined falls back to the general fields; a zero in sumAssured or premiumPerYear
 * is shown as it is.
 */
export const universalLifeFigures: FiguresOf = (plan) => [
  { label: I18n.sumAssured, amount: fmtDong(plan.sumAssured ?? plan.sumInsured) },
  {
    label: I18n.premiumYear,
    amount: fmtDong(plan.premiumPerYear ?? plan.premium),
    before: fromIf(isStartingPrice(plan)),
  },
]

/**
 * Looks at the product code, as a wish may be for a motor cover that has only words. For other
 * plans the old premium is left out.
 */
export const wishedFigures: FiguresOf = (plan, told) =>
  plan.productCode === ProductCodeEnum.PHD
    ? motorLossFigures(plan, told)
    : [
        { label: I18n.sumInsuredVi, amount: fmtDong(plan.sumInsured) },
        {
          label: I18n.premium,
          amount: fmtDong(plan.premium),
          before: fromIf(isStartingPrice(plan)),
        },
      ]
