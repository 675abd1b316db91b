import { failedPaymentImg } from '@/assets/image/payment'
import { noticePage } from '@/components'
import { callHotline } from '@/core/links'
import { globalGoBack } from '@/core/navigation'

/** The card that was scanned is another person's. */
export default noticePage({
  picture: failedPaymentImg,
  title: 'sorryYouCanNotUpdateYourNIDCitizenCardInformation',
  text: 'sorryYouCanNotUpdateYourNIDCitizenCardInformationDes',
  answers: [
    { title: 'goBack', does: globalGoBack },
    { title: 'contactHotline', does: callHotline },
  ],
})
