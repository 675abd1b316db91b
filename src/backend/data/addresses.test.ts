/*
 * Checks that a matching code returns the very object passed in, while a miss or an absent list
 * yields a blank unit.
 */
import { getProvinceByID, getWardByID } from './addresses'

test('an unknown code stands for a part that is still open', () => {
  const province = { province: 'Hồ Chí Minh', province_code: '79', districts: [] }
  expect(getProvinceByID('79', [province])).toBe(province)
  expect(getProvinceByID('1', [province])).toEqual({ province: '', province_code: '-1', districts: [] })
  expect(getWardByID('1', undefined)).toEqual({ ward: '', ward_code: '-1' })
})
