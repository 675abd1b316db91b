import {
  GeneralInformationService,
  OfflineSettingSelector,
  OfflineSettingService,
  TypeActionChangeLanguageEnum,
  type NeedChangeLanguage,
} from '@/backend'
import { MessageDialog } from '@/components'
import { appLangs } from '@/core/constants'
import { navigateToPolicyDetail, resetToProductList, ScreenEnum, type PopupProps } from '@/core/navigation'
import { getSession } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { steps } from '@/core/steps'
import { I18n, LanguageCode, useLanguage } from '@/i18n'

const vietnamese = appLangs.find(({ langCode }) => langCode === LanguageCode.Vietnamese)

function goOn(wanted: NeedChangeLanguage) {
  const { type, planId, CarrierProductId, ProdutSubCategory, ProdutCategory, CarrierId } = wanted
  if (type === TypeActionChangeLanguageEnum.PlanDetail) {
    const plan = { planId, CarrierProductId, ProdutSubCategory, CarrierId }
    resetToProductList(
      { subCategoryId: ProdutSubCategory, isForceHiddenBottomSheet: true },
      { name: ScreenEnum.PlanDetailSpecial, params: plan },
    )
  }
  if (type === TypeActionChangeLanguageEnum.StartJourney) {
    const request = {
      planId,
      carrierId: CarrierId,
      productId: CarrierProductId,
      carrierProductSubCategory: ProdutSubCategory,
      carrierProductCategory: ProdutCategory,
    }
    void steps.journeyStart(request, wanted.journeyStartFrom)
  }
  if (type === TypeActionChangeLanguageEnum.Policy) navigateToPolicyDetail({ policy: wanted.policy })
}

/** The app switches even when the account cannot be told. */
async function switchToVietnamese(wanted: NeedChangeLanguage) {
  const session = getSession()
  if (session === 'signedIn') {
    await GeneralInformationService.updateLanguage({ language: LanguageCode.Vietnamese }).catch(() => {})
  }
  if (vietnamese) OfflineSettingService.changeLang(vietnamese)
  if (getSession() === session) goOn(wanted)
}

/** Some products are sold in Vietnamese only. */
export default function PopupNeedChangeLanguage({ visible, onClose }: PopupProps) {
  useLanguage()
  const wanted = useRootSelector(OfflineSettingSelector.showPopupNeedChangeLanguageSelector)
  const onContinue = () => {
    onClose()
    void switchToVietnamese(wanted)
  }
  return (
    <MessageDialog
      visible={visible}
      title={I18n.thisProductApplyOnlyForVietnamese}
      text={I18n.tavWillChangeToVietnameseLanguageIfYouWantToContinue}
      isInRow
      answers={[
        { title: I18n.back, onPress: onClose, look: 'second' },
        { title: I18n.continue, onPress: onContinue, look: 'main' },
      ]}
      onClose={onClose}
    />
  )
}
