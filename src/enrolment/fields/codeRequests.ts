/*
 * Sends and checks codes for two purposes: proving a phone number and signing. Numbers are
 * formatted before they leave, and the answers share one shape, so that the same code entry can
 * work with either pair. For signing, the agreement from the first request has to be handed to the
 * second.
 */
import type { CodeAnswer } from '@/auth'
import { answerOf, ClaimEndPointEnum, http, RegisterFlowEnum, type Answer } from '@/backend'
import { fmtPhoneNumber } from '@/core/phone'
import { JourneyTypeEnum } from '@/core/session'

import { currentJourney } from '../journey/state'

const post = async <Data extends CodeAnswer>(path: string, body: object) =>
  answerOf(await http.user.post<Answer<Data>>(path, body))

export const sendPhoneVerify = (phone: string) =>
  post(RegisterFlowEnum.SendCodeOTP, {
    mobileNumber: fmtPhoneNumber(phone),
    proposalNo: currentJourney().processId,
  })

export const verifyPhoneCode = (phone: string, otpCode: string) =>
  post(RegisterFlowEnum.VerifyOTP, {
    mobileNumber: fmtPhoneNumber(phone),
    otpCode,
    journeyType: JourneyTypeEnum.PURCHASING,
    proposalNo: currentJourney().processId,
  })

/** What is signed by a code. */
export interface Signed {
  processId: string
  type: 'app' | 'claim'
}

interface Agreement extends CodeAnswer {
  isSuccess?: boolean
  agreementId?: string
}

export async function generateOTPESignClaim(phone: string, signed: Signed): Promise<Answer<Agreement>> {
  const answer = await post<Agreement>(ClaimEndPointEnum.ESignCertify, {
    mobileNumber: fmtPhoneNumber(phone),
    ...signed,
  })
  // This endpoint reports isSuccess, so it is copied to success, where the shared shape has it.
  // Missing data stays missing.
  return { ...answer, data: answer.data && { ...answer.data, success: answer.data.isSuccess } }
}

export const validateOTPESignClaim = (agreementId: string | undefined, otp: string) =>
  post(ClaimEndPointEnum.ESignValidateOtp, { agreementId, otp })
