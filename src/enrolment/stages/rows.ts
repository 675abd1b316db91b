/*
 * Describes the stages of the enrolment in one table, handed to addStages as soon as this module
 * is loaded. What depends on the product or the answers is given as a function of journey and
 * form, so that it is worked out for the application at hand. The steps in a row's list answer
 * true to go on and false to stay, which makes their order matter: checks that may stop the user
 * stand before the event that tells of success.
 */
import {
  healthDeclarationBannerImg,
  identityVerificationBannerImg,
  paymentHolderBannerImg,
  policyHolderBannerImg,
  reviewInformationBannerImg,
} from '@/assets/image/register-flow'
import { askUser } from '@/core/questions'
import { I18n } from '@/i18n'
import { EventNameTrackEnum } from '@/tracking'

import { areBeneficiariesTold } from '../beneficiaries/isTold'
import { pagesBefore } from '../beneficiaries/pagesBefore'
import { isDivided, SharesPage } from '../beneficiaries/SharesPage'
import { BeneficiariesFoot } from '../beneficiaries/Foot'
import { countNamed } from '../beneficiaries/ways'
import { WaysToPay } from '../components/WaysToPay'
import { mayContinue } from '../journey/stageCheck'
import type { JourneyInfo } from '../journey/types'
import { isAdviceSettled } from '../promotion/agent/advice'
import { remindOfCode } from '../promotion/codes'
import { AppraisalFoot, AppraisalPage } from './Appraisal'
import { consultFloats } from './ConsultBar'
import { ExactPremium } from './health/ExactPremium'
import { hasNoDayToChoose, isHealthTold, isHealthy, reportHealthy } from './health/verdict'
import { chooseAgain, isAgeTold, isForChild } from './person/age'
import { PersonPage } from './person/PersonPage'
import { reports } from './reports'
import { checkOut, hasAgent, isRegistration, isSure, mayCheckOut } from './review/checkOut'
import { ReviewFoot, ReviewPage } from './review/ReviewPage'
import { PriceBar, TOTAL } from './PriceBar'
import { isTripAhead } from '../trip/changeTrip'
import { addStages } from './table'

/**
 * A journey that says nothing about going back counts as closed.
 */
const isBackClosed = ({ isBackAllowed }: JourneyInfo) => !isBackAllowed

const PHOTOS_OF_CAR = 'XE_PD_PropertyPhotos'

/** The photos of a car go to its insurer, who takes some time to answer. */
const isAppraisalKnown = async ({ currentStage }: JourneyInfo) =>
  currentStage !== PHOTOS_OF_CAR || !!(await askUser('PopupPropertyIsVerifing'))

/**
 * Shared by spreading, so whatever a row lists after the spread replaces what stands here. The
 * const assertion keeps the place a pair instead of a list of any length.
 */
const identity = { picture: identityVerificationBannerImg, place: [5, 5], isReady: mayContinue } as const
const beneficiaries = { ...identity, place: [7, 3] } as const

// In the review the event is sent after trip, advice and agent are settled but before the user is
// asked to confirm, so it also counts those who then decline. The code is recalled last, when
// nothing else stands in the way.
addStages({
  PolicyHolder: {
    picture: policyHolderBannerImg,
    place: [5, 5],
    isReady: mayContinue,
    first: [isAgeTold, reports(EventNameTrackEnum.InsuredMemberAssetsSelected)],
    hidesBanner: (_, form) => isForChild(form),
    // Going back from the notice for a child empties the relation and the birthday. With that
    // isForChild turns false, and banner, button text and content return to the choice of a person
    // together.
    goesBack: (_, form) => (isForChild(form) ? chooseAgain : undefined),
    continueTitle: (_, form) => (isForChild(form) ? I18n.okIGotIt : I18n.continue),
    Content: PersonPage,
  },
  IdentityVerification: {
    ...identity,
    hidesProgress: ({ isRenewJourney }) => !!isRenewJourney,
    first: [isTripAhead, isAppraisalKnown, reports(EventNameTrackEnum.InsureePersonalInfoInputed)],
    Floating: PriceBar,
    // The field has to exist, not to have a value: the bar copes with a total that hasn't been
    // worked out yet.
    floats: (_, form) => !!form.entry(TOTAL),
  },
  BeneficiaryInformationScreen: {
    ...beneficiaries,
    opensWith: pagesBefore,
    isReady: (journey, form) => mayContinue(journey, form) && areBeneficiariesTold(form),
    first: [countNamed],
    Foot: BeneficiariesFoot,
  },
  BeneficiaryCompensationScreen: {
    ...beneficiaries,
    Content: SharesPage,
    // Replaces the mayContinue that came with the spread: here only the division of the shares
    // counts.
    isReady: (_, form) => isDivided(form),
  },
  Underwriting: {
    picture: healthDeclarationBannerImg,
    place: [5, 5],
    // A renewal goes by what the journey allows. Otherwise the first stage alone hides the way
    // back: stage 2 shows it even if isBackAllowed is false.
    hidesBack: ({ isRenewJourney, isBackAllowed, stageNo }) =>
      isRenewJourney ? !isBackAllowed : stageNo === 1,
    // An empty or missing total opens the questions directly, without the family's price before
    // them.
    opensWith: (_, form) => (form.get('reviewInsuredPremiumTotal') ? ExactPremium : undefined),
    isReady: isHealthTold,
    first: [isHealthy, hasNoDayToChoose, reportHealthy],
  },
  VerifyScreenComponent: {
    picture: reviewInformationBannerImg,
    place: [5, 5],
    hidesBack: isBackClosed,
    Content: AppraisalPage,
    ...consultFloats,
    Foot: AppraisalFoot,
  },
  ReviewRegisterFlow: {
    picture: reviewInformationBannerImg,
    place: [5, 5],
    hidesBack: isBackClosed,
    isReady: mayCheckOut,
    first: [
      isTripAhead,
      isAdviceSettled,
      hasAgent,
      reports(EventNameTrackEnum.ProductApplicationReviewed),
      isSure,
      () => !remindOfCode(),
    ],
    submit: checkOut,
    continueTitle: (journey) => (isRegistration(journey) ? I18n.continueGuide : I18n.doCheckOut),
    Content: ReviewPage,
    ...consultFloats,
    Foot: ReviewFoot,
  },
  ESignConfirmationScreen: {
    picture: identityVerificationBannerImg,
    place: [7, 6],
    hidesBack: () => true,
    Foot: false,
  },
  PaymentMethod: {
    picture: paymentHolderBannerImg,
    hidesBack: isBackClosed,
    Content: WaysToPay,
    Foot: false,
  },
})
