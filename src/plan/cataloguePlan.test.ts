/*
 * Checks how a plan and its product are named, with and without a configured prefix, and how a
 * plan's categories are looked up in the stored list.
 */
import { OfflineSettingService } from '@/backend'
import { I18n } from '@/i18n'

import { getCategoryIdAndSubByProductId, getPlanName, getProductName } from './cataloguePlan'
import { writePlanState } from './state'

const plan = {
  planId: 'HCA_2',
  productId: 'HCA',
  planNameEn: 'Silver',
  planNameVi: 'Bạc',
  productNameEn: 'Health',
  productNameVi: 'Sức khỏe',
}

const publish = (configurations: { productId: string; prefixPlanName?: string }[]) =>
  OfflineSettingService.setRemoteConfig({ planConfigs: { _value: JSON.stringify(configurations) } })

test('a plan is named in the current language', () => {
  // An empty configuration makes sure that no prefix takes part.
  publish([])
  I18n.setLanguage('vi')
  expect([getProductName(plan), getPlanName(plan)]).toEqual(['Sức khỏe', 'Bạc'])
  I18n.setLanguage('en')
  expect([getProductName(plan), getPlanName(plan)]).toEqual(['Health', 'Silver'])
})

test('a prefix of the product names its plans', () => {
  publish([{ productId: 'HCA', prefixPlanName: 'Plan ' }])
  // With a prefix, the plan's own name moves into the product's, and the plan is called by the '2'
  // of 'HCA_2'. The texts are English because the test before left that language set.
  expect([getProductName(plan), getPlanName(plan)]).toEqual(['Health - Silver', 'Plan 2'])
  // An id without a suffix leaves the prefix alone.
  expect(getPlanName({ ...plan, planId: 'HCA' })).toBe('Plan ')
})

test('a plan is found by both of its ids', () => {
  const listed = { ...plan, categoryId: '1', subCategoryId: '12' }
  // The first plan shares the planId under another product, so a search by planId alone would
  // return sub-category '13'.
  writePlanState({ rawPlans: [{ ...listed, productId: 'HCB', subCategoryId: '13' }, listed] })
  expect(getCategoryIdAndSubByProductId('HCA_2', 'HCA')).toEqual({ caterogyId: '1', subCaterogyId: '12' })
  expect(getCategoryIdAndSubByProductId('HCA_2', 'XE')).toEqual({})
})

test('no plan, no name', () => {
  expect([getProductName(undefined), getPlanName(null)]).toEqual(['', ''])
})
