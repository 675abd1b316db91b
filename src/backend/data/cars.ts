import type { CarBrand } from '../masterData/types'

export const CAR_BRANDS_FALLBACK: CarBrand[] = []
export const PD_CAR_BRANDS_FALLBACK: CarBrand[] = []
