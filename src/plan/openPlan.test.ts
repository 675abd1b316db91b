/*
 * Checks where globalGoToPlanDetail leads for different product lists and languages. Spies stand
 * in for navigation and for the start of a journey and write into one list, opened, which a case
 * compares with the names it expects.
 */
import { beginTelling } from '@/answers'
import { OfflineSettingService } from '@/backend'
import { navigationRef } from '@/core/navigation'
import { openQuestions } from '@/core/questions'
import { steps } from '@/core/steps'
import { I18n } from '@/i18n'

import { globalGoToPlanDetail } from './openPlan'

/**
 * The id quickAndSecond is in two lists, to show that quick purchase is tested before productsR2.
 */
const lists = {
  productCarNeedValidate: ['quick'],
  productQuickPurchase: ['quick', 'quickAndSecond'],
  productsR2: ['second', 'quickAndSecond', 'secondOnlyVi'],
  listProductOnlyLangVi: ['secondOnlyVi', 'onlyVi'],
}

let opened: string[]
beforeEach(() => {
  opened = []
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(lists) } })
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    opened.push((action as { payload: { name: string } }).payload.name)
  })
  jest.spyOn(steps, 'journeyStart').mockImplementation(async () => {
    opened.push('journey')
    return {}
  })
})
afterEach(() => jest.restoreAllMocks())

// The product onlyVi isn't in productsR2, so it opens in English without a question; secondOnlyVi
// asks first, and nothing opens meanwhile.
test.each([
  ['first', 'en', ['PlanDetail']],
  ['second', 'en', ['PlanDetailSpecial']],
  ['quick', 'en', ['journey']],
  ['quickAndSecond', 'en', ['journey']],
  ['onlyVi', 'en', ['PlanDetail']],
  ['secondOnlyVi', 'vi', ['PlanDetailSpecial']],
  ['secondOnlyVi', 'en', []],
] as const)('a plan of the product "%s", read in "%s", opens %j', async (productId, language, expected) => {
  I18n.setLanguage(language)
  globalGoToPlanDetail({ planId: '1', productId })
  // showPlanDetail awaits requireVietnamese before it opens PlanDetailSpecial, so that navigation
  // comes only after the call has returned.
  await Promise.resolve()
  expect(opened).toEqual(expected)
  expect(openQuestions()).toEqual(expected.length ? [] : ['PopupNeedChangeLanguage'])
})

test('a car is bought at once with what was told of it, unless it was begun before', () => {
  beginTelling('25')({ carLiability: { purposeOfUsingVehicle: 'K', seats: 7, pickupOrMinivan: 'OTHERS' } })
  globalGoToPlanDetail({ planId: '1', productId: 'quick', subCategoryId: '25' })
  // The insurerKey is empty because referenceOf fills in what the reference lacks; 'K' arrives as
  // 1 and the seats as text.
  expect(steps.journeyStart).toHaveBeenCalledWith(
    expect.objectContaining({ insurerKey: '', purposeOfUsingVehicle: 1, numberOfSeats: '7' }),
    'JourneyStartFromList',
  )
})
