/*
 * Buys a liability insurance for a car over two years, with a cover for its seats and a promotion
 * code, and pays at a payment point. The amounts build on each other from screen to screen, so a
 * change to the seats, the years or the code changes the sums expected after it.
 */
import { newPhone, test } from './phone'

test('a driver adds a cover for the passengers, and pays what the page has said, less a promotion', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.resume({ planId: 'XE_1', productId: 'XE' }, 'Compulsory Car Liability')

  await phone.press('Enter by hand')
  await phone.fill('Plate number', '51A12345')
  await page.getByText(texts.nonCommercial).click()
  await page.getByText(texts.others, { exact: true }).click()
  await phone.choose('Brand', 'AUDI')
  await phone.choose('Model', 'E-TRON GT')
  await phone.fill('Year of manufacture', String(new Date().getFullYear() - 3))
  await phone.fill('Number of seats', '7')
  await page.getByText(texts.gasolineOil).click()
  await page.getByText('2 years').click()
  // Two years make 2 x 873,400 = 1,746,800 for the car and 2 x 7 x 10,000 = 140,000 for the seats,
  // together 1,886,800.
  await phone.press('+ Add: Driver and passengers')
  // 873,400 for a year, and 10,000 for each of the seven seats.
  await phone.sees('1,886,800 đ')
  await page.getByRole('button', { name: texts.continue }).last().click()

  // A tenth of 1,886,800 is 188,680, which leaves 1,698,120.
  await phone.fill(texts.promotionCode, 'tavaro10')
  await page.getByRole('button', { name: texts.apply }).first().click()
  await phone.sees('1,698,120 đ')
  // The promotion holds for another car as well.
  await phone.press(texts.back)
  // Only the last digit differs, so the price must stay the same while the plate proves that the
  // change has arrived.
  await phone.fill('Plate number', '51A12346')
  await page.getByRole('button', { name: texts.continue }).last().click()
  await phone.sees('51A-12346')
  await phone.sees('1,698,120 đ')

  await page.getByRole('checkbox').first().click()
  await page.getByRole('checkbox').nth(1).click()
  await phone.press(texts.agreeTeamCondition)
  await phone.press(texts.doCheckOut)
  // What is to be paid, and what it is made of.
  await phone.sees(texts.paymentSummary)
  for (const amount of ['1,698,120 đ', '1,746,800 đ', '140,000 đ', '-188,680 đ']) await phone.sees(amount)
  await phone.press('At a payment point')
  await phone.sees(texts.yourPaymentCode)
  await phone.sees('1,698,120')
})
