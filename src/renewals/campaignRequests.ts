/*
 * Fetches the lottery campaign into the shared state for users who aren't guests, and has a
 * lottery code sent by e-mail on request.
 */
import { answerOf, ask, handleBackendError, http, notSent, RenewalFlowEnum, type Answer } from '@/backend'
import { getSession } from '@/core/session'

import { setRenewalCampaign, type RenewalCampaign } from './campaign'

/** The lottery for those who renew. */
export async function getRenewalCampaign(): Promise<Answer<RenewalCampaign>> {
  if (getSession() === 'guest') return notSent
  const path = RenewalFlowEnum.UserRenewalCampain
  // A request that fails outright ends as an empty answer: nothing is told here, and the stored
  // campaign stays as it was.
  const result = await http.user.get<Answer<RenewalCampaign>>(path).catch(() => undefined)
  if (!result) return {}
  const answer = answerOf(result, { isBare: true })
  // Only an answer without an error touches the state; null is stored as undefined, which stands
  // for no campaign.
  if (answer.error) handleBackendError(answer.error.error?.errors, path)
  else setRenewalCampaign(answer.data ?? undefined)
  return answer
}

export const sendRenewalLotteryToEmail = (lotteryCode: string) =>
  ask(async () => answerOf(await http.user.post<Answer<object>>(RenewalFlowEnum.SendEmail, { lotteryCode })))
