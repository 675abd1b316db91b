/*
 * Tells what a renewal has come to and offers the ways on from there. Most pages carry no data
 * about the policy: their answers read it through renewedPolicy, so it has to be kept before they
 * open. From there they start the renewal, show a plan to buy anew, or return to the policy. Pages
 * that never vary are built once by noticePage from the names of their texts; those that depend on
 * params or build their own answers are components.
 */
import { failedPaymentImg } from '@/assets/image/payment'
import {
  discountIcon,
  expiredRenewalIcon,
  ineligibleRenewalIcon,
  newNIDNotMatchOldNIDIcon,
  notArrivedRenewalIcon,
  renewScanNid,
  warningRenewalIcon,
} from '@/assets/image/renewal'
import { successRecoverPasswordImg } from '@/assets/image/sign-in'
import { HtmlText, inFlow, noticePage, NoticePage, Notice } from '@/components'
import { callHotline } from '@/core/links'
import {
  globalGoBack,
  navigationRef,
  resetNavigation,
  resetToHome,
  resetToProductList,
  ScreenEnum,
  useParams,
} from '@/core/navigation'
import { currentJourney, identifyHolder, openHeldStage } from '@/enrolment'
import { I18n, markWords, useLanguage } from '@/i18n'
import { showPlanDetail } from '@/plan'
import { resetToPolicy } from '@/policies'

import { renewedPolicy, startRenewal } from '../start'

// What a renewal comes to before it begins, and between its stages.

const renew = () => void startRenewal()

/** The page of the policy that is being renewed, or all policies where it isn't known. */
const openPolicy = () => resetToPolicy(renewedPolicy()?.policyNumber)

/**
 * A page opened by a reset may have nothing behind it; the policy then takes the place of the
 * previous screen.
 */
const goBack = () => (navigationRef.canGoBack() ? globalGoBack() : openPolicy())

/**
 * The renewed policy may be unknown, in which case the plan is asked for with undefined ids.
 */
function buyAgain() {
  const { carrierPlanId, carrierProductId, insurerId, subCategory } = renewedPolicy() ?? {}
  // There is no way back to a renewal that can't be.
  resetToHome()
  // Must come after the reset, which would otherwise clear the plan just opened.
  void showPlanDetail({
    planId: carrierPlanId,
    productId: carrierProductId,
    insurerKey: insurerId,
    subCategoryId: subCategory,
  })
}

function openSimilarProducts() {
  // Uses || and not ??, so that an empty category also gives way to that of the current journey.
  const subCategoryId = renewedPolicy()?.subCategory || currentJourney().carrierProductSubCategory || ''
  resetToProductList({ subCategoryId, isForceHiddenBottomSheet: true })
}

/**
 * A function, so that the texts are read when a page is drawn and not once when the module loads.
 */
const oneClickRenewal = (onPress: () => void) => ({
  title: I18n.oneClickRenewal,
  note: I18n.oneClickRenewalDesc,
  onPress,
})

/**
 * With a discount the first answer leads to the discount page, whose own answer then starts the
 * renewal; otherwise it starts at once. The notice about becoming the holder appears for
 * "PersonInsured" only, not for the other types or a missing one.
 */
export function Eligible() {
  useLanguage()
  const { isDiscount, type } = useParams<'EligibleRenewalPolicy'>()
  return (
    <NoticePage
      picture={successRecoverPasswordImg}
      title={I18n.youAreEligibleToRenewThisPolicy}
      text={I18n.youAreEligibleToRenewThisPolicyDesc}
      answers={[
        oneClickRenewal(isDiscount ? () => resetNavigation(ScreenEnum.GotDiscountRenewalPolicy) : renew),
        { title: I18n.goBack, onPress: goBack },
      ]}
    >
      {type === 'PersonInsured' && (
        <Notice>
          <HtmlText
            center
            html={markWords(
              inFlow(I18n.youWillBecomeThePolicyHolderWhenYouRenewThisPolicy),
              [I18n.youWillBecomeThePolicyHolderWhenYouRenewThisPolicyMatched],
              { ignoresCase: true },
            )}
          />
        </Notice>
      )}
    </NoticePage>
  )
}

/**
 * Eligible and IdentityNeeded open this page by a reset, so its second answer names the policy as
 * its goal instead of relying on a previous screen.
 */
export function Discount() {
  useLanguage()
  return (
    <NoticePage
      picture={discountIcon}
      title={I18n.gotDiscountOnRenew}
      text={I18n.gotDiscountOnRenewDesc}
      answers={[oneClickRenewal(renew), { title: I18n.goBack, onPress: openPolicy }]}
    />
  )
}

/**
 * The renewal can't go on for this policy, so the answers lead to other products, the hotline or
 * home.
 */
export const Ineligible = noticePage({
  picture: ineligibleRenewalIcon,
  title: 'sorryIneligibleRenewal',
  text: 'sorryIneligibleRenewalDesc',
  answers: [
    { title: 'findOtherProducts', does: openSimilarProducts },
    { title: 'contactHotlineRenewal', does: callHotline },
    { title: 'backToHomeScreenFromRenewal', does: resetToHome, look: 'plain' },
  ],
})

/**
 * Unlike Ineligible, this offers the plan of the same policy as a new purchase.
 */
export const NotRenewable = noticePage({
  picture: warningRenewalIcon,
  title: 'cannotRenewalPolicy',
  text: 'cannotRenewalPolicyDesc',
  answers: [
    { title: 'buyNewPolicy', does: buyAgain },
    { title: 'contactHotlineRenewal', does: callHotline },
    { title: 'backToHomeScreenFromRenewal', does: resetToHome, look: 'plain' },
  ],
})

/**
 * Nothing can be done yet, so the only answer leaves the page.
 */
export const TooEarly = noticePage({
  picture: notArrivedRenewalIcon,
  title: 'theRenewaDateHasNotArrivedYet',
  text: 'theRenewaDateHasNotArrivedYetDesc',
  answers: [{ title: 'okIGotIt', does: goBack }],
})

export const TooLate = noticePage({
  picture: expiredRenewalIcon,
  title: 'sorryYourRenewalPeriodHasExpired',
  text: 'sorryYourRenewalPeriodHasExpiredDesc',
  answers: [
    { title: 'buyNewPolicy', does: buyAgain },
    { title: 'backToHomeScreenFromRenewal', does: resetToHome },
  ],
})

export function InsuredVerified() {
  useLanguage()
  const { nextPopupScreen = [] } = useParams<'VerifiedIdentityInsuredPersonSuccess'>()
  // A list of one or none goes straight to the held stage. From two entries on, the page of
  // eligibility comes first.
  const isOffered = nextPopupScreen.length > 1
  return (
    <NoticePage
      picture={successRecoverPasswordImg}
      title={I18n.youHaveSuccessfullyVerifiedTheIdentityOfTheInsuredMember}
      answers={[
        {
          title: I18n.continueToRenew,
          onPress: isOffered ? () => resetNavigation(ScreenEnum.EligibleRenewalPolicy) : openHeldStage,
        },
      ]}
    />
  )
}

/**
 * The scan button opens no camera itself: it goes on with the renewal, by way of the discount page
 * if there is a discount.
 */
export function IdentityNeeded() {
  useLanguage()
  const { isDiscount } = useParams<'WarningRenewScanNid'>()
  return (
    <NoticePage
      picture={renewScanNid}
      title={I18n.theInsuredPersonHasMetTheAgeRequirementForIdentityVerification}
      text={markWords(
        I18n.theInsuredPersonHasMetTheAgeRequirementForIdentityVerificationDesc,
        [I18n.theInsuredPersonHasMetTheAgeRequirementForIdentityVerificationDescMatched],
        { ignoresCase: true },
      )}
      answers={[
        {
          title: I18n.scanNIDCitizenCardRenewal,
          onPress: isDiscount ? () => resetNavigation(ScreenEnum.GotDiscountRenewalPolicy) : renew,
        },
        { title: I18n.cancelRenew, onPress: openPolicy },
      ]}
    />
  )
}

/**
 * Leads back to the policy by openPolicy, whatever screen came before.
 */
export const ProductGone = noticePage({
  picture: failedPaymentImg,
  title: 'thisProductIsNoLongerAvailable',
  text: 'thisProductIsNoLongerAvailableDesc',
  answers: [
    { title: 'contactHotlineRenewal', does: callHotline },
    { title: 'backToPolicyDetail', does: openPolicy },
  ],
})

/**
 * The param changes the title alone; either way the answer goes on with the renewal of the kept
 * policy.
 */
export function Verified() {
  useLanguage()
  const { isInsuredMember } = useParams<'SuccessfullyVerifiedYourIdentity'>()
  return (
    <NoticePage
      picture={successRecoverPasswordImg}
      title={
        isInsuredMember
          ? I18n.youHaveSuccessfullyVerifiedYourIdentityOfInsuredMember
          : I18n.youHaveSuccessfullyVerifiedYourIdentity
      }
      answers={[{ title: I18n.continueToRenew, onPress: renew }]}
    />
  )
}

export function OtherCard() {
  useLanguage()
  return (
    <NoticePage
      picture={newNIDNotMatchOldNIDIcon}
      title={I18n.newNIDCitizenCardInformationDoesNotMatchWithPreviousOne}
      text={I18n.newNIDCitizenCardInformationDoesNotMatchWithPreviousOneDesc}
      answers={[
        {
          title: I18n.reScanNID,
          // Goes back first, so that this page no longer lies beneath the new identification.
          onPress() {
            globalGoBack()
            void identifyHolder()
          },
        },
        { title: I18n.contactHotlineRenewal, onPress: callHotline },
        { title: I18n.backIdentifier, onPress: globalGoBack, look: 'plain' },
      ]}
    />
  )
}
