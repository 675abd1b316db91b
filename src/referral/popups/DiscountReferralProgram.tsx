import { discountReferralProgramIcon } from '@/assets/image/referral-program'
import { OfflineSettingSelector } from '@/backend'
import { DataRow, MessageDialog, Rows, Text } from '@/components'
import { inLanguage } from '@/core/language'
import type { PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

interface Referral {
  name?: string
  rewardData?: { translations?: { locale: string; shortDescription?: string }[] }
}

/** A friend's code has brought a reward. */
export default function PopupDiscountReferralProgram({ visible, onClose }: PopupProps) {
  useLanguage()
  const state = useRootSelector(OfflineSettingSelector.popupDiscountReferralProgramSelector)
  const { name, rewardData }: Referral = state?.extraData ?? {}
  const reward = rewardData?.translations?.find(({ locale }) => locale === inLanguage('vi', 'en'))
  return (
    <MessageDialog
      visible={visible}
      picture={discountReferralProgramIcon}
      title={I18n.youGetRewardsFromTheReferralProgram}
      answers={[{ title: I18n.okIGotItRP, onPress: onClose }]}
    >
      <Rows style={{ alignSelf: 'stretch' }}>
        <DataRow label={I18n.referrer} value={name || '--'} kind="identity" />
        <DataRow label={I18n.reward} value={reward?.shortDescription || '--'} />
      </Rows>
      <Text look="note" center>
        {I18n.discountReferralProgramNote}
      </Text>
    </MessageDialog>
  )
}
