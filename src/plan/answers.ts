/*
 * Turns what people told before seeing a price into the parameters of a quote or of a purchase.
 * answersFor goes through the rows of answersBeforeQuote, keeps those whose `concerns` accepts the
 * product, lets each read its answer for the plan's sub-category, and merges the results into one
 * object. Which products a row concerns comes from the general settings, so a product can gain or
 * lose a question without a change here. Settings and answers are both read at the call, and
 * nothing is kept between calls.
 */
import { answerIn, type Answers, type AnswersName } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { convertDateToStringEBaoFormat } from '@/core/dates'
import { GeneralSettingPropertyEnum as Setting, type GeneralSettingProperty } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import type { PlanReference } from '@/core/plans'
import { coversShop } from '@/core/products'
import { TYPE_GOING } from '@/core/travel'
import { purposeNumber, TypeOfCarEnum } from '@/core/vehicles'

import { subCategoryOf } from './cataloguePlan'

/**
 * Hides TypeScript's own `Parameters` utility within this file.
 */
type Parameters = Record<string, unknown>

/** All of this is what was told in one sub-category. */
interface AnswerRow {
  /**
   * Gets '' for a plan without a product id, so it has to cope with an id that names no product.
   */
  concerns: (productId: string) => boolean
  /** As the product gateway calls them in requests for quotes. */
  forQuote: (subCategoryId: string) => Parameters
  /** As the backend calls them when a purchase begins. */
  forJourney: (subCategoryId: string) => Parameters
}

/**
 * Drops undefined, null and '' but keeps 0 and false: { a: '', b: 0 } becomes { b: 0 }. An
 * unanswered question is therefore absent from the request, and in the merge of answersFor it
 * can't wipe out the value of an earlier row.
 */
const filled = (parameters: Parameters) =>
  Object.fromEntries(
    Object.entries(parameters).filter(([, value]) => value !== undefined && value !== null && value !== ''),
  )

/**
 * Makes a row from one setting and one kind of answer. `Name` ties the two mappers to the type of
 * that answer, so a field it doesn't have fails to compile. The mappers may return empty values
 * freely, as both results pass through `filled`.
 */
function row<Name extends AnswersName>(
  setting: GeneralSettingProperty,
  name: Name,
  forQuote: (answer: Answers[Name]) => Parameters,
  forJourney: (answer: Answers[Name]) => Parameters,
): AnswerRow {
  return {
    // Looked up at each call, so settings published while the app runs take effect at once.
    concerns: (productId) => checkGeneralSetting(setting, productId),
    forQuote: (subCategoryId) => filled(forQuote(answerIn(subCategoryId, name))),
    forJourney: (subCategoryId) => filled(forJourney(answerIn(subCategoryId, name))),
  }
}

/**
 * Reads the leading whole number of any value: '9' gives 9, '12.7' gives 12, and undefined or a
 * text without a number gives 0. As `filled` keeps 0, an investment without an amount is quoted
 * with 0 and not without the parameter.
 */
const whole = (value: unknown) => Number.parseInt(String(value), 10) || 0
/**
 * Answers hold the title of the way of going, while both sides want its id: 'multiCity' goes out
 * as '3'. A title that isn't in the list gives undefined, which `filled` then removes.
 */
const wayOf = (title: string) => findBy(TYPE_GOING, 'title', title)?.id
/**
 * Any falsy value, null and undefined included, gives 'F', so an investor's gender is always sent.
 */
const genderOf = (isMale: unknown) => (isMale ? 'M' : 'F')

/**
 * Serves both sides, which use the same name here. It doesn't pass through `filled`, so a missing
 * number, or 0, is sent as an empty GroupSize instead of being left out.
 */
const groupSize = (subCategoryId: string) => ({
  GroupSize: answerIn(subCategoryId, 'employees').numberEmployee || '',
})

/**
 * What people answer before they see a price, and who wants to know it. Where a product asks for several, a later row
 * wins. The names are those of the other side, also where they look like slips.
 */
export const answersBeforeQuote = {
  employees: {
    // Written out rather than made by `row`, which would drop the empty GroupSize.
    concerns: (productId: string) => checkGeneralSetting(Setting.ProductsShowEmployeeNo, productId),
    forQuote: groupSize,
    forJourney: groupSize,
  },
  investment: row(
    Setting.ProductShowCardInvestInformation,
    'investment',
    ({ dateOfBirth, gender, periodicWave, annualAmount }) => ({
      DOB: convertDateToStringEBaoFormat(dateOfBirth),
      Gender: genderOf(gender),
      Duration: whole(periodicWave),
      AnnualAmount: whole(annualAmount),
      PaymentTerm: 1,
    }),
    ({ dateOfBirth, gender, periodicWave, annualAmount, maritalStatus, numberOfChildren }) => ({
      dateOfBirth,
      gender: genderOf(gender),
      insuredPeriod: periodicWave,
      annualPremium: annualAmount,
      maritalStatus,
      numberOfChildren: String(numberOfChildren),
    }),
  ),
  insuredPerson: row(
    Setting.ProductsNeedValidateAgeOrGender,
    'insuredPerson',
    (person) =>
      person.gender && person.dob
        ? { Gender: person.gender, DOB: convertDateToStringEBaoFormat(person.dob) }
        : {},
    (person) => ({ gender: person.gender, dateOfBirth: person.dob }),
  ),
  trip: row(
    Setting.ProductShowInforCardTrip,
    'trip',
    (trip) => ({
      TravelType: trip.travelType,
      ReturnType: wayOf(trip.returnOrOneWay),
      NumberOfTravellers: trip.numberOfPeople,
      NoOfAdults: trip.numberAdults,
      NoOfChildren: trip.numberChildren,
      Destination: trip.destinationCountrys.join(','),
      StartDate: convertDateToStringEBaoFormat(trip.departureDate),
      EndDate: convertDateToStringEBaoFormat(trip.arrivalDate),
    }),
    (trip) => ({
      travelType: trip.travelType,
      tripType: trip.tripType,
      returnOrOneWay: wayOf(trip.returnOrOneWay),
      numberOfPeople: trip.numberOfPeople,
      numberOfAdults: trip.numberAdults,
      numberOfChildren: trip.numberChildren,
      destinationCountries: trip.destinationCountrys.join(','),
      departureDate: trip.departureDate,
      arrivalDate: trip.arrivalDate,
    }),
  ),
  carLiability: row(
    Setting.ProductCarNeedValidate,
    'carLiability',
    // Without its seats the user hasn't told of a car at all.
    ({ seats, pickupOrMinivan, purposeOfUsingVehicle }) =>
      seats
        ? {
            PurposeOfUsage: purposeNumber(purposeOfUsingVehicle),
            SeatingCapacity: seats,
            BuyingMiniVanPickupVan: pickupOrMinivan === TypeOfCarEnum.Others ? 'N' : 'Y',
          }
        : {},
    ({ seats, pickupOrMinivan, purposeOfUsingVehicle }) =>
      seats
        ? {
            numberOfSeats: String(seats),
            pickupOrMinivan,
            purposeOfUsingVehicle: purposeNumber(purposeOfUsingVehicle),
          }
        : {},
  ),
  car: row(
    Setting.ProductShowPDCarPropertyInformation,
    'carDamage',
    (car) => ({
      Make: car.make,
      Model: car.model,
      ManufactureYear: car.manufactureYear,
      CarTypeCode: car.carTypeCode,
      PurposeOfUsage: purposeNumber(car.purposeOfUsingVehicle),
      SeatingCapacity: car.seats,
      EstimatedValue: car.estimatedValue,
    }),
    (car) => ({
      make: car.make,
      model: car.model,
      manufactureYear: car.manufactureYear,
      purposeOfUsingVehicle: purposeNumber(car.purposeOfUsingVehicle),
      numberOfSeats: car.seats,
      estimatedValue: car.estimatedValue,
      pickupOrMinivan: car.pickupOrMinivan,
      engineType: car.engineType,
      registeredBusinessType: car.registeredBusinessType,
    }),
  ),
  members: {
    ...row(
      Setting.ProductNeedToValidateMembers,
      'family',
      (family) => ({ NoOfMembers: family.members }),
      (family) => ({ numberOfPeople: family.members }),
    ),
    // A shop counts those who work there, and only once they get a package.
    concerns: (productId: string) =>
      !coversShop(productId) && checkGeneralSetting(Setting.ProductNeedToValidateMembers, productId),
  },
  loan: row(
    Setting.ProductShowBillingProtectionInformation,
    'loan',
    ({ emi, insuredPeriod }) => ({ EMIOption: emi, Duration: insuredPeriod }),
    ({ emi, insuredPeriod, creditCompany }) => ({ emiOption: emi, insuredPeriod, creditCompany }),
  ),
} satisfies Record<string, AnswerRow>
/**
 * The names of the rows, as `leftOut` of answersFor takes them; `satisfies` above keeps them
 * exact, where a type annotation would widen them to string. The order of the rows matters,
 * because some write the same parameter. Investment and loan both set Duration: with 2 from the
 * first and 5 from the second, a product that asks for both is quoted with 5, but with 2 if the
 * loan's period is empty.
 */
export type AskedBefore = keyof typeof answersBeforeQuote

/** The answers that a plan is priced for, or bought with: those of the sub-category from which it was opened. */
export const answersFor = (
  plan: PlanReference,
  side: 'forQuote' | 'forJourney',
  leftOut?: AskedBefore,
): Parameters =>
  Object.assign(
    {},
    ...Object.entries(answersBeforeQuote)
      .filter(([name, { concerns }]) => name !== leftOut && concerns(plan.productId ?? ''))
      .map(([, answer]) => answer[side](subCategoryOf(plan))),
  )
