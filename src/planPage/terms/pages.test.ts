/*
 * Checks which set of pages termsPages picks, by publishing a remote config and comparing the
 * paths or the number of pages. The language is part of the looked-up key, so it is set back to
 * English before each test.
 */
import { OfflineSettingService } from '@/backend'
import { settings } from '@/core/settings'
import { I18n } from '@/i18n'

import { termsPages } from './pages'

/**
 * Each value goes in as JSON text under _value.
 */
const publish = (values: Record<string, unknown>) =>
  OfflineSettingService.setRemoteConfig(
    Object.fromEntries(
      Object.entries(values).map(([key, value]) => [key, { _value: JSON.stringify(value) }]),
    ),
  )
const paths = (terms: Parameters<typeof termsPages>[0]) =>
  termsPages(terms).map(({ source }) =>
    (source as { uri: string }).uri.replace(settings.S3_FRONT_END_RESOURCE, ''),
  )

beforeEach(() => I18n.setLanguage('en'))

// With only hasRider the key is 20001-en-rider, hence /own-rider.
test.each<[string, Partial<Parameters<typeof termsPages>[0]>, string]>([
  ['on the page of the plan', { isOnPlanPage: true }, '/plan'],
  ['there, with riders', { isOnPlanPage: true, hasRider: true }, '/plan-rider'],
  ['in the application', {}, '/own'],
  ['in the application, with riders', { hasRider: true }, '/own-rider'],
])('the terms %s', (_, where, path) => {
  publish({
    generalSetting: { listProductHaveMultipleTC: ['20001'] },
    tncDocuments: {
      '20001-en': ['/own'],
      '20001-en-rider': ['/own-rider'],
      '20001-en-planDetail': ['/plan'],
      '20001-en-planDetail-rider': ['/plan-rider'],
    },
  })
  expect(paths({ productId: '20001', ...where })).toEqual([path])
})

test('terms that lie in the app are taken from there', () => {
  // The published set has one page, so a length of seven shows that the built-in pages won.
  publish({ tncDocuments: { '30001-en': ['/another'] } })
  expect(termsPages({ productId: '30001' })).toHaveLength(7)
  I18n.setLanguage('vi')
  expect(termsPages({ productId: '30001' })).toHaveLength(8)
  expect(termsPages({ productId: 'unknown' })).toEqual([])
})
