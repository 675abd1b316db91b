export { sendEmailVerify, verifyEmailCode } from './emailCodes'
export { EmailVerification } from './EmailVerification'
export { useVerification } from './useVerification'
