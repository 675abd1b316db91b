/*
 * Has a user sign an agreement with a code sent by phone. Certifying stores the phone number with
 * the agreement, so validating needs just the agreement's id and the code.
 */
import { phoneOf } from '../accounts.ts'
import { COUNTED_TRIES, sendCode, tryCode } from '../codes.ts'
import { ok, refuse, type Routes, texts } from '../feature.ts'
import { requireUser } from '../sessions.ts'
import { addAgreement, findAgreement } from '../signatures.ts'

const CODE_DIGITS = 4

const routes: Routes = {
  'POST /e-sign/certify': (request, state) => {
    requireUser(request)
    const mobileNumber = phoneOf(request)
    const { processId } = texts(request, 'processId')
    sendCode(mobileNumber, state, CODE_DIGITS)
    return ok({
      isSuccess: true,
      agreementId: addAgreement(processId, mobileNumber, state),
      remainingCounter: COUNTED_TRIES,
    })
  },

  'POST /e-sign/validate-otp': (request, state) => {
    requireUser(request)
    const { agreementId, otp } = texts(request, 'agreementId', 'otp')
    const agreement = findAgreement(agreementId, state)
    if (!agreement) throw refuse(400, 'INVALID_OTP_ERROR(400004)')
    const tried = tryCode(agreement.mobileNumber, otp, state)
    // A signature stays once given: a wrong code tried later leaves isSigned true.
    agreement.isSigned ||= tried.success
    return ok(tried)
  },
}

export default routes
