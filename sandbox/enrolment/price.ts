import type { Offer } from '../data/catalogue/plans.ts'
import { packagePremium } from '../data/catalogue/packages.ts'
import { seatRiders } from '../data/seatRiders.ts'
import type { Answers } from '../data/policies.ts'
import { ridersOf } from '../gateway/benefits.ts'
import { type Quote, quote } from '../gateway/quotes.ts'

/** What an application comes to. Its forms, its bill and the policy all tell this. */
export interface Price extends Quote {
  /** The plan alone, as the gateway quotes it. */
  plan: number
  /** Whom it is for, as far as that was told. */
  dateOfBirth?: unknown
  gender?: unknown
}

/** How long a policy lasts. Only investments are priced in years. */
export const monthsOf = ({ shelf }: Offer, { period }: Quote) =>
  shelf.price === 'investment' ? period * 12 : period

/** Times come in several forms, which agree on the day. */
export const dayOf = (time: unknown) => (time ? String(time).slice(0, 10) : undefined)

/** What the gateway wants to know for a price, from the fields of an application. */
const toQuestions = (answers: Answers): Answers => ({
  DOB: dayOf(answers.insuredDateOfBirth),
  Gender: answers.insuredGender,
  NoOfMembers: answers.numberOfInsuredMember,
  NumberOfTravellers: answers.numberOfInsuredMember,
  TravelType: answers.travelType,
  Destination: answers.destinationCountry,
  StartDate: dayOf(answers.travelDepartureDate),
  EndDate: dayOf(answers.travelArrivalDate),
  PurposeOfUsage: answers.purposeOfUsingVehicle,
  SeatingCapacity: answers.mrcNumberOfSeats,
  BuyingMiniVanPickupVan: ['PICKUP', 'VAN'].includes(String(answers.pickupOrMinivan)) ? 'Y' : 'N',
  EstimatedValue: answers.estimateValueOfVehicle,
  ManufactureYear: answers.yearOfManufacturer,
  AnnualAmount: answers.annualPremium,
  Duration: answers.insuredPeriod,
  EMIOption: answers.equatedMonthlyInstallment,
  GroupSize: answers.groupSize,
})

const seatRidersIn = ({ riders }: Answers) =>
  String(riders ?? '')
    .split(',')
    .filter((id) => seatRiders[id])

/** The ids of all riders that were added. */
export const chosenRiders = (answers: Answers) => [
  ...(Array.isArray(answers.riderDetailsList) ? answers.riderDetailsList : [])
    .map(({ riderOpted }) => String(riderOpted))
    .filter((id) => id !== '0'),
  ...seatRidersIn(answers),
]

function addedPremium(offer: Offer, quoted: Quote, answers: Answers) {
  const details = chosenRiders({ ...answers, riders: undefined })
  const ofPlan = ridersOf({ offer, quote: quoted }).filter(({ id }) => details.includes(id))
  const seats = Number(answers.mrcNumberOfSeats) || 1
  return [
    packagePremium(answers.productElementCode, answers.numberOfEmployees),
    ...ofPlan.map(({ premium }) => premium),
    ...seatRidersIn(answers).map((id) => (seatRiders[id] ?? 0) * seats),
  ].reduce((sum, premium) => sum + premium)
}

/** The premium with all that was added, for all years and people; nothing where the insurer doesn't take the customer. */
export function priceOf(offer: Offer, answers: Answers, now: number): Price | undefined {
  const quoted = quote(offer, toQuestions(answers), now)
  if (!quoted) return undefined
  const years = Number(answers.duration) || 1
  // Companies are quoted for one of their people.
  const people = offer.shelf.price === 'employees' ? Number(answers.groupSize) || 1 : 1
  return {
    ...quoted,
    plan: quoted.premium,
    dateOfBirth: answers.insuredDateOfBirth,
    gender: answers.insuredGender,
    premium: (quoted.premium + addedPremium(offer, quoted, answers)) * years * people,
    period: quoted.period * years,
  }
}
