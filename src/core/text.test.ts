/*
 * Checks the text helpers with tables of inputs and results, mostly at their edges: short, empty,
 * missing or badly typed text.
 */
import {
  fitToMask,
  getFileName,
  getFirstNameByFullName,
  isValidJSON,
  markingNID,
  removeVietnameseAccent,
} from './text'

test.each([
  ['079123456789', '0791XXXX6789'],
  ['123456789', '1234XXXX9'],
  ['1234567', '1234XXXX'],
  ['123456', '123456'],
])('the identity number %s is shown as %s', (number, shown) => {
  expect(markingNID(number)).toBe(shown)
})

test('people are called by the last word of their name', () => {
  expect(getFirstNameByFullName('NGUYỄN THỊ ÁNH ')).toBe('Ánh')
  expect(getFirstNameByFullName('')).toBe('')
})

test('accents do not matter in a search', () => {
  // `đ` has no decomposed form, so it is replaced by itself before the accents are stripped.
  expect(removeVietnameseAccent('Đắk Lắk, Huế, Cần Thơ')).toBe('dak lak, hue, can tho')
})

// `0` and `null` parse well but are falsy, so they don't count either.
test('only JSON that holds something counts', () => {
  expect(['{}', '"a"', '0', 'null', '', 'no'].map(isValidJSON)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ])
})

test('a file is named by the end of its path', () => {
  expect(['a/b/c.pdf', 'c.pdf', '', undefined].map(getFileName)).toEqual(['c.pdf', 'c.pdf', '', ''])
})

test.each([
  ['59c124680', '99AS-99999', '59C1-24680'],
  ['59-C1 246.80', '99AS-99999', '59C1-24680'],
  ['59C1-', '99AS-99999', '59C1'],
  ['51g1234567', '99A-99999', '51G-12345'],
  ['a5', '99A-99999', '5'],
])('%j in the pattern %s is %j', (text, mask, fitted) => {
  // A separator waits for the next sign that fits, so `59C1-` ends without its dash.
  expect(fitToMask(text, mask)).toBe(fitted)
})
