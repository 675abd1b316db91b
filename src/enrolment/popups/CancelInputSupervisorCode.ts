/*
 * Asked when somebody leaves InputSupervisorCode without saving; true closes that dialog, anything
 * else keeps it open with its input.
 */
import { warningIcon2 } from '@/assets/image/warning-icon'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  picture: warningIcon2,
  title: 'youMustEnterTheAgentsSupervisorCode',
  text: 'enterTheAgentsSupervisorCodeToContinueDoYouWantToCancel',
  answers: [
    { title: 'cancelAnywayV3', answer: true, look: 'main' },
    { title: 'close', look: 'second' },
  ],
})
