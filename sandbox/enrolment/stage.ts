import type { Journey } from '../data/journeys.ts'
import type { Answers, Policy } from '../data/policies.ts'
import { stagesOf } from '../data/enrolment/stages.ts'
import { offerOf } from '../policies.ts'

/** The number and the progress that the app knows of each stage. */
const progress = {
  REGISTRATION: { number: 1, percent: 20 },
  IDENTITY: { number: 2, percent: 40 },
  VERIFY: { number: 2.5, percent: 50 },
  UNDERWRITING: { number: 3, percent: 60 },
  REVIEW: { number: 4, percent: 70 },
  PAYMENT: { number: 5, percent: 80 },
  PAYMENT_WAITING: { number: 6, percent: 95 },
}

export const codeOf = (journey: Journey) => {
  const { product } = offerOf(journey)
  return product.productCode ?? product.id
}

export function stagesFor(application: Pick<Journey, 'planId' | 'answers'>) {
  const { shelf, product } = offerOf(application)
  return stagesOf(shelf.subCategoryId, product.id).filter(({ when }) => !when || when(application.answers))
}

export function stageOf(journey: Journey) {
  const stage = stagesFor(journey)[journey.step]
  if (!stage) throw new Error(`Application ${journey.processId} has no step ${journey.step}`)
  return stage
}

export const applicationStageOf = (journey: Journey) =>
  journey.isWaiting ? 'PAYMENT_WAITING' : stageOf(journey).application

export const progressOf = (journey: Journey) => progress[applicationStageOf(journey)]

/** Chosen before the application, or beside its questions. */
const CHOSEN = [
  'riderDetailsList',
  'riders',
  'duration',
  'insuredPeriod',
  'annualPremium',
  'equatedMonthlyInstallment',
  'creditCompany',
  'groupSize',
  'numberOfEmployees',
  'policyRaiderId',
  'productElementCode',
]

/** What a policy tells of people, things and choices, which a renewal needn't ask again. */
export function factsOf(policy: Pick<Policy, 'planId' | 'answers'>): Answers {
  const asked = stagesFor(policy).filter(
    ({ application, task }) => application === 'IDENTITY' || task === 'CoveredLocation',
  )
  const ids = [...CHOSEN, ...asked.flatMap(({ fields }) => fields.map(({ id }) => id))]
  return Object.fromEntries(ids.flatMap((id) => (id in policy.answers ? [[id, policy.answers[id]]] : [])))
}
