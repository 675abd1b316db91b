import { docWarningIconImg } from '@/assets/image/journey'
import { questionDialog } from '@/components/dialogs/dialogRow'

/** Another relation of a beneficiary empties what was entered for them. */
export default questionDialog({
  picture: docWarningIconImg,
  title: 'lostInputInformationWarning',
  answers: [{ title: 'keepChanging', answer: true }, { title: 'dontChange' }],
})
