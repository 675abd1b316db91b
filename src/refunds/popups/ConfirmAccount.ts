/*
 * Asks whether the bank account is right; only the confirming button carries an answer, true.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureTheBankAccountInformationIsCorrect',
  text: 'areYouSureTheBankAccountInformationIsCorrectDesc',
  isInRow: true,
  answers: [
    { title: 'cancelVi', look: 'second' },
    { title: 'confirm', answer: true, look: 'main' },
  ],
})
