import { en } from '@/i18n/en'
import { vi } from '@/i18n/vi'

import { startSandbox } from '../sandbox/server'
import { startApp } from './app'
import { phone } from './phone'

// The first start loads the whole app.
jest.setTimeout(300_000)

let sandbox: Awaited<ReturnType<typeof startSandbox>>
beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  sandbox = await startSandbox({ port: 0, host: '127.0.0.1' })
  phone.sandbox = `http://127.0.0.1:${sandbox.port}`
})
afterAll(() => sandbox.close())

test('a new user registers with the code from a message, and turns face or finger on', async () => {
  const app = await startApp()
  await app.press(vi.skip)
  await app.press(new RegExp(`^${vi.langs}`))
  await app.press('EN', 'menuitem')
  await app.fill(en.phoneNumber, '0866123123')
  await app.press(/.*/, 'checkbox')
  await app.press(en.continue)

  await app.sees(en.otpCodeTitle)
  const code = await phone.codeFor('+84866123123')
  if (phone.isIOS) await app.fill(en.otpCodeTitle, code)
  else await app.meanwhile(() => phone.receiveMessage(`${code} is your code`))
  await app.fill(en.fullName.trim(), 'nguyễn văn an')
  await app.fill(en.email, 'an@example.com')
  await app.press(en.verify)
  await app.fill(en.enterVerificationCode, await phone.codeFor('an@example.com'))
  await app.press(en.submit)
  await app.press(en.continue)

  await app.fill(en.createPassword, '246810')
  await app.fill(en.confirmPassword, '246810')
  await app.press(en.confirm)
  await app.sees(en.great)
  expect(phone.looks).toBe(1)
  await app.close()
})

test('a message leads past face or finger into the kept session, which an absence locks', async () => {
  phone.startedBy = { id: '1', nt: 'Your policy is ready', link: 'tavaro24://app/main/noti' }
  const app = await startApp()
  await app.sees(/^Welcome back/)
  await app.misses(/^Welcome back/)
  expect(phone.looks).toBe(2)
  await app.sees('Your policy is ready')
  expect(phone.opened).toEqual([phone.startedBy.link])
  await app.meanwhile(() => phone.tapCampaign({ id: '2', nt: 'Happy New Year' }))
  await app.sees('Happy New Year')

  await app.press(en.homeMenu, 'tab')
  await app.press('Family')
  await app.press(/^Family Care/)
  await app.press(en.okIGetIt)
  await app.sees('Platinum Plan')

  await app.meanwhile(() => phone.returnAfter(16))
  await app.press(en.loginWithAnotherAccount)
  await app.sees(en.phoneNumber)
  await app.close()
})

test('a wallet leads back to the policy that was paid there', async () => {
  phone.startedBy = undefined
  const app = await startApp()
  await app.fill(en.phoneNumber, '0377889900')
  await app.press(/.*/, 'checkbox')
  await app.press(en.continue)
  await app.fill(en.signIn, '123456')
  await app.press(/80%/)
  await app.press('MoMo')
  await app.sees(en.paymentIsProcessingInMomo)

  const wayBack = new URL(phone.opened.at(-1) ?? '').searchParams.get('return') ?? ''
  await phone.payBill(new URL(wayBack).searchParams.get('data') ?? '')
  await app.meanwhile(() => phone.openLink(wayBack))
  await app.sees('MIC Insurance')
  await app.misses(en.paymentIsProcessingInMomo)
  await app.meanwhile(() => phone.returnAfter(1))
  await app.sees(en.purchasePolicySuccessfully)
  expect(await app.sees(/^MIC-\d+$/)).toHaveLength(1)

  await app.press(en.backToHome)
  await app.sees(en.homeMenu)
  await app.meanwhile(() => phone.returnAfter(1))
  await app.press(en.policyMenu, 'tab')
  await app.sees(en.manageAllYourPolicies)
  await app.misses(en.purchasePolicySuccessfully)
  await app.close()
})
