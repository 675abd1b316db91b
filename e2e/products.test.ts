/*
 * Runs the choice of a plan within a sub-category in the browser, once as a signed-in user who
 * sorts and compares, and twice as a guest who filters or is asked to sign in. Expected premiums
 * and insurers are read from the backend by `familyPlans`, so changed products need no change
 * here. The `texts` that `newPhone` returns name most controls in the language of the test.
 */
import { expect, type Page } from '@playwright/test'

import { newPhone, test } from './phone'

interface Plan {
  subCategoryId: string
  insurerKey: string
  premium: number
}

const FAMILY_CARE = '12'

/**
 * Asks through the page's own request context, which shares its cookies. The id is compared
 * strictly as a string, so a number 12 would match nothing.
 */
async function familyPlans(page: Page) {
  const { data } = await (await page.request.get('/master/products/plan-level-flatten')).json()
  return (data as Plan[]).filter(({ subCategoryId }) => subCategoryId === FAMILY_CARE)
}

test('a user finds the cheapest plan of a sub-category and compares it with the next', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  await phone.press('Family')
  await page.getByRole('button', { name: /^Family Care/ }).click()
  await phone.press(texts.okIGetIt)

  const cards = page.getByRole('button', { name: /Sum Insured.*Premium/ })
  // Goes down to the fifth card, as `nth` counts from 0. Only from there does the later viewport
  // check show that sorting brings the list back to its top.
  await cards.nth(4).scrollIntoViewIfNeeded()
  await phone.press(texts.premium)
  await page.getByRole('radio', { name: texts.lowestFirst }).click()
  const plans = await familyPlans(page)
  // Premiums of 1200000 and 950000 give "950,000". The fixed locale keeps the commas whatever the
  // machine is set to.
  const cheapest = Math.min(...plans.map(({ premium }) => premium)).toLocaleString('en-US')
  await expect(cards.first()).toContainText(`${cheapest} đ`)
  await expect(cards.first()).toBeInViewport({ ratio: 1 })

  const add = page.getByRole('button', { name: new RegExp(`^${texts.addToCompare}`) })
  // `add` is looked up anew at each click, so `first()` means the first button that has this name
  // by then. One plan leaves nothing to compare, hence the check between the clicks.
  await add.first().click()
  await expect(page.getByRole('button', { name: texts.compareNow })).toBeDisabled()
  await add.first().click()
  await expect(page.getByRole('button', { name: texts.compareNow })).toBeEnabled()
})

test('a guest narrows the plans of a sub-category down, and widens them again', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page, 'vi')
  await phone.press(texts.continueAsGuest)
  // The second half of a double tap must not close again what the first half opens.
  await page.getByRole('button', { name: 'Gia đình', exact: true }).dblclick()
  await page.getByRole('dialog').getByRole('button', { name: texts.familyCare }).click()
  await phone.press(texts.okIGetIt)

  const plans = await familyPlans(page)
  const insurer = plans[0]?.insurerKey ?? ''

  await phone.press(texts.filter)
  await page.getByRole('checkbox', { name: insurer }).click()
  await page.getByRole('radio', { name: texts.premium }).click()
  await phone.press(texts.from0_3M)
  await phone.press(texts.apply)
  await expect(page.getByRole('dialog')).toBeHidden()
  // The button counts the choices: one insurer and one premium range make 2. Taking the range away
  // leaves 1, and the insurer has to stay checked.
  await expect(page.getByRole('button', { name: `${texts.filter} 2` })).toBeVisible()

  await phone.press(`${texts.remove}: ${texts.from0_3M}`)
  await page.getByRole('button', { name: `${texts.filter} 1` }).click()
  await expect(page.getByRole('checkbox', { name: insurer })).toBeChecked()
  await page.getByRole('dialog').getByRole('button', { name: texts.reset }).click()
  // Without `exact` a name matches in part, and a button that still shows a count would pass.
  await expect(page.getByRole('button', { name: texts.filter, exact: true })).toBeVisible()
})

test('a guest who wants to compare is asked to sign in', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.press(texts.continueAsGuest)
  await phone.press('Property')
  await page.getByRole('button', { name: /^Motorbike/ }).click()
  await page.getByRole('button', { name: texts.addToCompare }).first().click()
  await phone.sees('Sign In to access all features')
  await phone.press(texts.exits)
  await expect(page.getByText(texts.policiesAddedToCompareList)).toBeHidden()
})
