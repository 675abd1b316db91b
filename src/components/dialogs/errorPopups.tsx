/*
 * Puts failures and a missing permission into dialogs, with rows of data for `messageDialog`
 * wherever the answers are fixed. The rows are turned into components once, when the module loads;
 * the two backend popups read their message from the store as they render and pass it as `text`,
 * below the fixed title of the row. `callHotline` stands in a row as a function, so that answer is
 * there whatever handlers the owner gives.
 */
import { errIcon } from '@/assets/image/error'
import { BackEndErrorEnum } from '@/backend/errors'
import { OfflineSettingSelector } from '@/backend/settings'
import { callHotline } from '@/core/links'
import type { PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import { AlertDialogComponent } from './AlertDialog'
import { messageDialog } from './dialogRow'

/** Something failed that nobody could foresee. */
export const SomethingWrongAlert = messageDialog({
  picture: errIcon,
  title: 'sorrySomethingWrong',
  answers: [
    { title: 'ok', does: 'onClose' },
    { title: 'contactHotlineForSupport', does: callHotline },
  ],
  outside: 'onClose',
})

const BackendMessage = messageDialog({
  title: 'notificationMenu',
  answers: [
    { title: 'ok', does: 'onClose' },
    { title: 'cancel', does: 'onCancel' },
  ],
  isInRow: true,
  outside: 'onClose',
})

/** A refusal of the backend in words. Whoever has to verify an e-mail address first has nothing to cancel. */
export function PopupErrorMessage({ visible, onClose }: PopupProps) {
  const { title, reason } = useRootSelector(OfflineSettingSelector.showErrorMessageSelector)
  // Without a handler `messageDialog` leaves 'cancel' out, so 'ok' alone remains. For other
  // reasons both answers run `onClose`.
  const onCancel = reason === BackEndErrorEnum.EMAIL_NOT_VERIFIED ? undefined : onClose
  return <BackendMessage visible={visible} text={title} onClose={onClose} onCancel={onCancel} />
}

const HotlineMessage = messageDialog({
  title: 'notificationMenu',
  answers: [
    { title: 'ok', does: 'onClose' },
    { title: 'contactHotlineForSupport', does: callHotline },
  ],
  outside: 'onClose',
})

/** A refusal that only the hotline can help with. */
export function PopupErrorMessageHotline({ visible, onClose }: PopupProps) {
  const { title } = useRootSelector(OfflineSettingSelector.showErrorContactHotlineSelector)
  return <HotlineMessage visible={visible} text={title} onClose={onClose} />
}

/**
 * Says that the camera can't be reached. It isn't made from a row, so it calls `useLanguage`
 * itself, as the dialogs of `messageDialog` do.
 */
export function PopupWarningAccessPermission({ visible, onClose }: PopupProps) {
  useLanguage()
  return (
    <AlertDialogComponent
      isModalVisible={visible}
      isNoImage
      title={I18n.unableToAccessCamera}
      positiveButtonText={I18n.OK}
      onPressPositive={onClose}
      onClose={onClose}
    />
  )
}
