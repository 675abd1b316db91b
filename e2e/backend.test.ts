/*
 * Checks how the app copes when the backend refuses for want of consent, and when the network is
 * gone for a while.
 */
import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

test('whoever has not agreed to the use of their data is signed out and asked', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  const body = { error: { errors: [{ reason: 'APP_USAGE_CONSENT(400000)' }] } }
  // Arranged before the app starts, so that its request for the search history already meets the
  // refusal.
  await page.request.post('/sandbox/answers', { data: { path: '/search-history', status: 400, body } })
  await phone.startWith('0912345678')
  await phone.enter('123456', texts.signIn)
  await expect(page.getByRole('dialog')).toContainText('Personal Data Protection Policy')
  await phone.press(texts.close)
  await expect(page.getByRole('textbox', { name: texts.phoneNumber })).toBeVisible()
})

test('pictures that a lost network has kept away come as soon as it is back', async ({ page, context }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  await context.setOffline(true)
  await page.getByRole('tab', { name: texts.policyMenu }).click()
  const missing = page.locator('img[src*="policies-selected"]')
  // Makes sure the picture really failed to load offline. Nothing is pressed after the network
  // returns, so it has to come by itself.
  await expect(missing).toBeHidden()
  await context.setOffline(false)
  await expect(missing).toBeVisible()
})
