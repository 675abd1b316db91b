/*
 * Asks before the language is changed; a press outside does the same as cancelling.
 */
import { messageDialog } from '@/components'

export const ChangeLanguageConfirmModalComponent = messageDialog({
  title: 'areYouSureYouWantToChangeTAVARO24language',
  answers: [
    { title: 'cancel', does: 'onClose', look: 'second' },
    { title: 'change', does: 'onChange', look: 'main' },
  ],
  isInRow: true,
  outside: 'onClose',
})
