import { randomInt } from 'node:crypto'

import { refuse } from './feature.ts'
import type { State } from './state.ts'

const MINUTE = 60_000
const RESEND_WAIT = MINUTE
const LOCK = 2 * MINUTE
const LIFETIME = 10 * MINUTE
export const TRIES = 5
/** For codes whose tries the app shows. */
export const COUNTED_TRIES = 3

interface SentCode {
  code: string
  sentAt: number
  wrongTries: number
  lockedUntil: number
  isUsed: boolean
}

/** By phone number or e-mail address. */
const sentCodes: Record<string, SentCode> = {}

/** Phones and mailboxes are the same to a code; only the refusals have names of their own. */
const reasons = (address: string) =>
  address.includes('@')
    ? { tooOften: 'EmailEPolicyDocTooManyException', wrong: 'INVALID_EMAIL_CODE(400026)' }
    : { tooOften: 'GENERATE_OTP_TOO_MANY_REQUEST(429001)', wrong: 'INVALID_OTP_ERROR(400004)' }

/** Sends a new code, unless one that still counts went there a moment ago. */
export function sendCode(address: string, state: State, digits = 6) {
  const codes = state.of(sentCodes)
  const last = codes[address]
  if (last && !last.isUsed && state.now() < last.sentAt + RESEND_WAIT) {
    throw refuse(429, reasons(address).tooOften)
  }
  const code = String(randomInt(10 ** digits)).padStart(digits, '0')
  codes[address] = { code, sentAt: state.now(), wrongTries: 0, lockedUntil: 0, isUsed: false }
  console.log(`Code for ${address}: ${code}`)
}

const counts = (sent: SentCode | undefined, state: State): sent is SentCode =>
  !!sent && !sent.isUsed && state.now() <= sent.sentAt + LIFETIME

/** Refuses a wrong, old or used code, and every code for a while after too many wrong ones. */
export function checkCode(address: string, code: string, state: State) {
  const { wrong } = reasons(address)
  const sent = state.of(sentCodes)[address]
  if (!counts(sent, state)) throw refuse(400, wrong)
  if (state.now() < sent.lockedUntil) throw refuse(400, 'EXCEED_CODE_VERIFICATION_TRIES_LIMIT(400027)')
  if (sent.code === code) return

  sent.wrongTries += 1
  if (sent.wrongTries === TRIES) {
    sent.wrongTries = 0
    sent.lockedUntil = state.now() + LOCK
  }
  throw refuse(400, wrong)
}

/** Checks a code that is good for one thing only. */
export function redeemCode(address: string, code: string, state: State) {
  checkCode(address, code, state)
  const sent = state.of(sentCodes)[address]
  if (sent) sent.isUsed = true
}

/** Tries a code where the app tells how many tries are left: a wrong one is no refusal. */
export function tryCode(address: string, code: string, state: State, tries = COUNTED_TRIES) {
  const sent = state.of(sentCodes)[address]
  const triesLeft = counts(sent, state) ? tries - sent.wrongTries : 0
  if (!sent || triesLeft <= 0) return { success: false, remainingCounter: 0 }
  if (sent.code !== code) {
    sent.wrongTries += 1
    // One that can't be tried any more makes room for the next.
    sent.isUsed = triesLeft === 1
    return { success: false, remainingCounter: triesLeft - 1 }
  }
  sent.isUsed = true
  return { success: true, remainingCounter: triesLeft }
}

export const lastCodes = (state: State) =>
  Object.fromEntries(Object.entries(state.of(sentCodes)).map(([address, { code }]) => [address, code]))
