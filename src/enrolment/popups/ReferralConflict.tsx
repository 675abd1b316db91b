/*
 * Builds two dialogs from one factory. They differ only in three text keys and share the buttons,
 * the closing and the way the code is put into the texts.
 */
import { MessageDialog } from '@/components'
import type { PopupProps } from '@/core/navigation'
import { bold, fill, I18n, useLanguage, type TextKey } from '@/i18n'

interface ConflictProps extends PopupProps {
  input: { promoteCode: string }
  /**
   * True is the only answer there is; to refuse is to close.
   */
  onAnswer: (answer: true) => void
}

/** The texts are broken for a wider dialog. */
const inOneLine = (key: TextKey) => I18n[key].replaceAll('\n', ' ')

/** A friend's code can't count beside what counts now. */
const conflict = (row: Record<'title' | 'text' | 'agreement', TextKey>) =>
  function ReferralConflict({ visible, input: { promoteCode }, onAnswer, onClose }: ConflictProps) {
    // Texts are looked up in here and not when conflict runs, since that happens once, as the
    // module loads.
    useLanguage()
    // Line breaks are taken out before the code goes in, so the code itself is left as it came.
    // The title has it plain, the text in bold.
    return (
      <MessageDialog
        visible={visible}
        title={fill(inOneLine(row.title), { '{MGM}': promoteCode })}
        text={fill(inOneLine(row.text), { '{MGM}': bold(promoteCode) })}
        isInRow
        answers={[
          { title: I18n.backRP, onPress: onClose, look: 'second' },
          { title: I18n[row.agreement], onPress: () => onAnswer(true), look: 'main' },
        ]}
        onClose={onClose}
      />
    )
  }

export const OtherPromotion = conflict({
  title: 'mgmCodeCantTitle',
  text: 'mgmCodeDescCantApply',
  agreement: 'agree',
})
export const OtherApplication = conflict({
  title: 'mgmCodeTitleAppliedOther',
  text: 'mgmCodeDescAppliedOther',
  agreement: 'continue',
})
