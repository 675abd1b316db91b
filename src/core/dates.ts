import { formatDay, toDay, type DayLike } from './day'

// Days travel in three forms: "dd-MM-yyyy" in forms, "yyyy-MM-dd" to the product gateway, and with the
// time at which a day begins in UTC, seen from Vietnam, in the fields of a journey.

export const convertDateToStringEBaoFormat = toDay

export function convertDateToSubmitionDate(value: DayLike) {
  const day = toDay(value)
  return day && `${day}T07:00:00`
}

export const convertEffectedDateToReadableDate = (value: DayLike) => formatDay(value)
export const convertDateToString = convertEffectedDateToReadableDate
