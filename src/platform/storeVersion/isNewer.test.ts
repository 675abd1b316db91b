/*
 * Checks that versions compare as numbers, part by part, with missing parts as 0. "unknown"
 * becomes NaN, which decides nothing, so the third part does: 0 against 138.
 */
import { isNewer } from './isNewer'

test.each([
  ['1.0.139', '1.0.138', true],
  ['1.0.138', '1.0.138', false],
  ['1.0.99', '1.0.138', false],
  ['1.1', '1.0.138', true],
  ['1.0', '1.0.0', false],
  ['unknown', '1.0.138', false],
])('%s is newer than %s: %s', (version, than, expected) => {
  expect(isNewer(version, than)).toBe(expected)
})
