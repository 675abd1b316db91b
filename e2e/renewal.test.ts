/*
 * Takes two renewals by one click up to the question of who is insured. They differ in what stands
 * in the way: a renewal already begun by somebody else, or a higher price that has to be accepted
 * first.
 */
import { newPhone, test } from './phone'

test('a renewal that another person has begun is started over, and goes on to its first stage', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0977112233')
  await phone.press(texts.close)
  await page.getByRole('tab', { name: texts.policyMenu }).click()
  await page.getByRole('button', { name: texts.renew }).first().click()
  await phone.press(texts.startOver)
  await phone.press(texts.continue)
  await page.getByRole('button', { name: texts.oneClickRenewal }).click()
  await phone.sees('For whom do you buy this policy?')
  // Going back from the question leads to the holder's information, not out of the renewal.
  await phone.press(texts.back)
  await phone.sees(texts.holderInformation)
})

test('a renewal that costs more than the policy did goes on to its first stage', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0987654321')
  await phone.press(texts.close)
  await page.getByRole('tab', { name: texts.policyMenu }).click()
  await page.getByRole('tab', { name: texts.expired }).click()
  await page.getByRole('button', { name: texts.renew }).click()
  await page.getByRole('button', { name: texts.oneClickRenewal }).click()
  // This extra consent stands between the one-click renewal and its first stage.
  await phone.press(texts.okContinueToPurchase)
  await phone.sees('For whom do you buy this policy?')
})
