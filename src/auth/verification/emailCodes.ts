import { answerOf, changeUser, EmailEndPointEnum, http, type Answer } from '@/backend'
import type { JourneyTypeEnum } from '@/core/session'

import type { Success } from '../answers'

interface EmailRequest {
  email: string
  /** Stands for a newcomer, whose tokens the phone doesn't hold yet. */
  newToken?: string
}

async function post<Request extends EmailRequest>(path: string, request: Request) {
  const { newToken, email } = request
  const headers = newToken ? { Authorization: `Bearer ${newToken}` } : undefined
  const body = { ...request, email: email.toLowerCase() }
  return answerOf(await http.user.post<Answer<Success>>(path, body, { headers }))
}

export const sendEmailVerify = (request: EmailRequest) => post(EmailEndPointEnum.SendCode, request)

interface EmailCode extends EmailRequest {
  code: string
  journeyType: (typeof JourneyTypeEnum)['KYC' | 'PURCHASING']
  /** The journey that the address is for. */
  proposalId?: string
}

/** Proves an address by its code. A proof whose answer got lost is found in the account, if the phone may ask for it. */
export function verifyEmailCode(request: EmailCode) {
  const verify = () => post(EmailEndPointEnum.Verify, { proposalId: 'proposalId', ...request })
  if (request.newToken) return verify()
  return changeUser(verify, ({ data }) => {
    const { email, emailVerified } = data?.userProfile ?? {}
    return emailVerified === true && email?.toLowerCase() === request.email.toLowerCase()
  })
}
