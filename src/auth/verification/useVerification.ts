import { useState } from 'react'

import { ask, codeOf, isRefusal, RefusalCode, showFailure, showRefusal, type Answer } from '@/backend'
import { useCountdown } from '@/components'
import { EMAIL_REGEX } from './email'
import { fmtPhoneNumberNot84, PHONE_NUMBER_REGEX } from '@/core/phone'
import { askUser } from '@/core/questions'
import type { TextKey } from '@/i18n'

import type { Success } from '../answers'
import { isAfterTooMany } from '../refusals'

const TRIES = 5

const kinds = {
  email: { pattern: EMAIL_REGEX, nameOf: (email: string) => email },
  phone: { pattern: PHONE_NUMBER_REGEX, nameOf: (phone: string) => fmtPhoneNumberNot84(phone) },
}

export interface CodeAnswer extends Success {
  /** Where the backend counts the wrong codes: how many may still follow. */
  remainingCounter?: number | null
}

/** How a code proves that an address or a number is the user's own. */
export interface Proof<Sent extends CodeAnswer = CodeAnswer> {
  kind: keyof typeof kinds
  initial: string
  /** What was typed on an earlier visit and not proven. */
  begun?: string
  /** What the form opens with counts as proven, unless it is to be proven once more. */
  isVerified?: boolean
  /** How many digits the code has. */
  digits?: number
  /** Seconds before another code can be asked for, and those for which too many wrong ones close the entry. */
  wait: number
  /**
   * What the phone keeps the waits under, each followed by the address. Without `lock` the backend counts the wrong
   * codes.
   */
  waits: { resend: string; lock?: string }
  /** The entry stays closed for its time, even when another code was sent. */
  isLockKept?: boolean
  send: (address: string) => Promise<Answer<Sent>>
  check: (address: string, code: string, sent: Sent | undefined) => Promise<Answer<CodeAnswer>>
  /** No code can be checked without what `send` answered. */
  needsSent?: boolean
  /** What is said under the address when no code was sent, by the code of the refusal. */
  refusals?: Readonly<Partial<Record<number, TextKey>>>
  /** Told the address once it is proven, and an empty one when the user drops it. */
  onChange: (address: string) => void
  /** The backend takes no further code. */
  onNoTriesLeft?: () => void
}

/** Proves by a code that an address is the user's own. */
export function useVerification<Sent extends CodeAnswer>({
  kind,
  initial,
  begun = '',
  isVerified = !!initial && !begun,
  digits = 6,
  wait,
  waits,
  isLockKept = false,
  send,
  check,
  needsSent = false,
  refusals = {},
  onChange,
  onNoTriesLeft,
}: Proof<Sent>) {
  const { pattern, nameOf } = kinds[kind]
  const isCountedHere = waits.lock !== undefined

  const [address, setAddress] = useState(begun || nameOf(initial))
  const [isTouched, setTouched] = useState(!!begun)
  const [step, setStep] = useState<'address' | 'code' | 'verified'>(isVerified ? 'verified' : 'address')
  const [sent, setSent] = useState<Sent>()
  /** Where a code was to be sent when the backend didn't answer: it may have arrived. */
  const [unanswered, setUnanswered] = useState('')
  const [refusal, setRefusal] = useState<TextKey>()
  const [code, setCode] = useState('')
  const [wrongCodes, setWrongCodes] = useState(0)
  const [toldTries, setToldTries] = useState<number>()
  const resend = useCountdown(wait, waits.resend + nameOf(address))
  const lock = useCountdown(isCountedHere ? wait : 0, `${waits.lock}${nameOf(address)}`)

  const isLocked = isCountedHere && lock.secondsLeft > 0 && (isLockKept || wrongCodes === TRIES)
  const countedCodes = isCountedHere && wrongCodes >= TRIES && !isLocked ? 0 : wrongCodes

  function takeTries(answer: CodeAnswer | undefined) {
    const left = answer?.remainingCounter ?? undefined
    if (isCountedHere || left === undefined) return setToldTries(undefined)
    setToldTries(left)
    if (left === 1) void askUser('WarningTheLastInputOTP')
    if (left <= 0) onNoTriesLeft?.()
  }

  async function requestCode() {
    setRefusal(undefined)
    const answer = await ask(() => send(address))
    const refusedWith = codeOf(answer)
    // A code that was asked for too often is on its way already, unless there are other words for it.
    const isOnItsWay =
      refusedWith === RefusalCode.TooMany &&
      (!refusals[refusedWith] || (!needsSent && unanswered === address))
    if (!answer.data?.success && !isOnItsWay) {
      setUnanswered(isRefusal(answer) ? '' : address)
      const words = refusedWith === undefined ? undefined : refusals[refusedWith]
      return words ? setRefusal(words) : showFailure(answer)
    }
    void resend.restart()
    if (answer.data) setSent(answer.data)
    setWrongCodes(0)
    setCode('')
    setStep('code')
    takeTries(answer.data)
  }

  async function submitCode() {
    const answer = await ask(() => check(address, code, sent))
    if (answer.data?.success) {
      setStep('verified')
      setRefusal(undefined)
      return onChange(address)
    }
    if (!answer.data && !isRefusal(answer)) return showRefusal(answer)
    const counted = isAfterTooMany(answer) ? TRIES : countedCodes + 1
    if (isCountedHere && counted === TRIES) await lock.restart()
    setWrongCodes(counted)
    setCode('')
    takeTries(answer.data)
  }

  function startOver() {
    setStep('address')
    setAddress('')
    setTouched(false)
    setRefusal(undefined)
    setCode('')
    onChange('')
  }

  return {
    kind,
    step,
    address,
    setAddress(typed: string) {
      setAddress(typed.trim())
      setTouched(true)
      setRefusal(undefined)
    },
    isTouched,
    /** What came filled in can be proven as it is. */
    isWhole: !!address && (!isTouched || pattern.test(address)),
    /** How the address is shown and known, however it was typed. */
    name: nameOf(address),
    refusal,
    digits,
    code,
    setCode,
    /** Each digit counts where only a few tries are given. */
    isCodeWhole: isCountedHere || code.length === digits,
    wrongCodes: isLocked ? TRIES : countedCodes,
    /** Not known when the backend counts and didn't tell. */
    triesLeft: isCountedHere ? TRIES - countedCodes : toldTries,
    secondsLocked: isLocked ? lock.secondsLeft : 0,
    secondsToResend: resend.secondsLeft,
    requestCode,
    submitCode,
    startOver,
  }
}

export type Verification = ReturnType<typeof useVerification>
