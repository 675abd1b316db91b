import { errIcon } from '@/assets/image/error'
import { questionDialog } from '@/components/dialogs/dialogRow'

/** One more wrong code is the last. */
export default questionDialog({
  picture: errIcon,
  title: 'youHaveReachedTheMaximumNumberOfFailedAttempts',
  answers: [{ title: 'continue', answer: true }],
})
