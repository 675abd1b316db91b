/*
 * Publishes remote settings and checks what the product rules make of them: switches, calculators,
 * seat limits and configurations. The rules read the global store, so a case publishes first and
 * asks afterwards.
 */
import { I18n } from '@/i18n'

import {
  checkGeneralSetting,
  checkProductWithCalculator,
  checkSeatLimitByProductIdAndPurposeAndTypeOfCar,
  getProductConfig,
} from './productRules'
import { OfflineSettingService } from './settings'

/**
 * The value goes in as JSON text, so each case runs through the parsing too.
 */
const publish = (key: string, value: unknown) =>
  OfflineSettingService.setRemoteConfig({ [key]: { _value: JSON.stringify(value) } })

test('a switch is on for the members of its list', () => {
  publish('generalSetting', { productsShowFrom: ['XE_PD'], productsR2: 'XE_PD' })
  expect(checkGeneralSetting('productsShowFrom', 'XE_PD')).toBe(true)
  expect(checkGeneralSetting('productsShowFrom', 'XE')).toBe(false)
  // "XE_PD" is a text here, and its own `includes` would say true; only a list counts.
  expect(checkGeneralSetting('productsR2', 'XE_PD')).toBe(false)
  expect(checkGeneralSetting('assetProducts', 'XE_PD')).toBe(false)
})

test('as long as nothing is published, every switch is off', () => {
  // An empty list is read as a record without members.
  publish('generalSetting', [])
  expect(checkGeneralSetting('productsR2', 'XE_PD')).toBe(false)
  expect(checkProductWithCalculator('19')).toBe(false)
})

test('only the forms that lead to a price make a calculator', () => {
  // "1" is on a list as well, but not on one that counts as a calculator.
  publish('generalSetting', { showSubCategoryTravel: ['19'], showSubCategoryHealthValidate: ['1'] })
  expect(checkProductWithCalculator('19')).toBe(true)
  expect(checkProductWithCalculator('1')).toBe(false)
})

test('seats are limited by product, purpose and type of car', () => {
  I18n.setLanguage('en')
  const typesOfCar = [{ type: 'OTHERS', seatLimit: 7 }]
  publish('generalSetting', {
    seatLimitRules: [
      { productID: 'XE', rules: [{ purpose: 'K', purposeNumber: 1, typesOfCar }] },
      { productID: 'TAXI', rules: [{ typesOfCar }] },
    ],
  })
  const check = (car: { productId: string; purpose?: string; purposeNumber?: string }) =>
    checkSeatLimitByProductIdAndPurposeAndTypeOfCar(8, { typeOfCar: 'OTHERS', ...car })
  expect(check({ productId: 'XE', purpose: 'K' }).errorMessage).toBe('Maximum 7 seats.')
  // The number comes as text and is parsed before it is compared with 1.
  expect(check({ productId: 'XE', purposeNumber: '1' }).limitOfSeat).toBe(7)
  // Neither the rule nor the car names a purpose, and undefined equals undefined, so the rule
  // applies.
  expect(check({ productId: 'TAXI' }).limitOfSeat).toBe(7)
  // No rule fits "C", so the limit is 0, which means none, and 8 seats pass.
  expect(check({ productId: 'XE', purpose: 'C' }).isValid).toBe(true)
  expect(check({ productId: 'XE_PD', purpose: 'K' }).isValid).toBe(true)

  publish('generalSetting', { seatLimitRules: { productID: 'XE' } })
  expect(check({ productId: 'XE', purpose: 'K' }).isValid).toBe(true)
})

test('a product without a configuration has none', () => {
  publish('planConfigs', [{ productId: 'XE', prefixPlanName: 'Plan ' }])
  expect(getProductConfig('XE')).toMatchObject({ prefixPlanName: 'Plan ' })
  expect(getProductConfig('SEP')).toBeUndefined()
})
