/*
 * Confirms a switch of payment method; only the first choice carries an answer, `true`, its
 * declared result.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureYouWantToChangePaymentMethod',
  text: 'thisTransactionInformationWillBeDeleted',
  isInRow: true,
  answers: [
    { title: 'changeMethod', answer: true, look: 'second' },
    { title: 'keepMethod', look: 'main' },
  ],
})
