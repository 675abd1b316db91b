import type { Journey } from '../data/journeys.ts'
import { fromLocalTime, toLocalTime } from '../data/policies.ts'
import { chosenBegin } from '../policies.ts'
import type { State } from '../state.ts'
import { applicationStageOf } from './stage.ts'

const DAY = 86_400_000
/** The app names this hour itself. */
const HOUR = '23:54:00'

const isAccepted = ({ appraisal }: Journey) => appraisal?.status === 'APPROVED' || !!appraisal?.newSumInsured

/**
 * Tells an application the last day of its payment: the one before its cover begins, where that day was chosen. Others
 * are told as soon as they can be paid. That day stays until another one is chosen.
 */
export function nameLastDay(journey: Journey, state: State) {
  const { answers, isFromAgent } = journey
  const begin = chosenBegin(answers)
  const canBePaid = applicationStageOf(journey).startsWith('PAYMENT') || isAccepted(journey)
  if (answers.expirePaymentDate || !(begin || canBePaid || isFromAgent)) return
  // West of here, a phone's tomorrow may have come already. What an agent has prepared lapses on the same day.
  const lastDay = begin ? Math.max(begin - DAY, state.now()) : state.now() + (isFromAgent ? 0 : DAY)
  answers.expirePaymentDate = toLocalTime(lastDay).slice(0, 10).split('-').toReversed().join('/')
}

/** The last moment to pay, once a day was named. */
export const dueDateOf = ({ answers: { expirePaymentDate: day } }: Journey) =>
  day ? `${String(day).split('/').toReversed().join('-')}T${HOUR}` : undefined

export function isOverdue(journey: Journey, state: State) {
  const dueDate = dueDateOf(journey)
  return !!dueDate && state.now() >= fromLocalTime(dueDate)
}
