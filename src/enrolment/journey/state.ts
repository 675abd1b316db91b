import { defineState, useRootSelector } from '@/core/state'
import type { JourneyRequest } from '@/core/steps'
import { createForm, noForm, type FieldName } from '@/forms'

import { corrections } from './corrections'
import type { JourneyField, JourneyInfo } from './types'

const noJourney: JourneyInfo = {
  processId: '',
  applicationStage: '',
  currentStage: '',
  previousStage: '',
  carrierId: '',
  productCode: '',
  productVersion: '',
  carrierPlanId: '',
  carrierProductId: '',
  total: 0,
  stageNo: 0,
  isBackAllowed: true,
}

/** What the user agreed to before a price that was refused. */
interface Agreed {
  /** The stage that has led to the refused one, and on which that is put right. */
  stage: string
  /** As an answer tells what was before. */
  before: Partial<JourneyInfo>
}

interface Start {
  request: JourneyRequest
  from?: string
}

const register = defineState({
  name: 'registerFlowState',
  initial: {
    ...noForm,
    /** The application as last answered. */
    info: noJourney,
    /** The last start, whole, for those who begin anew. */
    lastStart: undefined as Start | undefined,
    agreed: undefined as Agreed | undefined,
  },
  user: 'all',
})

/** They follow the prices and the days. */
const UNASKED: readonly FieldName[] = [
  'premium',
  'sumInsured',
  'reviewInsuredPremiumTotal',
  'paymentSummarySection',
  'expirePaymentDate',
  'effectiveDate',
]

/** What the user enters on the stage that is shown. */
export const application = createForm({ ...register, unasked: UNASKED, corrections })

/** The application that is open. */
export const currentJourney = () => register.read().info
const infoSelector = register.field('info')
export const useJourney = () => useRootSelector(infoSelector)

/** The price is settled: a way to pay is to be chosen, or the money is awaited. */
export const isToBePaid = ({ applicationStage }: JourneyInfo) => applicationStage.startsWith('PAYMENT')

const entriesSelector = register.field('entries')
/** Its form as it came. */
export const useJourneyFields = () => useRootSelector(entriesSelector) as readonly JourneyField[]

/** All of the payment has one form: where an answer leaves it out, the way to pay is the one that was chosen. */
function presentForm(info: JourneyInfo) {
  const held = currentJourney()
  const isSame = info.processId === held.processId && isToBePaid(info) && isToBePaid(held)
  return isSame ? application.list() : []
}

const stageOf = ({ processId, currentStage }: JourneyInfo) => `${processId}/${currentStage}`

export function keepJourney(journey: JourneyInfo) {
  const { fields, ...info } = journey
  const entries = fields ?? presentForm(info)
  register.write({ info })
  application.open(entries, stageOf(info))
}

/** Keeps what was before this answer, whose price the user has refused. */
export function keepAgreed(refused: JourneyInfo) {
  const before = Object.fromEntries(Object.entries(refused).filter(([name]) => name.startsWith('old')))
  register.write({ agreed: { stage: stageOf(currentJourney()), before } })
}

/** The backend compares with the price that was refused. What was agreed to before that one is no news. */
export function compareWithAgreed(answer: JourneyInfo): JourneyInfo {
  const { agreed, info } = register.read()
  if (agreed?.stage !== stageOf(info)) return answer
  register.write({ agreed: undefined })
  if (!answer.newPremium) return answer
  const isAgreed = Number(answer.newPremium) === Number(agreed.before.oldPremium)
  return { ...answer, ...agreed.before, ...(isAgreed && { newPremium: undefined }) }
}

export const keepStart = (lastStart: Start) => register.write({ lastStart })
export const lastStart = () => register.read().lastStart
