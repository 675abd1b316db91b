import { requiredAgeImg } from '@/assets/image/journey'
import { noticePage } from '@/components'
import { globalGoBack, resetToHome } from '@/core/navigation'

import { RegisterFlowService } from '../journey/service'
import { openProductList } from '../journey/wayBack'

/** The product doesn't insure somebody of this age. */
export default noticePage({
  picture: requiredAgeImg,
  title: 'sorryTheInsuredAgeIsNoLongerEligibleForTheProduct',
  text: 'dontWorryWeHaveManyProductsToSuitYouAndYourFamily',
  answers: [
    { title: 'editInformation', does: globalGoBack },
    { title: 'buyForOtherMember', does: () => void RegisterFlowService.backCurrentProcess() },
    { title: 'selectAnotherSuitableProduct', does: openProductList },
    {
      title: 'backToHomeScreen',
      does: resetToHome,
      look: 'plain',
    },
  ],
})
