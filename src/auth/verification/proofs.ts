import type { TextKey } from '@/i18n'

/** What a proof by code says, from the entry of an address to its proof. */
export interface ProofWords {
  /** Stands above the block, with a line that says what the code is for. */
  heading?: TextKey
  about?: TextKey

  label: TextKey
  hint: TextKey
  /** The button that sends a code. */
  send: TextKey
  sendNote: TextKey
  /** Under an address that was emptied. */
  missing?: TextKey
  invalid: TextKey

  codeLabel: TextKey
  submit: TextKey
  sent: TextKey
  notReceived: TextKey
  resend: TextKey
  wrong: TextKey
  tooManyWrong: TextKey

  verified: TextKey
  /** Stands in the field in place of the address. */
  done?: TextKey

  /** Leads to the entry of another address, where one may be told. */
  another?: TextKey
  /** The same while the code is entered, whatever else is closed. */
  later?: TextKey
}

/** How long a code for an e-mail address keeps the user waiting. */
export const emailProof = {
  kind: 'email',
  wait: 120,
  waits: { resend: 'verifyEmail', lock: 'disabelVerifyEmail' },
} as const

export const emailWords: ProofWords = {
  label: 'email',
  hint: 'exampleEmail',
  send: 'verify',
  sendNote: 'weWillSendTheEPolicyToYouViaThisEmail',
  invalid: 'invalidEmail',
  codeLabel: 'enterVerificationCode',
  submit: 'submit',
  sent: 'verificationCodeSentToYourEmail',
  notReceived: 'notReceiveEmail',
  resend: 'resendVerificationCode',
  wrong: 'wrongVerifyCodeYouHave',
  tooManyWrong: 'youHaveExceededTheMaximumNumberOfFailedAttemptsEmail',
  verified: 'emailVerifySuccessful',
  another: 'useAnotherEmail',
  later: 'iWillDoItLater',
}

export const phoneWords: ProofWords = {
  label: 'phoneNumber',
  hint: 'examplePhone',
  send: 'sentOTP',
  sendNote: 'weWillSendTheEPolicyToYouViaThisPhone',
  missing: 'phoneNumberIsRequired',
  invalid: 'phoneNumberIsInvalid',
  codeLabel: 'enterOTP',
  submit: 'submit',
  sent: 'verificationCodeSentToYourPhoneNumber',
  notReceived: 'notReceiveSMS',
  resend: 'resendOTP',
  wrong: 'wrongOtpYouHave',
  tooManyWrong: 'youHaveExceededTheMaximumNumberOfFailedAttempts',
  verified: 'phoneVerifySuccessful',
}
