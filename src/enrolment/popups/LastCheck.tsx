/*
 * Asks for a final confirmation before going on, with one of two sets of text keys. Agreement goes
 * out through onAnswer(true). The refusing button and the closing of the dialog both go through
 * onClose, so a refusal is never sent as an answer.
 */
import { MessageDialog } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

const signature = {
  title: 'makeSureToCheckYourInformation',
  text: 'youCannotGoBackToEditInformationWhenYouProceedToESign',
  yes: 'yes',
  no: 'no',
} as const
const registration = {
  title: 'makeSureToCheckYourInformationRegister',
  text: 'youCannotGoBackToEditInformationWhenYouProceedToConfirmation',
  yes: 'sure',
  no: 'changeInformation',
} as const

/** The last chance to change anything. Whoever presses beside it hasn't agreed. */
export default function LastCheck({
  visible,
  input,
  onAnswer,
  onClose,
}: QuestionProps<'ReviewESignConfirmModal'>) {
  useLanguage()
  // The rows hold keys and not texts, so I18n is read at each render. With isRegistration set the
  // buttons read I18n.sure and I18n.changeInformation.
  const { title, text, yes, no } = input.isRegistration ? registration : signature
  return (
    <MessageDialog
      visible={visible}
      title={I18n[title]}
      text={I18n[text]}
      isInRow
      answers={[
        { title: I18n[no], onPress: onClose, look: 'second' },
        { title: I18n[yes], onPress: () => onAnswer(true), look: 'main' },
      ]}
      onClose={onClose}
    />
  )
}
