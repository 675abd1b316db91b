/*
 * Tells that a code has expired; its one button carries no answer.
 */
import { expiredIcon } from '@/assets/image/gift-box'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog<void>({
  picture: expiredIcon,
  title: 'sorryTheCodeIsExpired',
  text: 'doNotWorryTheSpecialOffersIsComingUp',
  answers: [{ title: 'OKIGotItDiff' }],
})
