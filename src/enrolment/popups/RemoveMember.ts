/*
 * Asks before a removal; only the main button, 'remove', carries an answer, which is true.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouWantToDelete',
  text: 'allInformationWillBeClear',
  isInRow: true,
  answers: [
    { title: 'cancel', look: 'second' },
    { title: 'remove', answer: true, look: 'main' },
  ],
})
