/*
 * Issues and checks the tokens of users and of the gateway. Access tokens carry their name and
 * expiry under a signature and are stored nowhere; refresh tokens are kept in the state and are
 * used up when exchanged. The prefix of the name keeps a token for one purpose from serving
 * another. Time is that of the state's clock, so moving it ahead lets tokens lapse.
 */
import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto'

import { type User, users } from './data/users.ts'
import { refuse, type Request } from './feature.ts'
import type { State } from './state.ts'

const HOUR = 3_600_000
const ACCESS_LIFETIME = 24 * HOUR
const REFRESH_LIFETIME = 60 * 24 * HOUR

/**
 * Drawn anew with each process, so access tokens from an earlier run are refused after a restart.
 */
const secret = randomBytes(32)

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')
const signature = (text: string) => createHmac('sha256', secret).update(text).digest()

interface Claims {
  /** "user_" and the id, "gateway", or "provider_" and the social account. */
  username: string
  /**
   * Both times are in seconds, while the state's clock and the lifetimes are in milliseconds.
   */
  iat: number
  exp: number
}

/**
 * A lifetime of 86,400,000 ms puts exp 86,400 seconds after iat. The random jti makes two tokens
 * of the same second differ.
 */
export function signToken(username: string, lifetime: number, state: State) {
  const iat = Math.floor(state.now() / 1000)
  const claims: Claims = { username, iat, exp: iat + lifetime / 1000 }
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, jti: randomUUID() })}`
  return `${text}.${signature(text).toString('base64url')}`
}

/** The name in a token of ours that still holds, when it begins with the given word. */
export function readToken(token: string, prefix: string, state: State) {
  // The defaults turn missing parts into empty strings, so text that is no token fails at the
  // signature instead of throwing.
  const [head = '', payload = '', signed = ''] = token.split('.')
  const given = Buffer.from(signed, 'base64url')
  const expected = signature(`${head}.${payload}`)
  // timingSafeEqual throws when the lengths differ, so they are compared first. The payload is
  // parsed only after this check.
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined
  const { username, exp }: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString())
  const holds = username.startsWith(prefix) && state.now() < exp * 1000
  // "user_1001" with the prefix "user_" gives "1001".
  return holds ? username.slice(prefix.length) : undefined
}

const bearer = ({ headers }: Request) => /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? ''

/** The signed-in user of a request; without a valid token it is refused. */
export function requireUser(request: Request): User {
  const id = readToken(bearer(request), 'user_', request.state)
  const user = request.state.of(users).find((each) => each.id === id)
  // A missing, altered or expired token gives no id and so no user, and ends here like the id of
  // an unknown user. Consent is asked about only afterwards.
  if (!user) throw refuse(401, 'AUTHENTICATION_ERROR(401001)')
  if (!user.hasConsent) throw refuse(400, 'APP_USAGE_CONSENT(400000)')
  return user
}

export const gatewayToken = (state: State) => signToken('gateway', ACCESS_LIFETIME, state)

/** Refuses what comes to the product gateway without the token of the home data. */
export function requireGateway(request: Request) {
  // The name "gateway" without its prefix leaves an empty string, so the test has to be for
  // undefined and not for a falsy value.
  if (readToken(bearer(request), 'gateway', request.state) === undefined) {
    throw refuse(401, 'AUTHENTICATION_ERROR(401001)')
  }
}

/** Refresh tokens that can still be used, each once. */
const refreshTokens: Record<string, { userId: string; until: number }> = {}

export function openSession(user: User, state: State) {
  const refreshToken = randomUUID()
  state.of(refreshTokens)[refreshToken] = { userId: user.id, until: state.now() + REFRESH_LIFETIME }
  return { accessToken: signToken(`user_${user.id}`, ACCESS_LIFETIME, state), refreshToken }
}

export function renewSession(userId: string, refreshToken: string, state: State) {
  const tokens = state.of(refreshTokens)
  const held = tokens[refreshToken]
  const user = state.of(users).find((each) => each.id === userId)
  // An unknown refresh token has no holder and fails the second condition, so held.until is read
  // only when held exists.
  if (!user || held?.userId !== userId || state.now() > held.until) {
    throw refuse(400, 'TOKEN_IS_NOT_VALID(400005)')
  }
  // Removed before the new session opens, so the same token can't be exchanged twice. A refused
  // attempt leaves it in place.
  delete tokens[refreshToken]
  return openSession(user, state)
}

export function endSessions(user: User, state: State) {
  const tokens = state.of(refreshTokens)
  // Object.entries makes a list beforehand, so deleting during the loop skips nothing. Sessions of
  // other users stay.
  for (const [token, { userId }] of Object.entries(tokens)) if (userId === user.id) delete tokens[token]
}
