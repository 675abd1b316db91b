import { errIcon } from '@/assets/image/error'
import { messageDialog } from '@/components/dialogs/dialogRow'

/** Stands in for a popup that could not be loaded or drawn. */
export const FailedPopup = messageDialog({
  picture: errIcon,
  title: 'sorrySomethingWrong',
  answers: [{ title: 'tryAgain', does: 'onRetry' }],
  outside: 'onClose',
})
