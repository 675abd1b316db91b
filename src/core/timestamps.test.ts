/*
 * These tests pin down how backend timestamps turn into the texts on screen. Most cases expect
 * digits cut straight from the string, so no time zone can change them. The claim case goes
 * through the device's clock instead. Input that is missing or can't be read gives empty text, not
 * an error.
 */
import {
  convertStringDateToClaimDateAndTime,
  convertStringDateToDateAndTime,
  convertStringLocalTimeToFormat,
  cookStringDateTimeToStringTime,
  convertTupleTimeAndDate,
  fmtStringDateTimeToDate,
} from './timestamps'

test.each([
  ['2023-09-15T14:03:59.000Z', '15/09/2023', '15/09/2023 14:03', '14:03 - 15/09/2023'],
  ['2023-09-15', '15/09/2023', '15/09/2023', '15/09/2023'],
  ['', '', '', ''],
  [undefined, '', '', ''],
])('%s is shown as it is written', (timestamp, date, dateAndTime, timeAndDate) => {
  expect(fmtStringDateTimeToDate(timestamp)).toBe(date)
  expect(convertStringDateToDateAndTime(timestamp)).toBe(dateAndTime)
  expect(cookStringDateTimeToStringTime(timestamp)).toBe(timeAndDate)
})

test('a missing timestamp has neither time nor date', () => {
  expect(convertTupleTimeAndDate(null)).toEqual({ time: '', date: '' })
})

test('a claim is shown by the clock of the phone', () => {
  // Month 8 is September, as Date counts months from 0. The moment is built from local fields and
  // sent as UTC, so 21:03 must come back in whatever zone the test runs.
  const [clock, day] = [new Date(2023, 8, 15, 21, 3), '15/09/2023']
  expect(convertStringDateToClaimDateAndTime(clock.toISOString())).toBe(`21:03 - ${day}`)
  expect(convertStringDateToClaimDateAndTime('soon')).toBe('')
  expect(convertStringDateToClaimDateAndTime('')).toBe('')
})

test('the parts of a day are joined as asked', () => {
  expect(convertStringLocalTimeToFormat('2023-09-15T14:03', '.')).toBe('15.09.2023')
  // Without a third part there is no day, and the result is empty rather than half a date.
  expect(convertStringLocalTimeToFormat('2023-09', '.')).toBe('')
  expect(convertStringLocalTimeToFormat(null, '.')).toBe('')
})
