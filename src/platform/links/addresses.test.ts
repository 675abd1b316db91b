/*
 * Pins down which addresses may be opened, which of them are web pages, and what is left of a
 * phone number.
 */
import { isOpenable, isWebAddress, telephoneNumber } from './addresses'

// The URL parser drops leading blanks and line breaks, so the split "java\nscript:" is still
// recognised as a script. "app/main" has no scheme and fails to parse.
test.each([
  ['https://tavaro24.vn/app', true, true],
  ['http://localhost:3000/providers', true, true],
  ['tavaro24://app/main', true, false],
  ['momo://pay?id=1', true, false],
  ['mailto:help@tavaro24.vn', true, false],
  ['javascript:alert(1)', false, false],
  [' java\nscript:alert(1)', false, false],
  ['data:text/html,<script>1</script>', false, false],
  ['intent://scan/#Intent;scheme=x;end', false, false],
  ['file:///data/user/0', false, false],
  ['app/main', false, false],
  ['', false, false],
])('%j: opens %s, is a web page %s', (address, opens, isPage) => {
  expect(isOpenable(address)).toBe(opens)
  expect(isWebAddress(address)).toBe(isPage)
})

test('a number reaches the dialler without its blanks, and without service codes', () => {
  expect(telephoneNumber('+84 (28) 3.000-0024')).toBe('+842830000024')
  expect(telephoneNumber('*21*0900#')).toBe('210900')
})
