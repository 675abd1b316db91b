/*
 * Checks when the remote lists switch something on for a product or sub-category, and which lists
 * make a calculator.
 */
import { checkGeneralSetting, checkProductWithCalculator, type GeneralSetting } from './generalSetting'

test('a switch is on for the members of its list', () => {
  const setting: GeneralSetting = { productsShowFrom: ['XE_PD'] }
  expect(checkGeneralSetting(setting, 'productsShowFrom', 'XE_PD')).toBe(true)
  // The whole id has to match: "XE" only begins the listed "XE_PD".
  expect(checkGeneralSetting(setting, 'productsShowFrom', 'XE')).toBe(false)
  expect(checkGeneralSetting(setting, 'productsR2', 'XE_PD')).toBe(false)
})

// Even a text equal to the product's id is no list, so it has to give false.
test.each([[[]], [{ productsR2: 'XE_PD' }], [{ productsR2: null }]])('%j switches nothing on', (setting) => {
  expect(checkGeneralSetting(setting as GeneralSetting, 'productsR2', 'XE_PD')).toBe(false)
})

test('only the forms that lead to a price make a calculator', () => {
  expect(checkProductWithCalculator({ showSubCategoryTravel: ['19'] }, '19')).toBe(true)
  expect(checkProductWithCalculator({ showSubCategoryHealthValidate: ['19'] }, '19')).toBe(false)
})
