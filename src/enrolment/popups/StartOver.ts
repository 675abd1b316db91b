/*
 * Asks before progress is given up. Starting over answers true but has the second look; the main
 * look is on the button that cancels.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'allOfYourProgressWillBeCanceledWhenYouStartOver',
  text: 'startOverWillCancelAllOfYourProgress',
  isInRow: true,
  answers: [
    { title: 'startOver', answer: true, look: 'second' },
    { title: 'cancelSimilar', look: 'main' },
  ],
})
