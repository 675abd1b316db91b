/*
 * Builds the dialog saying that a sole beneficiary receives the full amount, with one answer.
 */
import { moneyIcon } from '@/assets/image/payment'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  picture: moneyIcon,
  title: 'theBeneficiaryWillFullyReceiveAmount',
  text: 'thereIsOnly1Beneficiary',
  answers: [{ title: 'okIGetIt', answer: true }],
})
