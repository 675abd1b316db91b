/*
 * Draws a note on the effective date, with a bubble that explains the term.
 */
import { effectiveDateIcon } from '@/assets/image/icon'
import { InfoBubble, Text } from '@/components'
import { I18n, markWords } from '@/i18n'
import { fit } from '@/theme'

import { PlanNote } from './PlanNote'

/** Tells that the buyer may choose the day from which the policy holds. */
export function EffectiveDateNote() {
  // Read on each drawing, without listening for the language here; the card around it does that.
  // The same words are marked in the sentence and head the bubble.
  const { effectDateHighlighted, youCanAdjustTheEffectiveDate } = I18n
  return (
    <PlanNote
      icon={effectiveDateIcon}
      html={markWords(youCanAdjustTheEffectiveDate, [effectDateHighlighted])}
    >
      <InfoBubble name={effectDateHighlighted} height={fit(64)}>
        <Text look="name">{effectDateHighlighted}</Text>
        <Text look="note">{I18n.theDayYourPolicyWillBeActivated}</Text>
      </InfoBubble>
    </PlanNote>
  )
}
