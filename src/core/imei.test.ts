/*
 * Checks that labels and punctuation are stripped and that only a full fifteen digits count as a
 * number.
 */
import { getImeiNumberFromFullText } from './imei'

const IMEI = '352099001761481'

test.each([
  ['IMEI1: 35-209900-176148-1 / 01'],
  ['IMEI2: 352099001761481'],
  ['IMEI 1: 352099001761481'],
  ['IMEI1352099001761481'],
  ['IMEI: 352099001761481'],
  ['imei 2 352099001761481'],
])('%s', (text) => {
  expect(getImeiNumberFromFullText(['SN 12345', text])).toBe(IMEI)
})

test('a number that begins like a label is kept', () => {
  // Only fourteen digits follow the 1, so the lookahead of LABEL leaves it in the number.
  expect(getImeiNumberFromFullText(['IMEI 123456789012345'])).toBe('123456789012345')
})

test('fewer than fifteen digits are none', () => {
  expect(getImeiNumberFromFullText(['IMEI1: 35209900176148', ''])).toBe('')
})
