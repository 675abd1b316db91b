import { toldIn, type AnswersName } from '@/answers'
import type { PlanReference } from '@/core/plans'
import { askUser } from '@/core/questions'
import { buyAtOnce, subCategoryOf } from '@/plan'

import type { Place } from './form'
import { formsOf, preQuoteForms } from './table'

/** Asks again in a sheet, and tells whether there are new answers, and with them new prices. */
export async function changeAnswers(name: AnswersName, place: Place) {
  const isChanged =
    (await askUser('AnswersBeforeQuote', { name, place: { ...place, isAgain: true } })) ?? false
  if (!isChanged) preQuoteForms[name].onCancel?.()
  return isChanged
}

/** What the price of a plan depends on, and the user hasn't told yet. */
export const untoldOf = (plan: PlanReference) =>
  formsOf(plan.productId).filter(({ name }) => !toldIn(subCategoryOf(plan))[name])

/** Asks for what the price of a plan depends on; answers whether all of it was told. */
export async function askAnswers(plan: PlanReference, forms = formsOf(plan.productId)) {
  const place = { subCategoryId: subCategoryOf(plan), isFromPlan: true }
  for (const { name } of forms) if (!(await changeAnswers(name, place))) return false
  return true
}

/**
 * Starts to buy a plan without its page, at the price for what is told now. Who is insured is left to the application.
 */
export async function askAndBuy(plan: PlanReference) {
  if (await askAnswers(plan)) buyAtOnce(plan, 'insuredPerson')
}
