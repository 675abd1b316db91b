/*
 * Asks before unsaved information is given up; only 'cancelAnyway' carries an answer.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureYouWantToCancel',
  text: 'yourInformationHasNotBeenSaved',
  answers: [{ title: 'stay' }, { title: 'cancelAnyway', answer: true }],
})
