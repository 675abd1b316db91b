/*
 * Checks that a failed lookup of a supervisor shows a general error and leaves the same code free
 * for another attempt.
 */
import { screen } from '@testing-library/react'

import { answerRequests, type Reply } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { press, type } from '@/components/testing/screens'
import { I18n } from '@/i18n'

import { keepJourney } from '../journey/state'
import { journeyOf } from '../testing'
import InputSupervisorCode from './InputSupervisorCode'

test('a supervisor whom nobody could look up is told from a wrong one, and looked up again', async () => {
  // The stub is a function that reads this variable at each request, so assigning it anew changes
  // the next reply.
  let answer: Reply = { status: 503 }
  answerRequests({ 'supervisor-check': () => answer })
  keepJourney({ ...journeyOf('30005'), fields: [] })
  renderInApp(<InputSupervisorCode visible input={undefined} onAnswer={() => {}} onClose={() => {}} />)
  await type(I18n.agentsSupervisorCode, 'QC2001')
  await press(I18n.apply)
  expect(screen.getByText(I18n.sorrySomethingWrong)).toBeTruthy()
  answer = { body: { data: { supCode: 'QC2001', supName: 'Thảo' } } }
  // The code hasn't been typed again: this works only because a failed lookup isn't remembered as
  // tried.
  await press(I18n.apply)
  expect(screen.getByText('Thảo')).toBeTruthy()
})
