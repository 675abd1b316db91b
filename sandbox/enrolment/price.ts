import type { Offer } from '../data/catalogue/plans.ts'
import { packagePremium } from '../data/catalogue/packages.ts'
import { seatRiders } from '../data/seatRiders.ts'
import type { Answers } from '../data/policies.ts'
import { ridersOf } from '../gateway/benefits.ts'
import { quote } from '../gateway/quotes.ts'

const day = (time: unknown) => String(time).slice(0, 10)

/** What the gateway wants to know for a price, from the fields of an application. */
const toQuestions = (answers: Answers): Answers => ({
  DOB: answers.insuredDateOfBirth && day(answers.insuredDateOfBirth),
  Gender: answers.insuredGender,
  NoOfMembers: answers.numberOfInsuredMember,
  NumberOfTravellers: answers.numberOfInsuredMember,
  TravelType: answers.travelType,
  Destination: answers.destinationCountry,
  StartDate: answers.travelDepartureDate && day(answers.travelDepartureDate),
  EndDate: answers.travelArrivalDate && day(answers.travelArrivalDate),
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

const chosenRiders = ({ riderDetailsList, riders }: Answers) => [
  ...(Array.isArray(riderDetailsList) ? riderDetailsList.map(({ riderOpted }) => String(riderOpted)) : []),
  ...String(riders ?? '').split(','),
]

/** Liability covers are bought for several years, with riders that are priced by the seat. */
const yearsOf = ({ duration }: Answers) => Number(duration) || 1
function seatPremium({ riders, mrcNumberOfSeats: seats }: Answers) {
  const chosen = String(riders ?? '').split(',')
  return chosen.reduce((sum, id) => sum + (seatRiders[id] ?? 0) * (Number(seats) || 1), 0)
}

/** The premium with its riders; nothing where the insurer doesn't take the customer. */
export function priceOf(offer: Offer, answers: Answers, now: number) {
  const quoted = quote(offer, toQuestions(answers), now)
  if (!quoted) return undefined
  const chosen = chosenRiders(answers)
  const added = ridersOf({ offer, quote: quoted }).filter(({ id }) => chosen.includes(id))
  const own = quoted.premium + packagePremium(answers.productElementCode, answers.numberOfEmployees)
  const yearly = added.reduce((sum, { premium }) => sum + premium, own) + seatPremium(answers)
  const years = yearsOf(answers)
  return { ...quoted, premium: yearly * years, period: quoted.period * years }
}
