/*
 * Builds one gateway request out of two plan references and posts it. The reply passes through
 * withReadable on success and through answerOf otherwise.
 */
import { answerOf, EBaoPublicEndPointEnum, http } from '@/backend'
import type { PlanReference } from '@/core/plans'
import { withReadable } from '@/core/shape'

import { answersBeforeQuote, answersFor } from './answers'
import { gatewayLanguage } from './gatewayLanguage'
import type { PlanComparison } from './types'

const LEAST_MEMBERS = 2
const readable = { CompareResultList: [{ ItemName: '', ItemValues: [{}] }] }

/** Sets plans of one sub-category side by side, with the prices that they have by the answers so far. */
export async function compareTwoPlan(plans: readonly [PlanReference, PlanReference]) {
  // Category and sub-category are read from the first plan alone, so both plans must share them.
  const [{ productId = '', categoryId, subCategoryId }] = plans
  // Later spreads win: an answer named NoOfMembers replaces the 2, and where both plans bring the
  // same answer, the second plan's stands.
  const body = {
    ProductCodeList: plans.map(({ planId }) => planId),
    ProductCategory: categoryId,
    ProductSubCategory: subCategoryId,
    ...(answersBeforeQuote.members.concerns(productId) && { NoOfMembers: LEAST_MEMBERS }),
    ...Object.assign({}, ...plans.map((plan) => answersFor(plan, 'forQuote'))),
  }
  const params = { LangId: gatewayLanguage() }
  const result = await http.gateway.post<PlanComparison>(EBaoPublicEndPointEnum.CompareProduct, body, {
    params,
  })
  return result.isSuccess ? withReadable(result.data, readable) : answerOf(result)
}
