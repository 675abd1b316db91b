/*
 * Explains that a payment method still has to be chosen; its only button answers true.
 */
import { groupCardIcon } from '@/assets/image/gift-box'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  picture: groupCardIcon,
  title: 'chooseAnyMethodsToCompleteThePayment',
  text: 'thePolicyWillAutomaticallyCompleteAfterYouChooseMethods',
  answers: [{ title: 'OKIGotItDiff', answer: true }],
})
