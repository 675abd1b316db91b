/*
 * Builds the request for an application's quote out of the journey and the fields filled in so
 * far. The ids come first, then the insured's birth date and gender where known, then one group of
 * parameters for each general setting that holds for the product, and last the value of a
 * cracked-screen product. The groups get a reader that looks a field up by its id, so they never
 * see the list of fields itself. All parts are merged into one flat object in which a later part
 * overwrites the same name of an earlier one, so the order of the table matters. Apart from the
 * trip's plan category, which comes from the store, the answer depends on the two arguments and
 * the settings.
 */
import { checkGeneralSetting } from '@/backend'
import { convertDateToStringEBaoFormat } from '@/core/dates'
import type { DayLike } from '@/core/day'
import { GeneralSettingPropertyEnum as Setting, type GeneralSettingProperty } from '@/core/generalSetting'
import { getDoBGenderInfoOfInsured, getInsuredFieldsFromJourney } from '@/core/journeyFields'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { RootStore } from '@/core/state'
import { TYPE_GOING } from '@/core/travel'
import { getCarTypeCode, TypeOfCarEnum } from '@/core/vehicles'
import { PlanSelectors, type QuoteRequest } from '@/plan'

import { divideForm } from '@/sections'
import type { JourneyField, JourneyInfo } from '../journey/types'

type Parameters = Record<string, unknown>
/** What a field of the application holds. */
type Read = (id: string) => unknown

/**
 * A missing value becomes empty text, not "undefined" or "null", while 0 stays "0". Numbers and
 * texts can thus be compared alike: 1 and '1' both give '1'.
 */
const textOf = (value: unknown) => String(value ?? '')
const dayOf = (value: unknown) => convertDateToStringEBaoFormat(value as DayLike)

/** A whole number; nothing where there is none. */
function wholeOf(value: unknown) {
  // Reads leading digits only: "12.7" gives 12, and empty text gives NaN, which becomes undefined
  // below. A real 0 is kept, since the test is for NaN and not for falsiness.
  const number = Number.parseInt(textOf(value), 10)
  return Number.isNaN(number) ? undefined : number
}

function ofTrip(read: Read, { carrierProductSubCategory }: JourneyInfo): Parameters {
  // Taken from the store at the time of the call, so the category is undefined as long as no plan
  // of this subcategory is loaded there.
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
  // Other products send just the count that was entered. This one takes its figures from the
  // journey, not from the fields.
  if (journey.carrierProductId !== ProductIdEnum.SELF_EMPLOYEE_PROTECTION) {
    return { NoOfMembers: read('numberOfInsuredMember') }
  }
  const { numberOfEmployees, productElementCode, policyRaiderId } = journey
  // The three belong together: if one is missing, or the number of employees is 0, none is sent.
  if (!numberOfEmployees || !productElementCode || !policyRaiderId) return {}
  return { NumberOfEmployees: numberOfEmployees, RiderPlanId: productElementCode, RiderId: policyRaiderId }
}

/**
 * Any purpose other than 1, a missing one included, is passed on as 'C' for the car type. The raw
 * answer still goes out beside it as PurposeOfUsage.
 */
const ofCar = (read: Read): Parameters => ({
  Make: read('mrcBrandCar'),
  Model: read('mrcModelCodeCar'),
  ManufactureYear: read('yearOfManufacturer'),
  CarTypeCode: getCarTypeCode({
    purpose: textOf(read('purposeOfUsingVehicle')) === '1' ? 'K' : 'C',
    typeOfCar: textOf(read('pickupOrMinivan')),
    seats: textOf(read('mrcNumberOfSeats')),
    engineType: textOf(read('engineType')),
    registeredBusinessType: textOf(read('registeredBusinessType')),
    brand: textOf(read('mrcBrandCar')),
    model: textOf(read('mrcModelCodeCar')),
  }),
  PurposeOfUsage: read('purposeOfUsingVehicle'),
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
  [Setting.ProductNeedToValidateMembers, ofMembers],
  [
    Setting.ProductCarNeedValidate,
    (read) => ({
      PurposeOfUsage: read('purposeOfUsingVehicle') || 1,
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

/** Asks for the plan of an application with the application's own answers. */
export function quoteRequestOf(journey: JourneyInfo, fields: readonly JourneyField[]): QuoteRequest {
  const { carrierProductId, carrierPlanId, carrierId } = journey
  const read: Read = (id) => findBy(fields, 'id', id)?.value
  const insured = getInsuredFieldsFromJourney(divideForm(fields).groups)
  const { dob, gender } = getDoBGenderInfoOfInsured(insured) ?? {}
  // False for any other product, so the last part of the merge adds nothing. An empty or zero
  // value is left out in the same way.
  const value = carrierProductId === ProductIdEnum.CRACKED_SCREEN && read('propertyValue')
  // Merges into the fresh first object, so neither the journey nor the fields are changed. With
  // both the invest and the billing setting on, for example, Duration ends up as the raw
  // insuredPeriod of the later entry.
  return Object.assign(
    { CarrierProductId: carrierProductId, CarrierPlanId: carrierPlanId, CarrierId: carrierId },
    dob ? { DOB: dayOf(dob) } : {},
    gender ? { Gender: gender } : {},
    ...answers
      .filter(([setting]) => checkGeneralSetting(setting, carrierProductId))
      .map(([, tell]) => tell(read, journey)),
    value ? { ValueOfProperty: value } : {},
  )
}
