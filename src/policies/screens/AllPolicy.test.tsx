/*
 * Tests the tabs and the list of policies: when a policy named by the route opens, when the list
 * is loaded again, and what a user without a list gets to read. The tests put lists straight into
 * the store with `updatePolicies` or answer requests by path, then look at the current route or at
 * the texts on the screen.
 */
import { act, screen } from '@testing-library/react'

import { answerRequests, tokenOf, type Reply } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { globalGoBack, globalNavigate, navigationRef } from '@/core/navigation'
import { endSession, holdTokens } from '@/core/session'
import { I18n } from '@/i18n'

import { updatePolicies } from '../state'
import AllPolicy from './AllPolicy'

const policy = { carrierPolicyNumber: 'P1', product: { productNameEn: 'Health' } }
/**
 * `all` holds the policy even where the active stage is empty, because the page draws its tabs
 * only if `all` has something in it.
 */
const lists = (activePolicy: object[]) => ({ all: [policy], active: { activePolicy }, pending: [] })
const shown = () => navigationRef.getCurrentRoute()?.name
const load = (data: ReturnType<typeof lists>) => act(async () => updatePolicies(data))

beforeEach(() => {
  I18n.setLanguage('en')
  answerRequests({})
  holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renewal' })
})
afterEach(() => endSession('clear'))

test('a new policy opens as soon as it is in the list, and once', async () => {
  updatePolicies(lists([]))
  renderScreen('AllPolicy', AllPolicy, { stage: 'active', policyNumber: 'P1' })
  expect(shown()).toBe('AllPolicy')
  await load(lists([policy]))
  expect(shown()).toBe('PolicyDetail')
  await act(async () => globalGoBack())
  // The copy makes a new list, so the effect that looks for the policy runs again, and the page
  // stays only because the number was forgotten.
  await load(lists([{ ...policy }]))
  expect(shown()).toBe('AllPolicy')
})

test('it opens over nobody who has gone on meanwhile', async () => {
  updatePolicies(lists([]))
  renderScreen('AllPolicy', AllPolicy, { stage: 'active', policyNumber: 'P1' })
  // Choosing a tab ends the wait, and coming back to the first tab doesn't start it again.
  await act(async () => screen.getByRole('tab', { name: I18n.pending }).click())
  await act(async () => screen.getByRole('tab', { name: I18n.active }).click())
  await load(lists([policy]))
  expect(shown()).toBe('AllPolicy')
})

test('the list is loaded again whenever somebody looks at it', async () => {
  updatePolicies(lists([]))
  const requests = answerRequests({ '/user/policies': { body: { data: lists([policy]) } } })
  // Counts anew at each call, as `requests` goes on filling.
  const loads = () => requests.filter(({ url }) => url.endsWith('/user/policies'))
  renderScreen('AllPolicy', AllPolicy, { stage: 'active' })
  expect(await screen.findByText('Health')).toBeTruthy()
  await act(async () => globalNavigate('AllPolicy', { stage: 'active' }))
  // One load came with the first showing, the second with navigating to the page that was already
  // there.
  expect(loads()).toHaveLength(2)
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')))
  expect(loads()).toHaveLength(3)
  await act(async () => screen.getByRole('button', { name: /Health/ }).click())
  await act(async () => globalGoBack())
  expect(loads()).toHaveLength(4)
})

test('a list that could not be had is asked for again whenever somebody looks at it', async () => {
  answerRequests({ '/user/policies': { status: 503 } })
  renderScreen('AllPolicy', AllPolicy)
  expect(await screen.findByText(I18n.notLoaded)).toBeTruthy()
  answerRequests({ '/user/policies': { body: { data: lists([policy]) } } })
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')))
  expect(await screen.findByText('Health')).toBeTruthy()
})

test('only an empty answer says that there is no policy', async () => {
  let answer: ((reply: Reply) => void) | undefined
  // Holds the reply back until the test calls `answer`, so that the page can be looked at in
  // between.
  answerRequests({
    '/user/policies': () =>
      new Promise<Reply>((resolve) => {
        answer = resolve
      }),
  })
  renderScreen('AllPolicy', AllPolicy)
  await settle()
  // The request is still open here, so the page must not claim that there is no policy.
  expect(screen.queryByText(I18n.youDontHaveAnyPolicyYet)).toBeNull()
  answer?.({ body: { data: { all: [] } } })
  expect(await screen.findByText(I18n.youDontHaveAnyPolicyYet)).toBeTruthy()
})
