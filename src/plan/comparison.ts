import { answerOf, EBaoPublicEndPointEnum, http } from '@/backend'

import { answersBeforeQuote } from './answers'
import { gatewayLanguage } from './gatewayLanguage'
import type { PlanComparison } from './types'

const { insuredPerson, trip, members, loan } = answersBeforeQuote

const LEAST_MEMBERS = 2

/** The answers given before a quote that the compared products are priced for. */
export interface ComparedFor {
  insuredPerson?: boolean
  trip?: boolean
  members?: boolean
  loan?: boolean
}

export async function compareTwoPlan(
  planIds: readonly string[],
  category: string | undefined,
  subCategory: string | undefined,
  pricedFor: ComparedFor,
) {
  const body = {
    ProductCodeList: planIds,
    ProductCategory: category,
    ProductSubCategory: subCategory,
    ...(pricedFor.insuredPerson && insuredPerson.forQuote()),
    ...(pricedFor.trip && trip.forQuote()),
    ...(pricedFor.members && { NoOfMembers: LEAST_MEMBERS, ...members.forQuote() }),
    ...(pricedFor.loan && loan.forQuote()),
  }
  const params = { LangId: gatewayLanguage() }
  const result = await http.gateway.post<PlanComparison>(EBaoPublicEndPointEnum.CompareProduct, body, {
    params,
  })
  return result.isSuccess ? result.data : answerOf(result)
}
