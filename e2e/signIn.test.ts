/*
 * Covers the ways into the app and back into it: registration, mPIN, social account, national ID,
 * and the lock after time away. Time is given in minutes to helpers of the phone, and the tests
 * stay just below or above a limit to show where it lies. One-time codes are fetched by `codeFor`
 * for the number or address they were sent to, with numbers in their international form.
 */
import { expect } from '@playwright/test'

import { newPhone, pressAgain, test, type Language } from './phone'

const languages: Language[] = ['en', 'vi']

// The loop declares one test for each language, and the language in the title keeps the titles
// unique, as Playwright demands.
for (const language of languages) {
  test(`a new user registers and comes back by mPIN (${language})`, async ({ page }) => {
    const { texts, ...phone } = await newPhone(page, language)
    await phone.startWith('0866123123')
    await phone.sees('0866123123')
    // Goes on as soon as the navigation is committed, without waiting for a load event. The number
    // is then entered once more, and the code is fetched only after that.
    await page.goBack({ waitUntil: 'commit' })
    await phone.startWith('0866123123')
    await phone.enter(await phone.codeFor('+84866123123'), texts.otpCodeTitle)

    await phone.fill(texts.fullName.trim(), 'nguyễn văn an')
    await phone.fill(texts.email, 'an@example.com')
    await phone.press(texts.verify)
    await phone.enter(await phone.codeFor('an@example.com'), texts.enterVerificationCode)
    await phone.press(texts.submit)
    await phone.sees(texts.emailVerifySuccessful)
    await phone.press(texts.continue)

    await phone.enter('246810', texts.createPassword)
    // Differs from the first entry in its last digit. After the refusal only the confirmation is
    // repeated, so the mPIN chosen first has to be kept.
    await phone.enter('246811', texts.confirmPassword)
    await phone.sees(texts.passwordConfirmedIsNotCorrect)
    await phone.enter('246810', texts.confirmPassword)
    await phone.sees(texts.signUpSuccessfully)

    await page.reload()
    // The greeting takes the last word of "nguyễn văn an", with a capital, as the given name.
    await phone.sees(texts.welcomeBack.replace('%s%', 'An'))
    await phone.enter('246810', texts.enterPasswordToSignIn)
    await expect(page.getByRole('tab').first()).toBeVisible()
  })
}

test('five wrong mPINs lock the account until the mPIN is recovered', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.startWith('0355667788')
  // Counts down over four wrong entries, and the fifth, after the loop, locks the account.
  for (const left of ['04', '03', '02', '01']) {
    await phone.enter('111111', texts.signIn)
    await phone.sees(`${left} mPin attempts`)
  }
  await phone.enter('111111', texts.signIn)
  await phone.sees('exceeded the number of attempts')

  await phone.press(texts.recoverPassword)
  // Only the last four digits are shown: 0355667788 becomes six stars and 7788.
  await phone.sees('******7788')
  await phone.recoverMPin('0355667788')
})

test('after 15 minutes away the mPIN is asked for, over the screen that was left', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  const policies = page.getByRole('tab', { name: texts.policyMenu })
  await policies.click()
  // Or the keyboard would go through the tabs that are not shown.
  await expect(page.getByText(texts.popularProducts)).toBeHidden()
  // One minute below the limit nothing is asked, and the tab is still selected. Beyond it, at 16
  // minutes, the mPIN comes first.
  await phone.beAway(14)
  await expect(policies).toHaveAttribute('aria-selected', 'true')

  await phone.beAway(16)
  await phone.sees('Welcome back, Anh')
  await phone.enter('111111', texts.enterPasswordToSignIn)
  await phone.sees('04 mPin attempts')
  await phone.enter('123456', texts.enterPasswordToSignIn)
  await expect(page.getByText('Welcome back, Anh')).toBeHidden()
  // The sign-in lay over the screen and did not replace it, so the tab is the one that was left.
  await expect(policies).toHaveAttribute('aria-selected', 'true')

  // An open dialog gives up the keyboard, and comes back.
  await page.getByRole('tab', { name: texts.homeMenu }).click()
  await phone.press('Family')
  await expect(page.getByRole('dialog')).toBeVisible()
  await phone.beAway(16)
  await phone.enter('123456', texts.enterPasswordToSignIn)
  await expect(page.getByRole('dialog')).toBeVisible()
})

test('a question left open for 15 minutes is gone after the next sign-in', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  await page.getByRole('tab', { name: texts.menu }).click()
  await phone.press(texts.signOut)
  await expect(page.getByRole('dialog')).toBeVisible()
  await phone.rest(16)
  // Touches the screen near its top before the mPIN is entered, while the question was still open
  // when the rest began.
  await page.mouse.click(195, 20)
  await phone.enter('123456', texts.enterPasswordToSignIn)
  // Playwright clicks only what would really receive the click, so a dialog left over the tabs
  // would make this step time out.
  await page.getByRole('tab', { name: texts.policyMenu }).click()
})

test('after 30 days away the phone has forgotten its user, but no restart makes it forget', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  // 30 * 24 * 60 are 43,200 minutes. After a restart this span still ends at the mPIN, while the
  // same span spent away ends at the phone number.
  await phone.restartAfter(30 * 24 * 60)
  await phone.enter('123456', texts.enterPasswordToSignIn)
  await expect(page.getByText('Welcome back, Anh')).toBeHidden()
  await phone.beAway(30 * 24 * 60)
  await expect(page.getByRole('textbox', { name: texts.phoneNumber })).toHaveValue('')
})

test('a forgotten mPIN is replaced from within the session that it closed', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  await phone.beAway(16)
  // The way out starts from the locked screen itself, without a sign-out first.
  await phone.press(texts.forgotMPin)
  await phone.recoverMPin('0912345678')
})

test('whoever gets the phone next finds nothing of its last user', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  await phone.beAway(16)
  await phone.press(texts.loginWithAnotherAccount)
  await expect(page.getByRole('textbox', { name: texts.phoneNumber })).toHaveValue('')

  await phone.signIn('0355667788')
  await phone.beAway(16)
  await phone.sees('Welcome back, Đức')
  // Taken as one string, so that a trace is found under whichever key it lies.
  const kept = await page.evaluate(() => JSON.stringify(localStorage))
  // Numbers are kept with 84 for the leading 0. Finding the present user first shows that the
  // storage is filled and the form is right, without which the two checks below would pass on an
  // empty storage.
  expect(kept).toContain('84355667788')
  expect(kept).not.toContain('84912345678')
  expect(kept).not.toContain('Minh Anh')
})

test('a social account registers once, and signs in from then on', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  async function choose(person: RegExp) {
    // The wait begins before the press, or a popup that opens quickly would be missed. The close
    // event is awaited in the same way, together with the click that causes it.
    const opened = page.waitForEvent('popup')
    await phone.press(texts.continueWithSocial.replace('{%s%}', 'Google'))
    const provider = await opened
    const choice = provider.getByRole('button', { name: person })
    // The page closes at this press, which then may never be answered.
    await Promise.all([provider.waitForEvent('close'), choice.click().catch(() => {})])
  }
  await choose(/Khánh Linh.*new/)
  await phone.sees(texts.signUp)
  await phone.startWith('0866123123')
  await phone.enter(await phone.codeFor('+84866123123'), texts.otpCodeTitle)
  // The email counts as verified without a code of its own, so the phone number is the only thing
  // proved here.
  await phone.sees(texts.emailVerifySuccessful)
  await phone.press(texts.continue)
  await phone.enter('246810', texts.createPassword)
  await phone.enter('246810', texts.confirmPassword)
  await phone.sees(texts.signUpSuccessfully)

  await page.reload()
  await phone.press(texts.loginWithAnotherAccount)
  // The provider now offers the same person as one who has an account, and the choice signs in
  // without number or code.
  await choose(/Khánh Linh.*has an account/)
  await phone.sees(texts.signInSuccessfully)
})

test('a number that stands on a policy is proved by the national ID on it', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.startWith('0909123123')
  await phone.enter(await phone.codeFor('+84909123123'), texts.otpCodeTitle)
  await phone.sees('Ngô Thanh Tùng')
  const verify = page.getByRole('button', { name: texts.verifyNidCitizenCard })
  await phone.fill(texts.nidCitizenCardNumber, '079085001111')
  await verify.click()
  // One wrong ID leaves four attempts, and the right one is still accepted after it.
  await phone.sees('4 verify attempts')
  await phone.fill(texts.nidCitizenCardNumber, '079085001234')
  await pressAgain(verify, () =>
    expect(page.getByText(texts.basicInformation)).toBeVisible({ timeout: 1000 }),
  )
})
