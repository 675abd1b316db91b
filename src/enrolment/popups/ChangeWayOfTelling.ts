/*
 * A yes-or-no question whose title and text come from the asker.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  isInRow: true,
  answers: [
    { title: 'no', look: 'second' },
    { title: 'yes', answer: true, look: 'main' },
  ],
})
