/*
 * Covers two stages of a purchase: the consents and signature before payment, and the question of
 * who is insured. Both tests also turn back once, since a refusal or a second thought must leave
 * the way forward open.
 */
import { expect } from '@playwright/test'

import { newPhone, pressAgain, test } from './phone'

test('a life insurance is read, checked once more and signed by code', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0933445566')
  await page.getByText('Term Life', { exact: true }).first().click()

  // Consents are found by their place on the page, so a checkbox added before them would shift the
  // numbers.
  const consent = (place: number) => page.getByRole('checkbox').nth(place)
  const checkOut = page.getByRole('button', { name: texts.doCheckOut })
  await consent(0).click()
  await consent(1).click()
  await phone.press(texts.agreeTeamCondition)
  // Two consents are not enough. The third opens the documents, and is checked only once both were
  // agreed to.
  await expect(checkOut).toBeDisabled()
  await consent(2).click()
  // Both are so short that they can be agreed to at once.
  const agree = page.getByRole('button', { name: texts.okIAgree })
  for (const document of ['The Illustration', 'Application form']) {
    await expect(page.getByRole('heading', { name: document, exact: true })).toBeVisible()
    // Matches a label such as "1 / 3", so the first page has been drawn before the test scrolls to
    // the last canvas.
    await expect(page.getByRole('img', { name: /1 \/ \d$/ })).toBeVisible()
    await page.getByRole('document').locator('canvas').last().scrollIntoViewIfNeeded()
    await agree.click()
  }
  await expect(consent(2)).toBeChecked()

  await checkOut.click()
  // Answering no only closes the question. Checking out again has to bring it back.
  await phone.press(texts.no)
  const yes = page.getByRole('button', { name: texts.yes, exact: true })
  await pressAgain(checkOut, () => expect(yes).toBeVisible({ timeout: 1000 }))
  await yes.click()
  await phone.press(texts.sentOTP)
  await phone.sees(texts.enterOTP)
  await phone.fill(texts.enterOTP, await phone.codeFor('+84933445566'))
  await phone.press(texts.submit)
  await phone.sees('One last step: how would you like to pay?')
})

test('whoever buys for a child is told that they hold the policy', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0933445566')
  await page.getByText('Personal Health Care', { exact: true }).first().click()

  // Being born in 2015 makes the insured person too young to own a policy, which brings up the
  // notice. It is a function because the whole choice is made twice, before and after going back.
  async function chooseChild() {
    await phone.choose('Who is insured?', 'Somebody else')
    await phone.chooseYear(texts.dateOfBirth, '2015')
    await page.getByRole('button', { name: texts.continue }).last().click()
    await phone.sees('As this person is not old enough to own a policy')
  }
  await chooseChild()
  // Whoever meant somebody else chooses again.
  await phone.press(texts.back)
  await chooseChild()
  await phone.press(texts.okIGotIt)
  await phone.sees('The insured person')
})
