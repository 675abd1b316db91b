/*
 * Checks where a user ends up after paying, leaving a bill or coming back to one. Backend answers
 * and the card gateway are faked, while bills, checks and navigation run for real; the route name,
 * the toast and the recorded requests are then compared. The first tests need no session. The
 * others start at a bare home screen, signed in, and often open application 5 first. The memory of
 * an unclear bill in the money module outlives a single test, so the order of tests and their bill
 * numbers matter.
 */
import { act } from '@testing-library/react'

import { answerRequests, tokenOf, type Reply } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { openScreen, press, shownScreen } from '@/components/testing/screens'
import { currentRouteName, resetNavigation, ScreenEnum } from '@/core/navigation'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import { getToast, hideToast } from '@/core/toast'
import { RegisterFlowService } from '@/enrolment'
import { I18n } from '@/i18n'
import { cardGateway } from '@/platform/cardGateway'

import { billOf, keepBill } from './bills'
import { startMethod } from './methods'
import { leaveBill, returnFromWallet, showIfPaid } from './money'
import { showWaysToPay } from './places'
import { isReturnAddress } from './returnAddress'
import FailedOnlinePayment from './screens/FailedOnlinePayment'
import { verdictOf } from './verdict'

/**
 * The outer error is the answer's, the inner one the body that the backend sends with its code.
 */
const refused = (code: number) => ({ error: { error: { code } } })

// An empty policy number counts as paid but not issued. An amount alone proves no payment, and a
// 404 means unpaid, while 401, 500 and shapes that say nothing stay unknown: taking those for
// unpaid would invite a second payment.
test.each([
  [{ data: { isSuccess: true, policyNumber: 'A' } }, 'issued'],
  [{ data: { isSuccess: true, policyNumber: '' } }, 'paid'],
  [{ data: { paymentSucceeded: true } }, 'paid'],
  [{ data: { isSuccess: false } }, 'notPaid'],
  [{ data: { paidAmount: 66_000 } }, 'notPaid'],
  [{ data: {} }, 'unknown'],
  [{ data: [{}] }, 'unknown'],
  [{ data: { isSuccess: 'no' } }, 'unknown'],
  [refused(404), 'notPaid'],
  [refused(401), 'unknown'],
  [refused(500), 'unknown'],
  [{ error: { error: {} } }, 'unknown'],
  [{}, 'unknown'],
])('%j means: %s', (answer, verdict) => expect(verdictOf(answer as never)).toBe(verdict))

// The own domain must be the host, and the path one of the app's: the cashier's page lies on the
// same domain, and a foreign page can carry the domain in its query.
test('only the app’s own pages are a way back to it', () => {
  const home = settings.DOMAIN_WEB
  expect(isReturnAddress(`${home}/app/main`)).toBe(true)
  expect(isReturnAddress(`${home}/cashier/1?return=${home}/app/main`)).toBe(false)
  expect(isReturnAddress(`https://pay.vn/main?back=${home}`)).toBe(false)
  expect(isReturnAddress('about:blank')).toBe(false)
})

describe('with a bill', () => {
  beforeEach(() => {
    // Where a test below expects "Home", nothing has navigated since this line. The app's own way
    // home ends at "Main" instead, so the two can be told apart.
    renderScreen(ScreenEnum.Home, () => null)
    holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
    RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  })
  // Some tests expect that there is no toast, so one left over from an earlier test would fail
  // them.
  afterEach(() => {
    jest.restoreAllMocks()
    hideToast()
    endSession('clear')
  })

  // Has the order that the card gateway needs, but neither a wallet link nor a partner's address.
  const bill = { body: { data: { billId: '1', paymentAmount: 66_000, orderInfo: '<order/>' } } }
  // Success with a policy number: the verdict is "issued".
  const confirmed = { body: { data: { isSuccess: true, policyNumber: 'A' } } }
  // A clear no, the verdict "notPaid", unlike a failed request, which leaves it open.
  const open = { body: { data: { isSuccess: false } } }

  // The extra fields come last and win, so a test can swap the process id, the form's fields or
  // the premium flag.
  const applicationAt = (applicationStage: string, more: object = {}) => ({
    body: {
      data: {
        processId: '5',
        applicationStage,
        currentStage: applicationStage,
        fields: [{ id: 'cash' }],
        ...more,
      },
    },
  })
  // Goes through the real start of a journey, so application 5 is then the open one, with whatever
  // the stage brings.
  async function openAt(stage: string, more?: object) {
    answerRequests({ 'journey/start': applicationAt(stage, more) })
    await act(() => RegisterFlowService.journeyStart({ planId: '1', productId: 'P' }))
  }

  // The check decides in all but one case: "failed" with an unknown verdict becomes "notPaid". A
  // "paid" from the gateway doesn't do the same for a policy, so "paid" with a failed check only
  // leads to the wait.
  test.each([
    ['paid', confirmed, 'PaymentSuccess'],
    ['paid', open, 'PaymentFaild'],
    // The money may be there, so nobody is asked to pay again.
    ['paid', { status: 500 }, 'PaymentProgressing'],
    ['unknown', { body: {} }, 'PaymentProgressing'],
    // The gateway's word counts unless the backend knows better.
    ['failed', { status: 500 }, 'PaymentFaild'],
    ['failed', confirmed, 'PaymentSuccess'],
  ] as const)('the card gateway’s "%s" and the check’s answer %j lead to %s', async (said, check, screen) => {
    answerRequests({ 'bill-generation': bill, 'payment/check': check })
    jest.spyOn(cardGateway, 'pay').mockResolvedValue(said)
    await act(() => startMethod('payoo'))
    expect(currentRouteName()).toBe(screen)
  })

  // The bill is kept under application 5 before the gateway opens. The check finds it again by its
  // number, so the result carries "5" although 6 is open by then.
  test('a card that fails once another application is open is told of with its own', async () => {
    await openAt('PAYMENT_WAITING')
    answerRequests({
      'journey/start': applicationAt('PAYMENT_WAITING', { processId: '6' }),
      'bill-generation': bill,
      'payment/check': open,
    })
    // Opens the other application while the card's page is still up, then lets the payment fail.
    jest.spyOn(cardGateway, 'pay').mockImplementation(async () => {
      await RegisterFlowService.journeyStart({ planId: '2', productId: 'P' })
      return 'failed'
    })
    await act(() => startMethod('payoo'))
    expect(shownScreen()).toMatchObject({ name: 'PaymentFaild', params: { result: { processId: '5' } } })
  })

  // The columns are what the gateway said, the situation, the way now chosen, the newest bill, the
  // page at the end and how many requests move the stage. Only the first row moves it: the user
  // left, is at the ways to pay, and the card is still the chosen way. With "vpTransfer" chosen,
  // or bill 2 in place of bill 1, the late card page must not disturb what the user does now.
  test.each([
    ['left', 'at the ways to pay', 'payoo', '1', 'PaymentMethod', 1],
    ['left', 'while another way’s bill is on its way', 'vpTransfer', '1', 'PaymentMethod', 0],
    ['failed', 'while another way’s bill is on its way', 'vpTransfer', '1', 'PaymentMethod', 0],
    ['failed', 'at the ways to pay', 'payoo', '1', 'PaymentFaild', 0],
    ['left', 'beside the bill that has replaced its own', 'vpTransfer', '2', 'VPBankTransferInfo', 0],
    ['failed', 'beside the bill that has replaced its own', 'vpTransfer', '2', 'VPBankTransferInfo', 0],
  ] as const)('a card’s page is %s %s', async (said, _, paymentMethod, billId, screen, returns) => {
    // The chosen way comes from the application's fields, which is where the check for a replaced
    // bill reads it.
    await openAt('PAYMENT_WAITING', { fields: [{ id: 'paymentMethod', value: paymentMethod }] })
    const requests = answerRequests({
      'bill-generation': bill,
      'payment/check': open,
      'move-stage': applicationAt('PAYMENT'),
    })
    jest.spyOn(cardGateway, 'pay').mockImplementation(async () => {
      if (billId !== '1') {
        // An application keeps one bill, so bill 2 pushes out bill 1 and looking up the card's
        // bill finds nothing.
        keepBill({ processId: '5', billId, method: paymentMethod, planId: '1', productId: 'P' })
        resetNavigation(ScreenEnum.VPBankTransferInfo, { data: { billId } })
      }
      return said
    })
    await act(() => startMethod('payoo'))
    expect(currentRouteName()).toBe(screen)
    // Going back to the ways to pay shows itself by this request; the route alone wouldn't tell,
    // as the user may be there already.
    expect(requests.filter(({ url }) => url.includes('move-stage'))).toHaveLength(returns)
  })

  test.each([
    ['its lottery code, however it was paid', {}, 'RenewalLotteryCodePoliciesScreen'],
    ['a gift before it', { getOnePromotion: {} }, 'PaymentSuccess'],
  ])('a renewed policy brings %s, and the campaign as it is now', async (_, more, shown) => {
    // Empty objects are enough for the lottery and the gift, since only their presence is tested.
    const renewed = { isSuccess: true, policyNumber: 'A', lotteryData: {}, ...more }
    answerRequests({ 'bill-generation': bill, 'payment/check': { body: { data: renewed } } })
    jest.spyOn(cardGateway, 'pay').mockResolvedValue('paid')
    const load = jest.spyOn(steps, 'getRenewalCampaign').mockResolvedValue({ data: {} })
    await act(() => startMethod('payoo'))
    expect(currentRouteName()).toBe(shown)
    // Holds for the gift as well: the campaign is loaded before the gift is found to keep the user
    // where they are.
    expect(load).toHaveBeenCalledTimes(1)
  })

  // A bill that is already settled ends the start before a way to pay is opened, and a free
  // premium skips the introduction that "vpTransfer" would otherwise show first.
  test('nothing left to pay needs no gateway and no introduction, whatever the way to pay', async () => {
    await openAt('PAYMENT_WAITING', { isFreePremium: true })
    const pay = jest.spyOn(cardGateway, 'pay')
    // Has no bill number, so no bill is kept and the next round of the loop doesn't begin with a
    // check.
    answerRequests({ 'bill-generation': { body: { data: { paymentSucceeded: true, policyNumber: 'A' } } } })
    for (const method of ['payoo', 'smpGw', 'cash', 'vpTransfer']) {
      await act(() => startMethod(method))
      expect(currentRouteName()).toBe('PaymentSuccess')
    }
    expect(pay).not.toHaveBeenCalled()
  })

  // Only a clear "not paid" goes on to move the stage. That request fails here, so the user stays
  // at "Home"; in the last row they stay because the first unknown answer holds them back.
  test.each([
    [
      'what isn’t paid',
      { body: { data: { isSuccess: false } } },
      ['/payment/check', '/journey/move-stage'],
      'Home',
    ],
    ['what is paid', { body: { data: { isSuccess: true } } }, ['/payment/check'], 'PaymentProgressing'],
    ['what nobody can tell about', { status: 500 }, ['/payment/check'], 'Home'],
  ])('leaving %s', async (_, check, asked, screen) => {
    const requests = answerRequests({ 'payment/check': check, 'move-stage': { status: 500 } })
    await act(() => leaveBill('1', 'momoGw'))
    // Compares the order too: the check has to come before the stage is moved.
    expect(requests.map(({ url }) => new URL(url).pathname)).toEqual(asked)
    expect(currentRouteName()).toBe(screen)
  })

  // Uses bill 2 because the test above leaves bill 1 remembered as unclear. With "1" the first
  // press here would already count as the second and lead home.
  test('whoever presses again while nobody can tell gets home, and finds the application as it was', async () => {
    const requests = answerRequests({ 'payment/check': { status: 503 } })
    act(() => resetNavigation(ScreenEnum.VPBankTransferInfo, { data: { billId: '2' } }))
    expect(await act(() => leaveBill('2', 'vpTransfer'))).toBe(false)
    expect(currentRouteName()).toBe('VPBankTransferInfo')
    expect(getToast()).toBeDefined()
    expect(await act(() => leaveBill('2', 'vpTransfer'))).toBe(true)
    expect(currentRouteName()).toBe('Main')
    // Neither press moves the stage, which is why the application is still as it was.
    expect(requests.every(({ url }) => url.endsWith('/payment/check'))).toBe(true)
  })

  test('what was paid without the app having heard of it isn’t paid for again', async () => {
    const pay = jest.spyOn(cardGateway, 'pay').mockResolvedValue('unknown')
    answerRequests({ 'bill-generation': bill, 'payment/check': { status: 500 } })
    await act(() => startMethod('payoo'))
    const requests = answerRequests({ 'payment/check': { body: { data: { isSuccess: true } } } })
    // Another way to pay doesn't get round the kept bill: it is checked first, with the method it
    // was made out for.
    await act(() => startMethod('cash'))
    // The check alone. No new bill is asked for, and a paid one needs no look for a policy either.
    expect(requests).toHaveLength(1)
    expect(pay).toHaveBeenCalledTimes(1)
    expect(currentRouteName()).toBe('PaymentProgressing')
  })

  // The first start pays and ends unknown. The second checks the kept bill, shows a toast and
  // stops; the third finds the same bill remembered as unclear and goes on, so the gateway has
  // opened twice.
  test('nobody is asked for money at once while nobody can tell whether it was paid', async () => {
    const pay = jest.spyOn(cardGateway, 'pay').mockResolvedValue('unknown')
    answerRequests({ 'bill-generation': bill, 'payment/check': { status: 503 } })
    await act(() => startMethod('payoo'))
    await act(() => startMethod('payoo'))
    expect(pay).toHaveBeenCalledTimes(1)
    expect(getToast()).toBeDefined()
    await act(() => startMethod('payoo'))
    expect(pay).toHaveBeenCalledTimes(2)
  })

  // Bill 1 is the last one kept, so its return is expected and even "not paid" is shown. For 999
  // only money that the backend confirms changes the page, and an issued policy is shown as paid,
  // which leads to the wait.
  test.each([
    ['999', open, 'Home'],
    ['999', { status: 404 }, 'Home'],
    ['999', confirmed, 'PaymentProgressing'],
    ['1', open, 'PaymentFaild'],
  ])(
    'a link that speaks of bill %s, of which the backend says %j, leads to %s',
    async (billId, check, screen) => {
      answerRequests({ 'bill-generation': bill, 'payment/check': check })
      // Leaves the bill kept without any page being opened, so "Home" still means that the link
      // did nothing.
      jest.spyOn(cardGateway, 'pay').mockResolvedValue('notAvailable')
      await act(() => startMethod('payoo'))
      await act(() => returnFromWallet(billId, 'x'))
      expect(currentRouteName()).toBe(screen)
    },
  )

  test('a bill that arrives once another application is open leads nowhere', async () => {
    await openAt('PAYMENT_WAITING')
    answerRequests({
      'journey/start': applicationAt('PAYMENT_WAITING', { processId: '6' }),
      // The application changes while the request is under way. The process id noted before it no
      // longer fits, so the bill is dropped before it is kept or shown.
      async 'bill-generation'() {
        await RegisterFlowService.journeyStart({ planId: '2', productId: 'P' })
        return bill
      },
    })
    await act(() => startMethod('cash'))
    // This is where the start of application 6 has led; the page for cash would have replaced it.
    expect(currentRouteName()).toBe('PaymentMethod')
    expect(billOf('6')).toBeUndefined()
  })

  // Application 5 is open and leads straight to its ways to pay. For 4, which isn't, the user
  // lands on the main screen at the pending stage.
  test.each([
    ['the open application', '5', 'PaymentMethod', undefined],
    ['another one', '4', 'Main', 'pending'],
  ])('whoever wants to pay again for %s finds it', async (_, processId, name, stage) => {
    await openAt('PAYMENT_WAITING')
    const requests = answerRequests({ start: applicationAt('PAYMENT_WAITING') })
    await openScreen(ScreenEnum.PaymentFaild, FailedOnlinePayment, { result: { processId } })
    await press(I18n.payAgain)
    // The question is about the application of the failed payment, not about whichever is open.
    expect(requests[0]?.body).toEqual({ proposalId: processId })
    expect(shownScreen()).toMatchObject({ name, params: stage ? { params: { stage } } : {} })
  })

  test('an application that was paid elsewhere isn’t begun again', async () => {
    await openAt('PAYMENT_WAITING')
    jest.spyOn(cardGateway, 'pay').mockResolvedValue('notAvailable')
    answerRequests({ 'bill-generation': bill })
    await act(() => startMethod('payoo'))
    const look = (check: Reply, processId: number) => {
      answerRequests({ 'payment/check': check })
      return act(() => showIfPaid(processId))
    }
    // Nobody knows at first; who asks again goes on.
    expect(await look({ status: 500 }, 5)).toBe(true)
    // The same bill is unclear for the second time, so the user is let go on.
    expect(await look({ status: 500 }, 5)).toBe(false)
    expect(await look(open, 5)).toBe(false)
    // No bill is kept for 6 yet, so the confirmed check isn't even asked for.
    expect(await look(confirmed, 6)).toBe(false)
    // Another one may have been sent away with since.
    await openAt('PAYMENT_WAITING', { processId: '6' })
    answerRequests({ 'bill-generation': { body: { data: { billId: '2', orderInfo: '<order/>' } } } })
    await act(() => startMethod('payoo'))
    expect(currentRouteName()).toBe('PaymentMethod')
    // Bill 2 belongs to 6 and has left the bill of 5 in place, so it can still be checked.
    expect(await look(confirmed, 5)).toBe(true)
    expect(currentRouteName()).toBe('PaymentSuccess')
  })

  // This phone has kept no bill, so all hangs on whether a policy came of the application. A
  // failed request lets the user go on at once, as the holding back applies only to a bill that
  // was checked.
  test.each([
    ['that has become a policy', confirmed, true, 'PaymentSuccess'],
    ['without a policy', open, false, 'Home'],
    ['nobody can tell about', { status: 500 }, false, 'Home'],
  ])('an application %s, by a bill of another phone', async (_, issued, isShown, screen) => {
    const requests = answerRequests({ 'issue-policy-check': issued })
    expect(await act(() => showIfPaid(5))).toBe(isShown)
    // The number 5 goes out as a string, and there is no check of a payment.
    expect(requests.map(({ body }) => body)).toEqual([{ proposalId: '5' }])
    expect(currentRouteName()).toBe(screen)
  })

  test('whoever wants to pay what another phone has paid sees the policy', async () => {
    await openAt('PAYMENT_WAITING')
    const reason = 'INVALID_PROCESS_ID(404006)'
    const gone = { status: 404, body: { error: { code: 404, errors: [{ reason }] } } }
    answerRequests({ 'bill-generation': gone, 'issue-policy-check': confirmed })
    await act(() => startMethod('cash'))
    expect(currentRouteName()).toBe('PaymentSuccess')
    // The policy is found before the refusal would be reported, so the user sees no error on the
    // way.
    expect(getToast()).toBeUndefined()
    // Whatever still leads to the ways to pay doesn't ask for a bill once more.
    answerRequests({ 'move-stage': gone, 'issue-policy-check': confirmed })
    // False tells the caller that the ways to pay weren't reached.
    expect(await act(showWaysToPay)).toBe(false)
    expect(currentRouteName()).toBe('Main')
  })

  test('the way back from a bill ends at the ways to pay', async () => {
    await openAt('PAYMENT_WAITING')
    const requests = answerRequests({ 'move-stage': applicationAt('PAYMENT') })
    for (const _ of ['first', 'second']) {
      act(() => resetNavigation(ScreenEnum.VPBankTransferPaymentFailed, { method: 'vpTransfer' }))
      expect(await act(showWaysToPay)).toBe(true)
      expect(currentRouteName()).toBe('PaymentMethod')
    }
    // Two rounds, one request: the first answer has put the application at "PAYMENT", and the
    // second way back needs no move.
    expect(requests).toHaveLength(1)
  })

  test('a bill that can’t be paid is told of, and nobody is sent to an empty page', async () => {
    // The bill has a number but not the address that this way to pay needs, so it can't be opened.
    // The empty answer to the move then leaves the user where they were.
    answerRequests({ 'bill-generation': { body: { data: { billId: '1' } } }, 'move-stage': {} })
    await act(() => startMethod('smpGw'))
    expect(getToast()).toBeDefined()
    expect(currentRouteName()).toBe('Home')
  })
})
