/*
 * Thanks the company once its contact has arrived, and offers the plan, the hotline or home. Texts
 * are given as keys, since this object is built once at load, when a text read from I18n would be
 * fixed in one language.
 */
import { successRecoverPasswordImg } from '@/assets/image/sign-in'
import { noticePage } from '@/components'
import { callHotline } from '@/core/links'
import { resetToHome } from '@/core/navigation'
import { SubCategoryNameEnum } from '@/core/products'
import { navigationToPlanDetail } from '@/plan'

export default noticePage({
  picture: successRecoverPasswordImg,
  title: 'thanksYou',
  text: 'yourSubmissionWasReceivedWeWillContactYouSoon',
  answers: [
    {
      title: 'backToEmployeeCare',
      // Wrapped in a function so that the navigation starts at the press, not while the module
      // loads.
      does: () => navigationToPlanDetail({ subCategoryId: SubCategoryNameEnum.Employee, isBrowsing: true }),
    },
    { title: 'contactHotline', does: callHotline, look: 'second' },
    { title: 'backToHomeEmployee', does: resetToHome, look: 'plain' },
  ],
})
