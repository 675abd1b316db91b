/*
 * Builds the pages that tell why an application can't go on as it stands, and offers ways on from
 * there. Fixed pages come from noticePage, which gets text keys and actions, many of them from
 * ./ways. Where one route serves several reasons, the errorType in its parameters picks the page.
 * The trip and health pages render NoticePage themselves, since their answers depend on the route
 * parameters or on the journey.
 */
import { failedPaymentImg } from '@/assets/image/payment'
import { ctplMotobikeLimitBuyingImage } from '@/assets/image/vehicle'
import {
  nidPhoneNotMatchedImg,
  notEligibleImg,
  purchaseProductLimitImg,
  requiredAgeImg,
} from '@/assets/image/journey'
import { notEligible } from '@/assets/image/lady-first'
import { calenderImage } from '@/assets/image/travel'
import { BackEndErrorEnum as Reason, RegisterFlowEnum } from '@/backend'
import { noticePage, NoticePage } from '@/components'
import { callHotline } from '@/core/links'
import { globalGoBack, resetToHome, useParams } from '@/core/navigation'
import { coversShop } from '@/core/products'
import { I18n, useLanguage } from '@/i18n'

import { EnrolmentHeader } from '../components/EnrolmentHeader'
import { application, useJourney } from '../journey/state'
import { openProductList } from '../journey/wayBack'
import { isFinal } from '../stages/health/verdict'
import { changeTrip } from '../trip/changeTrip'
import {
  cancelling,
  changeTripOfStart,
  editAnswers,
  goOneStageBack,
  openPolicies,
  openProductsOfStart,
} from './ways'

/**
 * Shared by pages whose hotline answer has the same title; others write out their own because
 * their title or look differs.
 */
const hotline = { title: 'contactHotlineOnePhoneOneNid', does: callHotline } as const

// The insured person's age

export const OutOfRangeAge = noticePage({
  picture: requiredAgeImg,
  title: 'sorryTheInsuredAgeIsNoLongerEligibleForTheProduct',
  text: 'dontWorryWeHaveManyProductsToSuitYouAndYourFamily',
  answers: [
    { title: 'selectAnotherSuitableProduct', does: openProductsOfStart },
    { title: 'backtoHomeScreen', does: resetToHome },
  ],
})

// The buyer, and what they own already

export const NotEligible = noticePage({
  picture: notEligible,
  title: 'sorryYouAreNotEligibleForThisProduct',
  text: 'doNotWorryWeHaveOtherProductsForYouAndYourLovedOnes',
  answers: [
    { title: 'selectAnotherProduct', does: openProductsOfStart },
    hotline,
    { title: 'backToHome', does: resetToHome, look: 'plain' },
  ],
})

/**
 * Its ways lead off without cancelling the application, unlike those in otherWays.
 */
export const BeneficiaryLimit = noticePage({
  picture: failedPaymentImg,
  title: 'youHaveReachedThePurchaseLimitForThisItem',
  answers: [
    { title: 'selectAnotherSuitableProduct', does: openProductList },
    { title: 'viewExistedPolicies', does: () => openPolicies('active') },
    { title: 'backtoHomeScreen', does: resetToHome, look: 'plain' },
  ],
})

/**
 * For refusals that concern an insured person's data: editAnswers goes back a page and, if a stage
 * is shown then, opens the stage that asks for the data.
 */
const changeOrCall = [{ title: 'changeInsuredMemberInfoOnePhoneOneNid', does: editAnswers }, hotline] as const

const OthersAccount = noticePage({
  picture: nidPhoneNotMatchedImg,
  title: 'nidCitizenCardOrPhoneNumberOfInsuredPersonIsNotMatchedWithTheirAccount',
  text: 'pleaseCheckTheInformationThatTheInsuredPersonRegisteredOnTavaro24',
  answers: changeOrCall,
})

const LimitOfInsured = noticePage({
  picture: purchaseProductLimitImg,
  title: 'insuredPersonHasReachedLimitOfOwnershipForThisProduct',
  answers: changeOrCall,
})

/**
 * Typed as unknown so that includes accepts whatever type errorType has; a narrower array type
 * would demand one of its own members.
 */
const OTHERS_ACCOUNT: readonly unknown[] = [Reason.NATIONAL_ID_EXISTED, Reason.PHONE_REGISTER_EXISTED]

/**
 * An errorType that is missing or not in OTHERS_ACCOUNT ends up at the limit page, so a new
 * account reason has to be added to that list to get the other text.
 */
export function RelativesNotEligible() {
  const { errorType } = useParams<'PurchaseProductRelativesEligibleScreen'>()
  return OTHERS_ACCOUNT.includes(errorType) ? <OthersAccount /> : <LimitOfInsured />
}

/**
 * Each way is wrapped in cancelling, which discards the proposal first and leaves only if that
 * succeeded. If it fails, the user stays on the page. An answer that keeps the application, such
 * as buying for someone else, must stay out of this list.
 */
const otherWays = [
  { title: 'selectAnotherSuitableProduct', does: cancelling(openProductList) },
  { title: 'viewExistedPolicies', does: cancelling(() => openPolicies('active')) },
  { title: 'backToHome', does: cancelling(resetToHome), look: 'plain' },
] as const

/**
 * Buying for another person goes back one stage through the backend's process, whereas
 * LimitOfAssets below only reopens the answers.
 */
const LimitOfPeople = noticePage({
  picture: failedPaymentImg,
  title: 'youHaveReachedThePurchaseLimitForThisItem',
  text: 'youCanBuyItForYourFamilyMemberOrSelectOtherPoliciesForYourself',
  answers: [{ title: 'buyForOtherMember', does: goOneStageBack }, ...otherWays],
})

const LimitOfAssets = noticePage({
  picture: failedPaymentImg,
  title: 'youHaveReachedThePurchaseLimitForThisItem',
  text: 'youCanBuyItForYourOtherAssetsOrSelectOtherPoliciesForYourAssets',
  answers: [{ title: 'buyForOtherAsset', does: editAnswers }, ...otherWays],
})

/**
 * Reasons about a vehicle's registration or engine number, for which another asset is suggested
 * instead of another person.
 */
const ASSETS: readonly unknown[] = [
  Reason.REGISTRATION_NO_EXIST_SAME_PRODUCT,
  Reason.ENGINE_NO_EXIST_SAME_PRODUCT,
]

/**
 * LimitOfPeople is the fallback for every errorType outside ASSETS, a missing one included.
 */
export function PurchaseLimit() {
  const { errorType } = useParams<'PurchaseLimitWarning'>()
  return ASSETS.includes(errorType) ? <LimitOfAssets /> : <LimitOfPeople />
}

/**
 * Leaves this page before the trip is asked for, so that changeTrip starts from the screen beneath
 * it. Its promise isn't awaited.
 */
function editTripAgain() {
  globalGoBack()
  void changeTrip()
}

/** The days are insured already. Only what was entered on a stage can be changed there. */
export function TripInsured() {
  useLanguage()
  const { urlRequest } = useParams<'AlreadyOwnTravelInsuranceProductThisTimeScreen'>()
  // Tells by the end of the request's address whether the refusal came from submitting a stage's
  // fields. If so, the trip of the application is changed; otherwise, and also without an address,
  // changeTripOfStart changes the one told for the prices.
  const wasSubmitted = urlRequest?.endsWith(RegisterFlowEnum.submitFormField)
  return (
    <NoticePage
      picture={calenderImage}
      title={I18n.youAlreadyOwnTravelInsuranceProductDuringThisTime}
      text={I18n.pleaseSelectTheNewInsuredCoverageDuration}
      answers={[
        {
          title: I18n.changeTripInformation,
          onPress: wasSubmitted ? editTripAgain : changeTripOfStart,
        },
        { title: I18n.backToHomeScreen, onPress: resetToHome, look: 'plain' },
      ]}
    />
  )
}

/** A motorbike that is none, or too old. */
export const MotorbikeNotEligible = noticePage({
  picture: ctplMotobikeLimitBuyingImage,
  title: 'yourBikeIsNotEligible',
  text: 'yourBikeIsNotEligibleDesc',
  answers: [
    { title: 'editInformation', does: editAnswers },
    { title: 'selectAnotherSuitableProduct', does: openProductsOfStart },
    { title: 'contactHotline', does: callHotline },
    { title: 'backToHome', does: resetToHome, look: 'plain' },
  ],
})

// The insured person's health

/** What was declared doesn't fit the product. On some stages that ends the application. */
export function HealthNotEligible() {
  useLanguage()
  const { carrierProductId, currentStage } = useJourney()
  // On a final stage there is no answer that leads back to the declaration, cancelling goes
  // straight home, and the hotline moves up from a plain look to the second one.
  const isEnded = isFinal(currentStage)
  // Both are needed: a product that covers a shop, and a policyRaiderId in the application. With
  // an empty id the general wording is used.
  const isForStaff = coversShop(carrierProductId) && !!application.get('policyRaiderId')
  return (
    <NoticePage
      // Nothing is left of it that could be gone on with, as the question before leaving says.
      header={<EnrolmentHeader isHiddenBack onCancelPress={isEnded ? resetToHome : undefined} />}
      picture={notEligibleImg}
      title={isForStaff ? I18n.notEligibleTextSEP : I18n.notEligibleText}
      text={
        isForStaff
          ? I18n.doNotWorryWeHaveAWideRangeOfInsuranceSEP
          : I18n.DoNotWorryWeHaveAWideRangeOfInsurance
      }
      answers={[
        ...(isEnded ? [] : [{ title: I18n.reviewHealthDeclaration, onPress: globalGoBack }]),
        { title: I18n.selectAnotherSuitableProduct, onPress: openProductList },
        { title: I18n.contactHotline, onPress: callHotline, look: isEnded ? 'second' : 'plain' },
      ]}
    />
  )
}
