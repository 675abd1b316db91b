/*
 * Tokens are put together here from plain claims, with a dummy head and signature, because the
 * code under test reads only the middle part. The clock stands still during each test, so expiry
 * can be checked to the second. Text that holds no claims must give false, an empty id or 0, and
 * never throw.
 */
import { getTimeTokenExpire, getUserIdByToken, isValidToken } from './token'

const NOW = 1_700_000_000
const write = (claims: object) =>
  `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`

beforeEach(() => {
  // The fake clock takes milliseconds, while claims count in seconds.
  jest.useFakeTimers({ now: NOW * 1000 })
})
afterEach(() => {
  jest.useRealTimers()
})

test('a token is valid until the second it expires', () => {
  expect(isValidToken(write({ exp: NOW + 1 }))).toBe(true)
  expect(isValidToken(write({ exp: NOW }))).toBe(false)
})

test('its life is counted from now, whatever the clocks say', () => {
  // Only the difference counts: 700 - 100 leaves 600 seconds of life, added to this device's time.
  // An issue time far in the past therefore doesn't matter.
  expect(getTimeTokenExpire(write({ iat: 100, exp: 700 }))).toBe(NOW + 600)
})

test('it names its user, also one with accents', () => {
  expect(getUserIdByToken(write({ username: 'user_42' }))).toBe('42')
  // "á" takes two bytes in UTF-8, so this fails if the decoded base64 is used as text without
  // being read as UTF-8.
  expect(getUserIdByToken(write({ username: 'user_ánh' }))).toBe('ánh')
})

test.each(['', 'no token', 'a.b.c', write({}), null, undefined])('%j tells nothing', (token) => {
  expect(isValidToken(token)).toBe(false)
  expect(getUserIdByToken(token)).toBe('')
  expect(getTimeTokenExpire(token)).toBe(0)
})
