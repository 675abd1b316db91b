/*
 * Offers three ways on: claim on site, call the hotline, or go back to the policy. The first two
 * answer the question with 'claim' or 'call'; the third runs onClose, just as dismissing the
 * dialog does.
 */
import { MessageDialog } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

/** Claims for broken screens are taken by a partner. */
export default function ClaimForScreen({
  visible,
  onAnswer,
  onClose,
}: QuestionProps<'PopupConfirmationClaimCrackedScreen'>) {
  useLanguage()
  const { title, subTitle, buttonClaimOnSite, backPolicyDetail } = I18n.confirmClaimCrackedScreen
  return (
    <MessageDialog
      visible={visible}
      title={title}
      text={subTitle}
      answers={[
        { title: buttonClaimOnSite, onPress: () => onAnswer('claim') },
        { title: I18n.contactHotline, look: 'second', onPress: () => onAnswer('call') },
        { title: backPolicyDetail, look: 'plain', onPress: onClose },
      ]}
      onClose={onClose}
    />
  )
}
