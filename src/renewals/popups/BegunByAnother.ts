/*
 * Asks whether to start over a renewal already begun; only the first answer carries true.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'thisPolicyIsBeingRenewedButNotYetCompleted',
  text: 'thisPolicyIsBeingRenewedButNotYetCompletedDesc',
  answers: [
    { title: 'startOver', answer: true, look: 'main' },
    { title: 'cancel', look: 'second' },
  ],
})
