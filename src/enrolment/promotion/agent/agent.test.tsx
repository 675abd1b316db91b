/*
 * Drives the agent code's field in a rendered form against canned backend answers, then reads back
 * what the application holds. A first table checks the pure judgeAgent by itself. The other tests
 * seed and render through open, act through enter or the remove buttons, and ask through checkOut
 * whether the customer may go on. Where an answer has to change midway, the check closes over a
 * variable that is read at each request, so it must be reassigned before the step that asks.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react'

import { answerRequests, type Reply, type SentRequest } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { settle } from '@/components/testing/screens'
import * as questions from '@/core/questions'
import { Field, FormContext } from '@/forms'
import { I18n } from '@/i18n'

import { RegisterFlowService } from '../../journey/service'
import { application, keepJourney } from '../../journey/state'
import { forgetCodes, promotion } from '../state'
import { isAdviceSettled } from './advice'
import { judgeAgent } from './verdict'
import '../fields'

/**
 * The outer error belongs to the answer, the inner one to the body; judgeAgent reads its message
 * from error.error.errors[0]. Without a message it reads '', so no other application is named.
 */
const refusal = (code: number, reason = 'OTHER', message?: string) => ({
  error: { error: { code, errors: [{ reason, message }] } },
})
/**
 * Must match the constant in verdict.ts, which isn't exported; with another text the referral rows
 * would no longer reach their branch.
 */
const REFERRAL_RULE = 'REFERRAL_RULE_VIOLATION(400053)'

// A status that isn't in the table of reasons, such as INVALID, falls back to incorrectAgentCode.
// An empty status is falsy and goes on to the error path, where nothing is found. For usedIn, 'No
// {codeAppliedForProcessId=77}' is split at "=" into '77}' and loses its brace.
test.each([
  [{ data: { status: 'VALID' } }, { isValid: true }],
  [{ data: { status: 'INVALID' } }, { message: 'incorrectAgentCode' }],
  [{ data: { status: 'DISABLED' } }, { message: 'disabledCode' }],
  [{ data: { status: 'AGENT_NOT_VALID_FOR_PRODUCT' } }, { isForOthers: true }],
  [refusal(400, REFERRAL_RULE), { message: 'invalidReferralCode', isKept: true }],
  [
    refusal(400, REFERRAL_RULE, 'No {codeAppliedForProcessId=77}'),
    { message: 'invalidReferralCode', isKept: true, usedIn: '77' },
  ],
  [refusal(404), { message: 'incorrectAgentCode' }],
  [refusal(401), undefined],
  [refusal(429), undefined],
  [refusal(502), undefined],
  [{}, undefined],
  [{ data: { status: '' } }, undefined],
])('%j is judged as %j', (answer, verdict) => {
  // toEqual passes over keys that are undefined, so the referral row without a message matches
  // although judgeAgent returns usedIn: undefined.
  expect(judgeAgent(answer)).toEqual(verdict)
})

const valid = { body: { data: { status: 'VALID', agentName: 'Hậu', allowRemoveAgent: true } } }
/**
 * Accepts whatever is asked, with neither error nor labels. So toApplied marks no code as a reward
 * here, and codesWithoutReward can know FRIENDS only by the friend's reward.
 */
const judge = ({ body }: SentRequest) => ({
  body: { data: { promotions: (body as { codes: string[] }).codes.map((code) => ({ code })) } },
})
const campaign = {
  body: { data: { promoCode: 'FRIENDS', labels: [{ key: 'mgmPromotion', value: 'yes' }] } },
}

/**
 * Can be called again within a test to begin afresh. The list it returns is read after later steps
 * too, to see what was sent.
 */
async function open(
  held: Partial<Record<'agentCode' | 'agentSupervisorCode' | 'promotionCodelist', string>>,
  { check = () => valid, codes }: { check?: (request: SentRequest) => Reply; codes?: Reply } = {},
) {
  // A field left from an earlier call would give getByRole two textboxes, and it throws on more
  // than one.
  cleanup()
  forgetCodes()
  // Set before rendering, because a stored code is checked as soon as the field is there.
  const sent = answerRequests({
    'agent-check': check,
    'supervisor-check': { body: { data: { supCode: 'QC', supName: 'Thảo' } } },
    'validate-codes': codes ?? judge,
    campaign,
    referrer: { body: { data: { name: 'Anh', rewardData: { promoCode: 'FRIENDS' } } } },
  })
  // Each id gets an entry, null where the test holds nothing.
  const ids = ['agentCode', 'agentSupervisorCode', 'agreeWithComplianceAt', 'promotionCodelist'] as const
  keepJourney({
    processId: 'P',
    applicationStage: 'REVIEW',
    currentStage: 'Review',
    fields: ids.map((id) => ({ id, value: (held as Record<string, string>)[id] ?? null })),
  })
  renderInApp(
    <FormContext value={application}>
      <Field id="agentCode" />
    </FormContext>,
  )
  // Lets the check of a stored code finish, so that tests start from its outcome.
  await settle()
  return sent
}
/**
 * Null and '' read alike here, so an emptied field compares as '' either way.
 */
const held = (id: string) => application.get(id) || ''
const input = () => screen.getByRole<HTMLInputElement>('textbox')

/**
 * Blur and click may both ask for a look-up; the first test below demands that one request comes
 * of it.
 */
async function enter(code: string) {
  fireEvent.change(input(), { target: { value: code } })
  fireEvent.blur(input())
  fireEvent.click(screen.getByRole('button', { name: 'Apply' }))
  await settle()
}

// Buttons are found by their English names.
beforeEach(() => I18n.setLanguage('en'))
// Otherwise the spies on questions and on RegisterFlowService would reach into the next test.
afterEach(() => jest.restoreAllMocks())

test('a code is looked up once, in capitals, whatever ends the typing', async () => {
  const sent = await open({})
  await enter('dr1')
  // Compares the whole list, so a second request of whatever kind would fail it.
  expect(sent.map(({ body }) => (body as { agentCode: string }).agentCode)).toEqual(['DR1'])
  expect(held('agentCode')).toBe('DR1')
  fireEvent.click(screen.getByRole('button', { name: 'Remove Agent Code' }))
  expect(held('agentCode')).toBe('')
})

// A 502 gives no verdict, so the stored code stays; DISABLED gives a message without isKept, so it
// goes.
test('a stored code outlasts a fault, but no refusal; its supervisor goes with it', async () => {
  const stored = { agentCode: 'DR1', agentSupervisorCode: 'QC' }
  await open(stored, { check: () => ({ status: 502 }) })
  expect(held('agentCode')).toBe('DR1')
  await open(stored, { check: () => ({ body: { data: { status: 'DISABLED' } } }) })
  expect([held('agentCode'), held('agentSupervisorCode')]).toEqual(['', ''])
  expect(screen.getByText(I18n.disabledCode)).toBeTruthy()
})

test('a friend’s code takes the place of other promotions only once it is accepted', async () => {
  const ask = jest.spyOn(questions, 'askUser').mockResolvedValue(true as never)
  const friend = 'TAV000001001'
  // A 500 brings no data, so the reward isn't accepted: TET stays and the friend's code isn't held
  // either.
  await open({ promotionCodelist: 'TET' }, { codes: { status: 500 } })
  await enter(friend)
  expect(ask).toHaveBeenCalledWith('PopupErrorApplyReferralProgram', { promoteCode: 'FRIENDS' })
  expect([held('agentCode'), held('promotionCodelist')]).toEqual(['', 'TET'])

  await open({ promotionCodelist: 'TET' })
  // isReferralCode matches capitals only, so the code has to be raised before it is recognised as
  // a friend's.
  await enter(friend.toLowerCase())
  expect([held('agentCode'), held('promotionCodelist')]).toEqual([friend, 'FRIENDS'])
  fireEvent.click(screen.getByRole('button', { name: 'Remove Referral Code' }))
  expect([held('agentCode'), held('promotionCodelist')]).toEqual(['', ''])
})

test.each([
  ['a friend’s code', 'TAV000001001', '', 'Only for new customers.'],
  // It would take the place of the others.
  ['a friend’s code beside others', 'TAV000001001', 'TET', 'Only for new customers.'],
  ['an agent’s code beside others', 'DR1', 'TET', 'Please remove the promo code'],
])('%s that is refused has its reason told', async (_, code, applied, told) => {
  jest.spyOn(questions, 'askUser').mockResolvedValue(true as never)
  const message = { en: 'Only for new customers.', vi: 'Chỉ dành cho khách hàng mới.' }
  // Both languages are needed: with one alone, reasonAgainst would answer "invalid" in place of
  // these words.
  const refuse = (one: string) => ({ code: one, error: { key: 'NEW_ONLY', message } })
  const promotions = ['FRIENDS', 'TET'].map(refuse)
  await open({ promotionCodelist: applied }, { codes: { body: { data: { promotions } } } })
  await enter(code)
  expect(screen.getByRole('alert').textContent).toContain(told)
  expect([held('agentCode'), held('promotionCodelist')]).toEqual(['', applied])
})

/**
 * act lets the state changes be rendered before the next expectation. True means that the customer
 * may go on.
 */
const checkOut = () => act(isAdviceSettled)

test('a refused code holds the check out back once, and comes into sight', async () => {
  const refusing = { check: () => ({ body: { data: { status: 'INVALID' } } }) }
  await open({}, refusing)
  fireEvent.change(input(), { target: { value: 'DR9' } })
  // Nothing is awaited after the blur, so the check out itself has to wait for the verdict.
  fireEvent.blur(input())
  expect(await checkOut()).toBe(false)
  expect(promotion.read().advice.reminders).toBe(1)
  expect(screen.getByText(I18n.incorrectAgentCode)).toBeTruthy()
  expect(await checkOut()).toBe(true)

  // Written past the input, straight into the application: the check out must judge what is held,
  // not only what was typed.
  act(() => application.put({ agentCode: 'DR1' }))
  expect(await checkOut()).toBe(false)
  expect([held('agentCode'), input().value]).toEqual(['', ''])
  expect(await checkOut()).toBe(true)
})

test('a code that nobody could judge is judged at each check out, until it is emptied', async () => {
  let answer: Reply = { status: 503 }
  await open({}, { check: () => answer })
  await enter('DR1')
  expect(await checkOut()).toBe(false)
  expect([held('agentCode'), input().value]).toEqual(['', 'DR1'])
  expect(screen.getByText(I18n.codeNotChecked)).toBeTruthy()
  answer = valid
  expect(await checkOut()).toBe(true)
  expect(held('agentCode')).toBe('DR1')

  // The code was accepted a moment ago, yet it is judged anew and the fault holds the check out
  // back.
  answer = { status: 503 }
  expect(await checkOut()).toBe(false)
  await enter('')
  expect(await checkOut()).toBe(true)
  expect(held('agentCode')).toBe('')
})

test('what came by a code goes with it, and nothing else', async () => {
  let answer: Reply = { status: 503 }
  // The fault keeps DR1 stored but unjudged, so the textbox is still there for DR2.
  await open({ agentCode: 'DR1', agentSupervisorCode: 'QC' }, { check: () => answer })
  answer = valid
  await enter('DR2')
  expect([held('agentCode'), held('agentSupervisorCode')]).toEqual(['DR2', ''])

  await open({ agentCode: 'TAV000001001', promotionCodelist: 'FRIENDS,TEN' })
  fireEvent.click(screen.getByRole('button', { name: 'Remove Referral Code' }))
  expect([held('agentCode'), held('promotionCodelist')]).toEqual(['', 'TEN'])
})

const message = 'No {codeAppliedForProcessId=77}'
/**
 * The body as the backend sends it, hence one error level less than in refusal.
 */
const taken = { error: { code: 400, errors: [{ reason: REFERRAL_RULE, message }] } }

test('a friend’s code that another application has taken comes back with its reward', async () => {
  let answer: Reply = valid
  await open({ agentCode: 'TAV000001001', promotionCodelist: 'FRIENDS' }, { check: () => answer })
  answer = { status: 400, body: taken }
  jest.spyOn(RegisterFlowService, 'discardProposal').mockResolvedValue({ data: { success: true } })
  jest.spyOn(questions, 'askUser').mockImplementation(async () => {
    // The check finds the code free from the moment the customer agrees, as if the other
    // application had let go of it.
    answer = valid
    return true as never
  })
  expect(await checkOut()).toBe(true)
  expect([held('agentCode'), held('promotionCodelist')]).toEqual(['TAV000001001', 'FRIENDS'])
})

test('whoever can’t give up the application that has the friend’s code is asked once', async () => {
  const ask = jest.spyOn(questions, 'askUser').mockResolvedValue(true as never)
  // A 400 is a denial, so the friend's code is lost. Compare the 429 in the last test, which
  // decides nothing.
  jest.spyOn(RegisterFlowService, 'discardProposal').mockResolvedValue(refusal(400))
  let answer: Reply = { status: 400, body: taken }
  const check = () => answer
  await open({}, { check })
  await enter('TAV000001001')
  expect(ask).toHaveBeenCalledTimes(1)
  expect(screen.getByText(I18n.invalidReferralCode)).toBeTruthy()

  answer = valid
  await open({ agentCode: 'TAV000001001', promotionCodelist: 'FRIENDS,TEN' }, { check })
  // Valid while opening, taken by the check out: the code goes and takes FRIENDS along, but TEN
  // stays.
  answer = { status: 400, body: taken }
  expect(await checkOut()).toBe(false)
  expect([held('agentCode'), held('promotionCodelist')]).toEqual(['', 'TEN'])
  expect(screen.getByText(I18n.invalidReferralCode)).toBeTruthy()
  expect(await checkOut()).toBe(true)
})

test('a friend’s code outlasts a cancellation that nobody has judged', async () => {
  jest.spyOn(questions, 'askUser').mockResolvedValue(true as never)
  // As in the table above, 429 is no verdict: the code is kept, and the check out waits.
  const cancel = jest.spyOn(RegisterFlowService, 'discardProposal').mockResolvedValue(refusal(429))
  await open({ agentCode: 'TAV000001001' }, { check: () => ({ status: 400, body: taken }) })
  expect(await checkOut()).toBe(false)
  expect(cancel).toHaveBeenCalledWith({ processId: '77' })
  expect(held('agentCode')).toBe('TAV000001001')
  expect(screen.getByText(I18n.codeNotChecked)).toBeTruthy()
})
