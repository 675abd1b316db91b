/*
 * Tests what happens when a claim is begun while one for another member is open on the same
 * policy. The kept claim is of member 11 and the screen is opened for member 12, so the user has
 * to be asked. The requests sent show the outcome.
 */
import { act, screen } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { answerQuestion, openQuestions } from '@/core/questions'
import { endSession, holdTokens } from '@/core/session'
import { I18n } from '@/i18n'

import { keepCurrentClaim } from '../journey/state'
import ClaimType from './ClaimType'

beforeEach(() => {
  I18n.setLanguage('en')
  holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renewal' })
})
afterEach(() => act(() => endSession('clear')))

test.each([false, true])('the open claim of another member goes if its user agrees: %j', async (agrees) => {
  // Starting is refused with 400, which suffices here: only the bodies that were sent are
  // compared.
  const requests = answerRequests({ cancel: { body: { data: { success: true } } }, start: { status: 400 } })
  OfflineSettingService.setRemoteConfig({ claimTypeListJson: { _value: '[{"type":"maternity"}]' } })
  // Having a processId makes its type the chosen one, so the button can be pressed without a
  // choice.
  keepCurrentClaim({ policyId: 5, memberId: 11, type: 'maternity', processId: '5-1' })
  renderScreen('ClaimQuestionStep1InitiateScreen', ClaimType, { policyId: 5, memberInsuredId: 12 })
  act(() => screen.getByRole('button', { name: I18n.continue }).click())
  await settle()
  expect(openQuestions()).toEqual(['ChangeQuestionWarning'])
  act(() => answerQuestion('ChangeQuestionWarning', agrees))
  await settle()
  // Cancelling has to come before starting; a refusal sends nothing at all.
  expect(requests.map(({ body }) => body)).toEqual(
    agrees ? [{ processId: '5-1' }, { memberId: 12, policyId: 5, type: 'maternity' }] : [],
  )
})
