/*
 * Offers to ring the hotline: confirming closes the popup and then starts the call, cancelling
 * only closes it.
 */
import { AlertDialogComponent } from '@/components'
import { callHotline } from '@/core/links'
import type { PopupProps } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

/** Covers for a company are arranged by phone. */
export default function ContactHotline({ visible, onClose }: PopupProps) {
  useLanguage()
  const call = () => {
    // Closing comes first and doesn't depend on the call, whose outcome nothing here waits for.
    onClose()
    void callHotline()
  }
  return (
    <AlertDialogComponent
      isModalVisible={visible}
      isNoImage
      title={I18n.contactOurHotline}
      subTitle={I18n.pleaseContactOurCustomerSupportTeamToGetThePolicyForYourComp}
      positiveButtonText={I18n.callTavaro24Hotline}
      onPressPositive={call}
      negativeButtonText={I18n.cancel}
      onPressNegative={onClose}
    />
  )
}
