/*
 * Fills in a family application with a husband and two children, then takes the first child off
 * and makes sure that it is the second one who stays. The buyer and two others reach the minimum
 * of three, so the removal still leaves enough members to go on to the health declaration.
 */
import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

test('a mother insures her husband and a child, and takes the other child off again', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.resume({ planId: '30003_1', productId: '30003' }, 'Family Health')

  const inputs = (name: string) => page.getByRole('textbox', { name, exact: true })
  // Writes into whichever person's form is open. The page has an earlier field of the same name,
  // so the second one, at index 1, is filled; the radio button is the last for the same reason.
  async function tell(relation: string, name: string, birth: string, gender: string) {
    await phone.choose('Relationship to you', relation)
    await inputs('Full name').nth(1).fill(name)
    await phone.chooseYear('Date of birth', birth, 1)
    await page.getByRole('radio', { name: gender, exact: true }).last().click()
  }
  await phone.sees('Minimum: 3 members')
  await tell('My spouse', 'trần văn hùng', '1990', texts.male)
  await inputs('NID/Citizen Card').nth(1).fill('001 090 012 345')
  await phone.press('Insured person 2')
  await tell('My child', 'trần thị lan', '2011', texts.female)
  await phone.press(texts.plusAdd)
  await phone.press('Insured person 3')
  await tell('My child', 'trần thị mai', '2015', texts.female)

  await page.getByRole('button', { name: 'My child' }).first().click()
  // The name was typed in small letters and reads back with capitals, so this checks the app's
  // spelling of it as well as whose form has opened.
  await expect(inputs('Full name').nth(1)).toHaveValue('Trần Thị Lan')
  await phone.press(texts.removeThisPerson)
  await phone.press(texts.remove)
  // Without first(), the locator must match exactly one button, so this click fails if both
  // children are still there.
  await page.getByRole('button', { name: 'My child' }).click()
  await expect(inputs('Full name').nth(1)).toHaveValue('Trần Thị Mai')

  await phone.press(texts.continue)
  await phone.sees('Health declaration')
})
