/*
 * Presses items through `handleGeneralActions` and checks what comes of it. The spies on
 * navigation, on `steps.journeyStart` and on `links.open` all push into the one list `done`, so a
 * test can compare everything that happened, in order, or see that nothing did. Settings and
 * language aren't mocked: each test starts with the same lists and in English.
 */
import { act } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { navigationRef } from '@/core/navigation'
import { answerQuestion } from '@/core/questions'
import { steps } from '@/core/steps'
import { I18n } from '@/i18n'
import { links } from '@/platform/links'

import { handleGeneralActions } from './actions'

const lists = {
  productQuickPurchase: ['quick'],
  listProductOnlyLangVi: ['onlyVi'],
  showSubCategoryTravel: ['travel'],
  listProductNotEffectByPropertyInformation: ['free'],
}

/**
 * The spies reach this variable, not one fixed array, so a new array before each test is enough to
 * forget earlier presses.
 */
let done: unknown[]
beforeEach(() => {
  done = []
  I18n.setLanguage('en')
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(lists) } })
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({
    key: 'root',
    routeNames: ['Home', 'SearchExtendedScreen'],
    routes: [],
  } as never)
  // An action with a name is noted by that name alone, one without it by its last route, and
  // failing that by its params.
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    const { name, params, routes } = (
      action as { payload: { name?: string; params?: object; routes?: unknown[] } }
    ).payload
    done.push(name ?? routes?.at(-1) ?? params)
  })
  jest.spyOn(steps, 'journeyStart').mockImplementation(async (request) => {
    done.push(request)
    return {}
  })
  // `push` returns the new length, so the promise gives true, as for a link that opened.
  jest.spyOn(links, 'open').mockImplementation(async (address) => done.push(address) > 0)
})
afterEach(() => jest.restoreAllMocks())

const item = (CarrierProductId: string, ProdutSubCategory = 'health') => ({
  id: 'P1',
  metadata: { CarrierProductId, ProdutSubCategory, categoryId: '1', CarrierId: 'BMI' },
})
/**
 * What `planOf` makes of `item()`, but for the product: the tests add `productId` themselves.
 */
const journey = {
  planId: 'P1',
  insurerKey: 'BMI',
  subCategoryId: 'health',
  categoryId: '1',
}

test('a plan opens', () => {
  handleGeneralActions('goToPlan', item('any'))
  expect(done).toEqual(['PlanDetail'])
})

// "travel" asks for something first, so its list opens with an empty `planId`; "free" is on the
// list of exceptions and keeps "P1", even in "travel".
test.each([
  ['any', 'health', 'P1'],
  ['any', 'travel', ''],
  ['free', 'travel', 'P1'],
])('the product "%s" of "%s" opens its list for the plan "%s"', (productId, subCategoryId, planId) => {
  handleGeneralActions('goToSubCategoryPlan', item(productId, subCategoryId))
  expect(done).toEqual([
    {
      name: 'SearchExtendedScreen',
      params: expect.objectContaining({ planId, subCategoryId, isBrowsing: true, categoryId: '1' }),
    },
  ])
})

// The same `globalGoToPlanDetail` that opens "PlanDetail" for "any" starts the journey here, since
// "quick" is on the quick-purchase list.
test('a product that needs no looking at is bought at once', () => {
  handleGeneralActions('goToSubCategoryPlan', item('quick'))
  expect(done).toEqual([{ ...journey, productId: 'quick' }])
})

// Closing the question without an answer must leave nothing begun; only the second press, answered
// with true, switches the language and then starts the journey.
test('a product sold in Vietnamese only waits for the switch', async () => {
  const press = () => act(async () => handleGeneralActions('initProcess', item('onlyVi')))
  await press()
  await act(async () => answerQuestion('PopupNeedChangeLanguage', undefined))
  expect(done).toEqual([])
  await press()
  await act(async () => answerQuestion('PopupNeedChangeLanguage', true))
  expect(I18n.getLanguage()).toBe('vi')
  expect(done).toEqual([{ ...journey, productId: 'onlyVi' }])
})

test('a link is followed', () => {
  handleGeneralActions('goToDeeplink', { deepLink: 'tavaro24://app/mgm' })
  expect(done).toEqual(['tavaro24://app/mgm'])
})

// Each row lacks something: the id, the product, the link, or a handler for its type.
// "constructor" would be found on a plain object, but not in a Map.
test.each([
  ['goToPlan', undefined],
  ['goToPlan', { id: 'P1', metadata: null }],
  ['goToSubCategoryPlan', { metadata: { CarrierProductId: 'quick' } }],
  ['initProcess', null],
  ['goToDeeplink', {}],
  ['noRedirect', item('any')],
  ['show', item('any')],
  ['constructor', item('any')],
  [undefined, item('any')],
])('"%s" with %j does nothing', (type, data) => {
  handleGeneralActions(type, data)
  expect(done).toEqual([])
})
