/*
 * Warns that an agent's code isn't valid; its one button carries no answer.
 */
import { warningIcon } from '@/assets/image/warning-icon'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog<void>({
  picture: warningIcon,
  title: 'agentNotValidTitlePopup',
  text: 'agentNotValidSubTitlePopup',
  answers: [{ title: 'OK' }],
})
