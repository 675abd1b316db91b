/*
 * Has the user confirm the household's address before going on. The address isn't part of the
 * question: it is read from the open application. Confirming answers true; cancelling and closing
 * both end without an answer.
 */
import { locationPoint } from '@/assets/image/journey'
import { DataRow, MessageDialog } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { tellAs } from '@/review'

import { application } from '../journey/state'

/** Everybody who lives at the address is insured, so it has to be the registered one. */
export default function HouseAddress({
  visible,
  onAnswer,
  onClose,
}: QuestionProps<'HouseAddressConfirmationPopup'>) {
  useLanguage()
  // Read through a hook, so that the row follows the form if the address changes while the dialog
  // is open.
  const address = useFormValue((form) => form.get('householdCurrentAddress'), application)
  return (
    <MessageDialog
      visible={visible}
      picture={locationPoint}
      title={I18n.addressConfirmation}
      text={I18n.addressConfirmationDesc}
      answers={[
        { title: I18n.confirmAndContinue, onPress: () => onAnswer(true) },
        { title: I18n.cancelSimilar, onPress: onClose },
      ]}
      onClose={onClose}
    >
      <DataRow label={I18n.coveredLocation} value={tellAs('text', address)} />
    </MessageDialog>
  )
}
