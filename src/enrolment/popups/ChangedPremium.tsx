import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { DataRow, MessageDialog } from '@/components'
import { fmtDong } from '@/core/amount'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { Colors } from '@/theme'

import { useJourney } from '../journey/state'

export default function ChangedPremiumMoreInfoModal({
  visible,
  onAnswer,
}: QuestionProps<'ChangedPremiumMoreInfoModal'>) {
  useLanguage()
  const { oldPremium, newPremium } = useJourney()
  const agree = () => onAnswer('agree')
  return (
    <MessageDialog
      visible={visible}
      picture={premiumChangedLogo}
      title={I18n.thePremiumChangedEC}
      answers={[
        { title: I18n.okIAgree, onPress: agree },
        { title: I18n.cancelPremiumChanged, onPress: () => onAnswer('cancel'), look: 'plain' },
      ]}
      onClose={agree}
    >
      <DataRow label={I18n.oldPremium} value={fmtDong(oldPremium)} kind="amount" isStruck />
      <DataRow label={I18n.newPremium} value={fmtDong(newPremium)} kind="amount" color={Colors.Orange} />
    </MessageDialog>
  )
}
