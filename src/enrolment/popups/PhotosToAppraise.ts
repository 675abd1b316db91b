/*
 * Builds a dialog with a picture, a title and a text, where 'continue' answers true and 'cancelVi'
 * carries no answer.
 */
import { ctplPDCarLimitBuyingImage } from '@/assets/image/vehicle'
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  picture: ctplPDCarLimitBuyingImage,
  title: 'photosAndValueOfPropertyIsVerifing',
  text: 'theInsurerWillVerifyInformationAndAnnounceFollowPTIWorkingHours',
  answers: [{ title: 'continue', answer: true }, { title: 'cancelVi' }],
})
