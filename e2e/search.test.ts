/*
 * Covers the ways to a plan other than browsing a category: searching with a comparison of the
 * results, and the wishlist. In both tests the outcome is read from buttons that carry a plan's
 * name, so a plan that is left out shows by its missing button.
 */
import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

test('a user searches for plans, compares two, then another two, and opens the better one', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page, 'vi')
  await phone.signIn('0912345678')
  await phone.suitsEverybody()
  await page.getByRole('button', { name: /^Tìm/ }).click()
  await phone.fill(texts.search, 'ung thư')
  await page.keyboard.press('Enter')

  const add = page.getByRole('button', { name: new RegExp(`^${texts.addToCompare}`) })
  // Three plans are needed, so that the comparison can change from one pair to another.
  for (let plan = 0; plan < 3; plan += 1) await add.first().click()
  // Clicks toggle checkboxes by their place in the list, counted from 0. Waiting for the dialog to
  // close keeps later checks from looking at the screen beneath too early.
  const choose = async (...places: number[]) => {
    await phone.press(texts.shortlistedPolicies)
    const plans = page.getByRole('dialog').getByRole('checkbox')
    for (const place of places) await plans.nth(place).click()
    await phone.press(texts.compare)
    await expect(page.getByRole('dialog')).toBeHidden()
  }
  const get = (plan: string) => page.getByRole('button', { name: `${texts.getIt} ${plan}` })
  await phone.suitsEverybody()
  await choose(0, 1)
  await expect(get('Mọi giai đoạn')).toBeVisible()
  // Only the third place is clicked for the second pair, so this step builds on the choice made
  // before.
  await choose(2)
  await expect(get('Mọi giai đoạn')).toBeHidden()
  await get('Lá chắn ung thư').click()
  await expect(page.getByRole('button', { name: texts.wishlist })).toBeVisible()
})

test('a user has a plan back that was removed from the wishlist, and explores others without any', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  await phone.press('Family')
  await page.getByRole('button', { name: /^Family Care/ }).click()
  await phone.press(texts.okIGetIt)
  await page
    .getByRole('button', { name: /Sum Insured.*Premium/ })
    .first()
    .click()
  await phone.press(texts.wishlist)
  await phone.sees(texts.addedToWishlist)
  await phone.press(texts.back)
  await phone.press(texts.wishlistButton)

  // The space at the end asks for something after the word, so a button with the bare word does
  // not match.
  const remove = page.getByRole('button', { name: new RegExp(`^${texts.remove} `) })
  // A click fails if its locator finds several buttons, so the wishlist has to hold this one plan.
  // The second click works only because undo has brought it back.
  await remove.click()
  await phone.press(texts.undo)
  await remove.click()
  await phone.press(texts.exploreNow)
  await expect(page.getByRole('dialog').getByRole('button', { name: /^Family Care/ })).toBeVisible()
})
