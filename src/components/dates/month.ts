import { addDays, addMonths, type Day } from '@/core/day'

export const yearOf = (day: Day) => Number(day.slice(0, 4))
export const monthOf = (day: Day) => Number(day.slice(5, 7))

/** The days of a month, after as many gaps as its first week begins late. Weeks begin on Sunday. */
export function daysOfMonth(day: Day): (Day | undefined)[] {
  const first = `${day.slice(0, 7)}-01`
  const gaps = Array<undefined>(new Date(first).getUTCDay()).fill(undefined)
  const count = Number(addDays(addMonths(first, 1), -1).slice(8))
  return [...gaps, ...Array.from({ length: count }, (_, index) => addDays(first, index))]
}

/** The same date of another month or year; the last one there when that month is shorter. */
export const moveTo = (day: Day, { year = yearOf(day), month = monthOf(day) }) =>
  addMonths(day, (year - yearOf(day)) * 12 + month - monthOf(day))
