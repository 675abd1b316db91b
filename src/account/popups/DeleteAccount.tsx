/*
 * Asks whether the account is to be deleted, and deletes nothing itself. Only the positive button
 * answers, with true; the negative button and closing the dialog both run onClose, so neither
 * passes for consent.
 */
import { AlertDialogComponent } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

export default function DeleteAccount({ visible, onAnswer, onClose }: QuestionProps<'DeleteAccountAlert'>) {
  useLanguage()
  return (
    <AlertDialogComponent
      isModalVisible={visible}
      isNoImage
      title={I18n.notification}
      subTitle={I18n.areYouSureYouWantToDetele}
      positiveButtonText={I18n.OK}
      onPressPositive={() => onAnswer(true)}
      negativeButtonText={I18n.cancel}
      onPressNegative={onClose}
      onClose={onClose}
    />
  )
}
