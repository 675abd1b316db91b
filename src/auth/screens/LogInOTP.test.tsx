/*
 * Checks what follows a one-time code in its two flows, registration and recovery of the mPIN. The
 * code is typed into the real screen, a faked backend replies, and the tests look at the next
 * screen with its params or at the message beside the code. A line is drawn throughout between a
 * code that was wrong, which is emptied and told, and a failure on the way, which leaves the code
 * standing. The last test moves the clock by hand to reach the end of the wait for another code.
 */
import { act, screen } from '@testing-library/react'

import { tokenOf } from '@/backend/testing'
import { navigationRef, resetNavigationToScreen } from '@/core/navigation'
import { endSession } from '@/core/session'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'

import { AuthenticationService } from '../service'
import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, settle, shownScreen, type } from '@/components/testing/screens'
import LogInOTP from './LogInOTP'

const VALIDATE = '/auth/validate-otp'
const phoneNumber = '0912345678'
const tokens = { accessToken: 'access', refreshToken: 'refresh' }
/**
 * The social account as the previous screen hands it over; its key and type go to the backend,
 * while userInfor travels on to the next screen.
 */
const account = { providerKey: 'key', providerType: 'google', userInfor: { name: 'Linh', isMale: true } }

beforeEach(() => {
  I18n.setLanguage('en')
  endSession('clear')
  hideToast()
})

/**
 * Opens the registration flow unless a test passes another type.
 */
const open = (params: object = {}) =>
  openScreen('LogInOTP', LogInOTP, { phoneNumber, type: 'Register', ...params })

/**
 * A function, because the value has to be read anew after each entry.
 */
const code = () => screen.getByLabelText<HTMLInputElement>('OTP code').value

test('a newcomer goes on to the details, with the social account they came with', async () => {
  const sent = fakeBackend({ [VALIDATE]: { data: { success: true, ...tokens } } })
  await open(account)
  // The space is dropped before sending, so the body below holds 123456.
  await type('OTP code', '123 456')
  expect(sent[0]?.body).toMatchObject({
    mobileNumber: '+84912345678',
    otpCode: '123456',
    journeyType: 'socialRegister',
    providerKey: 'key',
    providerType: 'google',
  })
  const { userInfor } = account
  // The tokens have to reach the next screen through its params.
  expect(shownScreen()).toMatchObject({ name: 'BasicInfo', params: { phoneNumber, userInfor, ...tokens } })
})

test('whoever is verified already goes on to the mPIN', async () => {
  const userData = { name: 'Minh Anh', gender: 'Female', isKycCompleted: true, leadType: 'OFFLINE' }
  // This reply and the one in the next test both say that no mPIN is set; what userData holds
  // decides between the mPIN and the details.
  fakeBackend({ [VALIDATE]: { data: { success: true, isMpinSet: false, userData, ...tokens } } })
  await open()
  await type('OTP code', '123456')
  // Takes the flag out of what is expected, so only the personal details are looked for in the
  // params.
  const { isKycCompleted: _, ...known } = userData
  expect(shownScreen()).toMatchObject({
    name: 'CreatePassword',
    params: { phoneNumber, ...known, ...tokens },
  })
})

test('a newcomer of whom nothing is known tells it all', async () => {
  // With null for userData the screen must not read details from it, and the user starts at the
  // form.
  fakeBackend({ [VALIDATE]: { data: { success: true, isMpinSet: false, userData: null, ...tokens } } })
  await open()
  await type('OTP code', '123456')
  expect(shownScreen()).toMatchObject({ name: 'BasicInfo', params: { phoneNumber, ...tokens } })
})

test('whoever recovers the mPIN from within the account goes back there', async () => {
  await open({ type: 'RecoverPassword' })
  const params = { phoneNumber, type: 'RecoverPassword' } as const
  // The first opening mounts the screen; this puts AccountSetting beneath it, so that there is a
  // page to go back to.
  await act(async () => resetNavigationToScreen([{ name: 'AccountSetting' }, { name: 'LogInOTP', params }]))
  AuthenticationService.setAuthInfo(tokenOf('7'), 'renewal')
  // Has to come before the press: the Back button asks for the session at that moment, and without
  // a signed-in one it would lead to LogIn.
  AuthenticationService.updateIsAuthenticated({ isAuthenticated: true })
  await press('Back')
  expect(shownScreen().name).toBe('AccountSetting')
})

test('a number that stands on a policy has to be proved by the national ID', async () => {
  const policy = { policyId: 'P1', productId: '10001', register: 'Minh Anh' }
  // The third argument is the data carried by the refusal. Its fields are expected among the
  // params, next to the social account and the code, which is needed once more there.
  fakeBackend({ [VALIDATE]: refusal(409, 'PHONE_EXISTED(409007)', policy) })
  await open(account)
  await type('OTP code', '123456')
  expect(shownScreen()).toMatchObject({
    name: 'VerifyOneNidOnePhoneScreen',
    params: { mobileNumber: '+84912345678', otp: '123456', ...policy, ...account },
  })
})

test('a wrong code is emptied, and the next whole one is sent at once', async () => {
  // The first request gets the refusal and the second the success. Two requests for two entries
  // show that six digits are sent without a button, after a wrong code as well.
  const sent = fakeBackend({ [VALIDATE]: [refusal(400), { data: { success: true, ...tokens } }] })
  await open()
  await type('OTP code', '111111')
  expect(screen.getByRole('alert').textContent).toBe('Wrong OTP, please try again')
  expect(code()).toBe('')
  await type('OTP code', '123456')
  expect(sent).toHaveLength(2)
  expect(shownScreen().name).toBe('BasicInfo')
})

test('after too many wrong codes no other is called wrong', async () => {
  // The status is 400, the same as for a wrong code, so only the reason in the body can bring up
  // this other message.
  fakeBackend({ [VALIDATE]: refusal(400, 'EXCEED_CODE_VERIFICATION_TRIES_LIMIT(400027)') })
  await open()
  await type('OTP code', '123456')
  expect(screen.getByRole('alert').textContent).toContain('exceeded the maximum number')
})

test.each([
  ['Register', refusal(500)],
  ['Register', 'unreachable' as const],
  ['RecoverPassword', refusal(500)],
  ['RecoverPassword', 'unreachable' as const],
  // Without a token nothing could follow.
  ['Register', { data: { success: true } }],
  ['RecoverPassword', { data: { success: true, accessToken: null } }],
])('%s: a fault on the way says nothing about the code', async (flow, reply) => {
  fakeBackend({ [VALIDATE]: reply })
  await open({ type: flow })
  await type('OTP code', '123456')
  // No alert, and the digits stay: the user can't be told that the code is wrong when nobody has
  // judged it.
  expect(screen.queryByRole('alert')).toBeNull()
  expect(code()).toBe('123456')
})

test('a recovery goes on to a new mPIN', async () => {
  // In a recovery a 404 counts as a wrong code. The success has an access token only, which is
  // enough to go on, as a new mPIN is set with that one.
  const sent = fakeBackend({ [VALIDATE]: [refusal(404), { data: { success: true, accessToken: 'access' } }] })
  await open({ type: 'RecoverPassword' })
  await type('OTP code', '111111')
  expect(screen.getByRole('alert').textContent).toBe('Wrong OTP, please try again')
  await type('OTP code', '123456')
  expect(sent[1]?.body).toMatchObject({ journeyType: 'resetMpin' })
  const params = { accessToken: 'access', type: 'RecoverPassword' }
  expect(shownScreen()).toEqual({ name: 'CreatePassword', params })
  // The code counts no more, so its screen isn't there to return to.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1)
})

test('a code can be sent again after 90 seconds; a refusal is not called sent', async () => {
  const sent = fakeBackend({ '/auth/generate-otp': refusal(400) })
  const start = Date.now()
  // Holds the time still, so that the countdown reads exactly 90 however long the steps take.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start)
  await open()
  expect(screen.getByText('OTP has been re-sent to your phone number')).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Re-send OTP (90)' }).getAttribute('aria-disabled')).toBe('true')

  // The wait is measured by the clock, not by counted ticks: moving it 90,000 ms ahead ends the
  // wait, once settle has given the screen a little real time to notice.
  clock.mockReturnValue(start + 90_000)
  await settle(1050)
  await press('Re-send OTP')
  expect(sent).toHaveLength(1)
  expect(getToast()?.text1).toBe('Bad Request')
  expect(screen.getByText('Didn’t receive the OTP?')).toBeTruthy()
  // A refused request starts the wait afresh as well. The clock still stands at the moment of the
  // press, hence the full 90.
  expect(screen.getByRole('button', { name: 'Re-send OTP (90)' })).toBeTruthy()
  clock.mockRestore()
})
