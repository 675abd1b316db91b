/*
 * Turns the last session of a guest into a deep link to the plan they saw, and hands it on without
 * waiting for the outcome.
 */
import { checkGeneralSetting, type OfflineSettingState } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { openDeepLink } from '@/core/links'
import { settings } from '@/core/settings'
import { JourneyStartFromEnum } from '@/core/steps'

/** Brings a guest who signs in back to the plan they wanted. Until then the link waits. */
export function handleCreateLinking(lastSessionState: OfflineSettingState['lastSessionState']) {
  // This also covers a guest without any last session.
  if (lastSessionState?.from !== JourneyStartFromEnum.JourneyStartFromPlanDetail) return
  const { carrierProductCategory, carrierProductSubCategory, productId, planId } = lastSessionState.data
  const isSpecial = checkGeneralSetting(GeneralSettingPropertyEnum.ProductsR2, String(productId))
  const path = [
    settings.PATH_APP,
    isSpecial ? 'old-plan-detail-special' : 'old-plan-detail',
    ...['categories', carrierProductCategory, 'sub-categories', carrierProductSubCategory],
    ...['products', productId, 'plans', planId],
  ]
  // Each part is encoded before joining: "A/B" becomes "A%2FB", while the slashes between the
  // parts stay separators.
  const address = path.map((part) => encodeURIComponent(String(part))).join('/')
  void openDeepLink(`${settings.DEEPLINK_SCHEME}://${address}`)
}
