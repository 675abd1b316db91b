/*
 * Checks that a file needs status 200, some content and a type other than text or JSON; a missing
 * type is let through.
 */
import { isFile } from './isFile'

test.each([
  [200, 'application/pdf', 9, true],
  [200, 'image/jpeg', 9, true],
  [200, undefined, 9, true],
  [404, 'application/pdf', 9, false],
  [200, 'text/html; charset=utf-8', 9, false],
  [200, 'application/json', 9, false],
  [200, 'application/pdf', 0, false],
])('an answer %s of type %s with %i bytes is a file: %s', (status, type, size, expected) => {
  expect(isFile(status, type, size)).toBe(expected)
})
