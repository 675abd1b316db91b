/*
 * Warns users who want to change their identity data and offers to keep it, change it or call the
 * hotline. The change takes one of two ways, depending on whether the open journey is a renewal.
 * Calling the hotline leaves the dialog open.
 */
import { docWarningIconImg } from '@/assets/image/journey'
import { OfflineSettingSelector } from '@/backend'
import { MessageDialog } from '@/components'
import { callHotline } from '@/core/links'
import { navigationToKYC, type PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import { identifyHolder } from '../identity/identify'
import { currentJourney } from '../journey/state'

/** What was read from a card belongs to contracts, too: whoever changes it has to tell the support. */
export default function PopupChangeNIDMessage({ visible, onClose }: PopupProps) {
  useLanguage()
  // Title and button text come from the store and not from I18n, so they don't follow the texts of
  // the app by themselves.
  const { title, actionButtonText } = useRootSelector(
    OfflineSettingSelector.showPopupChangeNIDMessageSelector,
  )

  // The journey is read when the button is pressed, not when the dialog is drawn. A renewal
  // identifies its holder within the journey; otherwise the identity check opens as a journey of
  // its own.
  function change() {
    onClose()
    if (currentJourney().isRenewJourney) void identifyHolder()
    else navigationToKYC({ isKYCJourney: true, isSaleKYCJourney: false })
  }

  return (
    <MessageDialog
      visible={visible}
      picture={docWarningIconImg}
      title={title}
      text={I18n.pleaseAwareThatYouHaveToContactCustomerSupportTeam}
      answers={[
        { title: I18n.keepTheCurrentInformation, onPress: onClose },
        { title: actionButtonText ?? '', onPress: change },
        { title: I18n.contactHotlineToGetSupport, onPress: callHotline },
        { title: I18n.cancel, onPress: onClose, look: 'plain' },
      ]}
      onClose={onClose}
    />
  )
}
