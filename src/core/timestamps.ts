import { TIME_OF_ONE_DAY_MILLISECOND } from './constants'

// Timestamps of the backend ("yyyy-MM-ddTHH:mm…") are shown as they are written, whatever the zone.

type Timestamp = string | null | undefined

export function convertTupleTimeAndDate(timestamp: Timestamp) {
  // Whatever else may have come in its place can't be read.
  const [day = '', clock = ''] = typeof timestamp === 'string' ? timestamp.split('T') : []
  return {
    time: clock.split(':').slice(0, 2).join(':'),
    date: day.split('-').reverse().join('/'),
  }
}

export const fmtStringDateTimeToDate = (timestamp: Timestamp) => convertTupleTimeAndDate(timestamp).date

export function convertStringDateToDateAndTime(timestamp: Timestamp) {
  const { time, date } = convertTupleTimeAndDate(timestamp)
  return time ? `${date} ${time}` : date
}

export function cookStringDateTimeToStringTime(timestamp: Timestamp) {
  const { time, date } = convertTupleTimeAndDate(timestamp)
  return time ? `${time} - ${date}` : date
}

/** "2023-09-15…" becomes "15-09-2023", with the separator given. */
export function convertStringLocalTimeToFormat(timestamp: unknown, separator: string) {
  const [year, month, day] = typeof timestamp === 'string' ? timestamp.split('-') : []
  return day === undefined ? '' : [day.slice(0, 2), month, year].join(separator)
}

/** A date whose UTC fields are those that calendar and clock show here at that moment. */
export function convertToLocalDate(moment: string | Date) {
  const date = new Date(moment)
  return new Date(date.getTime() - date.getTimezoneOffset() * 60_000)
}

export function convertUTCToLocalTime(moment: string | Date) {
  const local = convertToLocalDate(moment)
  if (Number.isNaN(local.getTime())) return ''
  local.setUTCMilliseconds(0)
  return local.toISOString()
}

/** For the moments of a claim, which are shown by the clock of this phone. */
export const convertStringDateToClaimDateAndTime = (timestamp: Timestamp) =>
  timestamp ? cookStringDateTimeToStringTime(convertUTCToLocalTime(timestamp)) : ''

/** Days between now and a moment, as a fraction. */
export const getPolicyDuration = (moment: string | Date | null | undefined) =>
  moment ? Math.abs(Date.now() - new Date(moment).getTime()) / TIME_OF_ONE_DAY_MILLISECOND : null
