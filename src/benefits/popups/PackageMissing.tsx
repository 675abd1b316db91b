import { additionalBenefitWarningLogo } from '@/assets/image/icon'
import { MessageDialog } from '@/components'
import type { PopupProps } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

/** For shop owners who have counted their staff and chosen nothing for them. */
export default function PackageMissing({ visible, onClose }: PopupProps) {
  useLanguage()
  return (
    <MessageDialog
      visible={visible}
      picture={additionalBenefitWarningLogo}
      title={I18n.youNeedToAddTheAdditionalBenefitNowEnterLine}
      text={I18n.kindlySelectTheAddionalBenefitsForYourEmployeesToCalculateThePremium}
      answers={[{ title: I18n.okIUnderstand, onPress: onClose }]}
    />
  )
}
