/*
 * Turns a stored policy into the request that asks for its plan. planRequestOf starts from the
 * product, plan and insurer ids, adds facts of the first insured member and the first property,
 * and then merges in the fields from each entry of parts whose setting applies to the product. The
 * builders share no state and each give a plain object of request fields. tripOf and loanOf also
 * look up ids in the root store at the moment of the call, so their answer depends on what is
 * loaded by then.
 */
import { checkGeneralSetting, GeneralInformationSelectors } from '@/backend'
import { readAmount } from '@/core/amount'
import { convertDateToStringEBaoFormat } from '@/core/dates'
import { GeneralSettingPropertyEnum as Setting, type GeneralSettingProperty } from '@/core/generalSetting'
import { getItemofTypeFamily } from '@/core/insured'
import { findBy } from '@/core/lists'
import { coversShop } from '@/core/products'
import { RootStore } from '@/core/state'
import { TravelTypeEnum, TYPE_GOING } from '@/core/travel'
import { getCarTypeCode, TypeOfCarEnum } from '@/core/vehicles'
import { PlanSelectors, type QuoteRequest } from '@/plan'

import type { PolicyRecord } from '../records'

type Parameters = Record<string, unknown>

/**
 * Only undefined and null become an empty string; 0 becomes '0', so a comparison with '0' or '1'
 * holds for the number as well as the text.
 */
const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value))

function tripOf(policy: PolicyRecord): Parameters {
  const { subCategory, tripInformation: trip, insuredTravelMembers, insuredPeriodFrom } = policy
  const { firstOfSubCategory } = PlanSelectors.planFinderSelector(RootStore.getState())
  return {
    ProductCategory: firstOfSubCategory(subCategory)?.categoryId ?? '',
    ProductSubCategory: subCategory,
    TravelType: trip?.travelPolicyType,
    ReturnType: findBy(TYPE_GOING, 'id', trip?.travelReturnOrOneway)?.id ?? '',
    Destination: trip?.destinationCountry,
    StartDate: convertDateToStringEBaoFormat(trip?.travelDepartureDate),
    EndDate: convertDateToStringEBaoFormat(trip?.travelArrivalDate),
    ...travellersOf(trip?.travelPolicyType, insuredTravelMembers, insuredPeriodFrom),
  }
}

/**
 * Counts go out as strings and the keys depend on the type: a group of 5 gives NumberOfTravellers
 * '5', a family of two adults and one child gives NoOfAdults '2' and NoOfChildren '1'.
 */
function travellersOf(
  travelType: string | undefined,
  members: PolicyRecord['insuredTravelMembers'],
  start: string | undefined,
): Parameters {
  if (travelType === TravelTypeEnum.INDIVIDUAL) return { NumberOfTravellers: '1' }
  if (travelType === TravelTypeEnum.GROUP) return { NumberOfTravellers: String(members?.length ?? 0) }
  // A missing or different type sends no count; what follows is for families alone.
  if (travelType !== TravelTypeEnum.FAMILY) return {}
  const { listAdults, listChildren } = getItemofTypeFamily(members, start)
  return { NoOfAdults: String(listAdults.length), NoOfChildren: String(listChildren.length) }
}

/**
 * The count is a number here, unlike the strings of travellersOf, and 0 when the policy has no
 * member list.
 */
const familyOf = ({ insuredMembers }: PolicyRecord): Parameters => ({
  NoOfMembers: insuredMembers?.length ?? 0,
})

function membersOf(policy: PolicyRecord): Parameters {
  const { carrierProductId, numberOfEmployees, riderOpted, productElementCode } = policy
  if (!coversShop(carrierProductId)) return familyOf(policy)
  // Zero employees, a rider of 0 or '0', or the element code 'RIDER_DETAILS' each rule the package
  // out, and then none of the three keys is sent.
  const hasPackage =
    readAmount(numberOfEmployees) !== 0 &&
    textOf(riderOpted) !== '0' &&
    productElementCode !== 'RIDER_DETAILS'
  return hasPackage
    ? { NumberOfEmployees: numberOfEmployees, RiderPlanId: productElementCode, RiderId: riderOpted }
    : {}
}

const liabilityOf = ({ insuredProperties }: PolicyRecord): Parameters => {
  // Only the first property counts. Without one, the request still carries usage 1, one seat and
  // 'N'.
  const [car] = insuredProperties ?? []
  return {
    PurposeOfUsage: car ? car.purposeOfUsage : 1,
    SeatingCapacity: car ? car.seatingCapacity : 1,
    BuyingMiniVanPickupVan: !car || car.pickupOrMinivan === TypeOfCarEnum.Others ? 'N' : 'Y',
  }
}

function damageOf({ insuredProperties }: PolicyRecord): Parameters {
  const [car] = insuredProperties ?? []
  // No defaults here, unlike liabilityOf: without a car nothing is added, so values that an
  // earlier entry of parts has set stay as they are.
  if (!car) return {}
  return {
    Make: car.carMake,
    Model: car.carModel,
    ManufactureYear: car.manufactureYear,
    CarTypeCode: getCarTypeCode({
      // Whatever isn't private is business.
      purpose: textOf(car.purposeOfUsage) === '1' ? 'K' : 'C',
      typeOfCar: car.pickupOrMinivan,
      seats: car.seatingCapacity,
      engineType: car.engineType,
      registeredBusinessType: car.registeredBusinessType,
      brand: car.carMake,
      model: car.carModel,
    }),
    PurposeOfUsage: car.purposeOfUsage,
    SeatingCapacity: car.seatingCapacity,
    EstimatedValue: car.valueOfVehicle,
  }
}

/**
 * Translates stored values into master data ids by comparing descriptions as text. The instalment
 * must match in full, the period by its first word: a description of '12 months' matches a
 * periodValue of 12. Without a match the id is undefined.
 */
function loanOf({ loanInformation, insuredPeriod }: PolicyRecord): Parameters {
  const state = RootStore.getState()
  const periods = GeneralInformationSelectors.insuredPeriodBillingProtectionSelector(state)
  const instalments = GeneralInformationSelectors.emiMasterSelector(state)
  return {
    EMIOption: instalments.find(
      ({ Description }) => textOf(Description) === textOf(loanInformation?.emiValue),
    )?.Id,
    Duration: periods.find(
      ({ Description }) => textOf(Description).split(' ')[0] === textOf(insuredPeriod?.periodValue),
    )?.Id,
  }
}

/**
 * Only null and undefined are replaced, so an amount of 0 is sent as 0.
 */
const investmentOf = ({ duration, annualAmount, paymentTerm }: PolicyRecord): Parameters => ({
  Duration: readAmount(duration) ?? null,
  AnnualAmount: readAmount(annualAmount) ?? null,
  PaymentTerm: readAmount(paymentTerm) ?? 1,
})

/** What the gateway wants to know of some products; where a product is in several lists, the later one wins. */
const parts: readonly [GeneralSettingProperty, (policy: PolicyRecord) => Parameters][] = [
  [Setting.ProductShowCardInvestInformation, investmentOf],
  [Setting.ProductShowInforCardTrip, tripOf],
  [Setting.ProductValidateNextStepFHE, familyOf],
  [Setting.ProductNeedToValidateMembers, membersOf],
  [Setting.ProductCarNeedValidate, liabilityOf],
  [Setting.ProductShowPDCarPropertyInformation, damageOf],
  [Setting.ProductShowBillingProtectionInformation, loanOf],
]

/** Asks for the plan of a policy as it was bought. */
export function planRequestOf(policy: PolicyRecord): QuoteRequest {
  const { carrierProductId, carrierPlanId, insurerId, insuredMembers, propertyInformation } = policy
  const [insured] = insuredMembers ?? []
  const [property] = propertyInformation ?? []
  // Object.assign skips sources that are undefined or an empty string, which is what the && lines
  // give when there is nothing to add. It does copy keys whose value is undefined, so a later part
  // can blank a key of an earlier one.
  return Object.assign(
    { CarrierProductId: carrierProductId, CarrierPlanId: carrierPlanId, CarrierId: insurerId },
    insured?.dob && { DOB: convertDateToStringEBaoFormat(insured.dob) },
    insured && { Gender: insured.gender },
    property && { ValueOfProperty: property.valueOfProperty },
    ...parts
      .filter(([setting]) => checkGeneralSetting(setting, carrierProductId))
      .map(([, tell]) => tell(policy)),
  )
}
