/*
 * Checks the wording of message times and tab counts in both languages and at their limits.
 */
import { I18n } from '@/i18n'

import { convertDateToString, withCount } from './words'

/**
 * Months count from 0, so this is noon on 4 March, local time.
 */
const now = new Date(2024, 2, 4, 12)

test.each([
  ['en', new Date(2024, 2, 4, 9, 5), '9:05  - Today'],
  ['en', new Date(2024, 2, 3, 23, 30), '23:30  - 3 Mar 2024'],
  ['vi', new Date(2024, 2, 3, 14, 7), '14:07 - 3/3/2024'],
] as const)('%s: the time of a message', (language, date, text) => {
  I18n.setLanguage(language)
  expect(convertDateToString(date.toISOString(), now)).toBe(text)
})

test('a tab tells how much it holds', () => {
  // Zero takes its space away too.
  expect([0, 99, 100].map((count) => withCount('All {%s%}', count))).toEqual(['All', 'All (99)', 'All (99+)'])
})
