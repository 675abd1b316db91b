/** @jest-environment node */
import { openSandbox } from './testing.ts'

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

const deviceId = 'my-phone'
const newcomer = { mobileNumber: '+84933000111', deviceId }
const anh = { mobileNumber: '+84912345678', deviceId }

const sandbox = openSandbox()

/**
 * Sends a POST through the sandbox, with the token as a bearer header when one is given; other
 * methods go through `sandbox.call` directly.
 */
const call = (route: string, body: object, token?: string) => sandbox.call(`POST ${route}`, { body, token })
/**
 * Sets how far the clock runs ahead of real time, not a step to add: after `moveClock(11 *
 * MINUTE)`, `moveClock(0)` brings it back to the present.
 */
const moveClock = (ahead: number) => call('/sandbox/clock', { ahead })
/**
 * The codes lie in the bare content, not under `data`, keyed by the phone number or email address
 * they went to.
 */
const codeFor = async (address: string) => (await sandbox.call('GET /sandbox/codes')).content[address]
/**
 * Must differ from the real code, or a "wrong" try could pass by chance: '000000' gives '111111',
 * anything else gives '000000'.
 */
const wrong = (code: string) => (code === '000000' ? '111111' : '000000')

/**
 * `more` carries extras such as `journeyType`. The answer to the request is not checked here, so a
 * refusal shows only in what the caller does with the code.
 */
async function requestCode(person: { mobileNumber: string }, more = {}) {
  await call('/auth/generate-otp', { ...person, ...more })
  return codeFor(person.mobileNumber)
}

/**
 * Returns the bare `data`, so callers can check `mpinMatched` or take the tokens; pass another
 * person or device to override the default.
 */
async function signIn(person = anh) {
  return (await call('/auth/validate-mpin-phone', { ...person, mpin: '123456' })).data
}

describe('registration', () => {
  test('leads from a phone number over a code to an account with an mPIN', async () => {
    const asked = await call('/auth/generate-otp', newcomer)
    expect(asked.data).toEqual({ success: true, isMpinSet: false })

    const otpCode = await codeFor(newcomer.mobileNumber)
    const { data } = await call('/auth/validate-otp', { ...newcomer, otpCode })
    expect(data).toMatchObject({ success: true, isMpinSet: false })

    const person = { name: 'Lý An', gender: 'Male', mpin: '246810', email: null }
    // The token from the checked code already authorizes this step, before any mPIN exists, and
    // the same token then reads the profile.
    expect((await call('/auth/set-mpin', person, data.accessToken)).status).toBe(200)
    const profile = await sandbox.call('GET /user/profile', { token: data.accessToken })
    expect(profile.data.userProfile).toMatchObject({ name: 'Lý An', mobileNumber: newcomer.mobileNumber })

    // The same number now counts as having an account. The clock has not moved, but the first code
    // is used by now, unlike in the test of the one-minute wait.
    expect((await call('/auth/generate-otp', newcomer)).data).toMatchObject({
      isMpinSet: true,
      mpinCounter: 0,
    })
  })

  test('asks for the national ID when the number stands on a policy', async () => {
    const person = { mobileNumber: '+84909123123', deviceId }
    const otpCode = await requestCode(person)
    // A correct code is not enough here. The refusal leaves the code usable, since the same one
    // goes along with the national ID below.
    const refused = await call('/auth/validate-otp', { ...person, otpCode })
    expect(refused).toMatchObject({ status: 409, reason: 'PHONE_EXISTED(409007)' })

    // The refusal itself names the policy to check the ID against, so this step can't be skipped.
    const { policyId } = refused.content.error.errors[0].data
    const check = (nationalId: string) =>
      call('/auth/validate-nid', { ...person, otpCode, policyId, nationalId })
    // One wrong ID leaves 4 attempts, so five are granted in all, and the next try may still
    // succeed with the same code.
    expect((await check('111111111')).content.error.errors[0]).toEqual({
      reason: 'NATIONAL_ID_NOT_EXISTED(400023)',
      data: { remainingNumberOfAttemps: 4 },
    })
    // The right ID answers a token as a code normally does, and the account it opens already shows
    // the policy. The array must match in length too, so exactly one is expected.
    const { accessToken: token } = (await check('079085001234')).data
    const { active } = (await sandbox.call('GET /user/policies', { token })).data
    expect(active.activePolicy).toMatchObject([{ carrierProductId: '10014' }])
  })

  test('keeps what somebody tells to their own account, and leaves nothing behind at a reset', async () => {
    // Goes through a whole registration and answers what the profile then says; `told` adds to or
    // replaces what is sent with the mPIN.
    async function register(person: typeof newcomer, told = {}) {
      const otpCode = await requestCode(person)
      const { accessToken: token } = (await call('/auth/validate-otp', { ...person, otpCode })).data
      const { status } = await call(
        '/auth/set-mpin',
        { name: 'Lý An', gender: 'Male', mpin: '246810', ...told },
        token,
      )
      const { userProfile } = (await sandbox.call('GET /user/profile', { token })).data
      return { status, nationalId: userProfile.customerModel.nationalId }
    }
    const own = { nationalId: '079085001234' }
    expect(await register(newcomer, own)).toEqual({ status: 200, ...own })
    // A second account on the same device tells no ID, so finding the first person's here would
    // mean that accounts share an object.
    const other = { mobileNumber: '+84933000222', deviceId }
    expect(await register(other)).toEqual({ status: 200, nationalId: '' })
    // Clears accounts as well as codes: the same number then registers afresh, without waiting a
    // minute, and with the ID that the first person had given.
    await call('/sandbox/reset', {})
    expect(await register(other, own)).toEqual({ status: 200, ...own })
  })

  test('takes a verified address however it is typed', async () => {
    const otpCode = await requestCode(newcomer)
    const { accessToken: token } = (await call('/auth/validate-otp', { ...newcomer, otpCode })).data
    const email = 'Minh@Example.com'
    await call('/email/verify-email', { email }, token)
    // The code is looked up under the lower-case address although the request keeps the typed one,
    // so both forms have to lead to the same entry.
    await call('/email/verify-code', { email, code: await codeFor('minh@example.com') }, token)
    // Sends the typed form once more; it must still be recognized as the address just verified,
    // and be stored in lower case.
    await call('/auth/set-mpin', { name: 'Lý An', gender: 'Male', mpin: '246810', email }, token)
    const { userProfile } = (await sandbox.call('GET /user/profile', { token })).data
    expect(userProfile).toMatchObject({ email: 'minh@example.com', emailVerified: true })
  })
})

describe('one-time codes', () => {
  test('count once, and only a while', async () => {
    const otpCode = await requestCode(newcomer)
    await moveClock(11 * MINUTE)
    const check = () => call('/auth/validate-otp', { ...newcomer, otpCode })
    expect((await check()).reason).toBe('INVALID_OTP_ERROR(400004)')
    // Back in the present the same code passes. Its age is judged at each check, and a refusal for
    // age does not use it up.
    await moveClock(0)
    expect((await check()).status).toBe(200)
    // Now the code is spent, and the reason is the same as for one that is too old.
    expect((await check()).reason).toBe('INVALID_OTP_ERROR(400004)')
  })

  test('are not sent again within a minute', async () => {
    const otpCode = await requestCode(newcomer)
    expect((await call('/auth/generate-otp', newcomer)).status).toBe(429)
    // Exactly one minute is enough, as the real time that the test takes comes on top.
    await moveClock(MINUTE)
    expect((await call('/auth/generate-otp', newcomer)).status).toBe(200)
    expect(await codeFor(newcomer.mobileNumber)).not.toBe(otpCode)
  })

  test('lock for two minutes after five wrong ones', async () => {
    const otpCode = await requestCode(newcomer)
    const check = (code: string) => call('/auth/validate-otp', { ...newcomer, otpCode: code })
    for (let count = 0; count < 5; count++) await check(wrong(otpCode))
    // The sixth try has the right code and is still refused, so the lock comes before the
    // comparison.
    expect((await check(otpCode)).reason).toBe('EXCEED_CODE_VERIFICATION_TRIES_LIMIT(400027)')
    await moveClock(2 * MINUTE)
    // The code outlives its lock: after two minutes it is accepted without a new one being sent.
    expect((await check(otpCode)).status).toBe(200)
  })
})

describe('the mPIN', () => {
  test('locks after five wrong entries until it is recovered', async () => {
    const enter = async (mpin: string) => (await call('/auth/validate-mpin-phone', { ...anh, mpin })).data
    // The answer counts the wrong entries so far, 1 to 5. `toEqual` also makes sure that it holds
    // no token.
    for (let mpinCounter = 1; mpinCounter <= 5; mpinCounter++) {
      expect(await enter('999999')).toEqual({ mpinMatched: false, mpinCounter })
    }
    // Even the right mPIN fails now, and the counter stays at 5 instead of growing or starting
    // over.
    expect(await enter('123456')).toEqual({ mpinMatched: false, mpinCounter: 5 })

    const journeyType = 'resetMpin'
    // The journey is named both when asking for the code and when checking it; the token from that
    // check then allows setting a new mPIN without the old one.
    const otpCode = await requestCode(anh, { journeyType })
    const { data } = await call('/auth/validate-otp', { ...anh, otpCode, journeyType })
    await call('/auth/recover-mpin', { mpin: '135790' }, data.accessToken)
    expect(await enter('135790')).toMatchObject({ mpinMatched: true, mpinCounter: 0 })
  })

  test('lets people in from several devices, but not who is bound to one', async () => {
    await signIn()
    expect(await signIn({ ...anh, deviceId: 'my-tablet' })).toMatchObject({ mpinMatched: true })

    // This number belongs to another device. Both ways in must refuse it, even with the mPIN sent
    // along, or a code would get around the binding.
    const bound = { mobileNumber: '+84388990011', deviceId, mpin: '123456' }
    for (const route of ['/auth/generate-otp', '/auth/validate-mpin-phone']) {
      expect((await call(route, bound)).reason).toBe('ENTITY_EXISTED(409000)')
    }
  })
})

describe('a social account', () => {
  /** What the provider's page hands to the app when its button for this person is pressed. */
  async function choose(person: RegExp) {
    const { content } = await sandbox.call('GET /providers/google')
    // Each button holds a person as JSON in its `value`, with the quotes escaped for HTML, so
    // `{&quot;name&quot;:…}` must be turned back before it is parsed.
    const answers = [...content.matchAll(/<button value="([^"]+)"/g)].map(([, value]) =>
      JSON.parse(value.replaceAll('&quot;', '"')),
    )
    return answers.find(({ name }) => person.test(name)).credential
  }
  const socialLogin = (accessToken: string) =>
    call('/auth/social-login', { accessToken, providerType: 'google', deviceId })

  test('signs in who has it, and registers who is new', async () => {
    expect((await socialLogin(await choose(/Thu Hà/))).data).toMatchObject({ success: true })

    // Kept for both logins: the same credential is unknown at first and signs in once the
    // registration is done.
    const credential = await choose(/Khánh Linh/)
    const { data } = await socialLogin(credential)
    expect(data).toEqual({ success: false, providerKey: expect.any(String) })

    // The provider key ties the phone number being checked to the social account that was just
    // chosen; without it the two would have nothing in common.
    const social = { journeyType: 'socialRegister', providerKey: data.providerKey, providerType: 'google' }
    const otpCode = await requestCode(newcomer, { journeyType: 'socialRegister' })
    const registered = await call('/auth/validate-otp', { ...newcomer, ...social, otpCode })
    const person = { name: 'Bùi Khánh Linh', gender: 'Female', mpin: '246810' }
    await call('/auth/set-mpin', person, registered.data.accessToken)
    expect((await socialLogin(credential)).data).toMatchObject({ success: true })
  })

  test('can not take a number that has an account', async () => {
    // Refused before any code is sent, whereas without this journey a number with an account is
    // simply answered.
    const asked = await call('/auth/generate-otp', { ...anh, journeyType: 'socialRegister' })
    expect(asked).toMatchObject({ status: 409, reason: 'USER_EXISTED(409001)' })
  })
})

test('an account is deleted with a code, and leaves nothing to whoever comes next', async () => {
  const han = { mobileNumber: '+84399001122', deviceId }
  const { accessToken: token } = await signIn(han)
  // Only asks for the deletion: a code goes to the account's own number, which the token tells,
  // not the body.
  const asked = await sandbox.call('DELETE /user/delete-account', {
    token,
    body: { deviceId, language: 'en' },
  })
  expect(asked.data).toEqual({ isDeleteAvailable: true })

  const otpCode = await codeFor(han.mobileNumber)
  // Checking the code under this journey is what deletes the account, and it ends the token at
  // once, though its day is not over.
  await call('/auth/validate-otp', { ...han, otpCode, journeyType: 'deleteAccount' })
  expect((await sandbox.call('GET /user/profile', { token })).status).toBe(401)

  // The inner `await` finishes first, so a new code exists before it is checked. The number then
  // registers like any other and must find no policies.
  const registered = await call('/auth/validate-otp', { ...han, otpCode: await requestCode(han) })
  const { data } = await sandbox.call('GET /user/policies', { token: registered.data.accessToken })
  expect(data.all).toEqual([])
})

describe('tokens', () => {
  const readProfile = (token: string) => sandbox.call('GET /user/profile', { token })

  test('name the user and expire', async () => {
    const { accessToken } = await signIn()
    // The middle part of the token is its claims in base64url; they are only read here, without
    // checking the signature.
    const claims = JSON.parse(Buffer.from(accessToken.split('.')[1], 'base64url').toString())
    // Token times are in seconds and `DAY` is in milliseconds, so the life of a token is 86,400.
    expect(claims).toMatchObject({ username: 'user_1001', exp: claims.iat + DAY / 1000 })
    expect((await readProfile(accessToken)).status).toBe(200)
    await moveClock(DAY)
    expect((await readProfile(accessToken)).reason).toBe('AUTHENTICATION_ERROR(401001)')
  })

  test('are renewed once by each refresh token', async () => {
    const { refreshToken } = await signIn()
    // The access token has expired by now, but the refresh token has not.
    await moveClock(DAY)
    const refresh = () => call('/auth/refresh-token', { authId: '1001', refreshToken })
    const { data } = await refresh()
    expect((await readProfile(data.accessToken)).status).toBe(200)
    // The first use spent the refresh token; another renewal needs the one that came with the new
    // tokens.
    expect(await refresh()).toMatchObject({ status: 400, reason: 'TOKEN_IS_NOT_VALID(400005)' })
  })

  test('are refused when changed, or made for something else', async () => {
    const { accessToken } = await signIn()
    const { userApp } = (await sandbox.call('GET /workflow/common-all')).data
    // Three ways to be wrong: a signature with its last two characters replaced, a token issued
    // for another purpose, and text that is no token at all.
    for (const token of [`${accessToken.slice(0, -2)}xx`, userApp, 'nonsense']) {
      expect((await readProfile(token)).status).toBe(401)
    }
  })
})
