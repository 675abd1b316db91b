/*
 * Drives the claim journey from its entry points down to the requests it sends. The tests script
 * the backend with `answerRequests`, begin through `startClaim` or `beginClaim`, and then look at
 * the route, the toast, the open questions, the form or the requests. Journey, form and navigation
 * live in shared state, so a user enters before each test and the session is ended after it.
 * Several tests change what the backend answers half-way, to act out another phone or an answer
 * that got lost.
 */
import { act } from '@testing-library/react'

import { OfflineSettingSelector } from '@/backend'
import { answerRequests, type SentRequest } from '@/backend/testing'
import { lastBegun } from '@/core/begun'
import { currentRouteName, navigationRef } from '@/core/navigation'
import { answerQuestion, openQuestions } from '@/core/questions'
import { endSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'

import { enterAsUser } from '../testing'
import { beginClaim, submitClaim } from './service'
import { startClaim } from './start'
import { claimForm, claimJourney, currentClaim } from './state'

const members = [
  { id: 11, name: 'Nam' },
  { id: 12, name: 'Nhiên' },
]
const policy = { policyId: 5, carrierProductId: 'VBI-FH' }
/**
 * The base only lets `URL` parse a relative address; the comparisons use nothing but the path.
 */
const pathOf = ({ url }: SentRequest) => new URL(url, 'http://here').pathname
/**
 * Both stage fields get the same name because they serve different ends: `applicationStage` picks
 * the screen, while `currentStage` becomes part of the key under which the form is opened. `more`
 * comes last, so it can add fields or a product.
 */
const stepOf = (applicationStage: string, more = {}) => ({
  body: { data: { processId: '5-1', applicationStage, currentStage: applicationStage, ...more } },
})
/**
 * Its `processId` matches the one in `stepOf`. As the answer to `validate` it therefore means that
 * the held claim is still open; as the answer to `details` it is data, which `locate` takes as
 * submitted.
 */
const sameClaim = { body: { data: { processId: '5-1' } } }
const refusedFor = (reason: string) => ({ status: 400, body: { error: { code: 400, errors: [{ reason }] } } })

beforeEach(() => {
  I18n.setLanguage('en')
  enterAsUser()
})
afterEach(() => act(() => endSession('clear')))

test.each([
  ['CLAIM_ONLINE_NOT_SUPPORTED(405010)', 'Home', undefined, ['UnsupportedClaimOnline']],
  ['INVALID_JOURNEY_START_CONDITION(405003)', 'Home', undefined, ['UnsupportedClaimOnline']],
  ['POLICY_NOT_EXISTED(404018)', 'DontHaveProductWarnignScreen', undefined, []],
  ['INVALID_CLAIMING_REQUEST_FOR_MEMBER(405007)', 'ProvideInformationConsent', undefined, []],
  ['POLICY_NUMBER_EXPIRED_FOR_CLAIM(500056)', 'Home', 'thisPolicyHasExpired', []],
  ['POLICY_NOT_ACTIVATED_YET(405012)', 'Home', 'theEffectiveDateOfThisPolicyHasNotArrived', []],
  ['TOO_MANY_CLAIMED(429004)', 'Home', 'youReachedMaxClaimTimesToday', []],
  ['POLICY_MEMBER_NOT_EXISTED(404024)', 'Home', 'sorrySomethingWrong', []],
] as const)('%s is told once', async (reason, screen, toast, questions) => {
  // Only `validate` gets an answer, since a refusal has to end `startClaim` before any claim is
  // started.
  answerRequests({ validate: refusedFor(reason) })
  await act(() => startClaim(policy, members))
  expect(currentRouteName()).toBe(screen)
  // Where no toast is expected, `toast && …` stays undefined, so the same line also checks that
  // none was shown.
  expect(getToast()?.text1).toBe(toast && I18n[toast])
  // The hotline question is still open here, because `startClaim` doesn't wait for its answer.
  expect(openQuestions()).toEqual(questions)
})

test.each(['KYC_NOT_COMPLETE(400030)', 'INVALID_JOURNEY_START_CONDITION(405003)'])(
  'whoever has to prove who they are (%s) reads nothing of a purchase',
  async (kycType) => {
    answerRequests({ validate: refusedFor(kycType) })
    await act(() => startClaim(policy, members))
    const { warningKycSelector } = OfflineSettingSelector
    expect(warningKycSelector(RootStore.getState())).toMatchObject({ kycType, isForClaim: true })
  },
)

test('nobody is left without a word when nothing can be claimed', async () => {
  // The two rows fail at different points: `claimable: false` is stopped right after the policy
  // check, whereas an empty member list passes it and makes `chooseClaim` answer false.
  for (const [claimable, insured] of [
    [false, members],
    [true, []],
  ] as const) {
    // A toast left from the first round would otherwise satisfy the check of the second.
    act(hideToast)
    answerRequests({ validate: { body: { data: { claimable } } } })
    await act(() => startClaim(policy, insured))
    expect(getToast()?.text1).toBe(I18n.sorrySomethingWrong)
  }
})

test('the fourth claim of a day is not asked for', async () => {
  const requests = answerRequests({})
  // Three claims already reach `CLAIMS_A_DAY` (3 >= 3), so the limit is told before `checkPolicy`
  // is called and the list of requests stays empty.
  await act(() => startClaim({ ...policy, todaySubmittedClaims: 3 }, members))
  expect(requests).toEqual([])
  expect(getToast()?.text1).toBe(I18n.youReachedMaxClaimTimesToday)
})

test('a claim that was left half-way is gone on with, or makes room for another', async () => {
  // The `policyId` in this answer is what makes `startClaim` see an open claim; `claimable` alone
  // would lead straight to the choice of a member.
  const open = { claimable: true, policyId: 5, memberId: 12, claimType: 'maternity', processId: '5-1' }
  // The second time, another phone has given it up.
  const cancelled = [{ body: { data: { success: true } } }, refusedFor('INVALID_PROCESS_ID(404006)')]
  const requests = answerRequests({
    validate: { body: { data: open } },
    // Each cancelling takes the next answer: first a success, then a refusal for an invalid
    // process, which `judgeCancel` also counts as a success.
    cancel: () => cancelled.shift() ?? {},
    start: stepOf('PAYMENT', { carrierProductId: 'VBI-FH' }),
  })
  // `startClaim` waits for answers, so it is awaited only at the end. The pauses of 20 ms give
  // each question time to open before it is answered. After `resume` the second question is never
  // asked, and its answer meets no open question.
  const answer = async (wish: 'resume' | 'startOver', isSure?: true) => {
    await act(async () => {
      const started = startClaim(policy, members)
      const asked = () => new Promise((resolve) => setTimeout(resolve, 20))
      await asked()
      answerQuestion('ResumeClaimPopup', wish)
      await asked()
      answerQuestion('PopupStartOver', isSure)
      await started
    })
  }
  await answer('resume')
  // Member and type come from the open claim in the `validate` answer, not from a choice made
  // here.
  expect(requests.at(-1)?.body).toEqual({ memberId: 12, policyId: 5, type: 'maternity' })
  expect(currentRouteName()).toBe('PaymentClaimScreen')
  expect(currentClaim()).toMatchObject({ processId: '5-1', members })

  // One press too many throws nothing away.
  await answer('startOver')
  // Without `isSure` the second question is answered with undefined, so `startClaim` returns
  // before anything is cancelled.
  expect(currentClaim().processId).toBe('5-1')

  act(hideToast)
  // Each round uses up one cancel answer, so there are two. Resuming first puts a claim back into
  // the state; otherwise the empty `processId` checked below could be left over from the round
  // before.
  while (cancelled.length) {
    await answer('resume')
    await answer('startOver', true)
    // Cancelling comes last: the choice of a member that follows sends no request.
    expect(requests.slice(-2).map(pathOf)).toEqual(['/claim/validate', '/claim/cancel'])
    expect(requests.at(-1)?.body).toEqual({ processId: '5-1' })
    // With two members it isn't clear who the claim is for, so the member screen opens rather than
    // the one for the type.
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'SelectClaimMemberScreen',
      params: { listInsuredPersonal: members, policyId: 5, productId: 'VBI-FH' },
    })
    expect(currentClaim().processId).toBe('')
    expect(getToast()).toBeUndefined()
  }
})

// None of these is a key of the `screens` map. `constructor` is there because a plain object would
// find an inherited property under that name, where a Map finds nothing.
test.each(['ERROR', 'WAITING_INSURER', 'constructor'])(
  'an answer without a step of its own (%s) leaves the shown one as it is',
  async (stage) => {
    // The arriving value A is kept as `valueDefault`, and B is then entered over it. Both have to
    // survive the submit, whose empty `fields` must not replace the form's entries.
    const fields = [{ id: 'question_PlaceOfTreatment', value: 'A' }]
    answerRequests({ start: stepOf('QUESTIONNAIRES', { fields }), submit: stepOf(stage, { fields: [] }) })
    await act(() => beginClaim({ memberId: 12, policyId: 5, type: 'maternity' }, members))
    claimForm.answer('question_PlaceOfTreatment', 'B')
    await act(submitClaim)
    expect(claimJourney().currentStage).toBe('QUESTIONNAIRES')
    expect(currentRouteName()).toBe('ClaimQuestionStep1Screen')
    expect(claimForm.list()).toEqual([
      expect.objectContaining({ id: 'question_PlaceOfTreatment', value: 'B', valueDefault: 'A' }),
    ])
  },
)

// The backend takes the submit but its answer never arrives. The next press has to find out where
// the claim stands instead of submitting again. From E_SIGN, `details` has data and the claim
// counts as completed; from QUESTIONNAIRES, `details` is refused, `validate` shows the claim open,
// and `start` reports the new step.
test.each(['QUESTIONNAIRES', 'E_SIGN'])(
  'what arrived on %s without an answer is not sent twice',
  async (first) => {
    // The step as the backend has it, which may run ahead of the one on the screen.
    let at = first
    const requests = answerRequests({
      start: () => stepOf(at),
      details: first === 'E_SIGN' ? sameClaim : refusedFor('INVALID_PROCESS_ID(404006)'),
      validate: sameClaim,
      submit() {
        at = 'UPLOADING_DOCUMENTS'
        throw new TypeError('Network request failed')
      },
    })
    await act(() => beginClaim({ memberId: 12, policyId: 5, type: 'maternity' }, members))
    await act(submitClaim)
    // The failed press leaves the held step unchanged.
    expect(claimJourney().currentStage).toBe(first)
    await act(submitClaim)
    expect(currentRouteName()).toBe(first === 'E_SIGN' ? 'SuccessClaimScreen' : 'UploadDocumentClaimScreen')
    expect(requests.map(pathOf).filter((path) => path.includes('submit'))).toHaveLength(1)
  },
)

/**
 * There is no `processId` in it, so `isOpen` compares "undefined" with "5-1" and answers false.
 */
const nothingOpen = { body: { data: { claimable: true } } }

// The second and third columns answer `validate` and `details`, the two reads in `locate`. Data
// from `details` means completed; if it is denied, `validate` decides between open and cancelled.
// The 429 in the last row is no such denial, so nothing is concluded and the step stays, although
// `validate` would say that nothing is open.
test.each([
  ['has gone on', sameClaim, undefined, 'PaymentClaimScreen'],
  ['has sent it', undefined, sameClaim, 'SuccessClaimScreen'],
  ['has given it up', nothingOpen, undefined, 'Main'],
  [
    'may have sent it',
    nothingOpen,
    { status: 429, body: { error: { code: 429 } } },
    'ClaimQuestionStep1Screen',
  ],
])('whoever %s on another phone finds out here what is known', async (_, validate, submitted, screen) => {
  let at = 'QUESTIONNAIRES'
  // One start comes from `beginClaim`; `locate` adds another only when it finds the claim still
  // open.
  let starts = 0
  answerRequests({
    start() {
      starts++
      return stepOf(at)
    },
    submit: refusedFor('INVALID_OTP_ERROR(400004)'),
    details: submitted ?? refusedFor('INVALID_PROCESS_ID(404006)'),
    validate: validate ?? refusedFor('TOO_MANY_CLAIMED(429004)'),
  })
  await act(() => beginClaim({ memberId: 12, policyId: 5, type: 'maternity' }, members))
  // From here on the backend is a step ahead of the screen, as if another phone had moved the
  // claim.
  at = 'PAYMENT'
  await act(submitClaim)
  expect(currentRouteName()).toBe(screen)
  // Where it has ended, another start would begin a second claim.
  expect(starts).toBe(screen === 'PaymentClaimScreen' ? 2 : 1)
})

test('whoever begins again after the proof of identity is asked nothing twice', async () => {
  const place = 'question_PlaceOfTreatment'
  const requests = answerRequests({ start: stepOf('QUESTIONNAIRES', { fields: [{ id: place }] }) })
  await act(() => beginClaim({ memberId: 12, policyId: 5, type: 'maternity' }, members))
  claimForm.answer(place, 'B')
  const last = lastBegun()
  // `beginClaim` noted the choice along with the policy, so this goes straight back to it, without
  // the policy check or the question about resuming. If nothing had been noted, the count of two
  // requests below would fail.
  if (last?.kind === 'claim') await act(() => startClaim(last.policy, last.members, last.choice))
  expect(requests.map(({ body }) => body)).toEqual(
    Array.from({ length: 2 }, () => ({ memberId: 12, policyId: 5, type: 'maternity' })),
  )
  // Both starts open the form under the same key, `5-1/QUESTIONNAIRES`, and the answer given in
  // between is still there.
  expect(claimForm.get(place)).toBe('B')
})
