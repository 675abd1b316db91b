import { appLangs } from '@/core/constants'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { toJourneyPlan, type PlanReference } from '@/core/plans'
import { askUser } from '@/core/questions'
import { getSession } from '@/core/session'
import { checkCurrentLanguageIsEnglish, LanguageCode } from '@/i18n'

import { GeneralInformationService } from './generalInformation'
import { checkGeneralSetting } from './productRules'
import { OfflineSettingService } from './settings'

/**
 * Stands before everything done in a user's name. Others are invited to sign in, and go on afterwards with the
 * journey that they meant to start.
 */
export function requireSignIn(journey?: { plan: PlanReference; from: string }) {
  if (getSession() === 'signedIn') return true
  if (journey) {
    OfflineSettingService.setLastSessionState({ data: toJourneyPlan(journey.plan), from: journey.from })
  }
  void askUser('WarningGuest')
  return false
}

const vietnamese = appLangs.find(({ langCode }) => langCode === LanguageCode.Vietnamese)

/**
 * Stands before plans, journeys and policies of products that are sold in Vietnamese only. Users of the English app are
 * asked to switch; without that, the answer is no.
 */
export async function requireVietnamese(productId: string | undefined) {
  const { ListProductOnlyLangVi } = GeneralSettingPropertyEnum
  if (!checkCurrentLanguageIsEnglish() || !checkGeneralSetting(ListProductOnlyLangVi, productId)) return true
  if (!(await askUser('PopupNeedChangeLanguage'))) return false
  const session = getSession()
  // The app switches even when the account cannot be told.
  if (session === 'signedIn') {
    await GeneralInformationService.updateLanguage({ language: LanguageCode.Vietnamese }).catch(() => {})
  }
  if (vietnamese) OfflineSettingService.changeLang(vietnamese)
  return getSession() === session
}
