/*
 * Asks whether to buy a policy again that the user has bought before; only 'buyMore' answers true.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'youVePurchasedThisPolicyBeforeDoYouWantToBuyMore',
  text: 'inCaseThePreviousPolicyReachesTheSumInsuredYouWillStillBeAbleToMakeAClaim',
  isInRow: true,
  answers: [
    { title: 'cancelSimilar', look: 'second' },
    { title: 'buyMore', answer: true, look: 'main' },
  ],
})
