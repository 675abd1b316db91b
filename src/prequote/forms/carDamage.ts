/*
 * Defines what is asked, kept, sent and shown about a car before plans that cover damage to it can
 * be priced. Values start from the kept answers in begin, are edited through fields, and become
 * typed answers in read; request and card both work from those answers. The purpose, the body type
 * and the seats steer the rest: guidance feeds them to one matrix, which decides whether the
 * engine type and the business type are asked and which note appears. The fields and read both
 * consult that matrix, so what is shown and what is kept follow the same rule.
 */
import { nonCommercial } from '@/assets/image/vehicle'
import { businessTypes, carBrands, carModels, carName, engineTypes } from '@/cars'
import { fmtCurrencyByComma } from '@/core/amount'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import { calculateMatrixPDCar, getCarTypeCode, Purpose_Type_Car, purposeNumber } from '@/core/vehicles'
import type { Surroundings } from '@/forms'
import { bold, I18n } from '@/i18n'
import { SearchProductService } from '@/search'

import type { PreQuoteForm } from '../form'
import { carFields } from './car'

/** What else the purpose, the type and the seats make necessary to know. */
const guidance = (form: Pick<Surroundings, 'get'>) =>
  calculateMatrixPDCar(
    form.get('purposeOfUsingVehicle'),
    form.get('pickupOrMinivan'),
    Number(form.get('seats')),
  )

/**
 * Gives a falsy result when the matrix has no note. Otherwise the bold heading is the matrix's own
 * title with a colon, or the general I18n.registeredType when it has none, and the note follows
 * it.
 */
function registeredAs(form: Surroundings) {
  const { noteTitle, note } = guidance(form)
  return note && bold(noteTitle ? `${noteTitle}: ` : I18n.registeredType) + note
}

/**
 * An id that is not among the choices gives empty text, so a card row is left blank instead of
 * failing.
 */
const nameOf = (choices: readonly { id: string; name: string }[], id: string) =>
  findBy(choices, 'id', id)?.name ?? ''

export const carDamage: PreQuoteForm<'carDamage'> = {
  name: 'carDamage',
  setting: GeneralSettingPropertyEnum.ShowSubCategoryPDCar,
  productSetting: GeneralSettingPropertyEnum.ProductShowPDCarPropertyInformation,
  leavesPlan: true,

  words: () => ({ title: 'propertyInformation', submit: 'submitUpdate', cancel: 'cancelVi' }),
  fields: () => ({
    ...carFields('carDamage', { check: (seats) => (Number(seats) < 1 ? I18n.invalidValue : undefined) }),
    manufactureYear: {
      kind: 'text',
      as: 'digits',
      label: 'yearOfManufacturer',
      hint: 'yyyy',
      maxLength: 4,
      // Looks only at the length: '2019' passes and '219' is refused, but no range of years is
      // checked here.
      check: (year) => (year.length === 4 ? undefined : I18n.invalidValue),
    },
    engineType: {
      kind: 'choice',
      as: 'buttons',
      label: 'whatIsTheTypeOfYourVehicle',
      options: engineTypes,
      // Worked out from the form's present values, so the question can come and go while the
      // purpose, the type or the seats are edited. What was chosen before it was hidden may remain
      // in the values; read deals with that.
      isHidden: (form) => !guidance(form).isShowEngineType,
    },
    registeredBusinessType: {
      kind: 'choice',
      as: 'buttons',
      label: 'registeredBusinessType',
      options: businessTypes,
      isHidden: (form) => !guidance(form).isRegisteredBusinessType,
    },
    registeredAs: { kind: 'notice', words: registeredAs },
    make: {
      kind: 'choice',
      label: 'brandOnTheMRC',
      hint: 'selectYourCarBrand',
      options: () => carBrands('carDamage'),
      clears: ['model'],
    },
    model: {
      kind: 'choice',
      label: 'modelCodeOnTheMRC',
      hint: 'selectYourCarModel',
      note: () => I18n.modelCodeWillAvailableAfterSelectedbrand,
      options: (form) => carModels(form.get('make'), 'carDamage'),
      // The models are looked up by make, so there is nothing to choose from before a brand is
      // set. The make field also names this one in its clears, as a model belongs to one brand
      // only.
      isReadOnly: (form) => !form.get('make'),
    },
    estimatedValue: {
      kind: 'text',
      as: 'money',
      label: 'estimatedValueOfVehicle',
      hint: 'estimatedValueOfVehicle',
      unit: 'đ',
      isSilentWhenEmpty: true,
    },
  }),

  begin: (kept) => ({ ...kept }),
  // Turns the loose field values into answers, and derives the car type code from them. The code
  // is kept with the answers and request sends it as it stands, so answers changed by another way
  // than read would carry an outdated code.
  read(values) {
    const text = (name: string) => String(values[name])
    const car = {
      purposeOfUsingVehicle: text('purposeOfUsingVehicle'),
      pickupOrMinivan: text('pickupOrMinivan'),
      seats: Number(values['seats']),
      manufactureYear: text('manufactureYear'),
      make: text('make'),
      model: text('model'),
      estimatedValue: text('estimatedValue'),
    }
    // The matrix needs nothing of a form but get, so a small object over the values takes its
    // place. Asking again here drops leftovers: if an engine type was chosen and the seats were
    // then changed so that the matrix no longer asks for it, engineType is kept as undefined and
    // doesn't influence the code.
    const asked = guidance({ get: <Value>(name: string) => values[name] as Value })
    const more = {
      engineType: asked.isShowEngineType ? text('engineType') : undefined,
      registeredBusinessType: asked.isRegisteredBusinessType ? text('registeredBusinessType') : undefined,
    }
    const { purposeOfUsingVehicle: purpose, pickupOrMinivan: typeOfCar, make: brand } = car
    // getCarTypeCode gets three of the answers under other names as well; these extra names go
    // into the call only, not into what is kept.
    return { ...car, ...more, carTypeCode: getCarTypeCode({ ...car, ...more, purpose, typeOfCar, brand }) }
  },
  request(car) {
    // What goes out is the pair that carName makes of the kept make and model, not the two kept
    // values themselves.
    const { brand, model } = carName(car.make, car.model)
    return {
      productId: '',
      Make: brand,
      Model: model,
      ManufactureYear: car.manufactureYear,
      CarTypeCode: car.carTypeCode,
      PurposeOfUsage: purposeNumber(car.purposeOfUsingVehicle),
      SeatingCapacity: car.seats,
      EstimatedValue: car.estimatedValue,
    }
  },
  load: SearchProductService.loadProductList,

  cardPicture: () => nonCommercial,
  // The engine and business rows appear only when they were answered, while the other rows stay
  // and turn blank when their answer is absent. Every purpose but NON_COMMERCIAL is shown as
  // commercial, an absent one included.
  card(car) {
    const { engineType, registeredBusinessType } = car
    const isPrivate = car.purposeOfUsingVehicle === Purpose_Type_Car.NON_COMMERCIAL
    return {
      title: I18n.propertyInformation,
      text: I18n.premiumBasedOnYourInformation,
      rows: [
        [I18n.brand, car.make ?? ''],
        [I18n.modelCode, car.model ?? ''],
        [I18n.purpose, isPrivate ? I18n.nonCommercialAutomobiles : I18n.commercialAutomobiles],
        ...(engineType ? [[I18n.engine, nameOf(engineTypes(), engineType)] as const] : []),
        ...(registeredBusinessType
          ? [[I18n.registeredBusinessType, nameOf(businessTypes(), registeredBusinessType)] as const]
          : []),
        [I18n.yearOfManufacturer, car.manufactureYear ?? ''],
        [I18n.numberOfSeats, String(car.seats ?? '')],
        [I18n.estimatedValue, car.estimatedValue ? `${fmtCurrencyByComma(car.estimatedValue)}đ` : ''],
      ],
    }
  },
}
