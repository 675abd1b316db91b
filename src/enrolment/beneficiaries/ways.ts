import { checkGeneralSetting } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { askUser } from '@/core/questions'
import { getSession } from '@/core/session'
import { I18n } from '@/i18n'

import { RegisterFlowService } from '../journey/service'
import { application, currentJourney } from '../journey/state'
import { countBeneficiaries, forgetBeneficiaries } from './people'

/** Some products want to be told; their forms offer to do so later, and word it in another way. */
export const wantsBeneficiaries = (productId: string | undefined) =>
  checkGeneralSetting(GeneralSettingPropertyEnum.ProductCanNotSkipBeneficiaryInformation, productId)

/** Whoever is named alone receives everything. That is only told: the press on "Continue" counts in any case. */
export async function countNamed() {
  if (countBeneficiaries(application) !== 1) return true
  application.put({ beneficiaries: 1 })
  await askUser('PopupFullyReceiveAmount')
  return getSession() === 'signedIn'
}

/** Goes on without naming anybody. */
export async function skipBeneficiaries() {
  const isWanted = wantsBeneficiaries(currentJourney().carrierProductId)
  const isSure = await askUser('PopupStopRegisterBeneficiary', {
    title: isWanted
      ? I18n.noticeWhenYouDoNotRegisterTheBeneficiaryVi
      : I18n.noticeWhenYouDoNotRegisterTheBeneficiary,
    text: isWanted
      ? I18n.ifYouStopRegisteringThisStepTheBeneficiaryWillRelyOnTermAndConddition
      : I18n.ifYouStopRegisteringThisStepTheBeneficiaryWillRelyOnInheritanceLaw,
  })
  if (!isSure) return
  forgetBeneficiaries(application)
  await RegisterFlowService.submitFormField()
}
