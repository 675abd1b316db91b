/*
 * Exercises the list of promotion codes through the rendered PromoteCodeView, with a backend that
 * looks codes up in a small table. Tests set the replies with answering, seed and render with
 * open, then act through apply and remove and compare the list the application stores. Replies
 * must be set before the step that sends the request. The last table checks the arithmetic of
 * subTotal without a screen.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react'

import { answerRequests, type Reply, type SentRequest } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { settle } from '@/components/testing/screens'
import { I18n } from '@/i18n'

import { application, keepJourney } from '../journey/state'
import type { JourneyField } from '../journey/types'
import { remindOfCode } from './codes'
import { PromoteCodeView } from './PromoteCodeView'
import { forgetCodes } from './state'
import { subTotal } from './subTotal'
import './fields'

const labels = (key: string, value: string) => ({ data: { campaign: { labels: [{ key, value }] } } })
/**
 * Same words in both languages, since reasonAgainst passes them on only when both are there.
 */
const said = (en: string) => ({ error: { key: 'NO', message: { en, vi: en } } })
/**
 * Each entry leads to another outcome: plain discounts, a lock on the agent, a reward, an expired
 * code, a refusal in words.
 */
const codes: Record<string, object> = {
  TEN: { discountAmount: 10_000 },
  FIVE: { discountAmount: 5_000 },
  OWN: { discountAmount: 7_000, ...labels('excludedAgentCode', 'all') },
  FRIEND: { discountAmount: 9_000, ...labels('mgmPromotion', 'yes') },
  OLD: { error: { key: 'PROMO_CODE_EXPIRED(400065)' } },
  OTHER: said('This code is for other products.'),
}
const judge = ({ body }: SentRequest): Reply => {
  const asked = (body as { codes: string[] }).codes
  return { body: { data: { promotions: asked.map((code) => ({ code, ...codes[code] })) } } }
}
/**
 * Returns a function, so that the codes asked about are read after the steps that sent them.
 */
const answering = (reply: (request: SentRequest) => Reply | Promise<Reply> = judge) => {
  const all = answerRequests({ 'validate-codes': reply })
  return () =>
    all
      .filter(({ url }) => url.includes('validate-codes'))
      .map(({ body }) => (body as { codes: string[] }).codes)
}

async function open(list: string | null, agent: Partial<JourneyField> = {}) {
  cleanup()
  forgetCodes()
  keepJourney({
    processId: 'P',
    applicationStage: 'REVIEW',
    currentStage: 'Review',
    fields: [
      { id: 'promotionCodelist', value: list },
      { id: 'agentCode', ...agent },
    ],
  })
  renderInApp(<PromoteCodeView premium={100_000} plan={undefined} />)
  await settle()
}
/**
 * Keeps null apart from '': hold stores null once no code is left.
 */
const list = () => application.list()[0]?.value
const input = () => screen.getByRole<HTMLInputElement>('textbox')
async function apply(code: string) {
  fireEvent.change(input(), { target: { value: code } })
  fireEvent.click(screen.getByRole('button', { name: 'Apply' }))
  await settle()
}
async function remove(code: string) {
  fireEvent.click(screen.getByRole('button', { name: `${I18n.remove}: ${code}` }))
  await settle()
}

beforeEach(() => I18n.setLanguage('en'))

// Typed ' ten ' is trimmed and raised; 100,000 less 10,000 leaves 90,000. The second request
// carries both codes, because new codes are judged together with those held. hold also sets known,
// so followCodes sees no change and doesn't ask again.
test('a code in small letters takes its discount off, and is asked about once', async () => {
  const asked = answering()
  await open(null)
  await apply(' ten ')
  expect(list()).toBe('TEN')
  expect(screen.getByText('90,000 đ')).toBeTruthy()
  expect(input().value).toBe('')
  await apply('five')
  expect(list()).toBe('TEN,FIVE')
  expect(asked()).toEqual([['TEN'], ['TEN', 'FIVE']])
})

// Without a verdict keepValid stops before hold. The discount stays unknown, so no total can be
// shown.
test('codes that came with the application stay while nobody can judge them', async () => {
  answering(() => ({ status: 502 }))
  await open('TEN')
  expect(list()).toBe('TEN')
  expect(screen.getAllByText('--')).toHaveLength(2)
  answering()
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }))
  await settle()
  expect(screen.getByText('90,000 đ')).toBeTruthy()
})

// Codes already held are sorted one by one, but a new code that is refused leaves the list as it
// was.
test('only what is refused goes, and its reason is told', async () => {
  answering()
  await open('TEN,OTHER')
  expect(list()).toBe('TEN')
  expect(screen.getByText('This code is for other products.')).toBeTruthy()
  await apply('OTHER')
  expect(list()).toBe('TEN')
})

test('a code that could not be sent is still there, and is not forgotten at the check out', async () => {
  answering(() => ({ status: 502 }))
  await open(null)
  await apply('ten')
  expect(input().value).toBe('ten')
  let isReminded = false
  // The result is carried out through a variable, and void keeps the callback from returning it to
  // act.
  act(() => void (isReminded = remindOfCode()))
  expect(isReminded).toBe(true)
  expect(screen.getByText(I18n.pleaseApplyYourPromotionCodeBeforeContinue)).toBeTruthy()
  expect(document.activeElement).toBe(input())

  fireEvent.change(input(), { target: { value: '' } })
  expect(screen.queryByText(I18n.pleaseApplyYourPromotionCodeBeforeContinue)).toBeNull()
  expect(remindOfCode()).toBe(false)
})

test('a code that is taken off goes at once, even when the other one has expired', async () => {
  // The fault leaves OLD unjudged in the list. Removing TEN then asks about OLD, which has expired
  // and goes too.
  answering(() => ({ status: 502 }))
  await open('OLD,TEN')
  answering()
  await remove('TEN')
  expect(list()).toBeNull()
})

// Removing the last code sends no new request, so the turn is still the latest. What discards the
// answer is the changed place: 'P,TEN' when asked, 'P' now.
test('a late answer doesn’t bring back what was taken off', async () => {
  const awaited = Promise.withResolvers<Reply>()
  answering(() => awaited.promise)
  await open('TEN')
  await remove('TEN')
  awaited.resolve({ body: { data: { promotions: [{ code: 'TEN', discountAmount: 1 }] } } })
  await settle()
  expect(list()).toBeNull()
})

test('a code’s lock on the agent goes with the code, any other stays', async () => {
  answering()
  const isLocked = () => application.state('agentCode').isReadOnly
  await open(null)
  await apply('OWN')
  expect(isLocked()).toBe(true)
  await remove('OWN')
  expect(isLocked()).toBe(false)

  // followCodes finds that OWN locks the agent and takes it as the explanation of the readonly
  // mark; TEN below explains nothing, so that mark outlives it.
  await open('OWN', { readonly: true })
  await remove('OWN')
  expect(isLocked()).toBe(false)

  await open('TEN', { readonly: true })
  await remove('TEN')
  expect(isLocked()).toBe(true)
})

test('the reward for friends counts only beside a friend’s code', async () => {
  answering()
  await open(null, { value: 'AGENT7' })
  await apply('FRIEND')
  expect(list()).toBeNull()
  await open('FRIEND', { value: 'TAV123456789' })
  expect(list()).toBe('FRIEND')
})

// Discounts of 70 and 70 on 100 stop at 0. An empty premium gives way to AnnualPremium. The
// package takes TotalPremium, 300, but without a plan falls back to 100, less 10.
test.each([
  [{}, 100, undefined, [30, 20], 50],
  [{}, 100, undefined, [70, 70], 0],
  [{}, 100, undefined, [undefined], undefined],
  [{}, '', { AnnualPremium: 80 }, [], 80],
  [{}, '', undefined, [], undefined],
  [{ carrierProductId: 'SEP', policyRaiderId: '20' }, 100, { Premiums: { TotalPremium: 300 } }, [], 300],
  [{ carrierProductId: 'SEP', policyRaiderId: '20' }, 100, undefined, [10], 90],
])('%j %j %j less %j leaves %j', (journey, premium, plan, discounts, rest) => {
  const applied = discounts.map((discount, place) => ({ code: `${place}`, discount }))
  expect(subTotal(journey, premium, plan, applied)).toBe(rest)
})
