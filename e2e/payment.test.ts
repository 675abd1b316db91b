/*
 * Follows an application to its policy along two ways of paying: by card on a page of the gateway,
 * and at a counter with a code. For the counter, billAtCounter reads the code off the screen, and
 * the test reports it to the sandbox as paid, so the app has to find out about the payment by
 * itself.
 */
import { expect, type Page } from '@playwright/test'

import { newPhone, test } from './phone'

test('an application is paid by card, and the policy comes', async ({ page, context }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0377889900')
  await page.getByText('80%').click()
  // The wait for the new page starts before the press; begun afterwards, it could miss a page that
  // opens at once.
  const [gateway] = await Promise.all([context.waitForEvent('page'), phone.press('Card or bank account')])
  await gateway.getByRole('button', { name: 'issued at once' }).click()
  await phone.sees(texts.purchasePolicySuccessfully)
  await expect(page.getByText(/^MIC-/)).toBeVisible()
  await phone.press(texts.backToHomeScreenTravel)
  await phone.sees(texts.popularProducts)
})

/** A customer who has chosen to pay at a payment point, and reads the code for it. */
async function billAtCounter(page: Page) {
  const phone = await newPhone(page)
  await phone.signIn('0377889900')
  await page.getByText('80%').click()
  await phone.press('At a payment point')
  // The code is recognised by its form, ten digits and nothing else. The spread keeps the phone's
  // methods together, so those that call one another through this, such as beAway and rest, still
  // work.
  return { ...phone, billId: await page.getByText(/^\d{10}$/).textContent() }
}

test('what was paid at a counter is shown, and not begun again', async ({ page }) => {
  const { texts, billId, ...phone } = await billAtCounter(page)
  await phone.press(texts.backToHomeEmployee)
  await expect(page.getByText('95%')).toBeVisible()
  // Paid while the home screen is shown. Opening the application, now at 95% instead of 80%, must
  // lead to the policy and not to another choice of payment.
  await page.request.post('/sandbox/payments', { data: { billId } })
  await page.getByText('95%').click()
  await phone.sees(texts.purchasePolicySuccessfully)
  await phone.press(texts.viewYourPoliciesTravel)
  await expect(page.getByText(/^MIC-/).first()).toBeVisible()
})

test('whoever comes back from paying elsewhere is told of the policy at once', async ({ page }) => {
  const { texts, billId, ...phone } = await billAtCounter(page)
  await page.request.post('/sandbox/payments', { data: { billId } })
  // Nothing is pressed after the payment: beAway hides the page, moves the clock on by a minute
  // and shows the page again.
  await phone.beAway(1)
  await phone.sees(texts.purchasePolicySuccessfully)
})
