/*
 * Importing this module is what makes the review part of a claim work: it registers review rows,
 * the signature field, the sections and two stages, and exports nothing. Each section is entered
 * under the id of its group, and groups that look alike share one component.
 */
import './rows'
import { confirmInformationBanner } from '@/assets/image/banner-claim'
import { askUser } from '@/core/questions'
import { addFields } from '@/forms'
import { addSections, toFillIn } from '@/sections'

import { addStages } from '../journey/stages'
import { PlainStep } from '../steps/PlainStep'
import { ReviewPage } from './ReviewPage'
import { PolicySummary } from './PolicySummary'
import { Summary } from './Summary'
import { Person } from './Person'
import { Answers } from './Answers'
import { Documents } from './Documents'
import { PayoutWay } from './PayoutWay'
import { signature } from './signature'

addFields(signature)

const answers = { default: Answers }
const person = { default: Person }
const documents = { default: Documents }

addSections({
  policyClaimInformation: { default: PolicySummary },
  claimInformation: { default: Summary },
  claimantInformation: person,
  insuredPersonInformation: person,
  accidentQuestionsAnswers: answers,
  claimQuestionsAnswers: answers,
  claimQuestionsAnswersInformation: answers,
  claimUploadedDocuments: documents,
  claimUploadedDocumentsInformation: documents,
  esignConfirmation: toFillIn(),
  esignSection: toFillIn(),
  payoutInformation: { default: PayoutWay },
})

// Review comes fifth and the signature sixth. Before review is left behind, the user's answer is
// turned into a plain boolean, so no answer counts as false.
addStages({
  ReviewInformationClaimScreen: {
    picture: confirmInformationBanner,
    place: [5, 5],
    Content: ReviewPage,
    first: [async () => !!(await askUser('ReviewESignConfirmModal', { isRegistration: false }))],
  },
  ConfirmInformationClaimScreen: {
    picture: confirmInformationBanner,
    place: [6, 6],
    hidesBack: () => true,
    Content: PlainStep,
    // The flag is kept as text, so only the string 'true' makes the stage ready; a boolean would
    // not.
    isReady: (_, { get }) => get('isEsigned') === 'true',
  },
})
