/*
 * Plays whole journeys against scripted backend answers and checks what comes of them: the
 * requests sent, the open screen, the held stage, the form's values, questions and toasts.
 * `answerRequests` takes answers keyed by a piece of the path and returns a list that grows as
 * requests go out, so it can be read after later steps. Journey, form, session and toast are
 * shared state, which is why the setup signs in on Home and the session is cleared afterwards.
 * Submitting works on the held stage, so a journey is begun before it.
 */
import { act } from '@testing-library/react'

import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf, type SentRequest } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { currentRouteName, resetNavigation, ScreenEnum } from '@/core/navigation'
import { answerQuestion, openQuestions } from '@/core/questions'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { addFields } from '@/forms'

import { goOnWithHeld, RegisterFlowService } from './service'
import { application, currentJourney } from './state'
import { openAskingStage } from './wayBack'

addFields({ fullName: { kind: 'text' } })

/**
 * `mystery`, the array value and the null `params` are there to be carried through untouched; a
 * form that rebuilt its fields from what it knows would lose them.
 */
const fields = [
  { id: 'head', type: 'headline', mystery: { kept: true }, params: {} },
  { id: 'fullName', value: 'An', required: true, isValid: true, errorMessage: null, params: {} },
  { id: 'unknown', value: [1, 2], params: null },
]
/**
 * `more` is spread last, so it can replace any default, the stage and the fields included. The
 * default `previousStage` gives a step back somewhere to go.
 */
const journeyAt = (currentStage: string, more: object = {}) => ({
  body: {
    data: {
      processId: '7',
      applicationStage: 'IDENTITY',
      currentStage,
      previousStage: 'A_First',
      fields,
      ...more,
    },
  },
})

// The tokens are in place before the state says signed in, and a toast left by an earlier test is
// hidden, so that `getToast` tells only of the present one.
beforeEach(() => {
  hideToast()
  renderScreen(ScreenEnum.Home, () => null)
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
})
afterEach(() => endSession('clear'))

/**
 * Resolves to the service's answer, so a test can look at `error` too. `act` lets the navigation
 * and state changes settle before anything is checked.
 */
const begin = () =>
  act(() => RegisterFlowService.journeyStart({ planId: 'P', productId: 'HCA', insurerKey: 'PVI' }))
/**
 * `new URL` throws on a relative address unless it gets a base; the host is dropped again with
 * everything but the path.
 */
const pathOf = ({ url }: SentRequest) => new URL(url, 'http://here').pathname

test('the form goes back whole and in order; only what was changed differs', async () => {
  const requests = answerRequests({ start: journeyAt('A_Second'), 'submit-field': journeyAt('A_Third') })
  await begin()
  application.answer('fullName', 'Bình')
  await act(RegisterFlowService.submitFormField)
  const [head, , unknown] = fields
  // The changed field goes without `errorMessage`, which the backend had sent as null: `toEqual`
  // overlooks undefined, but not null. Its neighbours must equal what was received.
  expect(requests.at(-1)?.body).toEqual({
    processId: '7',
    fields: [head, { id: 'fullName', value: 'Bình', required: true, isValid: true, params: {} }, unknown],
  })
  expect(currentRouteName()).toBe('IdentityVerification')
  // The form now holds the fields of the next stage, whose value is `An` again; the answer that
  // was sent doesn't linger as a change.
  expect(application.get('fullName')).toBe('An')
})

test('a stage that the app cannot show is told of, and the one that is shown stays whole', async () => {
  // Both parts matter: no row of `stageScreen` fits INTERVIEW, and with fields to show, `take`
  // would keep the answer on the present screen. With neither, it returns false before
  // `keepJourney`.
  const strange = { applicationStage: 'INTERVIEW', fields: [] }
  answerRequests({ start: journeyAt('A_Second'), 'submit-field': journeyAt('A_Third', strange) })
  await begin()
  await act(RegisterFlowService.submitFormField)
  expect(OfflineSettingSelector.isShowSomethingWrong(RootStore.getState())).toBe(true)
  expect(currentJourney().currentStage).toBe('A_Second')
  expect(application.get('fullName')).toBe('An')

  // The step was taken: it isn't sent again where the application has come further.
  const requests = answerRequests({ start: journeyAt('A_Fourth') })
  await act(RegisterFlowService.submitFormField)
  expect(requests.map(pathOf)).toEqual(['/journey/start'])
  expect(currentJourney().currentStage).toBe('A_Fourth')
})

test('one request at a time: what is pressed meanwhile is dropped', async () => {
  // `start` has an answer of its own and `journey` serves the other steps, so a step that wrongly
  // got through would be answered and show up in the list.
  const requests = answerRequests({ start: journeyAt('A_Second'), journey: journeyAt('A_Third') })
  await begin()
  const { submitFormField, backCurrentProcess, discardProposal } = RegisterFlowService
  await act(() =>
    Promise.all([submitFormField(), submitFormField(), backCurrentProcess(), discardProposal()]),
  )
  expect(requests.map(pathOf)).toEqual(['/journey/start', '/journey/submit-field'])
})

test('a stage that was left while its input handed over its text is not sent', async () => {
  const requests = answerRequests({ start: journeyAt('A_Second') })
  await begin()
  // Not awaited yet: the screen has to change while the submit is still waiting for the input,
  // before its request goes out.
  const sent = RegisterFlowService.submitFormField()
  act(() => resetNavigation(ScreenEnum.HelpCenterSetting))
  // Neither data nor error: leaving isn't a failure to tell anyone of. The one request counted
  // below is the start.
  expect(await sent).toEqual({})
  expect(requests).toHaveLength(1)
})

test('a renewal goes its own ways', async () => {
  // `isRenewJourney` in the answer makes `pathsOf` choose the renewal paths for the later steps,
  // and `refPolicyNumber` is what `goOnWithHeld` sends back as `policyNumber`.
  const renewal = journeyAt('A_Second', { isRenewJourney: true, refPolicyNumber: '1' })
  const requests = answerRequests({ renew: renewal })
  const policy = { planId: 'P', productId: 'HCA', insurerKey: 'PVI', policyNumber: '1' }
  await act(() => RegisterFlowService.startForRenew(policy))
  await act(RegisterFlowService.submitFormField)
  await act(RegisterFlowService.backCurrentProcess)
  await act(() => goOnWithHeld())
  await act(() => RegisterFlowService.discardProposal())
  expect(requests.map(pathOf)).toEqual([
    '/renew/start',
    '/renew/submit-form',
    '/renew/move-stage',
    '/renew/start',
    '/renew/cancel',
  ])
  expect(requests[3]?.body).toMatchObject({ policyNumber: '1' })
  // A step back names the held `previousStage` as its target.
  expect(requests[2]?.body).toEqual({ processId: '7', taskDefinitionKey: 'A_First' })
})

test('a new price that is refused at the first stage leaves people there', async () => {
  // With an empty `previousStage`, `tellNewPremium` ends after the first refusal without calling
  // `journey.back`, so the start stays the only request.
  const first = journeyAt('A_First', { previousStage: '', newPremium: 7, newDateOfBirth: '2000-01-01' })
  const requests = answerRequests({ start: first })
  await begin()
  answerQuestion('ChangedPremiumMoreInfoModal', 'cancel')
  await settle()
  expect(requests).toHaveLength(1)
  expect(currentRouteName()).toBe('IdentityVerification')
})

test('a refusal is told, and the form stays with the process that it came from', async () => {
  // The refusal names process 8, while process 7 is held; the id in an error must not replace the
  // held one.
  const errors = [{ reason: 'SOMETHING_NEW(400999)', data: { processId: '8' } }]
  answerRequests({
    start: journeyAt('A_Second'),
    journey: { status: 409, body: { error: { code: 409, errors } } },
  })
  await begin()
  application.answer('fullName', 'Bình')
  // The toast is hidden before each step, so each refusal has to bring its own. None of the three
  // may touch the held process or the entered name.
  for (const step of ['submitFormField', 'backCurrentProcess', 'discardProposal'] as const) {
    hideToast()
    await act(async () => void (await RegisterFlowService[step]()))
    expect(getToast()?.text1).toBeTruthy()
  }
  expect(currentJourney().processId).toBe('7')
  expect(application.get('fullName')).toBe('Bình')
})

/**
 * A 4xx status that says nothing about the application. If it passed for a denial, `endOf` would
 * report CANCELLED for one that may be paid.
 */
const tooMany = { status: 429, body: { error: { code: 429 } } }

// After an invalid process id, `locate` asks the policy check: success means COMPLETED, a denial
// such as 404 means CANCELLED, and anything else leaves the stage as it was. Another reason makes
// it start again, which finds A_Third.
test.each([
  ['has come further', 'MISSING_REQUIRED_FIELDS_OF_JOURNEY(400003)', {}, 'A_Third', 'IdentityVerification'],
  ['is paid', 'INVALID_PROCESS_ID(404006)', { body: { data: { isSuccess: true } } }, 'COMPLETED', 'Main'],
  [
    'was given up',
    'INVALID_PROCESS_ID(404006)',
    { status: 404, body: { error: { code: 404 } } },
    'CANCELLED',
    'Main',
  ],
  ['may be paid', 'INVALID_PROCESS_ID(404006)', { status: 502 }, 'A_Second', 'IdentityVerification'],
  ['may be paid', 'INVALID_PROCESS_ID(404006)', tooMany, 'A_Second', 'IdentityVerification'],
])('an application that %s by another phone is shown as it is', async (_, reason, paid, stage, screen) => {
  let at = 'A_Second'
  const refused = { status: 400, body: { error: { code: 400, errors: [{ reason }] } } }
  // `start` is a function so that it reads `at` when asked; raising `at` later plays the other
  // phone's progress.
  answerRequests({ start: () => journeyAt(at), 'submit-field': refused, 'issue-policy-check': paid })
  await begin()
  application.answer('fullName', 'Bình')
  at = 'A_Third'
  await act(async () => void (await RegisterFlowService.submitFormField()))
  expect([currentJourney().currentStage, currentRouteName()]).toEqual([stage, screen])
  // What was entered was never sent.
  at = 'A_Second'
  await begin()
  // The entry comes back at A_Second as long as the application hadn't ended. After COMPLETED or
  // CANCELLED it is gone, and the backend's `An` shows.
  expect(application.get('fullName')).toBe(stage === 'A_Third' || stage === 'A_Second' ? 'Bình' : 'An')
})

// The last two columns are the expected `success` and whether the hotline notice opens. A paid
// application keeps its refusal, which opens the notice; one that nobody can tell of gets a toast
// instead.
test.each([
  ['was given up', { status: 404, body: { error: { code: 404 } } }, true, false],
  ['was paid', { body: { data: { isSuccess: true } } }, undefined, true],
  ['nobody can tell of', { status: 503 }, undefined, false],
])('discarding an application that %s', async (_, paid, isDiscarded, isOnItsWay) => {
  const errors = [{ reason: 'INVALID_PROCESS_ID(404006)' }]
  const refused = { status: 404, body: { error: { code: 404, errors } } }
  answerRequests({ 'journey/cancel': refused, 'issue-policy-check': paid })
  OfflineSettingService.closeWarningHotlineError()
  // No journey is begun here: the id is passed in, as `giveUp` does for an application.
  const { data } = await RegisterFlowService.discardProposal({ processId: '8' })
  expect(data?.success).toBe(isDiscarded)
  const { isShow } = OfflineSettingSelector.showErrorContactHotlineSelector(RootStore.getState())
  expect(!!isShow).toBe(isOnItsWay)
  expect(!!getToast()).toBe(!isDiscarded && !isOnItsWay)
})

test.each([
  ['without its process', { processId: undefined }],
  ['without its stage', { applicationStage: null }],
  ['with a record for its form', { fields: {} }],
  ['with a nameless field', { fields: [{}] }],
])('an answer %s leaves the form that is open, and is told', async (_, broken) => {
  // `broken` spoils one part of an otherwise good A_Third answer. It must be turned down whole,
  // since taking half of it would mix two stages.
  answerRequests({ start: journeyAt('A_Second'), journey: journeyAt('A_Third', broken) })
  await begin()
  application.answer('fullName', 'Bình')
  hideToast()
  await act(async () => void (await RegisterFlowService.submitFormField()))
  expect(getToast()?.text1).toBeTruthy()
  expect(currentJourney()).toMatchObject({ processId: '7', currentStage: 'A_Second' })
  expect(application.get('fullName')).toBe('Bình')
})

describe('a step that nobody answered', () => {
  /** A stage whose answer gets lost on its way back, or which got lost itself. */
  async function loseAnswer(hasArrived: boolean, step = RegisterFlowService.submitFormField) {
    // `at` is where the backend stands and `isLost` holds for the first step only. That step
    // throws, having moved `at` only if `hasArrived`; the next one moves it and is answered.
    let at = 'A_Second'
    let isLost = true
    const here = () => journeyAt(at)
    const goTo = (stage: string) => () => {
      if (!isLost || hasArrived) at = stage
      if (!isLost) return here()
      isLost = false
      throw new TypeError('Network request failed')
    }
    const requests = answerRequests({
      start: here,
      'submit-field': goTo('A_Third'),
      'move-stage': ({ body }) => goTo((body as { taskDefinitionKey: string }).taskDefinitionKey)(),
    })
    await begin()
    application.answer('fullName', 'Bình')
    await act(async () => void (await step()))
    // The app can't tell the two cases apart: it stays at A_Second whether or not the backend has
    // moved.
    expect(currentJourney().currentStage).toBe('A_Second')
    return () => requests.map(pathOf).map((path) => path.replace('/journey/', ''))
  }
  const submit = () => act(async () => void (await RegisterFlowService.submitFormField()))

  // The second press asks by `start` where the application stands. At A_Third the step had arrived
  // and isn't repeated; at A_Second it is sent again.
  test.each([
    ['is gone on from where it has led', true, ['start', 'submit-field', 'start']],
    ['is sent again if it has not arrived', false, ['start', 'submit-field', 'start', 'submit-field']],
  ])('%s', async (_, hasArrived, sent) => {
    const paths = await loseAnswer(hasArrived)
    await submit()
    expect(paths()).toEqual(sent)
    expect(currentJourney().currentStage).toBe('A_Third')
  })

  // The lost submit carried `Bình` and did arrive, so `Chi` would be missing at A_Third. The
  // application is moved back to A_Second and submitted anew; `slice(2)` skips the first start and
  // the lost submit.
  test('is taken back for what was entered after it', async () => {
    const paths = await loseAnswer(true)
    application.answer('fullName', 'Chi')
    await submit()
    expect(paths().slice(2)).toEqual(['start', 'move-stage', 'submit-field'])
    expect(currentJourney().currentStage).toBe('A_Third')
  })

  // The lost step was the one back, so the backend stands at A_First. The next press, though a
  // submit, shows that stage.
  test('leads back all the same', async () => {
    await loseAnswer(true, RegisterFlowService.backCurrentProcess)
    await submit()
    expect(currentJourney().currentStage).toBe('A_First')
  })
})

test('a guest is asked to sign in, and nothing is sent', async () => {
  endSession('clear')
  const requests = answerRequests({})
  expect((await begin()).error).toBeTruthy()
  expect(requests).toEqual([])
})

/**
 * The extra answers travel through `purchaseRequest` into the body, so a repeated start that
 * dropped one would show.
 */
const beginFromPlan = () =>
  act(() =>
    RegisterFlowService.journeyStart(
      {
        planId: 'P',
        productId: 'HCA',
        insurerKey: 'PVI',
        GroupSize: 50,
        promotionCodes: ['FRIEND'],
        source: 'MGM',
      },
      'JourneyStartFromPlanDetail',
    ),
  )

test('whoever starts over cancels what was begun, then asks for the same as before', async () => {
  // The backend names plan Q where P was asked for. Starting over must use the kept request, not
  // the held plan; the comparison of the two bodies below would catch a mix-up.
  const begun = journeyAt('A_Second', { isInprogressApp: true, carrierPlanId: 'Q', carrierProductId: 'HCA' })
  const requests = answerRequests({ start: begun, cancel: { body: { data: { success: true } } } })
  await beginFromPlan()
  expect(currentRouteName()).toBe('Home')
  answerQuestion('PopupJourneyDiscardWarning', 'startOver')
  await settle()
  answerQuestion('PopupStartOver', true)
  await settle()
  expect(requests.map(pathOf)).toEqual(['/journey/start', '/journey/cancel', '/journey/start'])
  expect(requests[2]?.body).toEqual(requests[0]?.body)
  expect(currentRouteName()).toBe('IdentityVerification')
})

test('whoever wants no second policy has the new application cancelled, unless they have left', async () => {
  const second = journeyAt('A_First', { allowToBuyMore: true })
  const requests = answerRequests({ start: second, cancel: { body: { data: { success: true } } } })
  await beginFromPlan()
  answerQuestion('PopupJourneyHasPurchaseWarning', undefined)
  await settle()
  expect(requests.map(pathOf)).toEqual(['/journey/start', '/journey/cancel'])
  await beginFromPlan()
  // The question is still open when the session ends. `offerToBuyMore` then finds nobody signed
  // in, so the third request is the second start and no cancel follows.
  endSession('clear')
  await settle()
  expect(requests).toHaveLength(3)
})

describe('a new price that was refused', () => {
  const right = '1994-03-08'
  const wrong = '1990-03-08'
  const change = (oldDateOfBirth: string, newDateOfBirth: string, oldPremium: number, newPremium: number) =>
    journeyAt('A_Third', { oldDateOfBirth, newDateOfBirth, oldPremium, newPremium })
  const submit = () => act(async () => void (await RegisterFlowService.submitFormField()))

  // The refused change was 700 to 900. Coming back from 900 to 700 is the price agreed before, so
  // nothing is asked; 900 to 800 is told as 700 to 800, with the birthday that belonged to 700.
  test.each([
    ['the one before is no news', change(wrong, right, 900, 700), [], {}],
    [
      'another is compared with the one before',
      change(wrong, '1991-03-08', 900, 800),
      ['ChangedPremiumMoreInfoModal'],
      { oldPremium: 700, oldDateOfBirth: right, newPremium: 800 },
    ],
  ])('%s', async (_, next, asked, told) => {
    // The stage returned to still carries the wrong birthday, so the right one in `changes()` can
    // only come from `restoreBirthday`.
    const birthday = [{ id: 'insuredDateOfBirth', value: wrong }]
    answerRequests({
      start: journeyAt('A_Second'),
      'submit-field': change(right, wrong, 700, 900),
      'move-stage': journeyAt('A_Second', { fields: birthday }),
    })
    await begin()
    await submit()
    answerQuestion('ChangedPremiumMoreInfoModal', 'cancel')
    await settle()
    expect([currentJourney().currentStage, application.changes()]).toEqual([
      'A_Second',
      { insuredDateOfBirth: right },
    ])

    answerRequests({ 'submit-field': next })
    await submit()
    expect(openQuestions()).toEqual(asked)
    expect(currentJourney()).toMatchObject({ currentStage: 'A_Third', ...told })
  })
})

test('whoever or whatever is insured is corrected on the stage that asks for it', async () => {
  // Hidden on the later stages, the plate number is carried along there but not asked for. Only
  // A_First shows it, so the way back has to pass A_Second, although that stage shows a field of
  // its own.
  const carried = { id: 'mrcPlateNumber', params: { isHidden: true } }
  const stages = {
    A_First: [{ id: 'mrcPlateNumber' }],
    A_Second: [carried, { id: 'photo1' }],
    A_Third: [carried],
  }
  const at = (stage: keyof typeof stages, previousStage = '') =>
    journeyAt(stage, { previousStage, fields: stages[stage] })
  answerRequests({
    start: at('A_Third', 'A_Second'),
    'move-stage': ({ body }) =>
      (body as { taskDefinitionKey: string }).taskDefinitionKey === 'A_Second'
        ? at('A_Second', 'A_First')
        : at('A_First'),
  })
  await begin()
  await act(async () => void (await openAskingStage()))
  expect(currentJourney().currentStage).toBe('A_First')
})
