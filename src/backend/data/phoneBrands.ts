import type { PhoneBrand } from '../masterData/types'

export const phoneBrands: PhoneBrand[] = []
