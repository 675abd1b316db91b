import { MenuTabEnum, resetNavigation, resetToHome, ScreenEnum } from '@/core/navigation'
import { steps } from '@/core/steps'
import { currentJourney, openHeldStage, RegisterFlowService } from '@/enrolment'

/** What was bought may have brought a gift, which the home screen offers. */
export const refreshGifts = () => void steps.getAllItemB1G1()

export function goHomeAfterPurchase() {
  refreshGifts()
  resetToHome()
}

/** While its policy is on its way, what was paid for is still among the applications. */
export const goToPoliciesToCome = () => goToPolicies({ stage: 'all' })

export function goToPolicies(params: { stage: string; policyNumber?: string }) {
  refreshGifts()
  resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Policy, params })
}

const isAtWaysToPay = () => currentJourney().applicationStage === 'PAYMENT'

/**
 * Shows the ways to pay, which stand one stage before the money is awaited, and never a stage before them. Answers
 * whether they could be shown: the application may have ended meanwhile, on another phone.
 */
export async function showWaysToPay() {
  if (isAtWaysToPay()) openHeldStage()
  else await RegisterFlowService.backCurrentProcess()
  return isAtWaysToPay()
}
