import type { Answer } from '../http/answer'
import { isRefusal } from '../refusals'
import { GeneralInformationService } from './service'

interface Success {
  success?: boolean
}

type Known = Awaited<ReturnType<typeof GeneralInformationService.getUserData>>

/**
 * Changes something about the user. Where nobody said yes or no, as on a line that broke off, what the backend knows
 * of them afterwards tells whether it was done.
 */
export async function changeUser(
  send: () => Promise<Answer<Success>>,
  isDone: (known: Known) => boolean,
): Promise<Answer<Success>> {
  const answer = await send()
  if (answer.data?.success || isRefusal(answer)) return answer
  return isDone(await GeneralInformationService.getUserData()) ? { data: { success: true } } : answer
}
