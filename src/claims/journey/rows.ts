/*
 * Registers the screens of the claim journey through addStages, each with its picture, place and
 * content. It exports nothing and works by being imported.
 */
import { claimQuestionsBanner, paymentBanner, uploadDocumentBanner } from '@/assets/image/banner-claim'
import { isComplete, type Form } from '@/forms'

import '../steps/documentSections'
import { checkDocuments } from '../photos'
import { AccidentNotice } from '../steps/Accident'
import { Documents } from '../steps/Documents'
import { isPayoutReady, Payout } from '../steps/Payout'
import { PlainStep } from '../steps/PlainStep'
import { Questions } from '../steps/Questions'
import { addStages } from './stages'
import { claimForm } from './state'

/**
 * Complete fields are enough for these screens, whereas the payout has a test of its own.
 */
const isReady = (_: unknown, form: Form) => isComplete(form)

addStages({
  AccidentInformationsScreen: {
    picture: claimQuestionsBanner,
    place: [5, 1],
    // The notice is the opening only while the type of accident has no answer yet.
    opensWith: (_, { get }) => (get('question_AccidentType') ? undefined : AccidentNotice),
    Content: PlainStep,
    isReady,
  },
  ClaimQuestionStep1Screen: { picture: claimQuestionsBanner, place: [5, 1], Content: Questions, isReady },
  UploadDocumentClaimScreen: {
    picture: uploadDocumentBanner,
    place: [6, 3],
    Content: Documents,
    first: [() => checkDocuments(claimForm)],
  },
  PaymentClaimScreen: { picture: paymentBanner, place: [5, 4], Content: Payout, isReady: isPayoutReady },
})
