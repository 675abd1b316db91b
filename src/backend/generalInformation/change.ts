import type { Answer } from '../http/answer'
import { codeOf, isRefusal } from '../refusals'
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

/** Sets what may as well be set twice: once more, where a line that broke off leaves open whether it was. */
export async function setSurely<Data>(send: () => Promise<Answer<Data>>): Promise<Answer<Data>> {
  const answer = await send()
  return answer.data || codeOf(answer) !== undefined ? answer : send()
}
