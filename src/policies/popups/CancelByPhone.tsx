/*
 * Sends the user to the hotline to cancel: that button answers true, the way back to the policy
 * carries no answer.
 */
import { cancellationPolicyIcon } from '@/assets/image/refund'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  picture: cancellationPolicyIcon,
  title: 'contactHotlineToCreateACancelRequest',
  text: 'contactHotlineToCreateACancelRequestDesc',
  answers: [
    { title: 'contactHotline', answer: true },
    { title: 'backToPolicyDetailCancellation', look: 'second' },
  ],
})
