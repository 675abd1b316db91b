/*
 * Checks how amounts are written in either language and how those of the gateway are read. The
 * language is shared state, so a test sets it before it formats.
 */
import { I18n } from '@/i18n'

import { fmtCurrencyByComma, fmtPriceWithCommasToString, readAmount } from './amount'

test.each([
  [1500000, '1,500,000', '1.500.000'],
  ['-1500', '-1,500', '-1.500'],
  [1500.75, '1,500', '1.500'],
  [0, '0', '0'],
  ['abc', '', ''],
  [null, '', ''],
  [undefined, '', ''],
])('%s is shown as "%s" in English and as "%s" in Vietnamese', (value, english, vietnamese) => {
  I18n.setLanguage('en')
  expect(fmtCurrencyByComma(value)).toBe(english)
  I18n.setLanguage('vi')
  expect(fmtCurrencyByComma(value)).toBe(vietnamese)
})

test('a price ends with the sign of the dong', () => {
  I18n.setLanguage('vi')
  expect(fmtPriceWithCommasToString(250000)).toBe('250.000₫')
})

// Commas are dropped before parsing, while a dot ends the whole number: "1500.000" is 1500, not a
// million and a half. Zero stays an amount, unlike an empty text.
test.each([
  [2250000, 2250000],
  ['2,250,000', 2250000],
  ['2,250,000.50', 2250000],
  ['1500.000', 1500],
  [0, 0],
  ['', undefined],
  [null, undefined],
  ['By contract', undefined],
])('the gateway’s amount %j is %s dong', (amount, dong) => {
  expect(readAmount(amount)).toBe(dong)
})
