/**
 * A day of the calendar, as "yyyy-MM-dd". It has no time and no zone, so a birthday is the same everywhere;
 * days compare and sort as texts. An empty text stands for no day.
 */
export type Day = string

/** What may stand for a day: a date, a text of a form ("dd-MM-yyyy") or one of the backend ("yyyy-MM-dd…"). */
export type DayLike = Date | string | null | undefined

const ONE_DAY = 86_400_000

const write = (year: number, month: number, date: number): Day =>
  [String(year).padStart(4, '0'), ...[month, date].map((part) => String(part).padStart(2, '0'))].join('-')

const dayHere = (date: Date) => write(date.getFullYear(), date.getMonth() + 1, date.getDate())

function dayOfDate(date: Date): Day {
  const time = date.getTime()
  if (Number.isNaN(time)) return ''
  // A day that travels as a date stands at midnight UTC; any other moment belongs to the day it has here.
  return time % ONE_DAY === 0 ? date.toISOString().slice(0, 10) : dayHere(date)
}

/** There is no 31 February. */
const ifReal = (day: Day): Day => (dayOfDate(new Date(day)) === day ? day : '')

export function toDay(value: DayLike): Day {
  if (!value) return ''
  if (value instanceof Date) return dayOfDate(value)
  const [, date, month, year] = /^(\d{1,2})[-/](\d{1,2})[-/](\d{4})$/.exec(value) ?? []
  if (date) return ifReal(write(Number(year), Number(month), Number(date)))
  // A time with its own zone is written as the calendar there shows it; one in UTC may be a midnight of this phone.
  const [, day = '', isUTC] = /^(\d{4}-\d\d-\d\d)(?:$|T[\d:.]*(?:(Z)|[+-][\d:]+)?$)/.exec(value) ?? []
  return isUTC ? dayOfDate(new Date(value)) : ifReal(day)
}

export const today = () => dayHere(new Date())

/** As people read it: "dd/MM/yyyy". */
export const formatDay = (value: DayLike, separator = '/') =>
  toDay(value).split('-').reverse().join(separator)

export const addDays = (value: DayLike, count: number) =>
  dayOfDate(new Date(Date.parse(toDay(value)) + count * ONE_DAY))

/** The same date of another month, or its last one when that month is shorter. */
export function addMonths(value: DayLike, count: number): Day {
  const [year = NaN, month = NaN, date = NaN] = toDay(value).split('-').map(Number)
  const lastOfMonth = new Date(Date.UTC(year, month + count, 0))
  return dayOfDate(new Date(lastOfMonth.setUTCDate(Math.min(date, lastOfMonth.getUTCDate()))))
}

// A difference is not a number when one of the days is missing.

export const daysBetween = (from: DayLike, to: DayLike) =>
  (Date.parse(toDay(to)) - Date.parse(toDay(from))) / ONE_DAY

/** Whole months from one day to a later one. */
export function monthsBetween(from: DayLike, to: DayLike) {
  const [start, end] = [toDay(from), toDay(to)]
  if (!start || !end) return NaN
  const monthOf = (day: Day) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7))
  const months = monthOf(end) - monthOf(start)
  return addMonths(start, months) > end ? months - 1 : months
}

/** Full years of age; a birthday counts on its day. */
export function ageOn(birth: DayLike, value: DayLike = today()) {
  const [start, end] = [toDay(birth), toDay(value)]
  if (!start || !end) return NaN
  const years = Number(end.slice(0, 4)) - Number(start.slice(0, 4))
  return end.slice(5) < start.slice(5) ? years - 1 : years
}
