import { claimQuestionsBanner, paymentBanner, uploadDocumentBanner } from '@/assets/image/banner-claim'
import { isComplete, type Form } from '@/forms'

import { addStages } from './stages'

const isReady = (_: unknown, form: Form) => isComplete(form)

addStages({
  AccidentInformationsScreen: { picture: claimQuestionsBanner, place: [5, 1], isReady },
  ClaimQuestionStep1Screen: { picture: claimQuestionsBanner, place: [5, 1], isReady },
  UploadDocumentClaimScreen: { picture: uploadDocumentBanner, place: [6, 3] },
  PaymentClaimScreen: { picture: paymentBanner, place: [5, 4], isReady },
})
