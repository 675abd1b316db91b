/*
 * Asks whether to go on with a claim that was not submitted or to begin anew. Both buttons and
 * closing end in onAnswer with one of the two words declared for this question, so whoever asked
 * has just those two cases to handle.
 */
import { MessageDialog } from '@/components'
import { profileImg } from '@/assets/image/journey'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

/** Whoever presses beside it goes on with the claim: nothing is lost by that. */
export default function ResumeClaim({ visible, onAnswer }: QuestionProps<'ResumeClaimPopup'>) {
  useLanguage()
  return (
    <MessageDialog
      visible={visible}
      picture={profileImg}
      title={I18n.thisClaimRequestIsNotSubmitted}
      text={I18n.youHaveAlreadyHadAnUnSubmittedClaimQequest}
      answers={[
        { title: I18n.resume, onPress: () => onAnswer('resume') },
        { title: I18n.startFromTheBeginning, onPress: () => onAnswer('startOver') },
      ]}
      onClose={() => onAnswer('resume')}
    />
  )
}
