import { formatDay, toDay, type DayLike } from './day'

// Days travel in three forms: "dd-MM-yyyy" in forms, "yyyy-MM-dd" to the product gateway, and with the
// time at which a day begins in UTC, seen from Vietnam, in the fields of a journey.

export const convertDateToStringEBaoFormat = toDay

export function convertDateToSubmitionDate(value: DayLike) {
  const day = toDay(value)
  return day && `${day}T07:00:00`
}

/** The date by which a day is handed to pickers. */
export const convertStringToDate = (text: string) => new Date(toDay(text))

/** An identity card may give the year of birth only. */
export const convertStringToDateScanKYC = (text: string) =>
  convertStringToDate(/^\d{4}$/.test(text) ? `${text}-01-01` : text)

export const getDateISOString = (value: DayLike, length = 10) => toDay(value).slice(0, length)

export const convertEffectedDateToReadableDate = (value: DayLike) => formatDay(value)
export const convertDateToString = convertEffectedDateToReadableDate
