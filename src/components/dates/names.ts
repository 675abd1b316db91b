/**
 * Titles in calendar order, found by position: month less one, and weekdays from Sunday, matching
 * the gaps that daysOfMonth counts.
 */
export const MONTHS_TITLES_EN = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
]
export const MONTHS_TITLES_VI = MONTHS_TITLES_EN.map((_, index) => `Tháng ${index + 1}`)
export const WEEK_DAYS_TITLES_EN = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']
export const WEEK_DAYS_TITLES_VI = ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7']
