/*
 * Tests that the card named by the route opens once only, and that the page speaks of having no
 * cards only after a load that succeeded. Whether a card is open is read from the question
 * `DetailWalletModal`, through which the page opens it.
 */
import { act, screen } from '@testing-library/react'

import { answerRequests, tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { closeQuestions, getQuestions } from '@/core/questions'
import { endSession, holdTokens } from '@/core/session'
import { I18n } from '@/i18n'

import { writePolicies } from '../state'
import HomeWallet from './HomeWallet'

const policyOf = (number: string, name: string) => ({
  carrierPolicyNumber: number,
  insuredMembers: [{ id: 1, memberRole: 'INSURED', name }],
})
const [first, second] = [policyOf('P1', 'Anh'), policyOf('P2', 'Nam')]
/**
 * Gives the input only while the question has its `answer`; otherwise the modal counts as closed.
 */
const opened = () => {
  const question = getQuestions().DetailWalletModal
  return question?.answer ? (question.input as { cards: { policy: object }[]; index: number }) : undefined
}

beforeEach(() => {
  I18n.setLanguage('en')
  holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renewal' })
})
afterEach(() => {
  closeQuestions()
  endSession('clear')
})

test('the card of a policy opens once, whatever is loaded afterwards', async () => {
  writePolicies({ policyCards: [first, second] })
  // The reversed order gives the page a new array of cards, so the effect that opened the card
  // runs again.
  answerRequests({ '/user/card-policies': { body: { data: [second, first] } } })
  renderScreen('HomeWallet', HomeWallet, { productId: 'P2' })
  expect(opened()?.cards[opened()?.index ?? -1]?.policy).toBe(second)
  closeQuestions()
  await settle()
  expect(opened()).toBeUndefined()
})

test('nobody reads that they have no card before it is known', async () => {
  // Read at each request. The body is empty both times, so the status alone makes the difference.
  let status = 500
  answerRequests({ '/user/card-policies': () => ({ status, body: { data: [] } }) })
  renderScreen('HomeWallet', HomeWallet)
  await settle()
  expect(screen.queryByText(I18n.titleEmptyCard)).toBeNull()
  status = 200
  await act(async () => screen.getByRole('button', { name: I18n.tryAgain }).click())
  await settle()
  expect(screen.getByText(I18n.titleEmptyCard)).toBeTruthy()
})
