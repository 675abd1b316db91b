/*
 * Turns a journey whose price has changed into the texts and boxes of figures that show its old
 * state beside its new one. `comparisonOf` picks a comparison by the journey's product, and the
 * `boxes` of that comparison read the journey by field names put together from a side and an
 * ending. What can't be told becomes `undefined`, which makes `FigureRows` leave the row out.
 * `figuresOfSum` works apart from these comparisons, with the same helpers, for one side or for
 * the new state alone.
 */
import { YEARS_INVESTED } from '@/core/choices'
import { formatDay, type DayLike } from '@/core/day'
import { convertDateToStringTripsDuration } from '@/core/periods'
import { ProductIdEnum } from '@/core/products'
import { isEmpty } from '@/forms'
import { fill, I18n, type TextKey } from '@/i18n'
import { moneyOf, NOTHING, tellValue } from '@/review'

import type { JourneyInfo } from '../journey/types'
import type { Figure, FigureBox } from './Figures'

// What a new price is compared by. Each text says why it has changed.

interface Comparison {
  /**
   * Keys and not texts: these constants are made once, when the module loads, while the language
   * can change later.
   */
  title: TextKey
  text: TextKey
  cancel: TextKey
  boxes: (journey: JourneyInfo) => FigureBox[]
}

/**
 * Both words have two uses that must stay in step: they begin the field names of the journey, and
 * they are roles in `Figures`.
 */
type Side = 'old' | 'new'
type Told = Record<string, unknown>

/** The values of one side: "oldPremium" and "newPremium" are the `Premium` of theirs. */
const sideOf = (journey: JourneyInfo, side: Side) => (name: string) =>
  (journey as unknown as Told)[side + name]

/**
 * The cast checks nothing, since a field read by a built name is `unknown`.
 */
const day = (value: unknown) => formatDay(value as DayLike)
/**
 * Without the check, a missing count would become the text "undefined" and get a row.
 */
const count = (value: unknown) => (isEmpty(value) ? undefined : String(value))

/**
 * Makes `boxes` out of one description that serves both sides. `figures` runs for "old" first and
 * then for "new", so the former state comes first; in the first run `of('Premium')` reads
 * `oldPremium`, in the second `newPremium`. Titles are looked up when the boxes are asked for, not
 * when the module loads.
 */
const bothSides =
  (
    titles: Record<Side, TextKey>,
    figures: (of: (name: string) => unknown, side: Side) => Figure[],
  ): Comparison['boxes'] =>
  (journey) =>
    (['old', 'new'] as const).map((side) => ({
      title: I18n[titles[side]],
      figures: figures(sideOf(journey, side), side),
    }))

/**
 * `NOTHING` is turned into `undefined` here because `FigureRows` leaves out a row only for a value
 * that is falsy.
 */
function told(id: string, value: unknown) {
  const words = tellValue(id, value)
  return words === NOTHING ? undefined : words
}

/**
 * One day alone makes no duration, so both have to be there.
 */
function tripBetween(departure: unknown, arrival: unknown) {
  const days = [departure, arrival] as DayLike[]
  return days[0] && days[1] ? convertDateToStringTripsDuration(days[0], days[1]) : undefined
}

/**
 * Also the fallback for products that `byProduct` doesn't list. Giving `side` as the role strikes
 * the old price through and colours the new one.
 */
const person: Comparison = {
  title: 'thePremiumChangedEC',
  text: 'thePremiumChangedDescriptionEC',
  cancel: 'cancelPremiumChanged',
  boxes: bothSides({ old: 'oldPremium', new: 'changedPremium' }, (of, side) => [
    { label: I18n.dateOfBirth, value: day(of('DateOfBirth')) },
    { label: I18n.gender, value: told('insuredGender', of('Gender')) },
    {
      label: side === 'old' ? I18n.oldPremium : I18n.newPremium,
      value: moneyOf(of('Premium')),
      role: side,
      isPrice: true,
    },
  ]),
}

/**
 * The main premium has no role, so it looks the same in both boxes; the total and the rider
 * premium are marked by their side.
 */
const employees: Comparison = {
  title: 'thePremiumChangedEC',
  text: 'thePremiumChangedDescriptionSEP',
  cancel: 'cancelVi',
  boxes: bothSides({ old: 'oldPremiumSEP', new: 'newPremiumSEP' }, (of, side) => [
    { label: I18n.numberOfEmployeesSEP, value: count(of('NumberOfPeople')) },
    { label: I18n.totalPremiumSEP, value: moneyOf(of('Premium')), role: side, isPrice: true },
    { label: `• ${I18n.mainPremium}`, value: moneyOf(of('MainProductPremium')) },
    { label: `• ${I18n.riderPremium}`, value: moneyOf(of('RiderPremium')), role: side },
  ]),
}

const trip: Comparison = {
  title: 'thePremiumHasBeenChanged',
  text: 'baseOnYourTravelInformation',
  cancel: 'cancelContactCompany',
  boxes: bothSides({ old: 'oldPremium', new: 'newPremium' }, (of, side) => [
    { label: I18n.destinationCountry, value: told('destinationCountry', of('DestinationCountries')) },
    { label: I18n.tripDuration, value: tripBetween(of('DepartureDate'), of('ArrivalDate')) },
    { label: I18n.numberOfPerson, value: count(of('NumberOfPeople')) },
    { label: I18n.premium, value: moneyOf(of('Premium')), role: side, isPrice: true },
  ]),
}

/** Both prices, without what they were made of. */
export const pricesOf = ({ oldPremium, newPremium }: JourneyInfo): Figure[] => [
  { label: I18n.oldPremium, value: moneyOf(oldPremium), role: 'old' },
  { label: I18n.newPremium, value: moneyOf(newPremium), role: 'new' },
]

/** Its price is shown in its parts. */
const car: Comparison = {
  title: 'thePremiumChanged',
  text: 'baseOnYourCarInformation',
  cancel: 'cancelContactCompany',
  boxes: () => [],
}

/**
 * `Partial` makes a lookup possibly `undefined`, which is what the fallback in `comparisonOf`
 * relies on.
 */
const byProduct: Partial<Record<string, Comparison>> = {
  [ProductIdEnum.TRAVEL_EASY]: trip,
  [ProductIdEnum.SELF_EMPLOYEE_PROTECTION]: employees,
  [ProductIdEnum.CTPL_CAR]: car,
}

export const comparisonOf = ({ carrierProductId = '' }: JourneyInfo) => byProduct[carrierProductId] ?? person

/** What an investment may come to, with a new price and sum; given a side, beside what the other one came to. */
export function figuresOfSum(journey: JourneyInfo, annualPremium: unknown, compared?: Side): Figure[] {
  const side = compared ?? 'new'
  // The two parts of the premium are marked as old or new only in a comparison. The maturity
  // benefit and the sum take `side` instead, so they stand out as new even when shown alone.
  const part = compared ?? 'amount'
  // Gender, birthday and amounts come from this one side, but the annual premium is handed in by
  // the caller.
  const of = sideOf(journey, side)
  const years = YEARS_INVESTED[journey.insuredPeriod ?? ''] ?? ''
  return [
    { label: I18n.gender, value: told('insuredGender', of('Gender')) },
    { label: I18n.dateOfBirth, value: day(of('DateOfBirth')) },
    { label: I18n.annualPremium, value: told('annualPremium', annualPremium), role: 'amount' },
    {
      label: `• ${I18n.mainProduct}\n- ${I18n.anPhatCatTuong}`,
      value: moneyOf(of('MainProductPremium')),
      role: part,
    },
    {
      label: `• ${I18n.benefitWaiverPremiumWhenTheInsuredHasBeenDiseasesSerious}`,
      value: moneyOf(of('RiderPremium')),
      role: part,
    },
    {
      label: fill(I18n.theMaturityBenefitAfter, { '{{years}}': years }),
      above: I18n.upTo,
      value: moneyOf(of('MaturityBenefitAmt')),
      role: side,
    },
    { label: I18n.sumAssured, value: moneyOf(of('SumInsured')), role: side },
  ]
}
