import { faultOfCode } from '@/auth'
import { ask, codeOf, RefusalCode, showFailure, type Answer } from '@/backend'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

/** Sends a code that confirms a change, and answers what is wrong with it. */
export async function checkCode(send: () => Promise<Answer<{ success?: boolean }>>, onRight: () => void) {
  const answer = await ask(send)
  if (answer.data || answer.error) crash.log(CrashlyticsEnum.CustomerEnterCorrectOTP)
  if (codeOf(answer) === RefusalCode.BadRequest) return faultOfCode(answer)
  if (answer.data?.success) onRight()
  else showFailure(answer)
  return undefined
}
