/*
 * Pins down how waiting periods are ordered and grouped, in full and in short, and how a
 * description splits into a text and its explanation.
 */
import { groupPeriods, readPeriod } from './periods'

const names = (groups: { Name?: string }[][]) => groups.map((group) => group.map(({ Name }) => Name))

test('waiting periods stand in their order, neighbours of a group together', () => {
  // Ids count as numbers, so "10" comes after "3". That parts d from a and b, although all three
  // belong to group A.
  const periods = [
    { Id: '10', Name: 'd', Group: 'A' },
    { Id: '2', Name: 'b', Group: 'A' },
    { Id: '1', Name: 'a', Group: 'A' },
    { Id: '3', Name: 'c' },
  ]
  expect(names(groupPeriods(periods))).toEqual([['a', 'b'], ['c'], ['d']])
  expect(groupPeriods(undefined)).toEqual([])
})

test('in short, the shortest comes first', () => {
  const periods = ['90 days', 'within 30 days', 'Day 1'].map((Name, index) => ({ Id: String(index), Name }))
  expect(names(groupPeriods(periods, true))).toEqual([['Day 1'], ['within 30 days'], ['90 days']])
})

// Only the outer brackets around the later lines go; inner ones, and those in the first line,
// stay.
test.each([
  [{ Desc: 'Illnesses' }, 'Illnesses', ''],
  [{ Desc: 'Illnesses', Note: '<b>All</b>' }, 'Illnesses', '<b>All</b>'],
  [
    { Desc: 'Special illnesses\n(Diabetes (type 2) and asthma)' },
    'Special illnesses',
    'Diabetes (type 2) and asthma',
  ],
  [{ Desc: 'Cancer (any stage)\nFrom the first day' }, 'Cancer (any stage)', 'From the first day'],
  [{}, '', ''],
])('%j reads "%s", explained by "%s"', (period, text, explanation) => {
  expect(readPeriod({ Id: '1', ...period })).toEqual({ text, explanation })
})
