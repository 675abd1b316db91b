/*
 * Adds an optional package for employees to a shop owner's plan, and checks the reminder and the
 * total.
 */
import { newPhone, test } from './phone'

test('a shop owner adds a package for the three who work there', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await page.goto('/app/guest/sub-categories/28/products/SEP/plans/SEP_1')
  await page.getByRole('button', { name: /^Silver Plan/ }).click()

  await phone.press('+ Add: Option 2')
  await phone.fill(texts.numberOfEmployees, '3')
  await phone.press(texts.updateVi)
  await phone.sees('Number of Employees: 3')
  await page.getByRole('button', { name: texts.getThis }).last().click()
  await phone.sees(/You need to add/)
  await phone.press(texts.okIUnderstand)

  // The number of employees is not typed again: the three from before still count, which adds
  // 1,080,000 to the owner's part.
  await phone.press('+ Add: Option 2')
  // The owner's 450,000, and three times 360,000.
  await phone.sees('1,530,000 đ')
})
