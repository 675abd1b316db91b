/*
 * Asks for consent to the use of personal data in the name of the insurance company. Confirming
 * answers the question with true, while looking at the details opens the decree and leaves the
 * question unanswered.
 */
import { OBJECT_URI_OPES_DECREE_13 } from '@/backend'
import { askUser, type QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { PopupDecreeConsent } from '@/launch'

/** It waits beneath the document that it opens. */
export default function ProductDecree({ visible, onAnswer, onClose }: QuestionProps<'PopupProductDecree'>) {
  useLanguage()
  return (
    <PopupDecreeConsent
      visible={visible}
      companyName={I18n.opesInsuranceCompany}
      onConfirmButton={() => onAnswer(true)}
      onCheckDetail={() => void askUser('PopupDocument', OBJECT_URI_OPES_DECREE_13)}
      onCloseButton={onClose}
    />
  )
}
