/*
 * Checks the rules for a trip's days at their limits.
 */
import { addDays, today } from '@/core/day'
import { I18n } from '@/i18n'

import { tripDayError } from './dates'

test.each([
  ['a day', 0, undefined],
  ['the longest trip', 179, undefined],
  ['a day more', 180, 'validateTripDurationOver180'],
  ['an arrival before the departure', -1, 'dateIsFuture'],
] as const)('judges %s', (_, days, fault) => {
  // Ten days ahead, so that an arrival one day earlier is still in the future and fails for its
  // order, not for being past.
  const departure = addDays(today(), 10)
  // Both ends count: 179 days later makes a trip of 180 days, the longest allowed.
  const arrival = addDays(departure, days)
  expect(tripDayError(arrival, departure, arrival)).toBe(fault && I18n[fault])
})
