import { act, fireEvent, screen } from '@testing-library/react'
import type { ComponentType } from 'react'

import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { renderScreen } from '@/components/testing/renderScreen'
import { navigationRef, type RouteName, type RouteParams } from '@/core/navigation'
import { AuthenticationSelectors, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { links } from '@/platform/links'
import type { PageScrollEvent, WebViewProps } from '@/platform/webView'

import MaintenanceScreen from './popups/Maintenance'
import AppIndicatorLoading from './screens/AppIndicatorLoading'
import NewTermsConditions from './screens/NewTermsConditions'

/**
 * The props that the web view was last drawn with. Tests must read them anew for each event,
 * because every drawing may bring new handlers.
 */
let page: WebViewProps | undefined
jest.mock('@/platform/webView', () => ({
  WebView(props: WebViewProps) {
    page = props
    return null
  },
}))

/**
 * Moves the fake clock inside `act`, so that promises settle and React has drawn the outcome
 * before the next expectation.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const shown = () => navigationRef.getCurrentRoute()

async function open(name: RouteName, Screen: ComponentType, params?: RouteParams) {
  renderScreen(name, Screen, params)
  await wait(0)
}

beforeEach(() => {
  jest.useFakeTimers()
  I18n.setLanguage('en')
  // The start-up screen sets the language from this stored setting, so I18n.setLanguage alone
  // would not keep the texts English.
  OfflineSettingService.changeLang({ langCode: 'en', name: 'EN' })
  const userProfile = { name: 'Anh', mobileNumber: '+84912345678' }
  answerRequests({ '/user/profile': { body: { data: { userProfile } } } })
})
afterEach(() => jest.useRealTimers())

describe('the start-up screen', () => {
  const isLocked = () => AuthenticationSelectors.isShowEndSessionSelector(RootStore.getState())

  test('greets a newcomer with the slides', async () => {
    OfflineSettingService.saveStateFirstOpenApp(true)
    await open('AppIndicatorLoading', AppIndicatorLoading)
    expect(shown()?.name).toBe('Welcome')
  })

  // Three cases share one test, because the later ones build on the session that the earlier ones
  // leave.
  test('asks a known user for the mPIN, also one who never saw the slides, and everybody else to sign in', async () => {
    OfflineSettingService.saveStateFirstOpenApp(false)
    await open('AppIndicatorLoading', AppIndicatorLoading)
    expect(shown()?.name).toBe('LogIn')

    OfflineSettingService.saveStateFirstOpenApp(true)
    // The app was closed before the profile had come.
    holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renew' })
    // The tokens come without a profile, so the screen loads it from the request answered in
    // beforeEach and only then locks. The re-login lies over this screen, hence the route stays
    // the same.
    await open('AppIndicatorLoading', AppIndicatorLoading)
    expect(isLocked()).toBe(true)
    expect(shown()?.name).toBe('AppIndicatorLoading')

    // As after thirty days.
    await act(async () => endSession('clear'))
    // Clearing the session reaches the listener that the start-up screen still holds, and this one
    // replaces the screen with LogIn.
    expect(isLocked()).toBe(false)
    expect(shown()?.name).toBe('LogIn')
  })
})

describe('the terms', () => {
  // With the default sizes the page can travel 1600 - 600 = 1000, so `y` divided by ten is the
  // percentage read.
  const scroll = async (y: number, contentHeight = 1600, height = 600) => {
    const event: PageScrollEvent = {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: contentHeight },
        layoutMeasurement: { height },
      },
    }
    act(() => page?.onScroll?.(event))
    // As long as READ_DELAY in useReading; with a shorter wait the button would not have changed
    // yet.
    await wait(300)
  }
  const agree = () => screen.queryByRole('button', { name: I18n.agreeTeamCondition })

  beforeEach(() => {
    // The remote setting arrives as a JSON string under `_value`, with the documents sorted by
    // language code.
    const documents = { en: { tnc: 'terms/en', tncDetail: 'terms/en/detail' } }
    OfflineSettingService.setRemoteConfig({ decreeConsentUrls: { _value: JSON.stringify(documents) } })
  })

  test('can be agreed to once they are read to the end', async () => {
    await open('NewTermsConditions', NewTermsConditions, { screen: 'LogIn', showAgreeButton: true })
    // 98.9 percent, just short of the 99 that count as read; 990 reaches them exactly.
    await scroll(989)
    expect(agree()).toBeNull()
    await scroll(990)
    expect(agree()).not.toBeNull()
    await scroll(500)
    expect(agree()).toBeNull()

    await scroll(1000)
    // The button has taken a part of the height.
    await scroll(1010, 1600, 500)
    // At a height of 500 the page could travel 1100, and 1010 of that would be under 92 percent.
    // The button is still there later because useReading reckons with the greatest height seen,
    // 600.
    act(() => page?.onMessage?.('openLink:::detail'))
    expect(shown()?.params).toEqual({ addressUrl: expect.stringMatching(/terms\/en\/detail$/) })
    // The web view is gone while the details are in front and is mounted again now. The scroll to
    // 0 that follows is the report of a freshly loaded page, which must not take the button away.
    await act(async () => navigationRef.goBack())
    await scroll(0)
    fireEvent.click(agree() as HTMLElement)
    expect(shown()).toMatchObject({ name: 'LogIn', params: { isAgreed: true } })
  })

  test('are read at once when they fit the screen', async () => {
    await open('NewTermsConditions', NewTermsConditions, { showAgreeButton: true })
    // Content and view are both 600 high, so there is nothing to scroll, and the one report at 0
    // must be enough.
    await scroll(0, 600)
    expect(agree()).not.toBeNull()
  })

  test.each([
    ['https://tavaro24.vn', true, false],
    ['tel:19000024', false, true],
    ['blob:https://tavaro24.vn/1', false, false],
  ])('lead to %s: in the page %s, in another app %s', async (address, inPage, inOther) => {
    // Spying again on the same method can give the existing spy back, so the call from the `tel:`
    // row is cleared before the `blob:` row counts.
    const openOutside = jest.spyOn(links, 'open').mockClear().mockResolvedValue(true)
    await open('NewTermsConditions', NewTermsConditions)
    // Asking is also what opens the other app, so the calls are counted after this line.
    expect(page?.mayLoad?.(address, true)).toBe(inPage)
    expect(openOutside).toHaveBeenCalledTimes(inOther ? 1 : 0)
  })
})

test('twenty taps on its picture let a tester past the maintenance', () => {
  const { container } = renderInApp(<MaintenanceScreen />)
  const isTester = () => OfflineSettingSelector.isInternalTesterSelector(RootStore.getState())
  const picture = container.querySelector('[aria-hidden]') as Element
  // Stops one tap short, to show that nineteen do not yet switch the tester on.
  for (let tap = 0; tap < 19; tap++) fireEvent.click(picture)
  expect(isTester()).toBe(false)
  fireEvent.click(picture)
  expect(isTester()).toBe(true)
})
