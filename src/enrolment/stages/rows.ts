import {
  healthDeclarationBannerImg,
  identityVerificationBannerImg,
  paymentHolderBannerImg,
  policyHolderBannerImg,
  reviewInformationBannerImg,
} from '@/assets/image/register-flow'
import { I18n } from '@/i18n'

import { WaysToPay } from '../components/WaysToPay'
import { mayContinue } from '../journey/stageCheck'
import type { JourneyInfo } from '../journey/types'
import { isAdviceSettled } from '../promotion/agent/advice'
import { remindOfCode } from '../promotion/codes'
import { checkOut, hasAgent, isRegistration, isSure, mayCheckOut, reportReviewed } from './review/checkOut'
import { ReviewFoot, ReviewPage } from './review/ReviewPage'
import { addStages } from './table'

const isBackClosed = ({ isBackAllowed }: JourneyInfo) => !isBackAllowed

const identity = { picture: identityVerificationBannerImg, place: [5, 5], isReady: mayContinue } as const
const beneficiaries = { ...identity, place: [7, 3] } as const

addStages({
  PolicyHolder: { picture: policyHolderBannerImg, place: [5, 5], isReady: mayContinue },
  IdentityVerification: { ...identity, hidesProgress: ({ isRenewJourney }) => !!isRenewJourney },
  BeneficiaryInformationScreen: beneficiaries,
  BeneficiaryCompensationScreen: beneficiaries,
  Underwriting: {
    picture: healthDeclarationBannerImg,
    place: [5, 5],
    hidesBack: ({ isRenewJourney, isBackAllowed, stageNo }) =>
      isRenewJourney ? !isBackAllowed : stageNo === 1,
    isReady: mayContinue,
  },
  VerifyScreenComponent: {
    picture: reviewInformationBannerImg,
    place: [5, 5],
    hidesBack: isBackClosed,
  },
  ReviewRegisterFlow: {
    picture: reviewInformationBannerImg,
    place: [5, 5],
    hidesBack: isBackClosed,
    isReady: mayCheckOut,
    first: [hasAgent, isAdviceSettled, reportReviewed, isSure, () => !remindOfCode()],
    submit: checkOut,
    continueTitle: (journey) => (isRegistration(journey) ? I18n.continueGuide : I18n.doCheckOut),
    Content: ReviewPage,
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
