/*
 * Checks the age limits, the split of travellers into adults and children, and the naming of
 * relations. The clock is held at 15 June 2025, so births a day apart fall on either side of a
 * limit.
 */
import {
  getAgeRangeOfTermLife,
  getItemofTypeFamily,
  getRelationShipName,
  isValidAgeForMaternityRider,
} from './insured'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2025, 5, 15, 9) })
})
afterEach(() => {
  jest.useRealTimers()
})

test.each([
  ['2007-06-15', '>=18'],
  ['2007-06-16', '>14 & <18'],
  ['2011-06-15', '>14 & <18'],
  ['2011-06-16', '<14'],
  ['', 'unknown'],
])('born on %s is %s today', (birth, range) => {
  expect(getAgeRangeOfTermLife(birth)).toBe(range)
})

test('the maternity rider is for 19 to 50 years', () => {
  // The third is still 50 and the fourth already 51; without a birth the age is NaN, which fails
  // both comparisons.
  const births = ['2006-06-16', '2006-06-15', '1974-07-15', '1974-06-15', '']
  expect(births.map(isValidAgeForMaternityRider)).toEqual([false, true, true, false, false])
})

test('travellers count as adults from 17 years and 9 months', () => {
  // By 15 June 2025 these are 213 and 212 whole months old, and the limit is 213.
  const [adult, child] = [{ dob: '2007-09-15' }, { dob: '2007-10-15' }]
  expect(getItemofTypeFamily([child, adult], '2025-06-15')).toEqual({
    listAdults: [adult],
    listChildren: [child],
  })
  expect(getItemofTypeFamily([adult], undefined)).toEqual({ listAdults: [], listChildren: [] })
})

test('relations without a name are left out', () => {
  const relations = [{ Id: '2', Description: 'Spouse', VN_Description: 'Vợ/chồng' }]
  const members = [{ relation: '2' }, { relation: '9' }, { relation: '2' }]
  expect(getRelationShipName(members, relations, false)).toBe('Spouse, Spouse')
  expect(getRelationShipName([{ relation: '9' }], relations, true)).toBe('')
  // No members give null, whereas members whose relation has no name give "".
  expect(getRelationShipName([], relations, true)).toBeNull()
})
