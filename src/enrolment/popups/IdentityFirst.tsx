/*
 * Asks users to verify their identity and takes them to the check. The store says what the warning
 * is for: kycType tells the buyer's own check from the other kind, and isForClaim picks the title.
 */
import { warningKycImg } from '@/assets/image/journey'
import { BackEndErrorEnum, OfflineSettingSelector } from '@/backend'
import { MessageDialog } from '@/components'
import { navigationToKYC, type PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { bold, I18n, useLanguage } from '@/i18n'

/** Users prove their identity before they buy, for themselves or for others, and before they claim. */
export default function KYCFirstAlert({ visible, onClose }: PopupProps) {
  useLanguage()
  const { kycType, isForClaim } = useRootSelector(OfflineSettingSelector.warningKycSelector)
  const isForBuyer = kycType === BackEndErrorEnum.KYC_NOT_COMPLETE
  // The title may speak of relatives. For a buyer the Vietnamese words for that are cut out below;
  // a text without them stays as it is.
  const title = I18n[isForClaim ? 'verifyYourIndentity' : 'youNeedToVerifyYourIdentity']

  function prove() {
    onClose()
    // The two kinds exclude each other: a check that isn't the buyer's own is opened as a sale.
    navigationToKYC({ isKYCJourney: true, isSaleKYCJourney: !isForBuyer })
  }

  return (
    <MessageDialog
      visible={visible}
      picture={warningKycImg}
      title={isForBuyer ? title.replace(' cho người thân', '') : title}
      text={`${I18n.pleasePrepareYour} ${bold(I18n.nationalID)} ${I18n.toCompleteTheIdentityVerification}`}
      answers={[
        { title: I18n.proceedIdentityVerification, onPress: prove },
        { title: I18n.cancel, onPress: onClose, look: 'plain' },
      ]}
      onClose={onClose}
    />
  )
}
