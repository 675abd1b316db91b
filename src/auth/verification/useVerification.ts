import { useState } from 'react'

import { ask, codeOf, isRefusal, RefusalCode, showRefusal, type Answer } from '@/backend'
import { useCountdown } from '@/components'

import type { Success } from '../answers'

const WAIT = 120
const TRIES = 5

interface VerificationOptions {
  /** Counts as verified when the form opens with it. */
  initial: string
  /** What the phone keeps the two waits under, each followed by the address. */
  waits: { resend: string; lock: string }
  send: (address: string) => Promise<Answer<Success>>
  check: (address: string, code: string) => Promise<Answer<Success>>
  /** Told the address once it is verified, and an empty one when the user drops it. */
  onChange: (address: string) => void
}

/** Proves by a code that an address is the user's own. Too many wrong codes close the entry for a while. */
export function useVerification({ initial, waits, send, check, onChange }: VerificationOptions) {
  const [address, setAddress] = useState(initial)
  const [step, setStep] = useState<'address' | 'code' | 'verified'>(initial ? 'verified' : 'address')
  const [code, setCode] = useState('')
  const [wrongCodes, setWrongCodes] = useState(0)
  const resend = useCountdown(WAIT, waits.resend + address)
  const lock = useCountdown(WAIT, waits.lock + address)
  const isLocked = wrongCodes === TRIES && lock.secondsLeft > 0
  const countedCodes = wrongCodes === TRIES && !isLocked ? 0 : wrongCodes

  async function requestCode() {
    const answer = await ask(() => send(address))
    // A code that was asked for too often is on its way already.
    if (!answer.data?.success && codeOf(answer) !== RefusalCode.TooMany) return showRefusal(answer)
    void resend.restart()
    setWrongCodes(0)
    setStep('code')
  }

  async function submitCode() {
    const answer = await ask(() => check(address, code))
    if (answer.data?.success) {
      setStep('verified')
      onChange(address)
    } else if (answer.data || isRefusal(answer)) {
      if (countedCodes + 1 === TRIES) await lock.restart()
      setWrongCodes(countedCodes + 1)
      setCode('')
    } else showRefusal(answer)
  }

  function startOver() {
    setStep('address')
    setAddress('')
    setCode('')
    onChange('')
  }

  return {
    step,
    address,
    setAddress: (typed: string) => setAddress(typed.trim()),
    code,
    setCode,
    wrongCodes: countedCodes,
    triesLeft: TRIES - countedCodes,
    secondsLocked: isLocked ? lock.secondsLeft : 0,
    secondsToResend: resend.secondsLeft,
    requestCode,
    submitCode,
    startOver,
  }
}
