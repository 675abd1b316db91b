/*
 * Plays the contact form from typing to the answer, against a fake backend. One helper fills in a
 * valid form, and each test then sends it or spoils a field first. Success must lead to the
 * thank-you page. A failure must keep the form and show a toast, and invalid input must send
 * nothing.
 */
import { screen } from '@testing-library/react'

import { tokenOf } from '@/backend/testing'
import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, shownScreen, type } from '@/components/testing/screens'
import { holdTokens } from '@/core/session'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'

import ContactHotLineEmployeeScreen from './screens/LeaveContact'

const PATH = '/contact/employee-care/submit'
type Reply = Parameters<typeof fakeBackend>[0][string]

/**
 * Leaves the form filled in but not sent. It returns a function instead of the body, because the
 * request exists only after Submit is pressed; until then the function gives undefined.
 */
async function fillIn(reply: Reply = { data: { success: true } }) {
  // The toast lives outside the screen, so one left by an earlier test would satisfy the check for
  // a failure message.
  hideToast()
  I18n.setLanguage('en')
  holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renewal' })
  const sent = fakeBackend({ [PATH]: reply })
  await openScreen('ContactHotLineScreen', ContactHotLineEmployeeScreen)
  await type('Company Name', 'Cà phê 24')
  await type('Contact Person Name', 'Trần Lan')
  await type('Contact phone number', '0912345678')
  await type('Number of Employee', '1200')
  return () => sent.find(({ path }) => path === PATH)?.body
}

test('a company leaves its contact', async () => {
  const sentLead = await fillIn()
  await press('Submit')
  // The phone number has changed its leading 0 for +84, and the count goes as a number. The
  // benefit, left unchosen, is not sent, while the empty description is.
  expect(sentLead()).toEqual({
    companyName: 'Cà phê 24',
    contactPerson: 'Trần Lan',
    contactPhone: '+84912345678',
    employeeNumber: 1200,
    description: '',
  })
  expect(shownScreen().name).toBe('SubmitFormCompanySuccess')
})

// The second row is a request that went through but doesn't confirm success, which counts as a
// failure too.
test.each<[string, Reply]>([
  ['refused', refusal(409)],
  ['answered without success', { data: {} }],
  ['lost on its way', 'unreachable'],
])('a contact that is %s stays filled in, and the user is told', async (_, reply) => {
  await fillIn(reply)
  await press('Submit')
  expect(shownScreen().name).toBe('ContactHotLineScreen')
  expect(screen.getByLabelText('Company Name')).toHaveProperty('value', 'Cà phê 24')
  expect(getToast()).toBeDefined()
})

// Each row spoils one field of a form that is otherwise complete, so that field alone must hold
// back the sending. 50001 is one above the limit.
test.each([
  ['Contact Person Name', 'Lan'],
  ['Contact phone number', '12345'],
  ['Number of Employee', '50001'],
  ['Number of Employee', ''],
])('with %s "%s" nothing can be sent', async (label, text) => {
  const sentLead = await fillIn()
  await type(label, text)
  await press('Submit')
  expect(sentLead()).toBeUndefined()
})
