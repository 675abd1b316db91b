import { lostDocumentsWarning } from '@/assets/image/claim'
import { questionDialog } from '@/components/dialogs/dialogRow'

/** Another way to be paid needs other details. */
export default questionDialog({
  picture: lostDocumentsWarning,
  title: 'beCarefulYourInfomationWillBeost',
  text: 'descConfirmChangeMethodReceiveMoney',
  answers: [{ title: 'keepChanging', answer: true }, { title: 'dontChange' }],
})
