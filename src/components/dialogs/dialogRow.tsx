import { I18n, useLanguage, type TextKey } from '@/i18n'

import type { ButtonLook } from '../Button'
import type { PictureHandle } from '../Picture'
import { MessageDialog } from './MessageDialog'

interface DialogRow<Handler extends string> {
  picture?: PictureHandle
  title?: TextKey
  text?: TextKey
  /** `does` names the owner's handler, or says itself what happens. */
  answers: readonly { title: TextKey; does: Handler | (() => void); look?: ButtonLook }[]
  isInRow?: boolean
  /** The owner's handler for a press beside the dialog. */
  outside?: Handler
}

type DialogProps<Handler extends string> = Partial<Record<Handler, () => void>> & {
  visible: boolean
  /** In place of the row's own words, where they hold a value. */
  title?: string
  text?: string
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
        picture={row.picture}
        title={title ?? (row.title && I18n[row.title])}
        text={text ?? (row.text && I18n[row.text])}
        isInRow={row.isInRow}
        answers={row.answers.flatMap(({ title: key, does, look }) => {
          const onPress = typeof does === 'string' ? handlers[does] : does
          return onPress ? [{ title: I18n[key], onPress, look }] : []
        })}
        onClose={row.outside && handlers[row.outside]}
        onModalHide={onModalHide}
      />
    )
  }
}
