interface Claims {
  /** Seconds since the epoch. */
  exp?: number
  iat?: number
  username?: string
}

/** What an access token says of itself; nothing when the text is no token. */
function readClaims(token: string | null | undefined): Claims {
  try {
    const payload = token?.split('.')[1] ?? ''
    const bytes = atob(payload.replaceAll('-', '+').replaceAll('_', '/'))
    const claims: unknown = JSON.parse(
      new TextDecoder().decode(Uint8Array.from(bytes, (character) => character.charCodeAt(0))),
    )
    return typeof claims === 'object' && claims ? claims : {}
  } catch {
    return {}
  }
}

const nowInSeconds = () => Date.now() / 1000

export function isValidToken(token: string | null | undefined) {
  const { exp } = readClaims(token)
  return exp !== undefined && exp > nowInSeconds()
}

export function getUserIdByToken(token: string | null | undefined) {
  const { username } = readClaims(token)
  return typeof username === 'string' ? username.replace('user_', '') : ''
}

/** The end of the token's life by this device's clock, in seconds; 0 when it tells none. */
export function getTimeTokenExpire(token: string | null | undefined) {
  const { exp, iat } = readClaims(token)
  return exp === undefined || iat === undefined ? 0 : nowInSeconds() + exp - iat
}
