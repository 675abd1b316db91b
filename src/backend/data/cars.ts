import type { CarBrand } from '../masterData/types'
import { readBrands } from './brands'
import { carLines } from './carLines'

// Each text is its own code. The lists stand in the order of their letters' codes, and so do the pickers.
const toCarBrand = ({ brand, models }: ReturnType<typeof readBrands>[number]): CarBrand => ({
  brand,
  brand_code: brand,
  models: models.map((model) => ({ model, model_code: model })),
})

const brands = readBrands(carLines)

/** The built-in copy of the car catalogue; load this file with `import()` only. */
export const CAR_BRANDS_FALLBACK = brands.map(toCarBrand)

/** The brands whose cars can be insured against damage. */
const INSURED_AGAINST_DAMAGE = [
  'ACURA',
  'ASTON MARTIN',
  'AUDI',
  'BENTLEY',
  'BMW',
  'CADILLAC',
  'CHEVROLET',
  'CHRYSLER',
  'DAEWOO',
  'FERRARI',
  'FORD',
  'HYUNDAI',
  'INFINITI',
  'JAGUAR',
  'KIA',
  'LAMBORGHINI',
  'LAND ROVER',
  'LEXUS',
  'MASERATI',
  'MAYBACH',
  'MAZDA',
  'MERCEDES-BENZ',
  'MINI-COOPER',
  'MITSUBISHI',
  'NISSAN',
  'PEUGEOT',
  'PORSCHE',
  'RENAULT',
  'ROLLS-ROYCE',
  'SAMCO',
  'SSANGYONG',
  'SUBARU',
  'SUZUKI',
  'TOYOTA',
  'VINFAST',
  'VOLKSWAGEN',
  'VOLVO',
]
/** Not a model but "choose a car". */
const NO_MODEL = '_CHON_HIEU_XE_'

/** The built-in copy of the cars that can be insured against damage. */
export const PD_CAR_BRANDS_FALLBACK = brands
  .filter(({ brand }) => INSURED_AGAINST_DAMAGE.includes(brand))
  .map(({ brand, models }) =>
    toCarBrand({
      brand,
      models: models.filter((model) => model !== NO_MODEL).map((model) => model.replaceAll('\u00a0', ' ')),
    }),
  )
