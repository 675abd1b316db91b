import { useEffect } from 'react'

import { JourneyTypeEnum } from '@/core/session'

import { sendEmailVerify, verifyEmailCode } from './emailCodes'
import { ProofByCode } from './ProofByCode'
import { useVerification } from './useVerification'
import { emailProof, emailWords } from './proofs'

interface EmailVerificationProps {
  /** Verified already, where nothing else is said. */
  email: string
  isVerified?: boolean
  /** Told the address once it is verified, and an empty one when the user drops it. */
  setEmail: (email: string) => void
  /** Stands for a newcomer, whose tokens the phone doesn't hold yet. */
  newToken?: string
  /** An address that is typed but not verified holds the form back; none does not. */
  setCanGoNext?: (canGoNext: boolean) => void
}

/** An e-mail address with the proof that it is the user's own. */
export function EmailVerification({
  email,
  isVerified,
  setEmail,
  newToken,
  setCanGoNext,
}: EmailVerificationProps) {
  const verification = useVerification({
    ...emailProof,
    initial: email,
    isVerified,
    send: (address) => sendEmailVerify({ email: address, newToken }),
    check: (address, code) =>
      verifyEmailCode({ email: address, code, journeyType: JourneyTypeEnum.KYC, newToken }),
    onChange: setEmail,
  })

  const canGoNext = verification.step === 'verified' || !verification.address
  useEffect(() => setCanGoNext?.(canGoNext), [canGoNext, setCanGoNext])

  return <ProofByCode words={emailWords} verification={verification} isOptional />
}
