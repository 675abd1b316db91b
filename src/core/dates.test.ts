import {
  convertDateToString,
  convertDateToStringEBaoFormat,
  convertDateToSubmitionDate,
  convertStringToDate,
  convertStringToDateScanKYC,
} from './dates'

test('a picked day reaches forms, journeys and the gateway as the same day', () => {
  const picked = convertStringToDate('05-01-2024')
  expect(picked.toISOString()).toBe('2024-01-05T00:00:00.000Z')
  expect(convertDateToString(picked)).toBe('05/01/2024')
  expect(convertDateToStringEBaoFormat(picked)).toBe('2024-01-05')
  expect(convertDateToStringEBaoFormat('05-01-2024')).toBe('2024-01-05')
  expect(convertDateToSubmitionDate(picked)).toBe('2024-01-05T07:00:00')
  expect(convertDateToString('2024-01-05T07:00:00')).toBe('05/01/2024')
})

test('an identity card may give only a year', () => {
  expect(convertStringToDateScanKYC('1990').toISOString().slice(0, 10)).toBe('1990-01-01')
  expect(convertStringToDateScanKYC('12-05-1990').toISOString().slice(0, 10)).toBe('1990-05-12')
})

test('no day has no text', () => {
  expect(convertDateToString('soon')).toBe('')
  expect(convertDateToSubmitionDate('')).toBe('')
})
