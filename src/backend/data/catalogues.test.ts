/*
 * Checks the built-in catalogues by their shape and by a few known entries. Both car lists go
 * through the same tests for order and duplicates, then single entries are pinned to the exact
 * character. The last test walks the exports of the master tables, looking for repeated ids.
 */
import { CAR_BRANDS_FALLBACK, PD_CAR_BRANDS_FALLBACK } from './cars'
import { administrativeUnits } from './administrativeUnits'
import * as tables from './masterTables'
import { phoneBrands } from './phoneBrands'

const modelsOf = (brands: typeof CAR_BRANDS_FALLBACK, name: string) =>
  brands.find(({ brand }) => brand === name)?.models.map(({ model }) => model) ?? []

describe.each([
  ['every car', CAR_BRANDS_FALLBACK],
  ['cars insured against damage', PD_CAR_BRANDS_FALLBACK],
])('the catalogue of %s', (_, brands) => {
  const lists = [brands.map(({ brand }) => brand), ...brands.map(({ brand }) => modelsOf(brands, brand))]

  test('has models for every brand, in the order of the pickers', () => {
    for (const list of lists) {
      expect(list.length).toBeGreaterThan(0)
      // The default sort compares UTF-16 code units, so digits precede capitals and capitals
      // precede small letters; `_CHON_HIEU_XE_` can stand last because `_` comes after Z.
      expect(list).toEqual(list.toSorted())
    }
  })

  test('names nothing twice', () => {
    // Case is folded here but not in the sort: KIA then Kia would pass the order check, yet gives
    // a set of 1 against a length of 2.
    for (const list of lists) expect(new Set(list.map((name) => name.toLowerCase())).size).toBe(list.length)
  })
})

test('texts that look like slips are kept, since the insurers know them', () => {
  expect(CAR_BRANDS_FALLBACK).toHaveLength(209)
  expect(modelsOf(CAR_BRANDS_FALLBACK, 'ASIA')).toEqual(['EF 750', 'KHAC', 'KRV'])
  expect(modelsOf(CAR_BRANDS_FALLBACK, 'FORD')).toContain('Focus  2.0 AT')
  expect(modelsOf(CAR_BRANDS_FALLBACK, 'MITSUBISHI')).toContain('CUV Cross 1.8\u00a0HV')
  expect(modelsOf(CAR_BRANDS_FALLBACK, 'HYUNDAI').at(-1)).toBe('_CHON_HIEU_XE_')
})

test('cars insured against damage are written with plain blanks and are always models', () => {
  expect(modelsOf(PD_CAR_BRANDS_FALLBACK, 'MITSUBISHI')).toContain('CUV Cross 1.8 HV')
  expect(modelsOf(PD_CAR_BRANDS_FALLBACK, 'HYUNDAI')).not.toContain('_CHON_HIEU_XE_')
})

test('phones begin with the brands most people have', () => {
  expect(phoneBrands.slice(0, 3).map(({ brand }) => brand)).toEqual(['Apple', 'Huawei', 'Samsung'])
  expect(phoneBrands[0]?.models[0]).toEqual({ model: 'iPhone' })
})

test('the country has all its provinces, districts and wards', () => {
  const hanoi = administrativeUnits[0]
  expect(administrativeUnits).toHaveLength(63)
  expect(hanoi).toMatchObject({ province: 'Thành phố Hà Nội', province_code: '01' })
  expect(hanoi?.districts[0]).toMatchObject({ district: 'Quận Ba Đình', district_code: '001' })
  expect(hanoi?.districts[0]?.wards[0]).toEqual({ ward: 'Phường Phúc Xá', ward_code: '00001' })
})

test('a table never has an id twice', () => {
  // Goes over the module's runtime exports, so a new table is covered once exported, and whatever
  // is exported there must be an array of rows with an `Id`.
  for (const rows of Object.values(tables)) expect(new Set(rows.map(({ Id }) => Id)).size).toBe(rows.length)
})
