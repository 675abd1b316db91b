import './rows'
import { confirmInformationBanner } from '@/assets/image/banner-claim'
import { askUser } from '@/core/questions'
import { addFields } from '@/forms'
import { addSections, toFillIn } from '@/sections'

import { addStages } from '../journey/stages'
import { PlainStep } from '../steps/PlainStep'
import { ReviewPage } from './ReviewPage'
import { signature } from './signature'

addFields(signature)

const answers = () => import('./Answers')
const person = () => import('./Person')
const documents = () => import('./Documents')

addSections({
  policyClaimInformation: () => import('./PolicySummary'),
  claimInformation: () => import('./Summary'),
  claimantInformation: person,
  insuredPersonInformation: person,
  accidentQuestionsAnswers: answers,
  claimQuestionsAnswers: answers,
  claimQuestionsAnswersInformation: answers,
  claimUploadedDocuments: documents,
  claimUploadedDocumentsInformation: documents,
  esignConfirmation: toFillIn(),
  esignSection: toFillIn(),
  payoutInformation: () => import('./PayoutWay'),
})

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
    isReady: (_, { get }) => get('isEsigned') === 'true',
  },
})
