/*
 * Checks what is asked before prices are shown: a car's seats, a trip's travellers, countries and
 * dates, a child's date of birth. Each journey enters as a guest, gives the details, and looks at
 * how the prices or the summary follow from them. Two of them also check what must not change:
 * prices when the gateway fails, and offers that a child's details have nothing to do with.
 */
import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

test('a driver tells of the car, sees its prices, and keeps them while the gateway is down', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.press(texts.continueAsGuest)
  await phone.press('Property')
  await page.getByRole('button', { name: /^Compulsory Car/ }).click()

  const seats = page.getByRole('textbox', { name: texts.numberOfSeatsOnTheMrc })
  await page.getByRole('radio', { name: texts.others }).click()
  // One more than the limit brings up the message, and 7 itself must be accepted.
  await seats.fill('8')
  await phone.sees('Maximum 7 seats.')
  await seats.fill('7')
  await phone.press(texts.submitUpdate)
  const price = page.getByRole('button', { name: /Sum Insured.*Premium/ }).first()
  // Kept to compare with twice: the price must be the same after the failed request, and another
  // one after the successful one.
  const before = await price.textContent()

  await phone.press(texts.changeDob)
  await expect(seats).toHaveValue('7')
  await seats.fill('4')
  const path = '/dirizive/1.0/v1/loadProductList'
  // Makes the next loading of prices fail. It is set once the first prices are there, and the last
  // submission below counts on it no longer being in force.
  await page.request.post('/sandbox/answers', { data: { path, method: 'POST', status: 503, body: {} } })
  await phone.press(texts.submitUpdate)
  await phone.sees(texts.sorrySomethingWrong)
  await phone.press(texts.cancelVi)
  await expect(price).toHaveText(before ?? '')

  await phone.press(texts.changeDob)
  // The form was left without success, so the 4 is typed anew.
  await seats.fill('4')
  await phone.press(texts.submitUpdate)
  await expect(price).not.toHaveText(before ?? '')
})

test('a family plans a trip through two countries', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page, 'vi')
  // Holds the date at 5 March 2027, so that the days chosen below lie ahead and in the month the
  // calendar opens with.
  await page.clock.setSystemTime(new Date('2027-03-05T12:00:00+07:00'))
  await phone.press(texts.continueAsGuest)
  await phone.press('Du lịch')
  await page.getByRole('button', { name: /^Du lịch gia đình/ }).click()
  // Until it has faded, the sheet holds the keyboard.
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await phone.fill(texts.adults, '2')
  await phone.fill(texts.children, '1')
  await page.getByRole('radio', { name: 'Nhiều' }).click()
  await page.getByRole('combobox', { name: texts.destinationCountry }).click()
  const picker = page.getByRole('dialog')
  // The names are typed without their marks, and the search must find the countries all the same.
  // Both are ticked before the picker is submitted, which makes this a trip through several
  // countries.
  for (const [typed, country] of [
    ['nhat ban', 'Nhật Bản'],
    ['thai lan', 'Thái Lan'],
  ] as const) {
    await picker.getByRole('textbox').fill(typed)
    await picker.getByRole('checkbox', { name: country }).click()
  }
  await picker.getByRole('button', { name: texts.submitUpdate }).click()
  for (const [label, day] of [
    [texts.departureStartDate, '8 Tháng 3 2027'],
    [texts.arrivalEndDate, '15 Tháng 3 2027'],
  ] as const) {
    await page.getByRole('combobox', { name: label }).click()
    await page.getByRole('button', { name: day, exact: true }).click()
    await page.getByRole('dialog').getByRole('button', { name: texts.submitUpdate }).click()
    // The next field can't be pressed while the sheet of the last one still covers it.
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  // From the 8th to the 15th, both counted: 15 − 8 + 1 = 8 days.
  await phone.sees(/8 ngày/)
  await phone.press(texts.submitUpdate)
  await phone.sees('Nhật Bản, Thái Lan')
  await phone.sees(texts.premiumForFamily)
})

test('a child counts where it was told of, and not for the covers of others', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.press(texts.continueAsGuest)
  await phone.press('Health')
  await page.getByRole('button', { name: /^Single Health/ }).click()
  await phone.chooseYear(texts.dateOfBirth, '2016')
  await page.getByRole('radio', { name: texts.female }).click()
  await phone.press(texts.submitV2)
  // chooseYear picks the year and the twelfth but no month, so December is the one the calendar
  // stands at.
  await phone.sees('12/12/2016')

  // The button that opens the search and the field in it share a name, but differ in role, which
  // keeps press and fill apart.
  async function find(product: string) {
    await phone.press(texts.search)
    await phone.fill(texts.search, product)
    await page.keyboard.press('Enter')
  }
  await find('Maternity')
  await phone.press(texts.viewAllResultsBelongThisGroup)
  await phone.sees('From 5,200,000 đ')
  // A hidden check also passes on an empty page, so the price is waited for first. Maternity cover
  // must not be worked out for the child.
  await expect(page.getByText('12/12/2016')).toBeHidden()
  await find('Personal Health Care')
  await page.getByText('Personal Health Care', { exact: true }).last().click()
  // Back at a product the child can have, the date told of earlier is used again without being
  // asked for.
  await phone.sees('12/12/2016')
  await phone.sees('8,360,000 đ')
})

test('a date is chosen on a phone held sideways', async ({ page }) => {
  // Turned before the app is loaded, so that the introduction and the forms are passed in this low
  // window too. The clicks in chooseYear fail if part of the calendar can't be reached.
  await page.setViewportSize({ width: 844, height: 390 })
  const { texts, ...phone } = await newPhone(page)
  await phone.press(texts.continueAsGuest)
  await phone.press('Health')
  await page.getByRole('button', { name: /^Single Health/ }).click()
  await phone.chooseYear(texts.dateOfBirth, '1990')
  await expect(page.getByRole('combobox', { name: texts.dateOfBirth })).toContainText('1990')
})
