import {
  ctplCarLimitBuyingImage,
  ctplMotobikeLimitBuyingImage,
  ctplPDCarLimitBuyingImage,
  invalidPremisesLogo,
} from '@/assets/image/vehicle'
import { MessageDialog, type PictureHandle } from '@/components'
import type { PopupProps } from '@/core/navigation'
import { ProductIdEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import { PlanSelectors } from '@/plan'

const pictures: Partial<Record<string, PictureHandle>> = {
  [ProductIdEnum.CTPL_CAR]: ctplCarLimitBuyingImage,
  [ProductIdEnum.PD_CAR]: ctplPDCarLimitBuyingImage,
  [ProductIdEnum.SELF_EMPLOYEE_PROTECTION]: invalidPremisesLogo,
  [ProductIdEnum.OPES]: invalidPremisesLogo,
}

/** The vehicle or the shop is insured already. */
export default function PopupAlreadyHasBeenRegistered({ visible, onClose }: PopupProps) {
  useLanguage()
  const picture =
    pictures[useRootSelector(PlanSelectors.specificPlanSelector)?.productId ?? ''] ??
    ctplMotobikeLimitBuyingImage
  const isForPremises = picture === invalidPremisesLogo
  return (
    <MessageDialog
      visible={visible}
      picture={picture}
      title={I18n.thisPropertyAlreadyHasBeenRegistered}
      text={I18n.youCannotBuyThisProductBecauseYourPropertyCoveredByInsurance}
      answers={[{ title: isForPremises ? I18n.okIGotIt : I18n.backToScreenIdentity, onPress: onClose }]}
    />
  )
}
