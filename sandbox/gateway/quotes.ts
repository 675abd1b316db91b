import { masterTables } from '../data/masterTables.ts'
import { type Offer, offers, roundPremium } from '../data/catalogue/plans.ts'
import type { PriceRule } from '../data/catalogue/product.ts'

/** What the gateway is told of the customer, under its own names, as texts or numbers. */
export type Answers = Record<string, unknown>

export interface Quote {
  sumInsured: number
  /** Before the discount. */
  fullPremium: number
  premium: number
  /** The length of the cover, in the unit of its product: months, or days for trips and years for investments. */
  period: number
  /** What an investment's premium spends on its rider, which goes by age and gender. */
  rider?: number
}

type Figures = Pick<Quote, 'sumInsured' | 'fullPremium' | 'rider'> & { period?: number }
/** Nothing where nobody insures such a customer. */
type Price = (offer: Offer, listed: Figures, answers: Answers, today: Date) => Figures | undefined

const numberIn = (answers: Answers, name: string) => {
  const answer = answers[name] ?? ''
  return answer === '' ? undefined : Number(answer)
}

const DAY = 86_400_000

export function ageOn(today: Date, birth: unknown) {
  const [year = 0, month = 0, day = 0] = String(birth).split('-').map(Number)
  const months = today.getMonth() + 1 - month
  const hadBirthday = months > 0 || (months === 0 && today.getDate() >= day)
  return today.getFullYear() - year - (hadBirthday ? 0 : 1)
}

const USUAL_AGES = [1, 65] as const

/** Without a date of birth the listed price, which is the lowest. */
const byAge =
  (factorOf: (age: number, answers: Answers) => number): Price =>
  ({ product }, listed, answers, today) => {
    if (!answers.DOB) return listed
    const age = ageOn(today, answers.DOB)
    const [from, to] = product.ages ?? USUAL_AGES
    if (!(age >= from && age <= to)) return undefined
    return { ...listed, fullPremium: listed.fullPremium * factorOf(age, answers) }
  }

const healthFactors = [
  [6, 1.5],
  [18, 1.1],
  [31, 1],
  [41, 1.1],
  [51, 1.3],
  [61, 1.65],
  [Infinity, 2.1],
] as const

/** The amount behind an id of one of the gateway's tables, such as "2500000" or "7 Months". */
export function amountOf(table: string, id: number | undefined) {
  const rows = (masterTables[table] ?? []) as { Id: string; Description: string }[]
  return Number.parseInt(rows.find((row) => row.Id === String(id))?.Description ?? '', 10) || undefined
}

// Trips

const ASEAN = new Set([29, 33, 59, 97, 114, 126, 144, 167, 188, 206])
const ASIA = new Set([12, 41, 93, 96, 105, 110, 123, 151, 203])
/** What embassies beyond Asia ask for. */
const LEAST_SUM_FOR_THE_WORLD = 700_000_000
const LONGEST_TRIP = 180

function zoneOf(destination: unknown) {
  const countries = String(destination ?? '')
    .split(',')
    .filter(Boolean)
    .map(Number)
  if (countries.every((id) => ASEAN.has(id))) return 1
  return countries.every((id) => ASEAN.has(id) || ASIA.has(id)) ? 1.4 : 2
}

const FAMILY = 3
const GROUP = 2

const trip: Price = (_, listed, answers) => {
  const zone = zoneOf(answers.Destination)
  const days = answers.StartDate
    ? Math.round((Date.parse(String(answers.EndDate)) - Date.parse(String(answers.StartDate))) / DAY) + 1
    : 3
  if (!(days >= 1 && days <= LONGEST_TRIP)) return undefined
  if (zone === 2 && listed.sumInsured < LEAST_SUM_FOR_THE_WORLD) return undefined
  const travelType = numberIn(answers, 'TravelType')
  const travellers = { [GROUP]: numberIn(answers, 'NumberOfTravellers') ?? 2, [FAMILY]: 2.2 }
  const people = travellers[travelType as keyof typeof travellers] ?? 1
  return {
    ...listed,
    fullPremium: listed.fullPremium * zone * Math.max(1, (days / 3) ** 0.8) * people,
    period: days,
  }
}

// Cars

/** Yearly premiums set by law for the liability of a car, VAT included. */
const PRIVATE_CAR = [
  [5, 480_700],
  [11, 873_400],
  [24, 1_397_000],
  [Infinity, 2_007_500],
] as const
const COMMERCIAL_CAR = [
  [5, 831_600],
  [6, 1_021_900],
  [7, 1_188_000],
  [8, 1_378_300],
  [11, 1_661_000],
  [24, 2_700_000],
  [Infinity, 5_000_000],
] as const
const PICKUP = { 1: 480_700, 2: 1_026_300 } as const

const upTo = (table: readonly (readonly [limit: number, value: number])[], value: number) =>
  table.find(([limit]) => value <= limit)?.[1] ?? 0

const carLiability: Price = ({ row: [, , , years = 1] }, listed, answers) => {
  const seats = numberIn(answers, 'SeatingCapacity')
  if (!seats) return listed
  const purpose = numberIn(answers, 'PurposeOfUsage') === 2 ? 2 : 1
  const isPickup = answers.BuyingMiniVanPickupVan === 'Y'
  const yearly = isPickup ? PICKUP[purpose] : upTo(purpose === 1 ? PRIVATE_CAR : COMMERCIAL_CAR, seats)
  return { ...listed, fullPremium: yearly * years }
}

const carDamage: Price = ({ row, product }, listed, answers, today) => {
  const value = numberIn(answers, 'EstimatedValue')
  if (!value) return listed
  const years = today.getFullYear() - (numberIn(answers, 'ManufactureYear') ?? today.getFullYear())
  const oldest = row === product.plans[0] ? 15 : 10
  if (years > oldest || years < 0) return undefined
  const rate = listed.fullPremium / listed.sumInsured
  const forAge = 1 + Math.max(0, years - 3) * 0.04
  const forPurpose = numberIn(answers, 'PurposeOfUsage') === 2 ? 1.35 : 1
  return { sumInsured: value, fullPremium: value * rate * forAge * forPurpose }
}

// Money

const LISTED_INSTALMENT = 500_000
const LISTED_MONTHS = 3

const loan: Price = (_, listed, answers) => {
  const instalment = amountOf('EMIOption', numberIn(answers, 'EMIOption')) ?? LISTED_INSTALMENT
  const months = amountOf('Duration', numberIn(answers, 'Duration')) ?? LISTED_MONTHS
  const factor = (instalment * months) / (LISTED_INSTALMENT * LISTED_MONTHS)
  return { sumInsured: listed.sumInsured * factor, fullPremium: listed.fullPremium * factor, period: months }
}

const LISTED_AMOUNT = 10_000_000
const YEARS: Record<number, number> = { 1: 10, 2: 15, 3: 20 }
const USUAL_AGE = 30

const investment: Price = (offer, listed, answers, today) => {
  const isInsurable = byAge(() => 1)(offer, listed, answers, today)
  const amount = amountOf('AnnualAmount', numberIn(answers, 'AnnualAmount')) ?? LISTED_AMOUNT
  const period = YEARS[numberIn(answers, 'Duration') ?? 3] ?? 20
  const age = answers.DOB ? ageOn(today, answers.DOB) : USUAL_AGE
  return (
    isInsurable && {
      sumInsured: (listed.sumInsured * amount) / LISTED_AMOUNT,
      fullPremium: amount,
      period,
      rider: 200_000 + age * 5_000 + (answers.Gender === 'M' ? 40_000 : 0),
    }
  )
}

/** Larger companies pay less for each of their people; what is listed holds for the smallest. */
const groupFactors = [
  [9, 1],
  [49, 0.93],
  [199, 0.88],
  [Infinity, 0.84],
] as const

/** What is listed is the lowest premium: so many people can have it. */
const byMembers =
  (fewest: number): Price =>
  (_, listed, answers) => {
    const members = numberIn(answers, 'NoOfMembers') || fewest
    if (members < 2 || members > 10) return undefined
    return { ...listed, fullPremium: (listed.fullPremium / fewest) * Math.max(fewest, members) }
  }

const prices: Record<PriceRule, Price> = {
  fixed: (_, listed) => listed,
  age: byAge((age) => upTo(healthFactors, age)),
  ageAndGender: byAge((age, { Gender }) => Math.max(1, 1.045 ** (age - 25)) * (Gender === 'M' ? 1.2 : 1)),
  members: byMembers(2),
  family: byMembers(3),
  trip,
  seats: carLiability,
  carValue: carDamage,
  investment,
  loan,
  employees: (_, listed, answers) => {
    const people = numberIn(answers, 'GroupSize')
    return people ? { ...listed, fullPremium: listed.fullPremium * upTo(groupFactors, people) } : listed
  },
}

const MONTHS = 12

/** What a plan costs this customer; nothing when it isn't for them. */
export function quote(offer: Offer, answers: Answers, now: number): Quote | undefined {
  const { product, shelf, row } = offer
  const [, sumInsured, premium, years = 1] = row
  const listed = { sumInsured: sumInsured * 1_000_000, fullPremium: premium * 1000 }
  const figures = prices[shelf.price](offer, listed, answers, new Date(now))
  if (!figures) return undefined
  const fullPremium = roundPremium(figures.fullPremium)
  return {
    sumInsured: Math.round(figures.sumInsured),
    fullPremium,
    premium: roundPremium(fullPremium * (1 - (product.discount ?? 0))),
    period: figures.period ?? years * MONTHS,
    rider: figures.rider,
  }
}

/** What is left of an investment's premium once its rider is paid. */
export const invested = ({ premium, rider = 0 }: Quote) => premium - rider

/** What an investment has grown to, at six per cent a year. */
export const accountValue = (quote: Quote, years: number) =>
  Math.round((invested(quote) * 0.94 * ((1.06 ** years - 1) / 0.06)) / 1000) * 1000

export interface Quoted {
  offer: Offer
  quote: Quote
}

/** The plans of a sub-category, or of one product there, that this customer can have. */
export const quoteAll = (answers: Answers, now: number): Quoted[] =>
  offers.flatMap((offer) => {
    const { subCategoryId, productId } = offer.plan
    const isAsked =
      subCategoryId === String(answers.ProductSubCategory) &&
      (!answers.productId || answers.productId === productId)
    const quoted = isAsked && quote(offer, answers, now)
    return quoted ? [{ offer, quote: quoted }] : []
  })
