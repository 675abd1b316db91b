import { createHash } from 'node:crypto'

import type { State } from './state.ts'

export const EXTENSION_PASSWORD = 'sandbox1'
/** Where customers reach a consultant. */
export const CONSULTANT = '19000024'

/** Who may be called, with their passwords. */
export const extensions: Record<string, string> = { [CONSULTANT]: EXTENSION_PASSWORD }

/** Applications that a consultant has talked about. */
export const talks: string[] = []

export const hasTalked = (processId: string, state: State) => state.of(talks).includes(processId)

const md5 = (...parts: string[]) => createHash('md5').update(parts.join(':')).digest('hex')

export const REALM = 'sandbox'
export const NONCE = 'once'

/** Whether a registration shows that its sender knows the password. */
export function isProved(authorization: string, state: State) {
  const given = (name: string) => new RegExp(`\\b${name}="([^"]*)"`).exec(authorization)?.[1] ?? ''
  const password = state.of(extensions)[given('username')]
  if (!password) return false
  const secret = md5(given('username'), REALM, password)
  return given('response') === md5(secret, NONCE, md5('REGISTER', given('uri')))
}
