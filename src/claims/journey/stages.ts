/*
 * Binds the claim's form, journey hook, titles, header and submit call into one set of steps
 * through `createStages`, and hands on the resulting `addStages` and `StageScreen`.
 */
import { claimQuestionsBanner } from '@/assets/image/banner-claim'
import { I18n, type TextKey } from '@/i18n'
import { isComplete } from '@/forms'
import { createStages } from '@/stages'

import { ClaimHeader } from '../ClaimHeader'
import { submitClaim } from './service'
import { claimForm, useClaimJourney } from './state'

const titles: Partial<Record<string, TextKey>> = {
  REGISTRATION: 'accidentInformation',
  QUESTIONNAIRES: 'claimQuestions',
  UPLOADING_DOCUMENTS: 'uploadDocument',
  PAYMENT: 'paymentClaim',
}

function useTitles() {
  // Steps missing from `titles`, such as REVIEW and E_SIGN, fall back to `confirmInformation`.
  const title = titles[useClaimJourney().applicationStage] ?? 'confirmInformation'
  return { product: I18n.justNewClaim, stage: I18n[title] }
}

/** The steps of a claim. */
export const { addStages, StageScreen } = createStages({
  form: claimForm,
  useJourney: useClaimJourney,
  useTitles,
  Header: ClaimHeader,
  submit: submitClaim,
  plain: { picture: claimQuestionsBanner, isReady: (_, form) => isComplete(form) },
})
