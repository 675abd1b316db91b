/*
 * Decides whether the open stage may be sent. `mayContinue` has `checkOf` choose a named check by
 * stage and product and lets `isStageComplete` judge the form by it. On the IDENTITY stage, the
 * number of seats and the trip have to be in order as well.
 */
import { checkGeneralSetting, checkSeatLimitByProductIdAndPurposeAndTypeOfCar } from '@/backend'
import { GeneralSettingPropertyEnum, type GeneralSettingProperty } from '@/core/generalSetting'
import { coversCar, ProductIdEnum } from '@/core/products'
import { TravelTypeEnum } from '@/core/travel'
import type { Form } from '@/forms'

import { isStageComplete, type CheckName } from './completeness'
import type { JourneyInfo } from './types'

/**
 * The order counts: `checkOf` takes the first setting that fits, so a product listed under two of
 * them gets the upper one's check.
 */
const bySetting: readonly [GeneralSettingProperty, CheckName][] = [
  [GeneralSettingPropertyEnum.ProductValidateNextStepMotorbike, 'compulsory'],
  [GeneralSettingPropertyEnum.ProductShowPDCarPropertyInformation, 'carDamage'],
  [GeneralSettingPropertyEnum.ProductValidateNextStepFHE, 'familyHealth'],
  [GeneralSettingPropertyEnum.ProductValidateNextStepTravel, 'travel'],
]
/**
 * Asked only where no setting above names the product.
 */
const byProduct: Partial<Record<string, CheckName>> = {
  [ProductIdEnum.FAMILY_ACCIDENT]: 'travel',
  [ProductIdEnum.SELF_EMPLOYEE_PROTECTION]: 'selfEmployed',
}

function checkOf({ applicationStage, carrierProductId: productId = '' }: JourneyInfo, form: Form): CheckName {
  const { ListProductCheckRequireFieldUnderwriting } = GeneralSettingPropertyEnum
  if (applicationStage === 'UNDERWRITING')
    return checkGeneralSetting(ListProductCheckRequireFieldUnderwriting, productId)
      ? 'underwriting'
      : 'general'
  if (applicationStage !== 'IDENTITY') return 'general'
  const found = bySetting.find(([setting]) => checkGeneralSetting(setting, productId))?.[1]
  // An individual trip gets the general check only if a setting led to `travel`. A product that
  // gets `travel` from `byProduct` keeps it, since `found` is undefined there.
  if (found === 'travel' && form.get('travelType') === TravelTypeEnum.INDIVIDUAL) return 'general'
  return found ?? byProduct[productId] ?? 'general'
}

function hasSeatsAllowed(productId: string, { get }: Form) {
  const car = {
    productId,
    typeOfCar: get('pickupOrMinivan'),
    purpose: get('purposeOfUsingVehicle'),
    purposeNumber: get('purposeOfUsingVehicle'),
  }
  return checkSeatLimitByProductIdAndPurposeAndTypeOfCar(Number(get('mrcNumberOfSeats')), car).isValid
}

/**
 * An id that the form has no entry for doesn't count: a form without any of the four passes, while
 * one with an empty `destinationCountry` is held back.
 */
const TRIP = ['travelType', 'destinationCountry', 'travelDepartureDate', 'travelArrivalDate'] as const
/** A trip is told on a page of its own, which may have been passed over. */
const isTripTold = (form: Form) => TRIP.every((id) => !form.entry(id) || !!form.get(id))

/** Whether the stage of an application may be sent. */
export function mayContinue(journey: JourneyInfo, form: Form) {
  const { carrierProductId: productId = '', applicationStage } = journey
  // Without a seat field on the stage there is nothing to compare with the limit, so a car product
  // isn't blocked by it.
  const asksForCar =
    applicationStage === 'IDENTITY' && coversCar(productId) && !!form.entry('mrcNumberOfSeats')
  return (
    isStageComplete(form, checkOf(journey, form), productId) &&
    (!asksForCar || hasSeatsAllowed(productId, form)) &&
    (applicationStage !== 'IDENTITY' || isTripTold(form))
  )
}
