/*
 * Turns the answers of an application into the parameters of a plan request. The answers table
 * pairs each product setting with a function that picks parameters; quoteRequestOf runs those
 * whose setting holds for the product and merges what they tell over the ids of product, plan and
 * carrier. At the IDENTITY stage it adds the product's category and uses only the car setting;
 * otherwise it adds the insured person's birthday and gender where they are known.
 */
import { checkGeneralSetting } from '@/backend'
import { convertDateToStringEBaoFormat } from '@/core/dates'
import type { DayLike } from '@/core/day'
import { GeneralSettingPropertyEnum as Setting, type GeneralSettingProperty } from '@/core/generalSetting'
import { getDoBGenderInfoOfInsured, getInsuredFieldsFromJourney } from '@/core/journeyFields'
import { findBy } from '@/core/lists'
import { coversShop, ProductIdEnum } from '@/core/products'
import { RootStore } from '@/core/state'
import { TYPE_GOING } from '@/core/travel'
import { getCarTypeCode, PurposeOfUsingVehicle, readPurpose, TypeOfCarEnum } from '@/core/vehicles'
import type { FieldName, Form } from '@/forms'
import { PlanSelectors, type QuoteRequest } from '@/plan'
import { divideForm } from '@/sections'

import type { JourneyField, JourneyInfo } from '../journey/types'

type Parameters = Record<string, unknown>
/** What a field of the application holds. */
type Read = (id: FieldName) => unknown

const textOf = (value: unknown) => String(value ?? '')
const dayOf = (value: unknown) => convertDateToStringEBaoFormat(value as DayLike)

/** A whole number; nothing where there is none. */
function wholeOf(value: unknown) {
  // Reads the leading digits: '3' gives 3, while an empty answer gives NaN and thus undefined,
  // which JSON leaves out.
  const number = Number.parseInt(textOf(value), 10)
  return Number.isNaN(number) ? undefined : number
}

function ofTrip(read: Read, { carrierProductSubCategory }: JourneyInfo): Parameters {
  // The category isn't taken from the journey here but looked up by subcategory in the plans of
  // the store; it stays undefined where none matches. A return type that TYPE_GOING doesn't list,
  // such as the 9 in the tests, becomes empty text.
  const plans = PlanSelectors.rawPlansSelector(RootStore.getState())
  return {
    ProductCategory: findBy(plans, 'subCategoryId', carrierProductSubCategory)?.categoryId,
    ProductSubCategory: carrierProductSubCategory,
    TravelType: read('travelType'),
    ReturnType: findBy(TYPE_GOING, 'id', read('travelReturnOrOneway'))?.id ?? '',
    NumberOfTravellers: textOf(read('numberOfInsuredMember')),
    NoOfAdults: textOf(read('numberOfAdultMember')),
    NoOfChildren: textOf(read('numberOfChildrenMember')),
    Destination: read('destinationCountry'),
    StartDate: dayOf(read('travelDepartureDate')),
    EndDate: dayOf(read('travelArrivalDate')),
  }
}

function ofMembers(read: Read, journey: JourneyInfo): Parameters {
  if (!coversShop(journey.carrierProductId)) {
    return { NoOfMembers: read('numberOfInsuredMember') }
  }
  const { numberOfEmployees, productElementCode, policyRaiderId } = journey
  // The three count only together; a missing one, or 0 employees, means that none of them is sent.
  if (!numberOfEmployees || !productElementCode || !policyRaiderId) return {}
  return { NumberOfEmployees: numberOfEmployees, RiderPlanId: productElementCode, RiderId: policyRaiderId }
}

/**
 * Undefined when the purpose can't be read. The ProductCarNeedValidate answers then send 1, while
 * ofCar sends no purpose but works out its car type as for 'C'.
 */
function purposeIn(read: Read) {
  const purpose = readPurpose(textOf(read('purposeOfUsingVehicle')))
  return purpose && PurposeOfUsingVehicle[purpose]
}

const ofCar = (read: Read): Parameters => ({
  Make: read('mrcBrandCar'),
  Model: read('mrcModelCodeCar'),
  ManufactureYear: read('yearOfManufacturer'),
  CarTypeCode: getCarTypeCode({
    purpose: readPurpose(textOf(read('purposeOfUsingVehicle'))) ?? 'C',
    typeOfCar: textOf(read('pickupOrMinivan')),
    seats: textOf(read('mrcNumberOfSeats')),
    engineType: textOf(read('engineType')),
    registeredBusinessType: textOf(read('registeredBusinessType')),
    brand: textOf(read('mrcBrandCar')),
    model: textOf(read('mrcModelCodeCar')),
  }),
  PurposeOfUsage: purposeIn(read),
  SeatingCapacity: read('mrcNumberOfSeats'),
  EstimatedValue: read('sumInsured'),
})

/** What products are priced by, under the gateway's names. Where several concern a product, a later one wins. */
const answers: readonly [GeneralSettingProperty, (read: Read, journey: JourneyInfo) => Parameters][] = [
  [
    Setting.ProductShowCardInvestInformation,
    (read) => ({
      Duration: wholeOf(read('insuredPeriod')),
      AnnualAmount: wholeOf(read('annualPremium')),
      PaymentTerm: 1,
    }),
  ],
  [Setting.ProductShowInforCardTrip, ofTrip],
  // Families pay by their number, also where it is asked for in the application only.
  [Setting.ProductValidateNextStepFHE, (read) => ({ NoOfMembers: read('numberOfInsuredMember') })],
  [Setting.ProductNeedToValidateMembers, ofMembers],
  [
    Setting.ProductCarNeedValidate,
    (read) => ({
      PurposeOfUsage: purposeIn(read) ?? 1,
      SeatingCapacity: read('mrcNumberOfSeats') || 1,
      BuyingMiniVanPickupVan: read('pickupOrMinivan') === TypeOfCarEnum.Others ? 'N' : 'Y',
    }),
  ],
  [Setting.ProductShowPDCarPropertyInformation, ofCar],
  [
    Setting.ProductShowBillingProtectionInformation,
    (read) => ({ EMIOption: read('equatedMonthlyInstallment'), Duration: read('insuredPeriod') }),
  ],
]

/** What a price at an early stage depends on. */
const FIRST_ANSWERS: readonly GeneralSettingProperty[] = [Setting.ProductCarNeedValidate]

/** Asks for the plan of an application with the application's own answers, as far as it has them. */
export function quoteRequestOf(
  journey: JourneyInfo,
  form: Pick<Form, 'ids' | 'entry' | 'get'>,
): QuoteRequest {
  const { carrierProductId, carrierPlanId, carrierId, applicationStage } = journey
  // Asks the form only for fields it has, so the functions of the table can name a field that this
  // application lacks; they get undefined for it.
  const read: Read = (id) => (form.entry(id) ? form.get(id) : undefined)
  const named = { CarrierProductId: carrierProductId, CarrierPlanId: carrierPlanId, CarrierId: carrierId }
  // Keeps the order of the table, which decides who wins when two functions give the same key.
  // Without a list of settings the whole table is considered.
  const told = (settings?: readonly GeneralSettingProperty[]) =>
    answers
      .filter(([setting]) => !settings || settings.includes(setting))
      .filter(([setting]) => checkGeneralSetting(setting, carrierProductId))
      .map(([, tell]) => tell(read, journey))

  if (applicationStage === 'IDENTITY') {
    const { carrierProductCategory, carrierProductSubCategory } = journey
    const place = { ProductCategory: carrierProductCategory, ProductSubCategory: carrierProductSubCategory }
    return Object.assign({ ...named, ...place }, ...told(FIRST_ANSWERS)) as QuoteRequest
  }

  // Ids without an entry fall away here, so divideForm gets real fields only, in the order of the
  // form's ids.
  const entries = form.ids().flatMap((id) => (form.entry(id) as JourneyField | undefined) ?? [])
  const insured = getInsuredFieldsFromJourney(divideForm(entries).groups)
  const { dob, gender } = getDoBGenderInfoOfInsured(insured) ?? {}
  // Only the cracked screen product is priced by the value of the property; for others this is
  // false, and an empty value isn't sent either.
  const value = carrierProductId === ProductIdEnum.CRACKED_SCREEN && read('propertyValue')
  // Later arguments overwrite earlier ones, and a key that holds undefined overwrites too. The
  // object named is built anew on each call, so it may be changed here.
  return Object.assign(
    named,
    dob ? { DOB: dayOf(dob) } : {},
    gender ? { Gender: gender } : {},
    ...told(),
    value ? { ValueOfProperty: value } : {},
  ) as QuoteRequest
}
