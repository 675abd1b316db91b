import { daysBetween, today, type Day } from '@/core/day'
import { I18n } from '@/i18n'

const LONGEST = 180

/** Both ends count. */
export const tripLength = (departure: Day, arrival: Day) => daysBetween(departure, arrival) + 1

/** What is wrong with one day of a trip beside the other one, which may be missing. */
export function tripDayError(day: Day, departure: Day, arrival: Day) {
  if (day < today()) return I18n.dateIsFuture
  if (!departure || !arrival) return undefined
  if (arrival < departure) return I18n.dateIsFuture
  return tripLength(departure, arrival) > LONGEST ? I18n.validateTripDurationOver180 : undefined
}
