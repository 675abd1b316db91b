/*
 * Tells the user that the identity has to be verified before other members are entered, and
 * answers "scan" or "byHand" for the way chosen. Cancelling goes to `onClose` with neither.
 */
import { warningKycImg } from '@/assets/image/journey'
import { MessageDialog } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { bold, I18n, useLanguage } from '@/i18n'

/** The policy holder comes first, then everybody else. */
export default function ForceKYCFirstWhenInputInfoOtherMember({
  visible,
  onAnswer,
  onClose,
}: QuestionProps<'ForceKYCFirstWhenInputInfoOtherMember'>) {
  useLanguage()
  // The text is joined from three pieces so that only the name of the document is bold.
  return (
    <MessageDialog
      visible={visible}
      picture={warningKycImg}
      title={I18n.youNeedToVerifyYourIdentityBeforeInputOtherMemberInformation}
      text={`${I18n.pleasePrepareYour} ${bold(I18n.nationalID)} ${I18n.toCompleteTheIdentityVerification}`}
      answers={[
        { title: I18n.scanNIDCitizenCard, onPress: () => onAnswer('scan') },
        { title: I18n.inputManually, onPress: () => onAnswer('byHand'), look: 'second' },
        { title: I18n.cancel, onPress: onClose, look: 'plain' },
      ]}
      onClose={onClose}
    />
  )
}
