import type { PhoneBrand } from '../masterData/types'
import { readBrands } from './brands'
import { phoneLines } from './phoneLines'

/** The built-in copy of the phone brands; load it with `import()` only. */
export const phoneBrands: PhoneBrand[] = readBrands(phoneLines).map(({ brand, models }) => ({
  brand,
  models: models.map((model) => ({ model })),
}))
