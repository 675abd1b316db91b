/*
 * Asks before insured people are removed; only the answer that removes them carries true.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureToRemoveTheseInsuredPerson',
  text: 'theirInformationWillBeCleared',
  isInRow: true,
  answers: [
    { title: 'cancelContactCompany', look: 'second' },
    { title: 'removeMember', answer: true, look: 'main' },
  ],
})
