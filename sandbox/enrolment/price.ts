import type { Offer } from '../data/catalogue/plans.ts'
import { packagePremium } from '../data/catalogue/packages.ts'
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

const chosenRiders = ({ riderDetailsList }: Answers) =>
  Array.isArray(riderDetailsList) ? riderDetailsList.map(({ riderOpted }) => String(riderOpted)) : []

/** The premium with its riders; nothing where the insurer doesn't take the customer. */
export function priceOf(offer: Offer, answers: Answers, now: number) {
  const quoted = quote(offer, toQuestions(answers), now)
  if (!quoted) return undefined
  const chosen = chosenRiders(answers)
  const added = ridersOf({ offer, quote: quoted }).filter(({ id }) => chosen.includes(id))
  const own = quoted.premium + packagePremium(answers.productElementCode, answers.numberOfEmployees)
  return { ...quoted, premium: added.reduce((sum, { premium }) => sum + premium, own) }
}
