import { MenuTabEnum, resetNavigation, resetToHome, ScreenEnum } from '@/core/navigation'
import { steps } from '@/core/steps'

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
