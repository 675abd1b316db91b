/*
 * Checks that the three ways to write a phone number convert into each other, and which ones pass
 * as mobile numbers.
 */
import { fmtPhoneNumber, fmtPhoneNumberNot84, PHONE_NUMBER_REGEX, phoneNumberMaxLen } from './phone'

test.each([
  ['0912345678', '+84912345678', '0912345678', 10],
  ['84912345678', '+84912345678', '0912345678', 11],
  ['+84912345678', '+84912345678', '0912345678', 12],
])('%s', (phone, international, national, longest) => {
  expect(fmtPhoneNumber(phone)).toBe(international)
  expect(fmtPhoneNumberNot84(phone)).toBe(national)
  expect(phoneNumberMaxLen(phone)).toBe(longest)
})

// With nothing typed yet the limit is 12, the length of the longest form, "+84912345678".
test('an empty number stays empty and leaves room for any form', () => {
  expect(fmtPhoneNumberNot84('')).toBe('')
  expect(fmtPhoneNumberNot84(undefined)).toBeUndefined()
  expect(phoneNumberMaxLen('')).toBe(12)
})

// After 0 or 84 must come an allowed digit, then eight more.
test.each([
  ['0912345678', true],
  ['84912345678', true],
  ['4912345678', false],
  ['8912345678', false],
  ['091234567', false],
  ['00912345678', false],
  ['0212345678', false],
])('%s is a mobile number: %s', (phone, isRight) => {
  expect(PHONE_NUMBER_REGEX.test(phone)).toBe(isRight)
})
