/*
 * Scans an identity card twice, with the sandbox's answer to the face comparison set to a mismatch
 * before the first try. The same picture serves as card and selfie in both rounds, so it is the
 * backend's answer that decides how a round ends.
 */
import { expect } from '@playwright/test'

import { newPhone, photo, test } from './phone'

const MATERNITY = {
  planId: 'SUCKHOE_BL02_1',
  productId: 'SUCKHOE_BL02',
  gender: 'F',
  dateOfBirth: '1992-04-18T07:00:00',
}

test('whose identity card is on file takes a selfie, again when the face is another one', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  // Has to listen before the first scan, and stays on for the later ones, as pressing a scan or
  // capture button may open a file chooser.
  page.on('filechooser', (chooser) => chooser.setFiles(photo))
  await phone.resume(MATERNITY, 'Maternity')
  await page.getByRole('combobox', { name: 'Who is insured?' }).click()
  await page.getByRole('radio', { name: 'Me', exact: true }).click()
  await phone.press(texts.continue)

  const another = { result: { match: 'no', 'to-be-reviewed': 'no' } }
  await page.request.post('/sandbox/answers', {
    data: { path: '/identity/v1/photo/verifyPair', status: 200, body: another },
  })
  await phone.press('Scan NID/Citizen Card')
  await phone.press(texts.captureVi)
  await phone.sees(texts.imageNIDAndSelfieNotMatch)
  await phone.press(texts.backToScreenIdentity)

  // No answer is set for this round: the test relies on the mismatch above having been used up by
  // the first comparison.
  await phone.press('Scan NID/Citizen Card')
  await phone.press(texts.captureVi)
  await expect(page.getByRole('button', { name: texts.reScanNid })).toBeVisible()
  await phone.press(texts.continue)
  await phone.sees('Health declaration')
})
