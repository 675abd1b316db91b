/*
 * Pins down how values become "yyyy-MM-dd" days and how those days are added, compared and turned
 * into ages. The first tests run in the zone of the test process. The last one starts a separate
 * Node process for each zone, because local midnight and midnight UTC can fall on different days.
 */
import { execFileSync } from 'node:child_process'

import { addDays, addMonths, ageOn, daysBetween, formatDay, monthsBetween, toDay } from './day'

// "31-02-2025" fits the pattern of a form, but ifReal gets no equal day back from "2025-02-31" and
// so returns "".
test.each([
  ['2025-01-05', '2025-01-05'],
  ['2025-01-05T07:00:00', '2025-01-05'],
  ['2025-01-05T00:00:00.000Z', '2025-01-05'],
  ['05-01-2025', '2025-01-05'],
  ['5/1/2025', '2025-01-05'],
  [new Date('2025-01-05'), '2025-01-05'],
  [new Date(2025, 0, 5, 23, 59), '2025-01-05'],
  ['31-02-2025', ''],
  ['2025-02-30', ''],
  ['soon', ''],
  ['', ''],
  [undefined, ''],
  [new Date('soon'), ''],
])('%s is the day "%s"', (value, day) => {
  expect(toDay(value)).toBe(day)
})

test('a day is read with its parts turned round', () => {
  expect(formatDay('2025-01-05T07:00:00')).toBe('05/01/2025')
  expect(formatDay('2025-01-05', '-')).toBe('05-01-2025')
  expect(formatDay('')).toBe('')
})

test('days and months are added by the calendar', () => {
  expect(addDays('2024-02-28', 2)).toBe('2024-03-01')
  expect(addDays('', 2)).toBe('')
  // Date.UTC with month 1 + 1 and day 0 is 28 February; the smaller of 31 and 28 is kept.
  expect(addMonths('2025-01-31', 1)).toBe('2025-02-28')
  expect(addMonths('2025-01-15', -216)).toBe('2007-01-15')
})

test.each([
  ['2025-01-01', '2025-01-31', 30, 0],
  ['2025-01-15', '2025-02-14', 30, 0],
  ['2025-01-15', '2025-02-15', 31, 1],
  ['2024-08-31', '2025-02-28', 181, 6],
  ['2025-03-01', '2026-03-01', 365, 12],
])('from %s to %s it is %i days, %i whole months', (from, to, days, months) => {
  expect(daysBetween(from, to)).toBe(days)
  // From 2025-01-15 to 2025-02-14 the month numbers differ by 1, but addMonths gives 2025-02-15,
  // past the end, so 0 remains.
  expect(monthsBetween(from, to)).toBe(months)
})

test('a birthday counts on its day', () => {
  expect(ageOn('2000-05-12', '2018-05-11')).toBe(17)
  expect(ageOn('2000-05-12', '2018-05-12')).toBe(18)
  expect(ageOn('', '2018-05-12')).toBeNaN()
})

// A picked day is a date at midnight UTC; a calendar may also give midnight, or seven in the morning, of the phone.
test.each(['Asia/Ho_Chi_Minh', 'America/Los_Angeles', 'Pacific/Auckland', 'UTC'])(
  'a day stays the same day in the zone %s',
  (zone) => {
    const script = `import(${JSON.stringify(`${__dirname}/day.ts`)}).then(({ toDay }) => {
      const dates = [new Date('2025-06-01'), new Date(2025, 5, 1), new Date(2025, 5, 1, 7)]
      const texts = ['2025-06-01T07:00:00', '2025-06-01T00:00:00Z', '2025-06-01T00:00:00.000+07:00']
      console.log([...dates, ...texts].map(toDay).join())
    })`
    // TZ goes into the environment of a new process, so the local dates of the script are built in
    // that zone.
    const days = execFileSync(process.execPath, ['-e', script], {
      env: { ...process.env, TZ: zone, NODE_NO_WARNINGS: '1' },
    })
    // The text with +07:00 keeps its written day; as a moment in UTC it would be 31 May.
    expect(days.toString().trim()).toBe(Array(6).fill('2025-06-01').join())
  },
)
