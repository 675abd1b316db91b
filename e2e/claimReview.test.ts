/*
 * Resumes a claim that was begun earlier, adds a document and photos, corrects it from the review
 * page, and signs it with a code. The number of photos for each document is checked before and
 * after the correction, to show that going back and forth neither loses nor doubles one.
 */
import { expect } from '@playwright/test'

import { newPhone, photo, pressAgain, test } from './phone'

test('a claim is taken up again, checked, corrected and signed', async ({ page }) => {
  const phone = await newPhone(page)
  const { texts, press, sees } = phone
  const addPhoto = async (button: string | RegExp) => {
    await page.getByRole('button', { name: button }).first().click()
    // Listening starts before the press that opens the chooser. Started afterwards, it could miss
    // the event and wait in vain.
    const chooser = page.waitForEvent('filechooser')
    await press(texts.chooseFromLibrary)
    await (await chooser).setFiles([photo])
  }
  // Matches a document's name followed by one digit, such as "Đơn thuốc 2", so the count of
  // buttons is the count of its photos.
  const photosOf = (name: string) => page.getByRole('button', { name: new RegExp(`^${name} \\d$`) })

  await phone.signIn('0987654321')
  // Who can renew is told of the lottery first.
  await press(texts.close)
  await page.getByRole('tab', { name: 'Claims' }).click()
  await press(texts.newClaim)
  await page.getByText('1100003').click()
  await press(texts.resume)

  // The document that was named last time is the first one now.
  await expect(page.getByRole('textbox', { name: 'Document name' })).toHaveValue('Phiếu xét nghiệm')
  await press(texts.addDocument)
  await phone.page.getByRole('textbox', { name: 'Document name' }).nth(1).fill('Đơn thuốc')
  await press(texts.continue)
  // One notice for each of the two documents without a photo. It drops to one after the first
  // upload, and only then does the first upload button belong to the second document.
  await expect(page.getByText(texts.pleaseProvideThisDocument)).toHaveCount(2)
  await addPhoto(texts.uploadDocumentsPhoto)
  await expect(page.getByText(texts.pleaseProvideThisDocument)).toHaveCount(1)
  await addPhoto(texts.uploadDocumentsPhoto)
  const cash = page.getByRole('radio', { name: 'Cash' })
  await pressAgain(page.getByRole('button', { name: texts.continue }), () =>
    expect(cash).toBeVisible({ timeout: 1000 }),
  )

  await cash.click()
  await press(texts.continue)
  await sees(texts.makeSureToCheckYourInformationAfterProceedingToESign)
  await expect(page.getByText(texts.selectBank)).toBeHidden()
  await expect(photosOf('Đơn thuốc')).toHaveCount(1)

  await press(`${texts.edit}: Documents`)
  await addPhoto(/^Upload: Đơn thuốc/)
  await expect(photosOf('Đơn thuốc')).toHaveCount(2)
  // Continued twice, past the documents and past the payment, to be back at the review.
  await press(texts.continue)
  await press(texts.continue)
  await expect(photosOf('Đơn thuốc')).toHaveCount(2)

  await press(texts.continue)
  await press(texts.yes)
  const next = page.getByRole('button', { name: texts.continue, exact: true })
  await expect(next).toBeDisabled()
  await press(texts.sentOTP)
  await sees(texts.enterOTP)
  // The keys go to whatever has the focus, so the code field must be open first.
  await page.keyboard.type(await phone.codeFor('+84987654321'))
  await press(texts.submit)
  await expect(next).toBeEnabled()
  await press(texts.continue)
  await sees(texts.yourClaimRequestHasBeenSent)
})
