/*
 * Asks whether to give up a retaken photo; only yes carries the answer true.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureYouWantToClose',
  text: 'theNewPhotoWillNotBeSaved',
  isInRow: true,
  answers: [
    { title: 'no', look: 'second' },
    { title: 'yes', answer: true, look: 'main' },
  ],
})
