/*
 * Opens the page of a plan with prepared answers to its requests and uses it through its buttons,
 * as a customer would. Settings, master data and the list of plans are put in place before each
 * test, and a test then adds the quote it needs and opens the page. A purchase counts as made once
 * steps.journeyStart is called; it is replaced by a spy, so no journey really begins. Questions
 * stay open until a test answers them, which lets it look at the moment in between.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'

import { beginTelling } from '@/answers'
import { GeneralInformationService, holdMasterData, OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import {
  currentRouteName,
  globalNavigate,
  navigationRef,
  resetNavigationToScreen,
  ScreenEnum,
} from '@/core/navigation'
import { answerQuestion, openQuestions } from '@/core/questions'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import { getToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { PlanService } from '@/plan'

import PlanDetail from './PlanDetail'

/**
 * What the page knows of the plan without a quote: its names, and the insurerKey that a purchase
 * has to carry.
 */
const listed = { planId: 'G', productId: 'P', insurerKey: 'BMI', productNameEn: 'Family', planNameEn: 'Gold' }
/**
 * Rider 1 costs 200,000 on top of a total of 1,000,000. It appears among the benefits, in the
 * relations and in the price list, and the total on the page is worked out from the price list.
 */
const quoted = {
  CarrierPlanId: 'G',
  PlanName: 'Gold',
  Premium: '1,000,000',
  Premiums: { TotalPremium: '1,000,000', 'Outpatient Benefit': '200,000' },
  PlanBenefits: [
    { BenefitCode: 'B', ParentBenefit: 'NA', BenefitType: 'C', CoverBenefitDescription: 'Hospital' },
    {
      BenefitCode: 'R',
      ParentBenefit: 'NA',
      BenefitType: 'BTRider',
      RiderId: '1',
      RiderPremium: 200_000,
      CoverBenefitDescription: 'Doctors',
    },
  ],
  RiderRelations: [{ RiderId: '1' }],
}

let starts: jest.SpiedFunction<typeof steps.journeyStart>
// The request for the list has to be answerable before getAllSubCategoryPlans asks for it. Waiting
// for that here means that the page finds its plan listed as soon as it opens.
beforeEach(async () => {
  I18n.setLanguage('en')
  const setting = { productsR2: ['P'], productsNeedRider: ['P'] }
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })
  holdMasterData({ riders: [{ Id: '1', Description: 'Outpatient' }], appConfigOnS3: {} })
  RootStore.dispatch(AuthenticationActions.setUserApp('gateway token'))
  starts = jest.spyOn(steps, 'journeyStart').mockResolvedValue({ data: { processId: 7 } })
  answerRequests({ 'plan-level-flatten': { body: { data: [listed] } } })
  await PlanService.getAllSubCategoryPlans()
})
// The store is shared by the tests of this file, so the friend's code and the session mustn't
// reach the next one.
afterEach(() => {
  jest.restoreAllMocks()
  GeneralInformationService.updateAppsflyerConversionData('')
  endSession('clear')
})

/**
 * The name of the route decides which form the page takes, and the newer one is the default.
 */
const open = (name: 'PlanDetail' | 'PlanDetailSpecial' = 'PlanDetailSpecial') =>
  renderScreen(ScreenEnum[name], PlanDetail, { planId: 'G', productId: 'P' })
/**
 * The foot and the bar can have a button of the same name, so the first of them is pressed; both
 * lead to the same action.
 */
const press = (name: string | RegExp) =>
  fireEvent.click(screen.getAllByRole('button', { name })[0] as HTMLElement)
const buy = () => press('Get this policy')
/** At the foot of the page and in the bar above it. */
const total = (amount: string) => waitFor(() => expect(screen.getAllByText(amount).length).toBeGreaterThan(1))

// The fee of the rider is already in the quote: 1,000,000 + 200,000 makes 1,200,000, and the count
// of requests proves that the gateway wasn't asked again.
test('a rider changes the total without another quote, and is bought along', async () => {
  const requests = answerRequests({ loadProductPlan: { body: [quoted] } })
  open()
  await total('1,000,000 đ')
  press(/Add: Outpatient/)
  await total('1,200,000 đ')
  expect(requests.filter(({ url }) => url.includes('loadProductPlan'))).toHaveLength(1)
  buy()
  await waitFor(() => expect(starts).toHaveBeenCalledTimes(1))
  expect(starts).toHaveBeenCalledWith(
    expect.objectContaining({ planId: 'G', insurerKey: 'BMI', riderDetailsList: [{ riderOpted: '1' }] }),
    'JourneyStartFromPlanDetail',
  )
})

// The answers are held under sub-category 12, and the page has to be opened with the same id to
// find them. An empty list of quotes then means a refusal, which takes away the foot and the bar
// with their buttons.
test('a plan that isn’t for the person who was told of isn’t sold, but leads to the others', async () => {
  const quotes = { productId: '', figures: {} }
  beginTelling('12')({ insuredPerson: { gender: 'M', dob: '2016-05-06' }, quotes })
  answerRequests({ loadProductPlan: { body: [] } })
  renderScreen(ScreenEnum.PlanDetailSpecial, PlanDetail, { planId: 'G', productId: 'P', subCategoryId: '12' })
  await waitFor(() => screen.getByText('There is no price for this person'))
  expect(screen.getByRole('button', { name: 'View all plans' })).toBeTruthy()
  expect(screen.queryByRole('button', { name: 'Get this policy' })).toBeNull()
})

// Each row names the published list that makes the product ask for such an answer. The purchase
// stops at the question, and closing that without an answer must not start a journey.
test.each([
  ['a trip', 'productShowInforCardTrip'],
  ['employees', 'productsShowEmployeeNo'],
])('nobody insures %s of which they told nothing', async (_, list) => {
  const setting = { productsR2: ['P'], [list]: ['P'] }
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })
  answerRequests({ loadProductPlan: { body: [{ ...quoted, TotalPremium: 1_000_000 }] } })
  open()
  await total('1,000,000 đ')
  buy()
  await waitFor(() => expect(openQuestions()).toEqual(['AnswersBeforeQuote']))
  await act(async () => answerQuestion('AnswersBeforeQuote', undefined))
  expect(starts).not.toHaveBeenCalled()
})

// The page is the only one that was opened here, so there is no list to go back to and one has to
// be opened.
test('another trip leads to the list of its plans, whatever lies beneath', async () => {
  const setting = { productsR2: ['P'], productShowInforCardTrip: ['P'] }
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })
  answerRequests({ loadProductPlan: { body: [quoted] } })
  open()
  await waitFor(() => press('Change'))
  await act(async () => answerQuestion('AnswersBeforeQuote', true))
  expect(currentRouteName()).toBe('SearchExtendedScreen')
})

test('another trip leads back to the list beneath as it was left', async () => {
  const setting = { productsR2: ['P'], productShowInforCardTrip: ['P'] }
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })
  answerRequests({ loadProductPlan: { body: [quoted] } })
  open()
  const list = { subCategoryId: '5', isBrowsing: true }
  const plan = { planId: 'G', productId: 'P', subCategoryId: '5' }
  // The last route is the one in front, so the list lies directly beneath the plan.
  act(() =>
    resetNavigationToScreen([
      { name: ScreenEnum.SearchExtendedScreen, params: list },
      { name: ScreenEnum.PlanDetailSpecial, params: plan },
    ]),
  )
  await waitFor(() => press('Change'))
  await act(async () => answerQuestion('AnswersBeforeQuote', true))
  // Compared by identity: the very same params show that the old list came back, with isBrowsing
  // still set, and not a new one with similar values.
  expect(navigationRef.getCurrentRoute()?.params).toBe(list)
})

// Each row gives the statuses in the order in which they are answered, the code that the purchase
// should carry, and the warning to expect. A 503 or 429 is tried again, a 404 is taken as final
// and the plan is sold without the discount, and three times 503 leads to the warning.
test.each([
  ['answered at the second try', [503, 200], 'TAV1', undefined],
  ['asked for too often at first', [429, 200], 'TAV1', undefined],
  ['refused', [404], undefined, undefined],
  ['never answered', [503, 503, 503], undefined, 'friendsDiscountMissing'],
])('a friend’s discount that is %s', async (_, statuses, referralCode, warning) => {
  holdTokens({ accessToken: tokenOf('1'), refreshToken: '' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  const installation = { data: { referralCode: 'TAV1' } }
  GeneralInformationService.updateAppsflyerConversionData(JSON.stringify(installation))
  // The discount counts for this purchase because the campaign includes product P and knows the
  // same code as the installation.
  const campaign = {
    labels: [{ key: 'includedProductId', value: 'P' }],
    referrerData: [{ referralCode: 'TAV1' }],
  }
  // Copied, because answering takes the statuses off one by one and would otherwise empty the row
  // of the table.
  const left = [...statuses]
  answerRequests({
    'referral-program/campaign': () => {
      const code = left.shift()
      return { status: code, body: code === 200 ? { data: campaign } : { error: { code } } }
    },
    loadProductPlan: { body: [quoted] },
  })
  open()
  await total('1,000,000 đ')
  await act(async () => buy())
  // After a warning the first press has bought nothing. The next one goes through without the
  // code, so a discount that can't be checked holds up a customer once but doesn't stop them.
  expect(starts).toHaveBeenCalledTimes(warning ? 0 : 1)
  expect(getToast()?.text1).toBe(warning && I18n.getString(warning))
  // A button that was pressed a moment ago takes a press again soon.
  const pressAgain = () => {
    if (warning) buy()
    expect(starts).toHaveBeenCalledTimes(1)
  }
  // The check is repeated until it passes, and with a warning each round presses again. It gets
  // more than the usual second, because presses have no effect while the button is resting.
  await waitFor(pressAgain, { timeout: 4000 })
  expect(starts.mock.calls[0]?.[0]['referralCode']).toBe(referralCode)
})

test('a product that switches the app to Vietnamese is read in it from top to bottom', async () => {
  const setting = { productsR2: ['P'], productsNeedDisplayTooltipEffectDate: ['P'] }
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })
  answerRequests({ loadProductPlan: { body: [quoted] } })
  open()
  await total('1,000,000 đ')
  // The English text is kept in a constant before the switch, since I18n gives the Vietnamese one
  // afterwards.
  const { youCanAdjustTheEffectiveDate: english } = I18n
  expect(document.body.textContent).toContain(english)
  await act(async () => I18n.setLanguage('vi'))
  expect(document.body.textContent).toContain(I18n.youCanAdjustTheEffectiveDate)
  // Looks through the whole document, so a part that didn't render again after the switch would be
  // found by its old text.
  expect(document.body.textContent).not.toContain(english)
})

test('without a quote the page has its names, no amount and a way to ask again', async () => {
  // Read anew at each request, so the same page can fail first and be answered after the retry.
  let isWell = false
  answerRequests({ loadProductPlan: () => (isWell ? { body: [quoted] } : { status: 404 }) })
  open()
  await waitFor(() => expect(screen.getAllByRole('button', { name: 'Try Again' }).length).toBeGreaterThan(0))
  expect(screen.getAllByText('Family').length).toBeGreaterThan(0)
  // Finds an amount of whatever size, so a 0 in place of the missing premium would fail as well.
  expect(screen.queryByText(/\d đ/)).toBeNull()
  isWell = true
  press('Try Again')
  await total('1,000,000 đ')
})

describe('an insurer’s question about personal data', () => {
  // Goes as far as the open question and leaves it unanswered, so that each test decides what
  // happens next.
  async function ask() {
    holdMasterData({ appConfigOnS3: { productIdConfirmDecree13ByProduct: ['P'] } })
    answerRequests({ loadProductPlan: { body: [quoted] } })
    open()
    await total('1,000,000 đ')
    buy()
    await waitFor(() => expect(openQuestions()).toEqual(['PopupProductDecree']))
  }
  // The purchase goes on only after the answer has arrived, so the asynchronous act waits for what
  // follows from it.
  const answer = (isAllowed?: true) => act(async () => answerQuestion('PopupProductDecree', isAllowed))

  // Closing the question gives undefined, which counts as a refusal.
  test.each([
    [true, 1],
    [undefined, 0],
  ] as const)('answered by %s leads to %i purchases', async (isAllowed, count) => {
    await ask()
    await answer(isAllowed)
    expect(starts).toHaveBeenCalledTimes(count)
  })

  // The customer agrees here, but only after another screen has come to the front. The purchase
  // looks at the focus after the answer, not before it, and therefore ends without a journey.
  test('holds nobody who has left the page', async () => {
    await ask()
    act(() => globalNavigate(ScreenEnum.HelpCenterSetting))
    await answer(true)
    expect(starts).not.toHaveBeenCalled()
  })
})

// This form has neither the summary nor the bar, so the amount stands on the page once and
// getByText can find it alone. The request must not have the field for riders at all, not even an
// empty one.
test('an older page sells the plan as it is', async () => {
  answerRequests({ loadProductPlan: { body: [quoted] } })
  open('PlanDetail')
  await waitFor(() => screen.getByText('1,000,000 đ'))
  expect(screen.queryByText('Riders')).toBeNull()
  press('See Benefit Details')
  expect(screen.getByText('View full Policy Principles')).toBeTruthy()
  buy()
  await waitFor(() => expect(starts).toHaveBeenCalledTimes(1))
  expect(starts.mock.calls[0]?.[0]).not.toHaveProperty('riderDetailsList')
})
