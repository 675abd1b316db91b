import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

const HOUSEHOLD_CARE = { planId: '30006_1', productId: '30006' }

test('a father and a daughter are insured with whoever buys for the family', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.resume(HOUSEHOLD_CARE, 'Household Care')

  const inputs = (name: string) => page.getByRole('textbox', { name, exact: true })

  await phone.choose('Who is insured?', 'My father')
  await expect(page.getByRole('radio', { name: texts.male }).nth(1)).toBeChecked()
  await inputs('Full name').nth(1).fill('trần văn hùng')
  await phone.chooseYear('Date of birth', '1961', 1)
  await inputs('ID card number').nth(1).fill('001 061 012 345')

  await phone.choose('Who is insured?', 'My child', 1)
  await inputs('Full name').nth(2).fill('trần thị lan')
  await phone.chooseYear('Date of birth', '2011', 2)
  await page.getByRole('radio', { name: texts.female }).last().click()
  await inputs('ID card number').nth(2).fill('001061012345')
  await phone.sees(texts.duplicatedNIDNumberWithAnotherInsuredPerson)
  await inputs('ID card number').nth(2).fill('')

  // An island without wards.
  await phone.choose(texts.cityProvince, 'Thành phố Hải Phòng')
  await phone.choose(texts.district, 'Huyện Bạch Long Vĩ')
  await expect(page.getByRole('button', { name: texts.continue })).toBeDisabled()
  await phone.fill(texts.inputAddressDetail, 'Cảng cá')
  await phone.press(texts.continue)
  await phone.sees('Health declaration')
})
