/*
 * Runs the e-mail proof inside a small form, against scripted backend replies. Each test installs
 * its replies before the form opens, types an address, asks for a code, and then reads the alert
 * and a line of output that mirrors what the component told the form. The waits are stored on the
 * phone by address, so they are cleared between tests.
 */
import { screen } from '@testing-library/react'
import { useState } from 'react'

import { renderInApp } from '@/components/testing/renderInApp'
import { I18n } from '@/i18n'
import { asyncStorage } from '@/platform/storage'

import { fakeBackend, refusal } from '@/backend/testingReplies'
import { press, settle, type } from '@/components/testing/screens'
import { EmailVerification } from './EmailVerification'

const SEND = '/email/verify-email'
const CHECK = '/email/verify-code'
const CODE = 'Enter Verification Code'
const accepted = { data: { success: true } }

/**
 * Prints the address and whether the form may go on. With no address the text starts with a space,
 * as in " waits". `canGoNext` starts false, so "goes on" proves that the component reported it.
 */
function Form({ initial }: { initial: string }) {
  const [email, setEmail] = useState(initial)
  const [canGoNext, setCanGoNext] = useState(false)
  return (
    <>
      <EmailVerification email={email} setEmail={setEmail} newToken="fresh" setCanGoNext={setCanGoNext} />
      <output>{`${email} ${canGoNext ? 'goes on' : 'waits'}`}</output>
    </>
  )
}

async function open(initial = '') {
  I18n.setLanguage('en')
  renderInApp(<Form initial={initial} />)
  await settle()
}

const outcome = () => document.querySelector('output')?.textContent
const alert = () => screen.queryByRole('alert')?.textContent

// The keys are the two prefixes in `emailProof` plus the address as typed, capital included. A
// wait left over would run on into the next test.
afterEach(async () => {
  await asyncStorage.removeItem('verifyEmailLinh@example.com')
  await asyncStorage.removeItem('disabelVerifyEmailLinh@example.com')
})

async function askForCode() {
  await open()
  await type('Email', 'Linh@example.com')
  // The typed address holds the form back but isn't handed over before its proof, so the address
  // part is still empty.
  expect(outcome()).toBe(' waits')
  await press('Verify')
}

test('an address counts once its code is accepted, and can be dropped again', async () => {
  const sent = fakeBackend({ [SEND]: accepted, [CHECK]: accepted })
  await askForCode()
  await type(CODE, '123456')
  await press('Submit')
  const headers = { Authorization: 'Bearer fresh' }
  const address = { email: 'linh@example.com', newToken: 'fresh' }
  expect(sent).toMatchObject([
    { path: SEND, headers, body: address },
    {
      path: CHECK,
      headers,
      body: { ...address, code: '123456', journeyType: 'KYC', proposalId: 'proposalId' },
    },
  ])
  // The request carries the address in lower case, while the form gets it as it was typed.
  expect(outcome()).toBe('Linh@example.com goes on')
  await press('Use another email')
  expect(outcome()).toBe(' goes on')
})

test('the fifth refused code closes the entry; a fault on the way counts for nothing', async () => {
  fakeBackend({ [SEND]: accepted, [CHECK]: [refusal(500), 'unreachable', refusal(400)] })
  await askForCode()
  async function submit() {
    await type(CODE, '000000')
    await press('Submit')
  }
  // The 500 and the lost answer use up no try, so the first 400 below still leaves 5 - 1 = 4.
  await submit()
  await submit()
  expect(alert()).toBeUndefined()
  for (const left of [4, 3, 2, 1]) {
    await submit()
    expect(alert()).toBe(`Wrong Verify Code, you have 0${left} attempts remain.`)
  }
  await submit()
  expect(alert()).toContain('You have exceeded')
  expect(screen.getByLabelText<HTMLInputElement>(CODE).readOnly).toBe(true)
  expect(screen.getByRole('button', { name: '02:00' })).toBeTruthy()

  // This way out stays open while the entry is closed. It empties the address, and an empty one
  // doesn't hold the form back.
  await press('I’ll do it later')
  expect(outcome()).toBe(' goes on')
})

test('during the pause after too many wrong codes even the right one is not called wrong', async () => {
  // The reason in the refusal sets the count to five at once, so a single code closes the entry
  // for 120 seconds.
  fakeBackend({ [SEND]: refusal(429), [CHECK]: refusal(400, 'EXCEED_CODE_VERIFICATION_TRIES_LIMIT(400027)') })
  await askForCode()
  await type(CODE, '123456')
  await press('Submit')
  expect(alert()).toContain('You have exceeded')
  expect(screen.getByRole('button', { name: '02:00' })).toBeTruthy()
})

test('a code that was asked for too often is on its way; other refusals change nothing', async () => {
  // The 400 keeps the address step; the 429 opens the code entry as if a code had just been sent.
  fakeBackend({ [SEND]: [refusal(400), refusal(429)] })
  await askForCode()
  expect(screen.queryByLabelText(CODE)).toBeNull()
  await press('Verify')
  expect(screen.getByLabelText(CODE)).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Resend Verification Code (120s)' })).toBeTruthy()
})

test('the address of a social account is verified already', async () => {
  await open('linh@example.com')
  expect(outcome()).toBe('linh@example.com goes on')
  expect(screen.queryByRole('button', { name: 'Verify' })).toBeNull()
})
