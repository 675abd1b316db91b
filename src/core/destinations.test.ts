/*
 * Names keep the order of the ids, an unknown id is skipped, and "--" stands for none.
 */
import { getNameOfDestinationCountry } from './destinations'

test.each([
  ['12,110', 'Australia, Korea, Republic of (South Korea)'],
  ['233,999,1', 'Zimbabwe, Albania'],
  ['999', '--'],
  ['', '--'],
])('the destinations "%s" are %s', (ids, names) => {
  expect(getNameOfDestinationCountry(ids)).toBe(names)
})
