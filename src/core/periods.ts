import { checkCurrentLanguageIsEnglish, I18n } from '@/i18n'

import { addDays, daysBetween, formatDay, monthsBetween, type DayLike } from './day'

/** The length of a cover that is sold by months; a year is called so only when asked. */
export function getInsuredPeriodString(months: number, isYearShown?: boolean) {
  if (months === 12 && !isYearShown) return `12 ${I18n.months} `
  const years = Math.floor(months / 12)
  const rest = Math.floor(months % 12)
  const yearPart = years ? `${years} ${years === 1 ? I18n.year : I18n.years} ` : ''
  const monthPart = rest ? ` ${rest} ${rest === 1 ? I18n.monthly : I18n.months}` : ''
  return yearPart + monthPart
}

/** The length of a cover that may come as a bare number of years. */
export const fmtYears = (period: string) => (/^\d+$/.test(period) ? `${period} ${I18n.years}` : period)

/** The length of a cover that includes its last day. */
export function convertInsuredPeriod(start: DayLike, end: DayLike, isYearShown?: boolean) {
  const months = monthsBetween(start, addDays(end, 1))
  if (!(months > 0)) return ''
  if (months === 12) return isYearShown ? `1 ${I18n.year} ` : `12 ${I18n.months} `
  const years = Math.floor(months / 12)
  const rest = months % 12
  const yearPart = years ? `${years} ${years === 1 ? I18n.year : I18n.years} ` : ''
  const monthPart = rest ? `${rest} ${rest === 1 ? I18n.monthly : I18n.months}` : ''
  return yearPart + monthPart
}

/** A trip that ends on the day it starts lasts one day. */
export function convertDateToStringTripsDuration(start: DayLike, end: DayLike, isOnlyDays?: boolean) {
  const days = `${daysBetween(start, end) + 1} ${I18n.days}`
  return isOnlyDays ? days : `${formatDay(start)} - ${formatDay(end)}\n(${days})`
}

/** The year of a policy: "5th" over "Year", in Vietnamese "Năm" over "thứ 5". */
export const getYearTh = (year: number | string) =>
  checkCurrentLanguageIsEnglish()
    ? `${year}${I18n.th}\n${I18n.yearUpCase}`
    : `${I18n.yearUpCase}\n${I18n.th} ${year}`

/** A countdown: "01:30", and with hours "01:02:05". */
export function fmtSecToTime(seconds: number) {
  const hours = Math.floor(seconds / 3600)
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60]
  return (hours > 0 ? [hours, ...parts] : parts).map((part) => String(part).padStart(2, '0')).join(':')
}
