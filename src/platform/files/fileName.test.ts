/*
 * Checks that file names lose their separators and leading dots, and that names for uploads come
 * down to plain ASCII.
 */
import { plainFileName, safeFileName } from './fileName'

test.each([
  ['Giấy chứng nhận.pdf', 'Giấy chứng nhận.pdf'],
  ['../../databases/state.pdf', '_.._databases_state.pdf'],
  ['claims/2024\\letter.pdf', 'claims_2024_letter.pdf'],
  ['..', 'file'],
])('%s becomes %s', (name, safe) => {
  expect(safeFileName(name)).toBe(safe)
})

// The blank and the bracket before the 1 form one run, hence a single underscore.
test('an uploaded file has a name that every server reads', () => {
  expect(plainFileName('Ảnh đơn thuốc (1).jpg')).toBe('Anh_don_thuoc_1_.jpg')
})
