/*
 * Plays the signing of a claim up to the last wrong code, with the backend's answers laid down
 * beforehand. A claim is begun, the signature field is drawn in the claim's form, a code is sent
 * and a wrong one submitted. The claim must then be left for the main screen.
 */
import { act, fireEvent, screen } from '@testing-library/react'

import { answerRequests } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { press } from '@/components/testing/screens'
import { currentRouteName } from '@/core/navigation'
import { endSession } from '@/core/session'
import { getToast } from '@/core/toast'
import { Field, FormContext } from '@/forms'
import { I18n } from '@/i18n'

import '.'
import { beginClaim } from '../journey/service'
import { claimForm } from '../journey/state'
import { enterAsUser } from '../testing'

beforeEach(() => I18n.setLanguage('en'))
// The session is shared by the tests, so its end keeps one claim from leaking into the next.
afterEach(() => act(() => endSession('clear')))

test.each([
  ['is kept, which is said', '5-1', 'weWillSaveYourProgessAndYouCanContinueLater'],
  ['is over', '', undefined],
] as const)('after the last wrong code a claim is left; it %s', async (_, processId, told) => {
  enterAsUser()
  const id: string = 'claimantEsignMobileNumber'
  const fields = [{ id, value: '0912345678' }, { id: 'isEsigned' }]
  // No try remains after validate-otp. What validate then answers decides the case: process '5-1'
  // means the claim is kept, an empty one that it is over.
  answerRequests({
    start: {
      body: { data: { processId: '5-1', applicationStage: 'E_SIGN', currentStage: 'E_SIGN', fields } },
    },
    certify: { body: { data: { isSuccess: true, agreementId: 'A', remainingCounter: 3 } } },
    'validate-otp': { body: { data: { success: false, remainingCounter: 0 } } },
    validate: { body: { data: { claimable: true, processId } } },
  })
  await act(() => beginClaim({ memberId: 12, policyId: 5, type: 'maternity' }, []))
  renderScreen('ConfirmInformationClaimScreen', () => (
    <FormContext value={claimForm}>
      <Field id={id} />
    </FormContext>
  ))
  await press(I18n.sentOTP)
  fireEvent.change(screen.getByLabelText(I18n.enterOTP), { target: { value: '0000' } })
  await press(I18n.submit)
  expect(currentRouteName()).toBe('Main')
  // Without a text to expect, `told` is undefined, and so must the toast be.
  expect(getToast()?.text1).toBe(told && I18n[told])
})
