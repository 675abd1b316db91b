/*
 * Drives the app in a browser through a purchase that stops for proof of identity, a change of
 * phone number, and signing out. Each test starts on a phone of its own from newPhone and finds
 * its buttons and fields by the labels in texts, so the steps have to follow the order of the
 * screens. What the page shows decides the outcome, and for signing out also what localStorage
 * holds.
 */
import { expect } from '@playwright/test'

import { newPhone, photo, test } from './phone'

test('a purchase that was refused goes on once its buyer has proved who they are', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  // Registered before the first photo is asked for, so that each file chooser the page opens gets
  // the same picture.
  page.on('filechooser', (chooser) => chooser.setFiles(photo))
  await phone.signIn('0355667788')
  await page.getByText('Family Health Care').first().click()
  await phone.press(texts.okIGetIt)
  await page.getByText('Gold Plan').first().click()
  await phone.buy()
  await phone.press(texts.proceedIdentityVerification)

  await phone.press(texts.scanYourNID)
  await phone.press(texts.takePhoto)
  // The title naming the back side shows that the front is done. Pressing takePhoto earlier could
  // hit the same side twice.
  await phone.sees(`${texts.docCaptureTitle}: ${texts.docCaptureBackSide}`)
  await phone.press(texts.takePhoto)

  // An island without wards.
  await phone.choose(texts.cityProvince, 'Thành phố Hải Phòng')
  await phone.choose(texts.district, 'Huyện Bạch Long Vĩ')
  await phone.fill(texts.addressDetail, 'Cảng cá')
  await phone.choose(texts.yourOccupations, 'Office worker')
  await phone.fill(texts.jobTitle, 'Designer')
  await phone.press(texts.updateProfileAccount)
  await phone.sees('Who else is insured?')
})

test('whoever has a new number signs in with it and finds their own data', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  await page.getByText(texts.menu, { exact: true }).click()
  await page.getByText(texts.changePhoneNumber).click()
  await phone.press(texts.continue)
  await phone.enter('123456', texts.enterCurrentMPin)
  await phone.fill(texts.phoneNumber, '0966123123')
  await phone.press(texts.continue)
  await phone.sees(texts.otpVerifyTitle)
  // The number typed as 0966123123 gets its code under +84966123123, with +84 in place of the
  // leading 0.
  await phone.enter(await phone.codeFor('+84966123123'), texts.otpCodeTitle)
  await phone.press(texts.reLogin)

  await phone.signIn('0966123123')
  await page.getByText(texts.menu, { exact: true }).click()
  await phone.sees('Nguyễn Minh Anh')
})

test('whoever signs out leaves nothing of theirs on the phone', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  const stored = () => page.evaluate(() => Object.values(localStorage).join())
  // Without its leading 0 the number is found both as 0912345678 and as +84912345678.
  const own = /Nguyễn Minh Anh|912345678|minhanh@/
  await phone.signIn('0912345678')
  for (const tab of [texts.policyMenu, texts.claimMenu, texts.menu]) {
    await page.getByRole('tab', { name: tab }).click()
  }
  // Proves that there was something to remove. Otherwise the last check would also pass if nothing
  // had ever been stored.
  await expect.poll(stored).toMatch(own)
  await page.getByText(texts.signOut, { exact: true }).click()
  await phone.press(texts.yesSignOut)
  await expect(page.getByRole('textbox', { name: texts.phoneNumber })).toHaveValue('')
  expect(await stored()).not.toMatch(own)
})
