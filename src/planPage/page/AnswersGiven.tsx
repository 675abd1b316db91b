import { AnswerCards } from '@/prequote'

import { usePlanPage } from './PlanPage'

/** What the plan is priced for. */
export function AnswersGiven() {
  const { planId, productId, subCategoryId } = usePlanPage()
  return <AnswerCards plan={{ planId, productId, subCategoryId }} />
}
