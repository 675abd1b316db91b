/*
 * Buys a plan as a guest who signs in halfway. The rider is chosen before the sign-in, and both
 * the price on the page and the request that starts the application must still hold it afterwards.
 */
import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

test('a guest adds a rider, is asked to sign in at the last step, and buys from the same page', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  await page.goto('/app/guest/sub-categories/12/products/PVI-FH/plans/PVI-FH_2')
  await page.getByText('Gold Plan').first().click()
  const add = page.getByRole('button', { name: `${texts.plusAdd}: ${texts.outpatientBenefitHeading}` })
  await add.click()
  await phone.sees('3,050,000 đ')
  await phone.buy()

  await page.getByRole('dialog').getByRole('button', { name: texts.signUpNow }).click()
  await phone.signIn('0912345678')
  // The same price as before the sign-in shows that the rider is still chosen.
  await phone.sees('3,050,000 đ')
  // Waiting has to begin before buy, which may send the request before it returns. The comparison
  // below looks at the named fields and lets others be.
  const started = page.waitForRequest('**/journey/start')
  await phone.buy()
  expect((await started).postDataJSON()).toMatchObject({
    planId: 'PVI-FH_2',
    carrierId: 'PVI',
    riderDetailsList: [{ riderOpted: '1' }],
  })
  await expect(page.getByRole('heading', { name: 'Identity' })).toBeVisible()
})
