/*
 * Offers the choices of brand, model and engine size for motorbikes, and of brand and model for
 * cars. The lookups go down by code: a brand's code finds its models, and a model's code finds its
 * sizes. A code that isn't found gives an empty list instead of an error, so the fields can ask
 * before anything is chosen.
 */
import { checkGeneralSetting, OfflineSettingSelector } from '@/backend'
import { carBrands, carModels } from '@/cars'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { labelText } from '@/core/label'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { reading, type FieldTable, type Surroundings } from '@/forms'

import { currentJourney } from '../journey/state'

/**
 * Brands hold models and models hold engine sizes; either inner list may be missing. A size may
 * come as a number or as text, which is why it is turned into text wherever it is compared or
 * offered.
 */
interface MotorbikeBrand {
  brand: string
  brand_code: string
  models?: { model: string; model_code: string; ccs?: { cc: string | number; cc_code: string }[] }[]
}

/**
 * The cast goes through unknown, so the compiler won't tell when the setting takes another shape:
 * MotorbikeBrand has to be kept in step by hand.
 */
export const motorbikes = () =>
  reading(() => OfflineSettingSelector.motorbikeSelector(RootStore.getState())) as unknown as MotorbikeBrand[]

export const motorbikeBrands = () =>
  motorbikes().map(({ brand, brand_code }) => ({ id: brand_code, name: brand }))

const modelsOf = (brand: string) => findBy(motorbikes(), 'brand_code', brand)?.models ?? []
export const motorbikeModels = (brand: string) =>
  modelsOf(brand).map(({ model, model_code }) => ({ id: model_code, name: model }))

const sizesOf = (brand: string, model: string) => findBy(modelsOf(brand), 'model_code', model)?.ccs ?? []
/** An engine size is known by its figure. */
export const motorbikeSizes = (brand: string, model: string) =>
  sizesOf(brand, model).map(({ cc }) => ({ id: String(cc), name: String(cc) }))

/**
 * The chosen size is text, so "110" has to find a cc of 110 as well. Undefined when brand, model
 * or size isn't found.
 */
const motorbikeId = (brand: string, model: string, size: string) =>
  sizesOf(brand, model).find(({ cc }) => String(cc) === size)?.cc_code

/**
 * Depends on the product of the current journey, so it is called when a list is needed and not
 * once on loading.
 */
export const coverOfCar = () =>
  checkGeneralSetting(
    GeneralSettingPropertyEnum.ProductShowPDCarPropertyInformation,
    currentJourney().carrierProductId,
  )
    ? 'carDamage'
    : 'carLiability'

const note = (form: Surroundings) => labelText(form.entry()?.params, 'subText')

/** Brand, model and engine size: another choice empties what lies below it. */
export const catalogue: FieldTable = {
  mrcBrand: {
    kind: 'choice',
    options: motorbikeBrands,
    hint: 'selectYourMotorbikeBrand',
    title: 'motorbikeBrand',
    searchHint: 'selectYourMotorbikeBrand',
    clears: ['mrcModel', 'mrcCc', 'mrcId'],
    note,
  },
  mrcModel: {
    kind: 'choice',
    options: ({ get }) => motorbikeModels(get('mrcBrand')),
    hint: 'selectYourMotorbikeModel',
    title: 'motorbikeModel',
    searchHint: 'selectYourMotorbikeModel',
    // Locked by the entry itself or as long as there is no brand, since there would be no models
    // to list.
    isReadOnly: (form) => !!form.entry()?.readonly || !form.get('mrcBrand'),
    clears: ['mrcCc', 'mrcId'],
    note,
  },
  mrcCc: {
    kind: 'choice',
    options: ({ get }) => motorbikeSizes(get('mrcBrand'), get('mrcModel')),
    hint: 'selectYourMotorbikeCC',
    title: 'motorbikeCC',
    searchHint: 'selectYourMotorbikeCC',
    // The size alone doesn't tell the motorbike, so its code is looked up with brand and model.
    // Without a match null is filled in, so that no code of a former size remains.
    fills: (size, { get }) => ({ mrcId: motorbikeId(get('mrcBrand'), get('mrcModel'), size) ?? null }),
  },
  mrcBrandCar: {
    kind: 'choice',
    options: () => carBrands(coverOfCar()),
    hint: 'selectYourCarBrand',
    searchHint: 'selectYourCarBrand',
    clears: ['mrcModelCodeCar', 'mrcModelCode'],
    note,
  },
  mrcModelCodeCar: {
    kind: 'choice',
    // Has to ask for the same cover as the list of brands, so that the chosen brand is looked up
    // among the cars it was taken from.
    options: ({ get }) => carModels(get('mrcBrandCar'), coverOfCar()),
    hint: 'selectYourCarModel',
    searchHint: 'selectYourCarModel',
    isReadOnly: (form) => !!form.entry()?.readonly || !form.get('mrcBrandCar'),
    note,
  },
}
