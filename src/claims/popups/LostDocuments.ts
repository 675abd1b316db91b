import { lostDocumentsWarning } from '@/assets/image/claim'
import { questionDialog } from '@/components/dialogs/dialogRow'

/** Another answer calls for other documents. */
export default questionDialog({
  picture: lostDocumentsWarning,
  title: 'lostDocumentsWarning',
  text: 'lostDocumentsWarningDes',
  answers: [{ title: 'keepChanging', answer: true }, { title: 'dontChange' }],
})
