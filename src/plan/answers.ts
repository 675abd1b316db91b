import { checkGeneralSetting, OfflineSettingSelector, Purpose_Type_Car } from '@/backend'
import { convertDateToStringEBaoFormat } from '@/core/dates'
import { GeneralSettingPropertyEnum as Setting, type GeneralSettingProperty } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { RootStore, type RootState } from '@/core/state'
import { TYPE_GOING } from '@/core/travel'
import { PurposeOfUsingVehicle } from '@/core/vehicles'

type Parameters = Record<string, unknown>

interface AnswerRow {
  concerns: (productId: string) => boolean
  /** As the product gateway calls them in requests for quotes. */
  forQuote: () => Parameters
  /** As the backend calls them when a purchase begins. */
  forJourney: () => Parameters
}

const filled = (parameters: Parameters) =>
  Object.fromEntries(
    Object.entries(parameters).filter(([, value]) => value !== undefined && value !== null && value !== ''),
  )

function row<Answer>(
  setting: GeneralSettingProperty,
  select: (state: RootState) => Answer,
  forQuote: (answer: Answer) => Parameters,
  forJourney: (answer: Answer) => Parameters,
): AnswerRow {
  return {
    concerns: (productId) => checkGeneralSetting(setting, productId),
    forQuote: () => filled(forQuote(select(RootStore.getState()))),
    forJourney: () => filled(forJourney(select(RootStore.getState()))),
  }
}

const whole = (value: unknown) => Number.parseInt(String(value), 10) || 0
const wayOf = (title: string) => findBy(TYPE_GOING, 'title', title)?.id
const placesOf = (countries: unknown[]) => (countries as { id: string }[]).map(({ id }) => id).join(',')
const genderOf = (isMale: unknown) => (isMale ? 'M' : 'F')
const purposeOf = (purpose: unknown) =>
  purpose === Purpose_Type_Car.NON_COMMERCIAL ? PurposeOfUsingVehicle.K : PurposeOfUsingVehicle.C

const groupSize = () => ({
  GroupSize:
    OfflineSettingSelector.popupInputNumberEmployeeSelector(RootStore.getState()).numberEmployee || '',
})

/**
 * What people answer before they see a price, and who wants to know it. Where a product asks for several, a later row
 * wins. The names are those of the other side, also where they look like slips.
 */
export const answersBeforeQuote = {
  employees: {
    concerns: (productId: string) => checkGeneralSetting(Setting.ProductsShowEmployeeNo, productId),
    forQuote: groupSize,
    forJourney: groupSize,
  },
  investment: row(
    Setting.ProductShowCardInvestInformation,
    OfflineSettingSelector.investInformationSelector,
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
    OfflineSettingSelector.termLifeAssertionSelector,
    (person) =>
      person?.gender && person.dob
        ? { Gender: person.gender, DOB: convertDateToStringEBaoFormat(person.dob) }
        : {},
    (person) => ({ gender: person?.gender, dateOfBirth: person?.dob }),
  ),
  trip: row(
    Setting.ProductShowInforCardTrip,
    OfflineSettingSelector.popupTravelEasySelector,
    (trip) => ({
      TravelType: trip.travelType,
      ReturnType: wayOf(trip.returnOrOneWay),
      NumberOfTravellers: trip.numberOfPeople,
      NoOfAdults: trip.numberAdults,
      NoOfChildren: trip.numberChildren,
      Destination: placesOf(trip.destinationCountrys),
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
      destinationCountries: placesOf(trip.destinationCountrys),
      departureDate: trip.departureDate,
      arrivalDate: trip.arrivalDate,
    }),
  ),
  car: row(
    Setting.ProductShowPDCarPropertyInformation,
    OfflineSettingSelector.popupPDCarStateSelector,
    (car) => ({
      Make: car.make,
      Model: car.model,
      ManufactureYear: car.manufactureYear,
      CarTypeCode: car.carTypeCode,
      PurposeOfUsage: purposeOf(car.purposeOfUsingVehicle),
      SeatingCapacity: car.seats,
      EstimatedValue: car.estimatedValue,
    }),
    (car) => ({
      make: car.make,
      model: car.model,
      manufactureYear: car.manufactureYear,
      purposeOfUsingVehicle: purposeOf(car.purposeOfUsingVehicle),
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
      OfflineSettingSelector.bottomSheetFamilyAccidentSelector,
      (family) => ({ NoOfMembers: family?.extraData?.members }),
      (family) => ({ numberOfPeople: family?.extraData?.members }),
    ),
    // A shop counts those who work there, and only once they get a package.
    concerns: (productId: string) =>
      productId !== ProductIdEnum.SELF_EMPLOYEE_PROTECTION &&
      checkGeneralSetting(Setting.ProductNeedToValidateMembers, productId),
  },
  loan: row(
    Setting.ProductShowBillingProtectionInformation,
    OfflineSettingSelector.popupBillingProtectionStateSelector,
    ({ emi, insuredPeriod }) => ({ EMIOption: emi, Duration: insuredPeriod }),
    ({ emi, insuredPeriod, creditCompany }) => ({ emiOption: emi, insuredPeriod, creditCompany }),
  ),
} satisfies Record<string, AnswerRow>

/** The answers that a product is priced for, or bought with. */
export const answersFor = (productId: string, side: 'forQuote' | 'forJourney'): Parameters =>
  Object.assign(
    {},
    ...Object.values(answersBeforeQuote)
      .filter(({ concerns }) => concerns(productId))
      .map((answer) => answer[side]()),
  )
