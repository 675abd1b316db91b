/*
 * Asks before a cancellation; true means cancel, and keeping the policy carries no answer.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureWantToCancelThisPolicy',
  text: 'areYouSureWantToCancelThisPolicyDesc',
  answers: [{ title: 'keepPolicy' }, { title: 'cancelAnywayPolicy', answer: true, look: 'second' }],
})
