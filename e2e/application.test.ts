import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

const HOUSEHOLD_CARE = { planId: '30006_1', productId: '30006' }

test('a father and a daughter are insured with whoever buys for the family', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  const profile = page.waitForRequest('**/user/profile')
  await phone.signIn('0912345678')
  const { authorization = '' } = (await profile).headers()
  await page.request.post('/journey/start', { data: HOUSEHOLD_CARE, headers: { authorization } })
  await page.goto('/')
  await phone.enter('123456', texts.signIn)
  await page.getByText('Household Care').first().click()

  const inputs = (name: string) => page.getByRole('textbox', { name, exact: true })
  async function choose(field: string, place: number, choice: string) {
    await page.getByRole('combobox', { name: field }).nth(place).click()
    await page.getByRole('dialog').getByRole('radio', { name: choice }).click()
  }
  async function isBorn(place: number, year: string) {
    await page.getByRole('combobox', { name: 'Date of birth' }).nth(place).click()
    const calendar = page.getByRole('dialog')
    await calendar.getByRole('button', { name: /^\d{4}$/ }).click()
    while (!(await calendar.getByText(year).isVisible())) await calendar.getByRole('button').first().click()
    await calendar.getByText(year).click()
    await calendar.getByText('12', { exact: true }).click()
    await phone.press(texts.OK)
  }

  await choose('Who is insured?', 0, 'My father')
  await expect(page.getByRole('radio', { name: texts.male }).nth(1)).toBeChecked()
  await inputs('Full name').nth(1).fill('trần văn hùng')
  await isBorn(1, '1961')
  await inputs('ID card number').nth(1).fill('001 061 012 345')

  await choose('Who is insured?', 1, 'My child')
  await inputs('Full name').nth(2).fill('trần thị lan')
  await isBorn(2, '2011')
  await page.getByRole('radio', { name: texts.female }).last().click()
  await inputs('ID card number').nth(2).fill('001061012345')
  await phone.sees(texts.duplicatedNIDNumberWithAnotherInsuredPerson)
  await inputs('ID card number').nth(2).fill('')

  // An island without wards.
  await choose(texts.cityProvince, 0, 'Thành phố Hải Phòng')
  await choose(texts.district, 0, 'Huyện Bạch Long Vĩ')
  await expect(page.getByRole('button', { name: texts.continue })).toBeDisabled()
  await phone.fill(texts.inputAddressDetail, 'Cảng cá')
  await phone.press(texts.continue)
  await phone.sees('Health declaration')
})
