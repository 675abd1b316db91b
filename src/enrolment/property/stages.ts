/*
 * Adds three stages of the enrolment to the stage table: covered locations, property information
 * and business premises. It runs on import, so the module must be loaded before the table is used.
 * Each stage brings its picture and the test that says whether its answers suffice.
 */
import {
  coveredLocationsBannerImg,
  identityVerificationBannerImg,
  propertyInformationImg,
} from '@/assets/image/register-flow'
import { askUser } from '@/core/questions'
import { isEmpty, type Form } from '@/forms'
import { I18n } from '@/i18n'

import { mayContinue } from '../journey/stageCheck'
import { application } from '../journey/state'
import type { JourneyInfo } from '../journey/types'
import { addStages } from '../stages/table'

const HOME = 'householdCurrentAddress'

const isRenewal = ({ isRenewJourney }: JourneyInfo) => !!isRenewJourney

/**
 * A journey without the address field is ready at once; with it, the answer must not be empty.
 */
const hasAddress = (_: JourneyInfo, form: Form) => !form.entry(HOME) || !isEmpty(form.get(HOME))
/** Claims depend on the address, so the buyer looks at it once more. */
const isAddressRight = async () =>
  !application.entry(HOME) || !!(await askUser('HouseAddressConfirmationPopup'))

addStages({
  CoveredLocationsScreen: {
    picture: coveredLocationsBannerImg,
    place: [5, 5],
    hidesBack: ({ stageNo }) => stageNo === 1,
    isReady: hasAddress,
    first: [isAddressRight],
  },
  PropertyInformationScreen: {
    picture: propertyInformationImg,
    place: [5, 5],
    hidesProgress: isRenewal,
    isReady: mayContinue,
    continueTitle: () => I18n.submit,
  },
  IdentityBusinessPremisesInformation: {
    picture: identityVerificationBannerImg,
    place: [5, 5],
    hidesProgress: isRenewal,
    isReady: mayContinue,
  },
})
