/*
 * Drives the whole `RootNavigator`, with a real `Main` but stubs for the other screens and most
 * popups, and checks the routes, toasts and popups that follow from links, sign-ins and presses.
 * `start` renders the app, with a launch link if one is given; `signIn`, `hold` and `end` then
 * change the session inside `act`, so that effects have run before the next expectation. The store
 * is shared by the tests, which is why the session is cleared after each.
 */
import { act, screen } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import {
  globalGoBack,
  globalNavigate,
  navigationRef,
  navigationToRecoverPassword,
  resetAndNavigateAllPolicy,
  resetNavigation,
  resetToProductList,
  ScreenEnum,
} from '@/core/navigation'
import { answerQuestion, askUser } from '@/core/questions'
import { AuthenticationActions, endSession, FlowEnum } from '@/core/session'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import { getToast, hideToast } from '@/core/toast'
import { setUnreadCount } from '@/core/unread'
import { I18n } from '@/i18n'
import { links } from '@/platform/links'
import { PlanService, showPlanDetail } from '@/plan'

import { popups } from './popups/table'
import { RootNavigator } from './RootNavigator'
import './main/Main'

// Only the names of screens and popups matter here.
jest.mock('./features', () => {
  // `jest.mock` is hoisted above the imports, so the factory builds what it needs inside itself.
  const names = ['SomethingWrongAlert', 'GiftScreen', 'LoginEndSessionComponent']
  const popup = (name: string) => (props: { visible: boolean }) => props.visible && name
  const Empty = () => null
  return {
    screens: new Proxy(
      {},
      {
        // Required only when the property is read: `Main` imports these `screens` itself, so
        // requiring it while the factory runs would go in a circle.
        get: (_, name) => (name === 'Main' ? jest.requireActual('./main/Main').default : Empty),
      },
    ),
    popupLooks: {
      ...Object.fromEntries(names.map((name) => [name, popup(name)])),
    },
    questionLooks: {
      WarningGuest: popup('WarningGuest'),
      PopupNeedChangeLanguage: jest.requireActual('./popups/NeedChangeLanguage').default,
    },
  }
})

/**
 * Both `signIn` and `hold` store these; only `isAuthenticated` tells the two apart.
 */
const tokens = { accessToken: 'token', refreshToken: 'refresh' }
const signIn = () =>
  act(
    async () =>
      void RootStore.dispatch(AuthenticationActions.logInPhone({ ...tokens, isAuthenticated: true })),
  )
/**
 * Tokens without a confirmed user: the loading screen stays, and links that need a user wait until
 * `signIn`.
 */
const hold = () => act(async () => void RootStore.dispatch(AuthenticationActions.logInPhone(tokens)))
/**
 * 'lock' leaves the stack in place beneath the re-login, 'expire' goes back to the loading screen,
 * and 'clear' also drops a waiting link unless it is `isForAll`.
 */
const end = (how: 'lock' | 'expire' | 'clear') => act(async () => endSession(how))
const follow = (link: string) => act(async () => void (await links.open(link)))

/** The names of the routes that lie on each other, the shown one last. */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name)
/**
 * The innermost route: with a tab open this is, say, 'homeMenu', where `stack` says 'Main'.
 */
const shown = () => navigationRef.getCurrentRoute()

/**
 * The spy has to be in place before the app is drawn, as `useLinks` asks for the launch link once,
 * on mounting. The empty `act` lets that promise settle.
 */
async function start(launchLink?: string) {
  jest.spyOn(links, 'getLaunchLink').mockResolvedValue(launchLink)
  renderInApp(<RootNavigator />)
  await act(async () => {})
}

// Without the 'clear', a signed-in user or a link still waiting for one would reach the next test.
afterEach(async () => {
  jest.restoreAllMocks()
  await end('clear')
})

/**
 * What the link pattern reads out of `PLAN`; the two have to agree.
 */
const plan = { subCategoryId: 'A', productId: 'B', planId: 'C' }
const PLAN = 'sub-categories/A/products/B/plans/C'

describe('links', () => {
  // `isAgreed` is dropped because the login link lists no query. 'main/noti' has no way for guests
  // and waits. 'constructor' fits no pattern, and the broken escape in the last path makes
  // `decodeURIComponent` throw, upon which `readAddress` returns `undefined`.
  test.each([
    ['login?isAgreed=true', 'LogIn', {}],
    [`guest/${PLAN}`, 'Home', plan],
    [`main/user/${PLAN}`, 'Home', plan],
    ['main/noti', 'AppIndicatorLoading', undefined],
    ['constructor', 'AppIndicatorLoading', undefined],
    ['guest/sub-categories/%E0%A4%A/products/B/plans/C', 'AppIndicatorLoading', undefined],
  ])('a guest who follows app/%s sees %s', async (path, name, params) => {
    await start()
    await follow(`tavaro24://app/${path}`)
    expect(shown()).toMatchObject({ name })
    // Exact, so that a query value the link does not list would show up here.
    expect(shown()?.params).toEqual(params)
  })

  // `from` is not listed and gets lost. The fifth address carries the real link in `af_dp`; the
  // stray percent sign in `pid` does no harm, since `URLSearchParams` doesn't throw on it. The
  // login link has no way for signed-in users, and 'elsewhere' is not the app's path, so both
  // leave the home tab shown.
  test.each([
    ['tavaro24://app/main/noti', 'notificationMenu', {}],
    ['tavaro24://app/main/polices/pending', 'policyMenu', { stage: 'pending' }],
    [`tavaro24://app/guest/${PLAN}`, 'homeMenu', plan],
    ['tavaro24://app/detail-noti/7?from=push', 'NotificationsDetail', { id: '7' }],
    [`tavaro24://open?pid=9%&af_dp=${encodeURIComponent('tavaro24://app/mgm')}`, 'ReferralProgramScreen', {}],
    ['tavaro24://app/login', 'homeMenu', {}],
    ['tavaro24://elsewhere/mgm', 'homeMenu', {}],
  ])('a signed-in user who follows %s sees %s', async (link, name, params) => {
    await start()
    await signIn()
    await follow(link)
    expect(shown()).toMatchObject({ name })
    // `toEqual` passes over undefined values, such as the `type` that the home tab gets from a
    // `Main` without one.
    expect(shown()?.params).toEqual(params)
  })

  test('what an e-wallet says is looked into once somebody is signed in, and leads nowhere by itself', async () => {
    const look = jest.spyOn(steps, 'returnFromWallet')
    await start()
    await hold()
    // The path gives `billId` as '2'. The '3' in the query is not listed for this link and must
    // not replace it, while `data` is listed and decoded to 'a=='.
    await follow('tavaro24://app/payment-momo/1/2?data=a%3D%3D&billId=3')
    expect(look).not.toHaveBeenCalled()
    await signIn()
    expect(look.mock.calls).toEqual([['2', 'a==']])
    expect(stack()).toEqual(['Main'])
  })

  test('the last link that needs a user opens once, after the sign-in', async () => {
    await start()
    await hold()
    await follow('tavaro24://app/mgm')
    // There is room for one waiting link, so this takes the place of the one before.
    await follow('tavaro24://app/detail-noti/7')
    expect(stack()).toEqual(['AppIndicatorLoading'])
    await signIn()
    expect(stack()).toEqual(['Main', 'NotificationsDetail'])
    // 'expire' does not drop a waiting link. That the second sign-in shows `Main` alone therefore
    // proves that opening the link used it up.
    await end('expire')
    await signIn()
    expect(stack()).toEqual(['Main'])
  })

  test('the link that launched the app waits for its user, and for no other', async () => {
    await hold()
    await start('tavaro24://app/mgm')
    // Somebody else may sign in next, and this link is not `isForAll`, so it goes with the
    // session.
    await end('clear')
    await signIn()
    expect(stack()).toEqual(['Main'])
  })

  // The plan link is `isForAll` and has a way for users and one for guests, so it outlives 'clear'
  // and can serve either case.
  test.each([
    ['signs in with another account', signIn, 'homeMenu'],
    ['goes on as a guest', () => act(async () => globalNavigate(ScreenEnum.Home)), 'Home'],
  ])('a link to a plan waits beneath the re-login, also for who %s', async (_, goOn, home) => {
    await hold()
    // The re-login comes a moment after the link.
    await start(`tavaro24://app/main/user/${PLAN}`)
    await end('lock')
    expect(shown()).toMatchObject({ name: 'AppIndicatorLoading' })
    await end('clear')
    await act(async () => resetNavigation(ScreenEnum.LogIn))
    // Still waiting: for a guest, `openWaitingLink` wants the home screen to be shown first.
    expect(shown()).toMatchObject({ name: 'LogIn' })
    await goOn()
    expect(shown()).toMatchObject({ name: home, params: plan })
  })

  test('a link waits beneath the re-login', async () => {
    await start()
    await signIn()
    await end('lock')
    await follow('tavaro24://app/mgm')
    expect(stack()).toEqual(['Main'])
    // Takes the re-login away. The session changes with it, and `useLinks` looks for a waiting
    // link at each such change.
    await act(async () => void RootStore.dispatch(AuthenticationActions.updateShowEndSession(false)))
    expect(stack()).toEqual(['Main', 'ReferralProgramScreen'])
  })
})

describe('stacks', () => {
  test('each sign-in and sign-out begins anew', async () => {
    await start()
    await act(async () => globalNavigate(ScreenEnum.Home))
    await signIn()
    // The guest's stack is replaced, not added to: `Home` no longer lies beneath.
    expect(stack()).toEqual(['Main'])
    await act(async () => globalNavigate(ScreenEnum.PolicyDetail, { policy: {} }))
    await end('expire')
    expect(stack()).toEqual(['AppIndicatorLoading'])
  })

  test('who forgot the mPIN leaves the account for its recovery, above the sign-in', async () => {
    await start()
    await signIn()
    await end('lock')
    // Leaves the locked account and lays two routes at once, so that a step back from the recovery
    // leads to the sign-in. The re-login, which would cover both, has to be gone too.
    await act(async () => navigationToRecoverPassword({ currentPhone: '0912345678' }))
    expect(stack()).toEqual(['LogIn', 'RecoverPassword'])
    expect(shown()?.params).toEqual({ currentPhone: '0912345678' })
    expect(document.body.textContent).not.toContain('LoginEndSessionComponent')
    await signIn()
    await end('expire')
    expect(stack()).toEqual(['AppIndicatorLoading'])
  })

  test('screens that the shown stack lacks are left alone', async () => {
    await start()
    // Neither target is in the stack that guests have, so both calls must pass without effect or
    // error.
    await act(async () => {
      resetAndNavigateAllPolicy()
      globalNavigate(ScreenEnum.PolicyDetail, { policy: {} })
    })
    expect(stack()).toEqual(['AppIndicatorLoading'])
    await signIn()
    // The same the other way round: signed-in users have no `LogIn`.
    await act(async () => resetNavigation(ScreenEnum.LogIn))
    expect(stack()).toEqual(['Main'])
  })

  test('a screen that lies beneath is returned to, with its new parameters', async () => {
    await start()
    await signIn()
    await act(async () => globalNavigate(ScreenEnum.PolicyDetail, { policy: { policyNumber: '1' } }))
    await act(async () => globalNavigate(ScreenEnum.ClaimScreen))
    // Goes back to the `PolicyDetail` beneath `ClaimScreen` instead of adding a second one, and
    // '2' replaces '1'. What lay above is gone, so one step back is `Main`.
    await act(async () => globalNavigate(ScreenEnum.PolicyDetail, { policy: { policyNumber: '2' } }))
    expect(stack()).toEqual(['Main', 'PolicyDetail'])
    expect(shown()?.params).toEqual({ policy: { policyNumber: '2' } })
    await act(async () => globalGoBack())
    expect(stack()).toEqual(['Main'])
  })

  test('the home screen is found as it was left, without the plan of a link', async () => {
    await start()
    await signIn()
    await follow(`tavaro24://app/main/user/${PLAN}`)
    const home = shown()
    expect(home?.params).toMatchObject(plan)
    // Twice, so that the way back also holds after a list has been opened before.
    for (const subCategoryId of ['1', '2']) {
      await act(async () => resetToProductList({ subCategoryId }))
      expect(shown()?.params).toEqual({ subCategoryId })
      await act(async () => globalGoBack())
      // The same `key` means the same route, not a new home screen in its place. With `planId` at
      // null, the plan of the link is not there to open again.
      expect(shown()).toMatchObject({ key: home?.key, params: { planId: null } })
    }
  })

  test('each payment has a screen of its own', async () => {
    await start()
    await signIn()
    // '2' comes to lie above '1'; asking for '1' again goes back to the first and drops '2', which
    // leaves a single `PaymentMethod`.
    for (const idScreen of ['1', '2', '1']) {
      await act(async () => globalNavigate(ScreenEnum.PaymentMethod, { idScreen }))
    }
    expect(stack()).toEqual(['Main', 'PaymentMethod'])
  })
})

describe('popups', () => {
  const open = (raise: () => void) => act(async () => raise())
  // The names as the stubs print them. Within this block they hide the imported `popups`, which a
  // later block uses.
  const popups = ['SomethingWrongAlert', 'WarningGuest', 'GiftScreen', 'LoginEndSessionComponent']
  // Searches the text of the page, so the result follows the order of the list above, not the
  // order of raising.
  const visible = () => popups.filter((name) => document.body.textContent.includes(name))
  const gift = {
    visible: true,
    listItemB1G1: [],
    isAllowShow: true,
    isHomeScreen: false,
    isShowRating: false,
  }

  test('the last one raised is shown alone; the one before comes back', async () => {
    await start()
    await signIn()
    await open(() => OfflineSettingService.setPopupGiftScreen(gift))
    await open(() => void askUser('WarningGuest'))
    expect(visible()).toEqual(['WarningGuest'])
    await open(() => answerQuestion('WarningGuest', undefined))
    expect(visible()).toEqual(['GiftScreen'])
  })

  test('a fault is told at once, whatever is asked next', async () => {
    await start()
    // The question comes second and would win by the rule of the test before; a fault takes
    // precedence all the same.
    await open(() => {
      OfflineSettingService.showSomethingWrong(true)
      void askUser('WarningGuest')
    })
    expect(visible()).toEqual(['SomethingWrongAlert'])
    await open(() => OfflineSettingService.showSomethingWrong(false))
    expect(visible()).toEqual(['WarningGuest'])
  })

  test('the re-login hides what else is open, and keeps the screens out of reach', async () => {
    await start()
    await signIn()
    expect(screen.queryAllByRole('tab')).toHaveLength(5)
    await open(() => OfflineSettingService.showSomethingWrong(true))
    await end('lock')
    expect(visible()).toEqual(['LoginEndSessionComponent'])
    // The role queries pass over what is hidden from assistive technology, so none found means out
    // of reach, even if the tabs are still drawn.
    expect(screen.queryAllByRole('tab')).toHaveLength(0)
  })

  test.each([['expire'], ['clear']] as const)('none outlives a session that ends by "%s"', async (how) => {
    await start()
    await signIn()
    await open(() => {
      OfflineSettingService.showSomethingWrong(true)
      OfflineSettingService.setPopupGiftScreen(gift)
    })
    expect(visible()).toEqual(['SomethingWrongAlert'])
    await end(how)
    expect(visible()).toEqual([])
    // Had the gift only been hidden with the session, this sign-in would bring it back.
    await signIn()
    expect(visible()).toEqual([])
  })

  test('a question ends without an answer when it is closed, asked anew, or left with the session', async () => {
    await start()
    const answers: unknown[] = []
    const ask = () =>
      open(() => void askUser('PopupNeedChangeLanguage').then((answer) => answers.push(answer)))
    const press = (name: string) => act(async () => screen.getByRole('button', { name }).click())
    await ask()
    await press('Trở về')
    await ask()
    await ask()
    await press('Tiếp tục')
    await ask()
    await signIn()
    await ask()
    await end('lock')
    // The first was closed, the second replaced by the third, and the third answered with 'Tiếp
    // tục'. The fourth has ended by now as well, while the fifth is still open: a lock does not
    // end it, but the 'clear' below does.
    expect(answers).toEqual([undefined, undefined, true, undefined])
    await end('clear')
    expect(answers).toHaveLength(5)
    expect(screen.queryByRole('dialog')).toBeNull()
  })

  test('what only signed-in users see may be raised on their way in', async () => {
    await start()
    await open(() => {
      void askUser('WarningGuest')
      OfflineSettingService.setPopupGiftScreen(gift)
    })
    // The gift was raised last, yet a guest does not get to see it; it stays open until the
    // sign-in.
    expect(visible()).toEqual(['WarningGuest'])
    await signIn()
    expect(visible()).toEqual(['GiftScreen'])
  })
})

describe('a plan that is sold in Vietnamese only', () => {
  const want = () => showPlanDetail({ planId: 'C', productId: 'B' })
  const press = (name: string) => act(async () => screen.getByRole('button', { name }).click())

  beforeEach(() => {
    // The setting holds its lists as JSON text. 'B' is the product that `want` asks for.
    const lists = JSON.stringify({ listProductOnlyLangVi: ['B'], productsR2: ['B'] })
    OfflineSettingService.setRemoteConfig({ generalSetting: { _value: lists } })
    // In English the switch has to be asked for. Vietnamese is put back afterwards, as other tests
    // find buttons and tabs by their Vietnamese labels.
    OfflineSettingService.changeLang({ langCode: 'en', name: 'ENG' })
  })
  afterEach(() => OfflineSettingService.changeLang({ langCode: 'vi', name: 'VIE' }))

  // The last column is the number of requests about the language: none for a guest, one for a
  // user. `answerRequests({})` has no answer ready for it, and the plan must open nevertheless.
  test.each([
    ['a guest', 'Home', 0],
    ['a signed-in user, whose account cannot be told,', 'Main', 1],
  ])('%s sees it after the switch, above the product list', async (_, home, toldTimes) => {
    const requests = answerRequests({})
    await start()
    if (home === 'Main') await signIn()
    const before = stack()
    await act(async () => void want())
    await press('Back')
    // Declining changes neither the language nor the stack.
    expect([I18n.getLanguage(), stack()]).toEqual(['en', before])

    await act(async () => void want())
    await press('Continue')
    expect([I18n.getLanguage(), stack()]).toEqual(['vi', [home, 'SearchExtendedScreen', 'PlanDetailSpecial']])
    expect(requests.filter(({ url }) => url.includes('language'))).toHaveLength(toldTimes)
  })
})

describe('the main screen', () => {
  const press = (name: string) => act(async () => screen.getByRole('tab', { name }).click())
  // Each call hands over a new object, which matters because `useGreeting` tells new parameters
  // from used ones by identity.
  const openMain = (params: object) => act(async () => resetNavigation(ScreenEnum.Main, { ...params }))

  test('greets once for each sign-in, and for a route that asks for it', async () => {
    await start()
    RootStore.dispatch(AuthenticationActions.updateTypeLogin(FlowEnum.Login))
    await signIn()
    expect(getToast()).toBeUndefined()

    await act(async () => void RootStore.dispatch(AuthenticationActions.updateTypeLogin(FlowEnum.Register)))
    expect(getToast()?.text1).toBe('Đăng ký thành công')
    act(hideToast)
    // The first greeting has set the session's type to `Logged`, and these parameters name none,
    // so nothing is left to greet for.
    await openMain({})
    expect(getToast()).toBeUndefined()

    await openMain({ type: FlowEnum.Register })
    expect(getToast()?.text1).toBe('Đăng ký thành công')
    act(hideToast)
    // Another tab leaves the parameters of `Main` as they are, so the toast does not come again.
    await press('Menu')
    expect(getToast()).toBeUndefined()
  })

  test('opens the policies at the stage it was given, once', async () => {
    await start()
    await signIn()
    // The outer object belongs to `Main`; the inner `params` are what `useStage` reads the stage
    // from.
    await openMain({ params: { stage: 'pending' } })
    await press('Hợp đồng')
    expect(shown()?.params).toEqual({ stage: 'pending', policyNumber: '' })
    await press('Menu')
    await press('Hợp đồng')
    // The first press has used up 'pending'. The second finds the same parameters and falls back
    // to 'active'.
    expect(shown()?.params).toEqual({ stage: 'active', policyNumber: '' })
  })

  test.each([
    [0, null],
    [7, '7'],
    [99, '99'],
    [100, '99+'],
  ])('%i unread messages are shown as %s', async (count, badge) => {
    await start()
    await signIn()
    await act(async () => setUnreadCount(count))
    // A pattern, because the text of the badge becomes part of the tab's name.
    const tab = screen.getByRole('tab', { name: /Thông báo/ })
    expect(tab.textContent).toBe(`${badge ?? ''}Thông báo`)
  })

  test('offers the gifts until the user has closed them', async () => {
    const plan = { planId: 'G', productId: 'P' }
    answerRequests({ 'plan-level-flatten': { body: { data: [plan] } } })
    // Fills the catalogue with plan 'G' beforehand, as `offerGift` shows nothing for a plan that
    // is not for sale.
    await PlanService.getAllSubCategoryPlans()
    const gifts = [{ getPlanId: 'G', getProductId: 'P' }]
    // The mocked `features` never calls `takeSteps`, so the step gets its answer here.
    jest.spyOn(steps, 'getAllItemB1G1').mockResolvedValue({ data: { buyOneGetOne: gifts } })
    await start()
    await signIn()
    const gift = () => document.body.textContent.includes('GiftScreen')
    expect(gift()).toBe(true)
    await act(async () => popups.GiftScreen.close?.())
    expect(gift()).toBe(false)
    // Should `Main` ask for the offer again, `isAllowShow` has to hold it back.
    await openMain({})
    expect(gift()).toBe(false)
    await end('expire')
    // Closing counts for that session only; the next one is offered the gifts anew.
    await signIn()
    expect(gift()).toBe(true)
  })
})
