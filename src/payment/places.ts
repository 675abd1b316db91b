import { MenuTabEnum, resetNavigation, ScreenEnum } from '@/core/navigation'
import { steps } from '@/core/steps'

/** What was bought may have brought a gift, which the home screen offers. */
const refreshGifts = () => void steps.getAllItemB1G1()

export const goHome = () => resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Home })

export function goHomeAfterPurchase() {
  refreshGifts()
  goHome()
}

export function goToPolicies(params?: { stage: string; policyNumber?: string }) {
  refreshGifts()
  resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Policy, params })
}
