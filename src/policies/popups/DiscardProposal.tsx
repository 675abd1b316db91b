/*
 * Asks before a proposal is discarded; true means discard, and staying carries no answer.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureYouWantToDiscardYourPolicy',
  text: 'yourProgressWillBeClearedAndYouWillStartYourProgressFromTheBeginning',
  answers: [{ title: 'discardProposal', answer: true }, { title: 'stay' }],
})
