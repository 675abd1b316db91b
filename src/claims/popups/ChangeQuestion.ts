/*
 * Warns before an answer is changed; only going on answers, with true.
 */
import { changeQuestionIllustration } from '@/assets/image/claim'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  picture: changeQuestionIllustration,
  title: 'changeQuestionClaimWarning',
  answers: [{ title: 'keepChanging', answer: true }, { title: 'dontChange' }],
})
