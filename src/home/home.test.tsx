/*
 * Renders the whole home screen against prepared answers and a fake clock, then presses, navigates
 * and waits as a user would. Store, navigation and session are shared between the tests, so the
 * hooks publish a fresh configuration before each test and end the session after it. Timers run
 * only when `wait` moves the clock, so a test has to wait before it looks at anything that a timer
 * brings about.
 */
import { act, fireEvent, screen } from '@testing-library/react'

import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { appLangs } from '@/core/constants'
import { globalGoBack, globalNavigate, navigationRef } from '@/core/navigation'
import { AuthenticationActions, endSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { engagement } from '@/platform/engagement'

import Home from './screens/Home'

async function open() {
  const view = renderScreen('Home', Home)
  await wait(0)
  return view
}
/**
 * The asynchronous advance lets promise callbacks run between the timers, and `act` applies the
 * state they set. So `wait(0)` settles what is already due without letting time pass.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const shown = () => {
  const route = navigationRef.getCurrentRoute()
  return [route?.name, route?.params]
}
/**
 * `getByRole` throws unless exactly one button bears the name, so each press also checks that the
 * button is there. `void` keeps the click's boolean from becoming the result of the callback.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })))

const category = (text: string, id: string) => ({ text, actionData: { data: { id } } })
/**
 * The id '1' has to equal the `categoryId` of a row in `subCategories`, because the sheet finds
 * its group by it.
 */
const commonAll = { en: [{ type: 'productCategories', data: [category('Health', '1')] }] }
const subCategories = [
  ['1', 'Health', '12', 'Cancer'],
  ['2', 'Family', '5', 'Accident'],
].map(([categoryId, categoryNameEn, subCategoryId, subCategoryNameEn]) => ({
  categoryId,
  categoryNameEn,
  subCategoryId,
  subCategoryNameEn,
}))

let events: jest.SpyInstance
beforeEach(() => {
  // The clock is replaced before anything renders; a timer begun on the real clock would not
  // follow `wait`.
  jest.useFakeTimers()
  // The empty implementation keeps events from going out while the spy still records them.
  // `restoreAllMocks` undoes it after each test, so the calls are counted from zero.
  events = jest.spyOn(engagement, 'recordEvent').mockImplementation()
  OfflineSettingService.changeLang(appLangs[0])
  OfflineSettingService.setRemoteConfig({
    commonAll: { _value: JSON.stringify(commonAll) },
    hotKeywordsJson: { _value: JSON.stringify({ en: ['car'] }) },
    generalSetting: {
      _value: JSON.stringify({ listProductNotEffectByPropertyInformation: ['known'] }),
    },
  })
  answerRequests({ 'sub-cat-level-flatten': { body: { data: subCategories } }, '': { body: { data: [] } } })
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
  endSession('clear')
})

test('a category leads to its sub-categories, which are loaded where they are missing', async () => {
  await open()
  await press('Health')
  await wait(500)
  // 'Accident' belongs to category 2 and must not show in the sheet of category 1.
  expect(screen.queryByRole('button', { name: /Accident/ })).toBeNull()
  await press('Cancer')
  expect(shown()).toEqual(['SearchExtendedScreen', { subCategoryId: '12', isBrowsing: true }])
  await wait(500)
  // The home screen still holds its category as open, but the sheet shows only while the screen
  // has focus, so its close button has to be gone.
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull()
})

// Both links carry a `planId`. Only the product that the configuration lists under
// `listProductNotEffectByPropertyInformation` goes straight to its plan; the other one passes
// through the search.
test.each([
  ['any', 'SearchExtendedScreen', { subCategoryId: '1', productId: 'any' }],
  ['known', 'PlanDetail', expect.objectContaining({ planId: 'P', productId: 'known' })],
])('a link to the product "%s" opens "%s", once', async (productId, name, params) => {
  await open()
  await act(async () => globalNavigate('Home', { subCategoryId: '1', productId, planId: 'P' }))
  expect(shown()).toEqual([name, params])
  await act(async () => globalGoBack())
  // Gives a link that was not used up the time to open its product a second time, which would take
  // the user away from the home screen again.
  await wait(500)
  expect(shown()[0]).toBe('Home')
})

test('a layout that can not be read is asked for again, and takes nothing away that it does not hold', async () => {
  const begun = { processId: 7, planId: 'P', productId: 'A', percent: 40, insuredRelations: 'Wife' }
  const profile = { userProfile: { name: null }, policies: [begun] }
  answerRequests({ '/user/profile': { body: { data: profile } }, '': { body: { data: [] } } })
  const tokens = { accessToken: tokenOf('7'), refreshToken: 'renew', isAuthenticated: true }
  RootStore.dispatch(AuthenticationActions.logInPhone(tokens))
  // The layout is broken JSON while the entry beside it is valid, so one unreadable value must not
  // spoil the rest of the configuration.
  OfflineSettingService.setRemoteConfig({
    commonAll: { _value: '{"en":' },
    isActiveECard: { _value: 'true' },
  })
  await open()
  await wait(1000)
  expect(screen.queryByText('Our Partners')).toBeNull()
  expect(screen.getByRole('button', { name: 'Try Again' })).toBeTruthy()
  // '40%' comes from the `percent` of the begun application, so the profile has to show although
  // the layout is missing.
  for (const text of ['Welcome,', '40%', 'Need Support?']) expect(screen.getByText(text)).toBeTruthy()
})

test('a look at the screen complains of nothing that it could not load anew', async () => {
  const tokens = { accessToken: tokenOf('7'), refreshToken: 'renew', isAuthenticated: true }
  RootStore.dispatch(AuthenticationActions.logInPhone(tokens))
  await open()
  await wait(1000)
  // The failing answer is set only after the first load has succeeded. `requests` starts here as
  // well, so the single profile request counted below is the one that the return to the page sets
  // off.
  const requests = answerRequests({ '/user/profile': { status: 500 }, '': { body: { data: [] } } })
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')))
  await wait(1000)
  expect(requests.filter(({ url }) => url.endsWith('/user/profile'))).toHaveLength(1)
  expect(OfflineSettingSelector.isShowSomethingWrong(RootStore.getState())).toBe(false)
})

test('whoever returns to choose another product finds all categories', async () => {
  await open()
  // The params reach a home screen that is already open, so the sheet has to react to a change of
  // params and not just to the first render.
  await act(async () => globalNavigate('Home', { type: 'OpenAllCategory' }))
  await wait(500)
  expect(screen.getByText('All Products')).toBeTruthy()
  await press('Close')
  await wait(500)
  expect(screen.queryByText('All Products')).toBeNull()
})

test('the search starts with the hint that is shown', async () => {
  await open()
  await press('Search for Policies')
  expect(shown()).toEqual(['SearchScreen', { keyWord: '' }])
  await act(async () => globalGoBack())
  // In this time the hint moves on from the general text, which searches for nothing, to the
  // published keyword 'car'.
  await wait(3000)
  await press('Search: car')
  expect(shown()).toEqual(['SearchScreen', { keyWord: 'car' }])
})

test('the event of a seen home screen goes out once, and is not lost when the screen is left early', async () => {
  RootStore.dispatch(
    AuthenticationActions.logInPhone({
      accessToken: tokenOf('1001'),
      refreshToken: 'r',
      isAuthenticated: true,
    }),
  )
  const sent = () => events.mock.calls.filter(([name]) => name === 'Home Screen View')
  // The three visits belong to one session. 4 seconds are too short to count, the first stay of 6
  // seconds sends the event, and the second such stay adds none, so the total remains 1.
  for (const [stay, expected] of [
    [4000, 0],
    [6000, 1],
    [6000, 1],
  ] as const) {
    const { container, unmount } = await open()
    const scrolls = (element: Element) => getComputedStyle(element).overflowY === 'auto'
    const page = [...container.querySelectorAll('div')].find(scrolls) as HTMLElement
    // The test DOM lays nothing out, so the sizes are set by hand. With `scrollTop` at 700 the
    // lower edge of the view is at 700 + 800 = 1500 of 2000, three quarters of the page.
    Object.defineProperties(page, { scrollHeight: { value: 2000 }, offsetHeight: { value: 800 } })
    page.scrollTop = 700
    await act(async () => void fireEvent.scroll(page))
    await wait(stay)
    unmount()
    // Shows that no timer outlives the screen: after the first visit 4 + 6 = 10 seconds have
    // passed, and still nothing may have been sent.
    await wait(6000)
    expect(sent()).toHaveLength(expected)
  }
  expect(sent()).toEqual([['Home Screen View', { identity: '1001' }]])
})
