import type { PopupProps } from '@/core/navigation'
import { I18n, useLanguage, type TextKey } from '@/i18n'

import type { ButtonLook } from '../Button'
import type { PictureHandle } from '../Picture'
import { MessageDialog } from './MessageDialog'

interface Row<Answer> {
  picture?: PictureHandle
  title?: TextKey
  text?: TextKey
  answers: readonly ({ title: TextKey; note?: TextKey; look?: ButtonLook } & Answer)[]
  isInRow?: boolean
}

/** In place of the row's own words, where they hold a value. */
interface Words {
  title?: string
  text?: string
}

const wordsOf = (row: Row<unknown>, words: Words = {}) => ({
  picture: row.picture,
  title: words.title ?? (row.title && I18n[row.title]),
  text: words.text ?? (row.text && I18n[row.text]),
  isInRow: row.isInRow,
})

/** `does` names the owner's handler, or says itself what happens. */
interface DialogRow<Handler extends string> extends Row<{ does: Handler | (() => void) }> {
  /** The owner's handler for a press beside the dialog. */
  outside?: Handler
}

type DialogProps<Handler extends string> = Partial<Record<Handler, () => void>> &
  Words & {
    visible: boolean
    onModalHide?: () => void
  }

/**
 * Makes a dialog from a row of data. Answers whose handler the owner doesn't give are left out.
 *
 *     export const PopupDelete = messageDialog({
 *       picture: trashImg,
 *       title: 'deleteThisPolicy',
 *       answers: [{ title: 'delete', does: 'onDelete' }, { title: 'cancel', does: 'onClose' }],
 *       outside: 'onClose',
 *     })
 */
export function messageDialog<const Handler extends string>(row: DialogRow<Handler>) {
  return function Dialog({ visible, title, text, onModalHide, ...rest }: DialogProps<Handler>) {
    useLanguage()
    const handlers = rest as unknown as Partial<Record<Handler, () => void>>
    return (
      <MessageDialog
        visible={visible}
        {...wordsOf(row, { title, text })}
        answers={row.answers.flatMap(({ title: key, note, does, look }) => {
          const onPress = typeof does === 'string' ? handlers[does] : does
          return onPress ? [{ title: I18n[key], note: note && I18n[note], onPress, look }] : []
        })}
        onClose={row.outside && handlers[row.outside]}
        onModalHide={onModalHide}
      />
    )
  }
}

interface QuestionDialogProps<Value> extends PopupProps {
  input?: Words
  onAnswer: (answer: Value) => void
}

/**
 * Makes the popup for `askUser` from a row of data. What is pressed is the answer; without a value it only closes.
 *
 *     export default questionDialog({
 *       title: 'deleteThisPolicy',
 *       answers: [{ title: 'delete', answer: true }, { title: 'cancel' }],
 *     })
 */
export function questionDialog<const Value>(row: Row<{ answer?: Value }>) {
  return function QuestionDialog({ visible, input, onAnswer, onClose }: QuestionDialogProps<Value>) {
    useLanguage()
    return (
      <MessageDialog
        visible={visible}
        {...wordsOf(row, input)}
        answers={row.answers.map(({ title, note, answer, look }) => ({
          title: I18n[title],
          note: note && I18n[note],
          onPress: answer === undefined ? onClose : () => onAnswer(answer),
          look,
        }))}
        onClose={onClose}
      />
    )
  }
}
