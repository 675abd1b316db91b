/*
 * Checks the texts for the length of covers and trips, for policy years and for countdowns.
 * Expected texts include their exact blanks, since the year and month parts bring their own.
 */
import { I18n } from '@/i18n'

import {
  convertDateToStringTripsDuration,
  convertInsuredPeriod,
  fmtSecToTime,
  getInsuredPeriodString,
  getYearTh,
} from './periods'

// One test below switches to Vietnamese, so the language is set anew each time.
beforeEach(() => {
  I18n.setLanguage('en')
})

// The last day counts: 1 to 28 February runs up to 1 March, one month. Less than a whole month
// gives an empty text.
test.each([
  ['2025-01-01', '2025-12-31', '12 months ', '1 year '],
  ['2024-01-01', '2024-12-31', '12 months ', '1 year '],
  ['2025-01-01', '2025-06-30', '6 months', '6 months'],
  ['2025-02-01', '2025-02-28', '1 month', '1 month'],
  ['2025-01-01', '2026-06-30', '1 year 6 months', '1 year 6 months'],
  ['2025-01-01T00:00:00', '2026-12-31T23:59:59', '2 years ', '2 years '],
  ['2025-01-01', '2025-01-20', '', ''],
  ['', '2025-01-20', '', ''],
])('a cover from %s to %s lasts "%s", or "%s" where years are named', (start, end, text, withYear) => {
  expect(convertInsuredPeriod(start, end)).toBe(text)
  expect(convertInsuredPeriod(start, end, true)).toBe(withYear)
})

// For 18 months two blanks meet, one after the year part and one before the month part.
test.each([
  [12, false, '12 months '],
  [12, true, '1 year '],
  [1, false, ' 1 month'],
  [18, false, '1 year  6 months'],
])('%i months, years named: %s', (months, isYearShown, text) => {
  expect(getInsuredPeriodString(months, isYearShown)).toBe(text)
})

test('a trip lasts from its first to its last day', () => {
  expect(convertDateToStringTripsDuration('2025-06-01', '2025-06-01', true)).toBe('1 days')
  expect(convertDateToStringTripsDuration('2025-06-01', '2025-06-05')).toBe(
    '01/06/2025 - 05/06/2025\n(5 days)',
  )
})

test('the year of a policy is counted in the order of the language', () => {
  expect(getYearTh(5)).toBe('5th\nYear')
  I18n.setLanguage('vi')
  expect(getYearTh(5)).toBe('Năm\nthứ 5')
})

// 3725 seconds are 1 hour, 2 minutes and 5 seconds; hours appear only from 3600 on and may outgrow
// two digits.
test.each([
  [90, '01:30'],
  [0, '00:00'],
  [3725, '01:02:05'],
  [36300, '10:05:00'],
  [360000, '100:00:00'],
])('%i seconds are counted down as %s', (seconds, text) => {
  expect(fmtSecToTime(seconds)).toBe(text)
})
