/*
 * Checks what the user is told after saving or sharing, with the phone's file functions replaced
 * by fixed results. The toast is the outcome that is compared, so it must be empty before each
 * attempt.
 */
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { files } from '@/platform/files'

import { saveBase64ImageToAlbum, shareText, shareToFile } from './sharing'

// Comes before the tables, which read their texts while the file loads.
I18n.setLanguage('en')

beforeEach(() => {
  hideToast()
  jest.spyOn(files, 'writeBase64').mockResolvedValue('file:///picture.png')
})

// No refusal text is passed, so a denied picture gets the same words as a failed one.
test.each([
  ['saved', 'Saved Image'],
  ['denied', I18n.sorrySomethingWrong],
  ['failed', I18n.sorrySomethingWrong],
] as const)('a picture that was %s', async (result, toast) => {
  jest.spyOn(files, 'savePicture').mockResolvedValue(result)
  await saveBase64ImageToAlbum('data:image/jpeg;base64,AA==')
  // The data-URL prefix is cut off; only `AA==` is written.
  expect(files.writeBase64).toHaveBeenLastCalledWith(expect.anything(), 'AA==')
  expect(getToast()?.text1).toBe(toast)
})

test('a picture that could not be drawn or written is not said to be saved', async () => {
  // Saving would succeed if it were reached, so the warning proves that an empty picture or a
  // failed write stops earlier.
  jest.spyOn(files, 'savePicture').mockResolvedValue('saved')
  await saveBase64ImageToAlbum('')
  expect(getToast()?.text1).toBe(I18n.sorrySomethingWrong)
  // Otherwise the first warning would satisfy the second check.
  hideToast()
  jest.spyOn(files, 'writeBase64').mockResolvedValue(undefined)
  await saveBase64ImageToAlbum('AA==')
  expect(getToast()?.text1).toBe(I18n.sorrySomethingWrong)
})

test('a picture in memory becomes a file before it is shared', async () => {
  const share = jest.spyOn(files, 'shareFile').mockResolvedValue(true)
  await shareToFile({ url: 'data:image/png;base64,AA==', title: 'QR', type: 'image/png' })
  expect(share).toHaveBeenCalledWith(expect.objectContaining({ path: 'file:///picture.png' }), 'QR')
})

test('an empty text opens nothing', async () => {
  const share = jest.spyOn(files, 'shareText').mockResolvedValue('copied')
  await shareText('')
  expect(share).not.toHaveBeenCalled()
  await shareText('Join me')
  expect(getToast()?.text1).toBe(I18n.copied)
})

test('a sheet that the phone refuses is told', async () => {
  const sorry = () => expect(getToast()?.text1).toBe(I18n.sorrySomethingWrong)
  jest.spyOn(files, 'shareFile').mockResolvedValue(false)
  // A local address is passed on without being written first.
  await shareToFile({ url: 'file:///letter.pdf', title: 'Letter', type: 'application/pdf' })
  sorry()
  hideToast()
  jest.spyOn(files, 'shareText').mockResolvedValue('failed')
  await shareText('Join me')
  sorry()
})
