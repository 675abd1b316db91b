/*
 * Builds the confirmation that `WhereTo` awaits: 'change' answers true, 'cancel' carries no
 * answer.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYourSureToChangeYourInformation',
  text: 'theInputInformationWillBeClearedAndThePremiumWillBeChanged',
  answers: [
    { title: 'change', answer: true },
    { title: 'cancel', look: 'second' },
  ],
})
