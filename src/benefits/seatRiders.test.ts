/*
 * Checks how the riders held as text are read and toggled, and how their prices are worked out.
 * The price test first sets the language and the published offers, because pricesFor reads both
 * from shared state.
 */
import { OfflineSettingService } from '@/backend'
import { I18n } from '@/i18n'

import { pricesFor, ridersIn, toggleSeatRider } from './seatRiders'

// An added rider goes to the end, and removing the last one gives "0", not empty text.
test.each([
  ['0', '12', '12'],
  ['', '12', '12'],
  [undefined, '12', '12'],
  ['12', '7', '12,7'],
  ['12,7', '12', '7'],
  ['7', '7', '0'],
])('%j with a press on %s becomes %s', (value, id, next) => {
  expect(toggleSeatRider(value, id)).toBe(next)
})

test('"0" stands for no rider', () => {
  expect([ridersIn('0'), ridersIn(''), ridersIn('12,7')]).toEqual([[], [], ['12', '7']])
})

test('an added rider costs the same for every seat and year, one on offer tells its price for a seat', () => {
  I18n.setLanguage('en')
  const offers = [{ riderId: '6', premium: 100_000, premiumTile: { en: 'For each seat', vi: 'Mỗi chỗ' } }]
  OfflineSettingService.setRemoteConfig({ riderBenefitMappingJson: { _value: JSON.stringify(offers) } })
  const priceOf = pricesFor({ productId: 'XE', seats: 7, years: 2 })
  // 100,000 for each of 7 seats over 2 years makes 1,400,000.
  expect(priceOf('6', true)).toMatchObject({ value: '1,400,000 đ', about: 'for 7 seats' })
  expect(priceOf('6', false)).toMatchObject({ label: 'For each seat', value: '100,000 đ' })

  const premiums = { 'Garage selection': 55_000 }
  // For this product seats don't count: 55,000 over 2 years is 110,000. Rider 17 has no published
  // offer here, so its price can only come from the premiums.
  const ofMotorbike = pricesFor({ productId: '10016', seats: 7, years: 2, premiums })
  expect(ofMotorbike('17', true)).toMatchObject({ value: '110,000 đ', about: undefined })
  expect(ofMotorbike('17', false)).toMatchObject({ value: '55,000 đ' })
  // What the quote doesn't name has its published price.
  expect(ofMotorbike('6', true)).toMatchObject({ value: '200,000 đ' })
})
