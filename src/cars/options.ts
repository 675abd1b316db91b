/*
 * Turns codes for cars into choices with an id and a name, and codes back into words. Fixed
 * choices come from small tables of texts; brands and models come from the store, where each cover
 * has its own list. Models are looked up through their brand, so a model code means nothing
 * without the right brand and cover.
 */
import { GeneralInformationSelectors } from '@/backend'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { EngineTypeEnum, RegisteredBusinessTypeEnum, TypeOfCarEnum } from '@/core/vehicles'
import { reading } from '@/forms'
import { I18n, type TextKey } from '@/i18n'

/**
 * Gives back a function, so the names are looked up when the choices are asked for and not at
 * import, when the language may still change.
 */
const choices = (texts: Readonly<Record<string, TextKey>>) => () =>
  Object.entries(texts).map(([id, text]) => ({ id, name: I18n[text] }))

export const bodyTypes = choices({
  [TypeOfCarEnum.Pickup]: 'pickup',
  [TypeOfCarEnum.Van]: 'van',
  [TypeOfCarEnum.Others]: 'others',
})
export const engineTypes = choices({
  [EngineTypeEnum.GASOLINE]: 'gasolineOil',
  [EngineTypeEnum.ELECTRIC]: 'electric',
})
export const businessTypes = choices({
  [RegisteredBusinessTypeEnum.RIDEHAILING]: 'ridehailing',
  [RegisteredBusinessTypeEnum.COMMERCIALVEHICLE9SEATS]: 'commercialvehicle9seats',
})

/** Covers against damage know other cars than those of liability. */
const lists = {
  carDamage: GeneralInformationSelectors.pdCarsSelector,
  carLiability: GeneralInformationSelectors.carsSelector,
}
type Cover = keyof typeof lists

export const carsFor = (cover: Cover) => reading(() => lists[cover](RootStore.getState()))
/**
 * Without a cover the list for damage is searched, which is what carName relies on.
 */
const brandOf = (code: string | undefined, cover: Cover = 'carDamage') =>
  findBy(carsFor(cover), 'brand_code', code)

export const carBrands = (cover: Cover) =>
  carsFor(cover).map(({ brand, brand_code }) => ({ id: brand_code, name: brand }))
/**
 * An unknown brand gives an empty list.
 */
export const carModels = (brand: string, cover: Cover) =>
  (brandOf(brand, cover)?.models ?? []).map(({ model, model_code }) => ({ id: model_code, name: model }))

/** Brand and model in words; empty where the list of cars doesn't have them. */
export function carName(brand: string | undefined, model: string | undefined) {
  // An unknown brand leaves the model empty too, even if its code exists under another brand.
  const known = brandOf(brand)
  return { brand: known?.brand ?? '', model: findBy(known?.models, 'model_code', model)?.model ?? '' }
}
