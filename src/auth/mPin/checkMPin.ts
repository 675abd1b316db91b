import { ask, codeOf, showFailure, type Answer } from '@/backend'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import type { MPinChecked } from '../answers'
import { leadOut } from '../refusals'

/** Wrong entries until an mPIN is locked. The backend counts them over all the user's visits. */
export const MPIN_TRIES = 5

interface Verdict {
  isMatched: boolean
  /** 0: the mPIN is locked until it is recovered. */
  triesLeft: number
  checked: MPinChecked
}

/** Has an entered mPIN judged. Without a verdict the user has been told why. */
export async function checkMPin(check: () => Promise<Answer<MPinChecked>>): Promise<Verdict | undefined> {
  const answer = await ask(check)
  const { data: checked, error } = answer
  const isMatched = checked?.mpinMatched === true
  // Whoever says no has counted: without a wrong entry it is no verdict.
  const wrongEntries = isMatched ? 0 : checked?.mpinCounter || undefined
  if (checked && wrongEntries !== undefined) {
    const triesLeft = Math.max(0, MPIN_TRIES - wrongEntries)
    const { CustomerDoValidateWithMPinSuccessful, CustomerEnterWrongMPin, CustomerEnterWrongMPin5Times } =
      CrashlyticsEnum
    if (isMatched) crash.log(CustomerDoValidateWithMPinSuccessful)
    else crash.log(triesLeft ? CustomerEnterWrongMPin : CustomerEnterWrongMPin5Times)
    return { isMatched, triesLeft, checked }
  }
  if (error) crash.log(CrashlyticsEnum.CustomerEnterWrongMPinWithError + codeOf(answer))
  if (!leadOut(answer)) showFailure(answer)
  return undefined
}
