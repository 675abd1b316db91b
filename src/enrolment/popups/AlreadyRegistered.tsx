/*
 * Tells the user that their property is insured already, with a picture that fits the product of
 * the selected plan. Where a stage is on screen and can be corrected, the button leads back to the
 * stage that asks for the property; elsewhere it just closes the dialog.
 */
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

import { isStageShown, openAskingStage } from '../journey/wayBack'

/**
 * A product without an entry gets the motorbike picture. The premises picture also decides
 * behaviour: whichever product has it is offered no way back.
 */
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
  // Whoever wanted to begin has told nothing yet that could be corrected.
  const canEdit = picture !== invalidPremisesLogo && isStageShown()
  // The dialog closes first, so that it doesn't stand over the stage being opened.
  function leave() {
    onClose()
    if (canEdit) void openAskingStage()
  }
  return (
    <MessageDialog
      visible={visible}
      picture={picture}
      title={I18n.thisPropertyAlreadyHasBeenRegistered}
      text={I18n.youCannotBuyThisProductBecauseYourPropertyCoveredByInsurance}
      answers={[{ title: canEdit ? I18n.backToScreenIdentity : I18n.okIGotIt, onPress: leave }]}
    />
  )
}
