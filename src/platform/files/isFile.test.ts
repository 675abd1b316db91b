import { isFile } from './isFile'

test.each([
  [200, 'application/pdf', true],
  [200, 'image/jpeg', true],
  [200, undefined, true],
  [404, 'application/pdf', false],
  [200, 'text/html; charset=utf-8', false],
  [200, 'application/json', false],
])('an answer %s of type %s is a file: %s', (status, type, expected) => {
  expect(isFile(status, type)).toBe(expected)
})
