/*
 * Tells the user that the insured age is refused and offers four ways on: edit the answers, insure
 * somebody else, choose another product or go home. The exported screen wraps the notice so that
 * leaving it, whichever way is taken, also runs `leaveRefusedAge`.
 */
import { useEffect } from 'react'

import { requiredAgeImg } from '@/assets/image/journey'
import { noticePage } from '@/components'
import { globalGoBack, resetToHome } from '@/core/navigation'

import { openProductList } from '../journey/wayBack'
import { insureAnother, leaveRefusedAge } from '../stages/person/refusedAge'

const RequiredAge = noticePage({
  picture: requiredAgeImg,
  title: 'sorryTheInsuredAgeIsNoLongerEligibleForTheProduct',
  text: 'dontWorryWeHaveManyProductsToSuitYouAndYourFamily',
  answers: [
    { title: 'editInformation', does: globalGoBack },
    { title: 'buyForOtherMember', does: insureAnother },
    { title: 'selectAnotherSuitableProduct', does: openProductList },
    { title: 'backToHomeScreen', does: resetToHome, look: 'plain' },
  ],
})

/** The product doesn't insure somebody of this age. */
export default function RequiredAgeScreen() {
  // `leaveRefusedAge` is returned as the cleanup, not called, so with the empty list it runs on
  // unmount and not on opening.
  useEffect(() => leaveRefusedAge, [])
  return <RequiredAge />
}
