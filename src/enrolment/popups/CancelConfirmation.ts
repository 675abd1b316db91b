/*
 * Asks before an application is left; only cancelling answers true, staying has no answer.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureYouWantToCancel',
  text: 'weWillSaveYourProgessAndYouCanContinueLater',
  answers: [{ title: 'cancelAnyway', answer: true }, { title: 'stay' }],
})
