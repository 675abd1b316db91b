/*
 * Checks that one calendar day survives the conversions between date objects and the texts of
 * forms, gateway and journeys.
 */
import { convertDateToString, convertDateToStringEBaoFormat, convertDateToSubmitionDate } from './dates'

test('a picked day reaches forms, journeys and the gateway as the same day', () => {
  const picked = new Date('2024-01-05')
  expect(convertDateToString(picked)).toBe('05/01/2024')
  expect(convertDateToStringEBaoFormat(picked)).toBe('2024-01-05')
  expect(convertDateToStringEBaoFormat('05-01-2024')).toBe('2024-01-05')
  expect(convertDateToSubmitionDate(picked)).toBe('2024-01-05T07:00:00')
  expect(convertDateToString('2024-01-05T07:00:00')).toBe('05/01/2024')
})

test('no day has no text', () => {
  expect(convertDateToString('soon')).toBe('')
  // toDay gives "" here, and && returns it before a time is added.
  expect(convertDateToSubmitionDate('')).toBe('')
})
