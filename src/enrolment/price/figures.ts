/*
 * Turns a situation into the rows of main figures, amounts and periods for a policy. Small tellers
 * each look at the journey, the plan, the configuration and the present answers, and give either
 * one row or nothing when their figure doesn't apply. The list near the end fixes the order, and
 * figuresOf runs through it and drops the empty results. Nothing is stored here, but the insurer
 * and the period are worded from lists read out of RootStore at the moment of the call, so a later
 * change there shows only when the figures are told again.
 */
import type { ComponentProps } from 'react'

import { checkGeneralSetting, GeneralInformationSelectors } from '@/backend'
import type { DataRow } from '@/components'
import { fmtCurrencyByComma } from '@/core/amount'
import { getValueInsuredPeriod } from '@/core/choices'
import type { DayLike } from '@/core/day'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { masterText } from '@/core/label'
import { matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { convertDateToStringTripsDuration, fmtYears, getInsuredPeriodString } from '@/core/periods'
import { coversShop, ProductIdEnum } from '@/core/products'
import { RootStore } from '@/core/state'
import { TravelTypeEnum } from '@/core/travel'
import { fill, I18n } from '@/i18n'
import { moneyOf, NOTHING, tellAs } from '@/review'
import { Tone } from '@/theme'

import type { Situation } from './situation'

/**
 * Taken from the props of DataRow, so a change to that component's props is checked against every
 * teller here.
 */
export type Figure = ComponentProps<typeof DataRow>
/**
 * Both false and undefined mean "no row", which lets a teller be written as a chain of conditions
 * ending in the row.
 */
type Tell = (situation: Situation) => Figure | false | undefined

/**
 * Reads the leading whole number: "12.9" gives 12, while null, an empty string or plain words give
 * 0 instead of NaN.
 */
const wholeIn = (value: unknown) => Number.parseInt(String(value ?? ''), 10) || 0

const isTrip = ({ journey }: Situation) =>
  checkGeneralSetting(Setting.ProductShowInforCardTrip, journey.carrierProductId)

/** How the product calls a figure; once it is bought it may have other words for it. */
const nameOf = ({ configuration }: Situation, figure: 'sum' | 'premium') =>
  matchingText(configuration?.dictPolicy?.[figure]) || matchingText(configuration?.dict?.[figure])

/** Of the car alone, by the name that it has among the parts. Without riders it is the premium, which stands below. */
const assetPremium: Tell = ({ plan, get }) =>
  plan?.CarrierProductId === ProductIdEnum.PD_CAR &&
  moneyOf(plan.AssetPremium) !== moneyOf(get('premium')) && {
    label: I18n.automobilePhysicalDamageInsurance,
    value: tellAs('money', plan.AssetPremium),
    kind: 'amount',
  }

/**
 * The sum as the application holds it. For products other than trips it gives way to sumAssured
 * when the plan brings its own sum.
 */
const sumInsured: Tell = (situation) => {
  const { get, plan, journey, configuration } = situation
  const sum = get('sumInsured')
  const look = { value: tellAs('money', sum), kind: 'amount', color: Tone.amount } as const
  // Trips are handled before the check for a missing sum, so their row stays even while there is
  // nothing to tell yet.
  if (isTrip(situation)) {
    const isForOne = get('travelType') === TravelTypeEnum.INDIVIDUAL
    return { ...look, label: isForOne ? matchingText(configuration?.dict?.sum) : I18n.sumInsuredPerson }
  }
  // Without the second condition the sum would stand twice, since sumAssured shows plan.SumAssured
  // further down.
  if (!sum || plan?.SumAssured) return false
  const isUpTo = checkGeneralSetting(Setting.ProductsShowUpToSumInsured, journey.carrierProductId)
  return { ...look, label: nameOf(situation, 'sum'), above: isUpTo ? I18n.upTo : undefined }
}

/**
 * This row is never left out: a carrier that isn't in the list, or has no text, is told as
 * NOTHING.
 */
const insurer: Tell = ({ journey }) => {
  const insurers = GeneralInformationSelectors.carrierListSelector(RootStore.getState())
  return {
    label: I18n.insurer,
    value: masterText(findBy(insurers, 'Code', journey.carrierId)) || NOTHING,
  }
}

/**
 * The same answer is counted in years for some products and in months for others, so the order of
 * the cases matters: the setting for years is asked first, then the car, and the rest is taken as
 * months.
 */
function periodOf({ journey: { carrierProductId }, configuration }: Situation, period: unknown) {
  if (checkGeneralSetting(Setting.ListProductResponseInsuredPeriodUnitYear, carrierProductId)) {
    // An answer of 1 takes the singular and 3 the plural; the answer itself is printed as it was
    // given.
    return `${String(period)} ${wholeIn(period) > 1 ? I18n.years : I18n.year}`
  }
  // The car's answer is in years but told in months: "2" becomes 24.
  if (configuration?.productId === ProductIdEnum.PD_CAR) return `${12 * wholeIn(period)} ${I18n.months}`
  const isLoan = checkGeneralSetting(Setting.ProductShowBillingProtectionInformation, carrierProductId)
  const periods = GeneralInformationSelectors.insuredPeriodBillingProtectionSelector(RootStore.getState())
  // For a loan the number comes from looking the answer up with the list of periods; otherwise the
  // answer is itself the number of months.
  const months = isLoan ? getValueInsuredPeriod(String(period), periods) : wholeIn(period)
  // Trimmed so that a blank result is an empty string, which insuredPeriod then replaces with
  // NOTHING.
  return getInsuredPeriodString(months, configuration?.isShowYearInsuredPeriod).trim()
}

const isInvestment = ({ journey }: Situation) =>
  checkGeneralSetting(Setting.ProductShowCardInvestInformation, journey.carrierProductId)

/** Of an investment the application knows only the code of the answer; its quote tells the years. */
const insuredPeriod: Tell = (situation) => {
  const period = situation.get('insuredPeriod')
  // The double negation turns an empty answer into false, which a Tell may return, unlike a bare
  // unknown value.
  return (
    !!period &&
    !isInvestment(situation) && { label: I18n.insuredPeriod, value: periodOf(situation, period) || NOTHING }
  )
}

/**
 * Shown just for products whose configuration describes the period. It shares its label with
 * insuredPeriod, and the note beside the label tells what is meant.
 */
const tripLength: Tell = ({ configuration, get }) => {
  // The cast checks nothing; a missing date is caught below, where the row stays but its value is
  // NOTHING until both dates are there.
  const [start, end] = [get('travelDepartureDate'), get('travelArrivalDate')] as DayLike[]
  return (
    !!configuration?.descInsuredPeriod && {
      label: I18n.insuredPeriod,
      labelNote: matchingText(configuration.descInsuredPeriod),
      value: start && end ? convertDateToStringTripsDuration(start, end, true) : NOTHING,
    }
  )
}

/** For how many people a company pays. */
const employees: Tell = ({ journey }) =>
  checkGeneralSetting(Setting.ProductsShowEmployeeNo, journey.carrierProductId) &&
  !!journey.numberOfEmployees && {
    label: I18n.numberOfEmployees,
    value: fmtCurrencyByComma(journey.numberOfEmployees),
  }

/**
 * Travel types other than individual and group, a missing one included, get the family label. A
 * group of 5 has "5" put in place of the mark in the text.
 */
function premiumLabelOfTrip({ get, configuration }: Situation) {
  const travelType = get('travelType')
  if (travelType === TravelTypeEnum.INDIVIDUAL) return matchingText(configuration?.dict?.premium)
  return travelType === TravelTypeEnum.GROUP
    ? fill(I18n.premiumForNPerson, { '{%n%}': String(get('numberOfInsuredMember') ?? '') })
    : I18n.premiumForFamily
}

/** "12.5" of 0.125. */
const percentOf = (part: number) => String(Math.round(part * 10_000) / 100)

/**
 * The premium before promotion codes, which is why it is marked as struck as soon as the
 * application holds any.
 */
const premium: Tell = (situation) => {
  const { get, plan, journey, hasCodes } = situation
  const told = get('premium')
  const look = { kind: 'amount', isStruck: hasCodes } as const
  // As with the sum, a trip keeps its row even without an amount, so this has to come before the
  // next check.
  if (isTrip(situation))
    return { ...look, label: premiumLabelOfTrip(situation), value: tellAs('money', told) }
  // A plan with an annual premium is left to annualPremium, which would otherwise repeat the
  // figure.
  if (!told || plan?.AnnualPremium) return false
  const hasPackage =
    coversShop(journey.carrierProductId) && !!journey.productElementCode && !!journey.policyRaiderId
  // With a package chosen in a shop product the amount comes from the plan, not from the answer;
  // as long as there is no plan, the answer still stands in.
  return {
    ...look,
    label: nameOf(situation, 'premium'),
    isLabelBold: true,
    value: tellAs('money', hasPackage && plan ? plan.Premium : told),
    note: plan?.DiscountPercent
      ? fill(I18n.adterDiscountNPercent, { '{%n%}': percentOf(plan.DiscountPercent) })
      : undefined,
  }
}

// Investments

const whole = (value: unknown) => String(value ?? '')

/**
 * Takes the plan's period, not the application's answer, under a label that the configuration must
 * supply.
 */
const paymentPeriod: Tell = ({ plan, configuration }) =>
  !!plan?.InsuredPeriod &&
  !!configuration?.premiumPaymentPeriod && {
    label: matchingText(configuration.premiumPaymentPeriod),
    value: whole(plan.InsuredPeriod),
  }

/**
 * Takes over from insuredPeriod, which leaves investments out; the two can't both appear.
 */
const investmentPeriod: Tell = (situation) =>
  !!situation.plan?.InsuredPeriod &&
  isInvestment(situation) && {
    label: I18n.insuredPeriod,
    value: fmtYears(whole(situation.plan.InsuredPeriod)),
  }

/**
 * Tells how often is paid, not how much; the amount has its own row in annualPremium.
 */
const periodicPremium: Tell = ({ plan, configuration }) =>
  !!plan?.InsuredPeriod &&
  !!configuration?.periodicPremium && {
    label: matchingText(configuration.periodicPremium),
    value: I18n.annual,
  }

const annualPremium: Tell = ({ plan, configuration }) =>
  !!plan?.AnnualPremium && {
    label: matchingText(configuration?.dict?.premium),
    value: tellAs('money', plan.AnnualPremium),
    kind: 'amount',
  }

/**
 * Makes the teller for one part of the annual premium; `share` picks the label and `key` the
 * amount in the plan.
 */
const shareOfPremium =
  (share: 'mainPolicy' | 'rider', key: 'MainProductPremium' | 'RiderPremium'): Tell =>
  ({ plan, configuration }) => {
    const { mainPolicy, rider } = configuration?.premiumBaseOnAge ?? {}
    // Both parts are required whichever one is told, so the two rows appear together or not at
    // all. With a main premium of 100 and a rider premium of 0, neither is shown.
    const isShown = plan?.AnnualPremium && plan.MainProductPremium && plan.RiderPremium && mainPolicy && rider
    return (
      !!isShown && {
        label: `• ${matchingText({ mainPolicy, rider }[share])}`,
        value: tellAs('money', plan[key]),
      }
    )
  }

/**
 * The years go into the label: a period of 15 replaces the mark in the configured text with "15".
 */
const maturity: Tell = ({ plan, configuration }) =>
  !!plan?.InsuredPeriod &&
  !!plan.MaturityAmt &&
  !!configuration?.theMaturityBenefit && {
    label: fill(matchingText(configuration.theMaturityBenefit), { '{%n%}': whole(plan.InsuredPeriod) }),
    above: I18n.upTo,
    value: tellAs('money', plan.MaturityAmt),
    kind: 'amount',
    color: Tone.amount,
  }

/**
 * Counterpart of sumInsured for plans that carry their own sum.
 */
const sumAssured: Tell = ({ plan, configuration }) =>
  !!plan?.SumAssured && {
    label: matchingText(configuration?.dict?.sum),
    value: tellAs('money', plan.SumAssured),
    kind: 'amount',
    color: Tone.amount,
  }

/**
 * Rows appear in this order, so moving an entry moves its row. A new teller has no effect until it
 * is listed here.
 */
const all: readonly Tell[] = [
  assetPremium,
  sumInsured,
  insurer,
  insuredPeriod,
  tripLength,
  employees,
  premium,
  paymentPeriod,
  investmentPeriod,
  periodicPremium,
  annualPremium,
  shareOfPremium('mainPolicy', 'MainProductPremium'),
  shareOfPremium('rider', 'RiderPremium'),
  maturity,
  sumAssured,
]

/** The main figures of what is being bought, in the order in which they are read. */
export const figuresOf = (situation: Situation) => all.flatMap((tell) => tell(situation) || [])
