/*
 * Tells that a promotion code is invalid; its one button has no answer.
 */
import { errIcon } from '@/assets/image/error'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog<void>({
  picture: errIcon,
  title: 'promotionCodeIsInvalid',
  text: 'pleaseTryAnotherCodeOrSkipThis',
  answers: [{ title: 'okIGotIt' }],
})
