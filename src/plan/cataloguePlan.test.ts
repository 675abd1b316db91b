import { OfflineSettingService } from '@/backend'
import { I18n } from '@/i18n'

import { getPlanName, getProductName } from './cataloguePlan'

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
  publish([])
  I18n.setLanguage('vi')
  expect([getProductName(plan), getPlanName(plan)]).toEqual(['Sức khỏe', 'Bạc'])
  I18n.setLanguage('en')
  expect([getProductName(plan), getPlanName(plan)]).toEqual(['Health', 'Silver'])
})

test('a prefix of the product names its plans', () => {
  publish([{ productId: 'HCA', prefixPlanName: 'Plan ' }])
  expect([getProductName(plan), getPlanName(plan)]).toEqual(['Health - Silver', 'Plan 2'])
  expect(getPlanName({ ...plan, planId: 'HCA' })).toBe('Plan ')
})

test('no plan, no name', () => {
  expect([getProductName(undefined), getPlanName(null)]).toEqual(['', ''])
})
