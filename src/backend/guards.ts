import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { getSession } from '@/core/session'
import { checkCurrentLanguageIsEnglish } from '@/i18n'

import { checkGeneralSetting } from './productRules'
import { OfflineSettingService, type NeedChangeLanguage, type OfflineSettingState } from './settings'

/**
 * Stands before everything done in a user's name. Others are invited to sign in, and go on afterwards with the
 * journey that they meant to start.
 */
export function requireSignIn(journey?: OfflineSettingState['lastSessionState']) {
  if (getSession() === 'signedIn') return true
  if (journey) OfflineSettingService.setLastSessionState(journey)
  OfflineSettingService.setVisibleGuestPopup(true)
  return false
}

export const TypeActionChangeLanguageEnum = {
  PlanDetail: 'PlanDetail',
  StartJourney: 'StartJourney',
  Policy: 'Policy',
} as const

type Wanted = Partial<NeedChangeLanguage> & Required<Pick<NeedChangeLanguage, 'type' | 'CarrierProductId'>>

/**
 * Stands before plans, journeys and policies of products that are sold in Vietnamese only. Who reads English is
 * asked to switch, and what was wanted follows the switch.
 */
export function requireVietnamese(wanted: Wanted) {
  const { ListProductOnlyLangVi } = GeneralSettingPropertyEnum
  if (
    !checkCurrentLanguageIsEnglish() ||
    !checkGeneralSetting(ListProductOnlyLangVi, wanted.CarrierProductId)
  ) {
    return true
  }
  OfflineSettingService.toggleShowPopupNeedChangeLanguage({
    planId: '',
    ProdutSubCategory: '',
    ProdutCategory: '',
    CarrierId: '',
    ...wanted,
    isShowPopupNeedChangeLanguage: true,
  })
  return false
}
