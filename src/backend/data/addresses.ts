/*
 * Turns a code into its province, district or ward, falling back to a fresh blank unit so that
 * callers never receive undefined.
 */
import type { District, Province, Ward } from './administrativeUnits'

type List<Item> = readonly Item[] | null | undefined

/** The code of an address part that is still open. */
const OPEN = '-1'

/**
 * Searches from the end, so the last unit wins when codes repeat; strict equality keeps '1' from
 * matching '01'.
 */
const findByCode = <Unit, Key extends keyof Unit>(units: List<Unit>, key: Key, code: unknown) =>
  units?.findLast((unit) => unit[key] === code)

export const getProvinceByID = (code: string | undefined, provinces: List<Province>): Province =>
  findByCode(provinces, 'province_code', code) ?? { province: '', province_code: OPEN, districts: [] }

export const getDistrictByID = (code: string | undefined, districts: List<District>): District =>
  findByCode(districts, 'district_code', code) ?? { district: '', district_code: OPEN, wards: [] }

export const getWardByID = (code: string | undefined, wards: List<Ward>): Ward =>
  findByCode(wards, 'ward_code', code) ?? { ward: '', ward_code: OPEN }
