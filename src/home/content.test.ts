/*
 * Checks the section selectors and the banner interval against the real root store. Each test
 * publishes a remote configuration and then reads the selectors from the store's state at that
 * moment, so order matters: publish or switch first, read after. Language and session live in the
 * same shared store, which is why the hooks set the one before each test and end the other after
 * it.
 */
import { OfflineSettingService } from '@/backend'
import { appLangs } from '@/core/constants'
import { AuthenticationActions, endSession } from '@/core/session'
import { RootStore } from '@/core/state'

import { bannerInterval, homeSections } from './content'

/**
 * Wraps each value the way remote entries arrive, as JSON text under `_value`: `{ a: [1] }`
 * becomes `{ a: { _value: '[1]' } }`.
 */
const publish = (values: Record<string, unknown>) =>
  OfflineSettingService.setRemoteConfig(
    Object.fromEntries(
      Object.entries(values).map(([key, value]) => [key, { _value: JSON.stringify(value) }]),
    ),
  )
/**
 * Gives undefined for a section that the layout leaves out and a list for one that is there, a
 * difference the last table relies on.
 */
const read = (section: keyof typeof homeSections) => homeSections[section](RootStore.getState())
const textsOf = (section: keyof typeof homeSections) => read(section)?.map(({ text }) => text)
const [english, vietnamese] = appLangs

beforeEach(() => OfflineSettingService.changeLang(english))
afterEach(() => endSession('clear'))

test('a switch of the language changes the items, however many there are', () => {
  publish({
    commonAll: {
      en: [{ type: 'productCategories', data: [{ text: 'Health' }] }],
      vi: [{ type: 'productCategories', data: [{ text: 'Sức khỏe' }] }],
    },
  })
  expect(textsOf('categories')).toEqual(['Health'])
  // Nothing is published anew here, and both lists hold one item, so only the language can tell
  // the selector that its memoised result is stale.
  OfflineSettingService.changeLang(vietnamese)
  expect(textsOf('categories')).toEqual(['Sức khỏe'])
})

test('guests and users have their own products', () => {
  const layout = [
    { type: 'popularProductForGuest', data: [{ text: 'for guests' }] },
    { type: 'popularProductForUser', data: [{ text: 'for users' }] },
  ]
  publish({ commonAll: { en: layout } })
  expect(textsOf('popularProducts')).toEqual(['for guests'])
  RootStore.dispatch(
    AuthenticationActions.logInPhone({ accessToken: 'a', refreshToken: 'r', isAuthenticated: true }),
  )
  expect(textsOf('popularProducts')).toEqual(['for users'])
})

/**
 * The nulls, and the second banner's missing images, have to be passed over without an error.
 */
const bannerList = {
  sliderBanner: [
    null,
    {
      id: 1,
      type: 'Hero Banner',
      sliderSpeed: 5,
      bannerImageEntities: [{ id: 7, imageLinkEN: 'a.png' }, null],
    },
    { id: 2, type: 'Fast Sale Banner', bannerImageEntities: null },
  ],
}

test("published banners follow the layout's own", () => {
  publish({
    commonAll: { en: [{ type: 'heroBannerForGuest', data: [{ imageLink: 'own.png' }] }] },
    bannerList,
  })
  expect(read('heroBanners')?.map(({ imageLink }) => imageLink)).toEqual(['own.png', 'a.png'])
  // This layout has no fast sale section, yet the selector adds published banners to it, so the
  // result is an empty list and not undefined.
  expect(read('fastSale')).toEqual([])
})

test('a banner shows for as long as it is published to', () => {
  publish({ bannerList })
  expect(bannerInterval('Hero Banner')(RootStore.getState())).toBe(5000)
  // Without a `sliderSpeed`, `Number(undefined)` is NaN, which is not above 0, so the default time
  // applies.
  expect(bannerInterval('Fast Sale Banner')(RootStore.getState())).toBe(3000)
})

test.each([
  ['no layout yet', [], undefined],
  ['no layout in this language', { vi: [] }, undefined],
  ['a record in place of a layout', { en: { type: 'productCategories' } }, undefined],
  ['a layout without the section', { en: [null, 'text', { data: [] }] }, undefined],
  ['a section without items', { en: [{ type: 'productCategories' }] }, []],
  [
    'items that are none',
    { en: [{ type: 'productCategories', data: [null, 7, { text: 'A' }] }] },
    [{ text: 'A' }],
  ],
])('%s', (_, commonAll, categories) => {
  publish({ commonAll, bannerList })
  expect(read('categories')).toEqual(categories)
})
