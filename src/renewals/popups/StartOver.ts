/*
 * Confirms starting over; only continuing carries true, and the question has no text.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'thisRegisteredInformationsWillCancelWhenYouStartOver',
  answers: [
    { title: 'continue', answer: true, look: 'main' },
    { title: 'cancelSimilar', look: 'second' },
  ],
})
