/*
 * Asks before a document's photos are all removed; only 'removeAll' answers, with true.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureToRemoveAllPhotosOfThisDocument',
  text: 'allOfYourPhotoForThisDocumentWillBeDeleted',
  answers: [
    { title: 'keep', look: 'second' },
    { title: 'removeAll', answer: true, look: 'main' },
  ],
  isInRow: true,
})
