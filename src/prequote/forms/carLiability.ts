/*
 * Defines the questions, the request and the card for the liability cover of a car, which needs
 * only the purpose, the body type and the seats. The fields are the shared ones of carFields, with
 * rules for the seats added. Those rules come from one backend check that depends on the other two
 * answers: it supplies both the hint about the highest number and the error for a wrong one.
 */
import { ctplNonCommercial } from '@/assets/image/vehicle'
import { auditIcon } from '@/assets/image/travel'
import { checkSeatLimitByProductIdAndPurposeAndTypeOfCar } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { ProductIdEnum } from '@/core/products'
import { Purpose_Type_Car, purposeNumber, TypeOfCarEnum } from '@/core/vehicles'
import type { Surroundings } from '@/forms'
import { fill, I18n } from '@/i18n'
import { SearchProductService } from '@/search'

import type { PreQuoteForm } from '../form'
import { carFields } from './car'

/**
 * Reads the purpose and the type from the form at each call, so the same number of seats can pass
 * for one type and fail for another.
 */
const checkSeats = (seats: string, form: Surroundings) =>
  checkSeatLimitByProductIdAndPurposeAndTypeOfCar(Number(seats), {
    productId: ProductIdEnum.CTPL_CAR,
    purpose: form.get('purposeOfUsingVehicle'),
    typeOfCar: form.get('pickupOrMinivan'),
  })

function mostSeats(form: Surroundings) {
  // The '1' is only a probe: the check returns the limit along with its verdict, and the verdict
  // is ignored here.
  const { limitOfSeat } = checkSeats('1', form)
  // No hint is given until a type is chosen, nor when the check knows no limit.
  return form.get('pickupOrMinivan') && limitOfSeat
    ? fill(I18n.maximumNSeats, { '{n}': limitOfSeat })
    : undefined
}

/**
 * Others is the one type that counts as neither; every other value reads as yes. The request draws
 * the same line with 'N' and 'Y'.
 */
const isPickupOrVan = (typeOfCar: string) => (typeOfCar === TypeOfCarEnum.Others ? I18n.no : I18n.yesClaim)

export const carLiability: PreQuoteForm<'carLiability'> = {
  name: 'carLiability',
  setting: GeneralSettingPropertyEnum.ShowSubCategoryCTPLCar,
  productSetting: GeneralSettingPropertyEnum.ProductCarNeedValidate,

  words: () => ({
    title: 'propertyInformation',
    text: 'pleaseInputAutomobileSInformationToDetermineThePremium',
    submit: 'submitUpdate',
    cancel: 'cancelVi',
  }),
  fields: () =>
    carFields('carLiability', {
      icon: auditIcon,
      note: mostSeats,
      // The limit depends on the type.
      isReadOnly: (form) => !form.get('pickupOrMinivan'),
      // An empty message means that nothing is wrong, and undefined is how a check says so.
      check: (seats, form) => checkSeats(seats, form).errorMessage || undefined,
      isSilentWhenEmpty: true,
    }),

  begin: (kept) => ({ ...kept }),
  read: ({ purposeOfUsingVehicle, pickupOrMinivan, seats }) => ({
    purposeOfUsingVehicle: String(purposeOfUsingVehicle),
    pickupOrMinivan: String(pickupOrMinivan),
    seats: Number(seats),
  }),
  request: ({ purposeOfUsingVehicle, pickupOrMinivan, seats }) => ({
    productId: '',
    PurposeOfUsage: purposeNumber(purposeOfUsingVehicle),
    SeatingCapacity: seats,
    BuyingMiniVanPickupVan: pickupOrMinivan === TypeOfCarEnum.Others ? 'N' : 'Y',
  }),
  load: SearchProductService.loadProductList,

  cardPicture: () => ctplNonCommercial,
  // Tolerates absent answers: without a type or seats the row stays and its value is blank.
  card: ({ purposeOfUsingVehicle, pickupOrMinivan, seats }) => ({
    title: I18n.propertyInformation,
    rows: [
      [
        I18n.purposeOfUsingVehicleCard,
        purposeOfUsingVehicle === Purpose_Type_Car.NON_COMMERCIAL ? I18n.nonCommercial : I18n.commercial,
      ],
      [I18n.pickupOrMinivanCard, pickupOrMinivan ? isPickupOrVan(pickupOrMinivan) : ''],
      [I18n.seats, String(seats ?? '')],
    ],
    note: I18n.yourProvideInformationCanDetermineThePremium,
  }),
}
