/*
 * Puts the guide to earning rewards in a dialog with one button. The referral screen shows the
 * same guide inline while the user has no invitations, and opens this dialog once there are some.
 */
import { MessageDialog } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

import { ReferralProgramGuide } from '../components/ReferralProgramGuide'

/** Only its button closes it. */
export default function PopupReferralProgramGuide({
  visible,
  onClose,
}: QuestionProps<'PopupReferralProgramGuide'>) {
  useLanguage()
  return (
    <MessageDialog
      name={I18n.howToGetRewards}
      visible={visible}
      answers={[{ title: I18n.okIGotItRP, onPress: onClose }]}
    >
      <ReferralProgramGuide />
    </MessageDialog>
  )
}
