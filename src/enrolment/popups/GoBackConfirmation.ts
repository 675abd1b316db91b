/*
 * Asks before going back; only 'back' answers true, while cancelling gives no answer.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouWantToGoBack',
  text: 'yourInformationWillBeStoredYouDoesNotNeedToInputAgain',
  isInRow: true,
  answers: [
    { title: 'cancel', look: 'second' },
    { title: 'back', answer: true, look: 'main' },
  ],
})
