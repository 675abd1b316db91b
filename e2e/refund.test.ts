/*
 * Follows a refund from the menu to the notice that payment is processed, with a break halfway
 * through the form. What is typed roughly has to come out in the form a bank transfer uses.
 */
import { expect } from '@playwright/test'

import { newPhone, pressAgain, test } from './phone'

test('a refund gets the account it waits for, once the button was held', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  await page.getByRole('tab', { name: texts.menu }).click()
  await page.getByRole('button', { name: texts.refund }).click()
  await phone.press(texts.provideBankInformationAction)
  await page.getByRole('combobox', { name: texts.BankName }).click()
  // Banks have their Vietnamese names in English, too.
  await phone.fill(texts.BankName, 'a chau')
  await page.getByRole('dialog').getByRole('radio', { name: 'Ngân hàng Á Châu' }).click()
  await phone.fill(texts.accountNumber, '0071 001 234')
  // The holder's name stands in another app.
  await phone.press(texts.back)
  const provide = page.getByRole('button', { name: texts.provideBankInformationAction.replace(' →', '') })
  const number = page.getByRole('textbox', { name: texts.accountNumber })
  // The callback tells whether the press has opened the form, and its short timeout leaves time
  // for another press.
  await pressAgain(provide.last(), () => expect(number).toBeVisible({ timeout: 2000 }))
  // The draft outlived the way back, and "0071 001 234" has lost its spaces.
  await expect(number).toHaveValue('0071001234')
  await phone.fill(texts.accountHolderName, 'nguyễn minh anh')

  const hold = page.getByRole('button', { name: texts.bankRefundSubmit })
  // A short click must not submit: the button has to be there still for the hold that follows.
  await hold.click()
  await hold.hover()
  // The mouse stays down until the question shows, since letting go earlier would end the hold.
  await page.mouse.down()
  await phone.sees(texts.areYouSureTheBankAccountInformationIsCorrect)
  await page.mouse.up()
  await phone.press(texts.confirm)
  await phone.sees('NGUYEN MINH ANH')
  await phone.press(texts.okContinue)
  await phone.sees(texts.paymentProcessing)
})
