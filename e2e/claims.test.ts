/*
 * Makes two claims from the tab of claims: one begun for a child, interrupted and resumed, and one
 * whose insurer still waits for a bill. Both start with openClaims, which signs in and opens the
 * tab. The first checks that answers and photos outlast a lost network and a cancelled form, the
 * second that removed photos stay away.
 */
import { expect, type Page } from '@playwright/test'

import { newPhone, photo, pressAgain, test } from './phone'

/**
 * Returns the phone, so that a test goes on with the same page and the same labels.
 */
async function openClaims(page: Page) {
  const phone = await newPhone(page)
  await phone.signIn('0912345678')
  await page.getByRole('tab', { name: 'Claims' }).click()
  return phone
}

test('a claim for a child is begun, survives a lost network, and is gone on with later', async ({ page }) => {
  const phone = await openClaims(page)
  const { texts, press, sees } = phone
  // Used twice: the first time it begins a claim, the second time the app finds the one begun
  // before and offers to resume it.
  const chooseDaughter = async () => {
    await press(texts.newClaim)
    await page.getByText('Healthy Together').click()
  }
  await chooseDaughter()
  await page.getByRole('radio', { name: 'Phan An Nhiên' }).click()
  await press(texts.continue)
  await phone.choose(texts.toStartCouldYouTellUsMoreAboutWhatHappened, 'Illness or disease')
  await press(texts.continue)

  await phone.choose('What was the form of treatment?', 'Out-patient')
  await phone.fill('What was the diagnosis?', 'Viêm họng')
  await phone.fill('Where was the treatment?', 'Nhi đồng 1')
  await page.getByRole('combobox', { name: 'When did the treatment begin?' }).click()
  // The last dialog is the one opened latest. The match is exact, since 1 is also part of 10 or
  // 21.
  await page.getByRole('dialog').last().getByText('1', { exact: true }).first().click()
  await press(texts.COMPLETED)
  await phone.fill('Which amount do you claim?', '900000')
  // Cut off just before the answers are sent, so that this very step fails. The form has to stay
  // where it is, with its answers, until continue is pressed again.
  await page.context().setOffline(true)
  await press(texts.continue)
  await sees(texts.networkConnectionLost)
  await page.context().setOffline(false)
  await expect(page.getByText(texts.networkConnectionLost)).toBeHidden()
  await expect(page.getByRole('textbox', { name: 'What was the diagnosis?' })).toHaveValue('Viêm họng')
  await press(texts.continue)
  await sees('Medical report or prescription')
  await page.getByRole('button', { name: texts.uploadDocumentsPhoto }).first().click()
  // The wait is set up before the press, or the chooser could open unnoticed.
  const chooser = page.waitForEvent('filechooser')
  await press(texts.chooseFromLibrary)
  await (await chooser).setFiles([photo])
  const photos = page.getByRole('button', { name: /^Medical report.* \d$/ })
  await expect(photos).toHaveCount(1)

  await press(texts.back)
  await expect(page.getByRole('textbox', { name: 'What was the diagnosis?' })).toHaveValue('Viêm họng')
  // Changed after the first answers were sent and left without pressing continue. Finding Bạch Mai
  // later shows that the change was kept as well.
  await phone.fill('Where was the treatment?', 'Bạch Mai')
  await press(texts.cancelExit)
  await press(texts.cancelAnyway)
  await page.getByRole('tab', { name: 'Claims' }).click()
  await chooseDaughter()
  await press(texts.resume)
  await expect(page.getByRole('textbox', { name: 'Where was the treatment?' })).toHaveValue('Bạch Mai')
  await press(texts.continue)
  await expect(photos).toHaveCount(1)
})

test('an insurer gets the bill that it waits for, without the photos that were taken out', async ({
  page,
}) => {
  const { texts, press, sees } = await openClaims(page)
  const photos = page.getByRole('button', { name: /^Hospital bill.* \d$/ })
  await page.getByText('Personal Health Care').first().click()
  await press(texts.updateDocument)
  await press(texts.uploadDocumentsPhoto)
  const chooser = page.waitForEvent('filechooser')
  await press(texts.chooseFromLibrary)
  // The same picture three times, under the names 1.png, 2.png and 3.png.
  await (await chooser).setFiles(['1', '2', '3'].map((name) => ({ ...photo, name: `${name}.png` })))
  await expect(photos).toHaveCount(3)

  await photos.first().click()
  await press(texts.remove)
  // Two of the three photos are removed and undo brings one back, which leaves two.
  await press(texts.remove)
  await press(texts.undo)
  await press(texts.close)
  await expect(photos).toHaveCount(2)
  await press(texts.back)
  // Waits until the page with the photos is gone. Otherwise the next count could be met by the old
  // page.
  await expect(photos).toHaveCount(0)
  await pressAgain(page.getByRole('button', { name: texts.updateDocument }), () =>
    expect(photos).toHaveCount(2, { timeout: 1000 }),
  )

  await press(texts.continue)
  await sees(texts.yourClaimRequestHasBeenSent)
  await press(texts.backToClaimScreen)
  await expect(page.getByText('8,650,000 đ')).toBeVisible()
  // The claim no longer asks for the document once the bill has been sent.
  await expect(page.getByText(texts.documentWaiting)).toBeHidden()
})
