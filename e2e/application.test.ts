/*
 * Fills in a family of three for a health insurance, leaves halfway, and comes back to what was
 * entered. The members are edited in one dialog that moves from person to person, so sheet and
 * input serve for both the father and the daughter. The address and the confirmation follow, up to
 * the health declaration.
 */
import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

const HOUSEHOLD_HEALTH = { planId: '30006_1', productId: '30006' }

test('a father and a daughter are insured with whoever buys for the family', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.resume(HOUSEHOLD_HEALTH, 'Household Health')

  await phone.sees(texts.completedProfile)
  await phone.suitsEverybody()
  await page.getByText(texts.completedProfile).click()
  await page.getByRole('button', { name: 'Member #02' }).click()
  const sheet = page.getByRole('dialog', { name: texts.insuredPersonInformation })
  const input = (name: string) => sheet.getByRole('textbox', { name, exact: true })

  await page.getByRole('combobox', { name: 'Relationship to you' }).click()
  await phone.suitsEverybody()
  await page.getByRole('radio', { name: 'My father' }).click()
  // Nobody has clicked this: choosing the father as relationship settles the sex. For a child it
  // is chosen by hand further down.
  await expect(sheet.getByRole('radio', { name: texts.male, exact: true })).toBeChecked()
  await input('Full name').fill('trần văn hùng')
  await phone.chooseYear('Date of birth', '1961')
  await input('NID/Citizen Card').fill('001 061 012 345')
  await sheet.getByRole('button', { name: 'Member 3' }).click()

  await phone.choose('Relationship to you', 'My child')
  await input('Full name').fill('trần thị lan')
  await phone.chooseYear('Date of birth', '2011')
  await sheet.getByRole('radio', { name: texts.female }).click()
  // The father's number again, typed without the spaces of 001 061 012 345. It still has to count
  // as a duplicate.
  await input('NID/Citizen Card').fill('001061012345')
  await phone.sees(texts.duplicatedNIDNumberWithAnotherInsuredPerson)
  // An empty number clears the way, so the child can be finished without one.
  await input('NID/Citizen Card').fill('')
  await sheet.getByRole('button', { name: texts.backVi }).click()
  await phone.press(texts.finishedTravel)

  await phone.press(texts.cancelExit)
  await phone.press(texts.cancelAnyway)
  await page.getByText('Household Health', { exact: true }).first().click()
  // All three members are still complete after the application was cancelled and opened again.
  await phone.sees('3/3')
  await phone.press(texts.continue)

  // An island without wards.
  await phone.choose(texts.cityProvince, 'Thành phố Hải Phòng')
  await phone.choose(texts.district, 'Huyện Bạch Long Vĩ')
  await expect(page.getByRole('button', { name: texts.continue })).toBeDisabled()
  await phone.fill(texts.inputAddressDetail, 'Cảng cá')
  await phone.press(texts.continue)
  await phone.press(texts.confirmAndContinue)
  await phone.sees('Health declaration')
})
