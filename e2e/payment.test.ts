import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

test('an application is paid by card, and the policy comes', async ({ page, context }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0377889900')
  await page.getByText('80%').click()
  const [gateway] = await Promise.all([context.waitForEvent('page'), phone.press('Card or bank account')])
  await gateway.getByRole('button', { name: 'issued at once' }).click()
  await phone.sees(texts.purchasePolicySuccessfully)
  await expect(page.getByText(/^MIC-/)).toBeVisible()
  await phone.press(texts.backToHomeScreenTravel)
  await phone.sees(texts.popularProducts)
})
