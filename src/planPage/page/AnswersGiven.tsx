import { AnswerCards } from '@/prequote'

import { usePlanPage } from './PlanPage'

/** What the plan is priced for. */
export const AnswersGiven = () => <AnswerCards plan={usePlanPage().reference} />
