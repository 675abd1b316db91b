import { toldIn } from '@/answers'
import { PlanService } from '@/plan'

import { premiumLabel } from '../cards/figures'
import { comparisonOf, type Comparison, type Pair } from './comparisonOf'

/** Asks the gateway for a comparison: there is none when it can't be had, or doesn't know both plans. */
export async function loadComparison(pair: Pair): Promise<Comparison | 'impossible' | 'missing'> {
  const answer = await PlanService.compareTwoPlan(pair)
  if (!('ProductList' in answer) || !Array.isArray(answer.ProductList)) return 'missing'
  return comparisonOf(answer, pair, premiumLabel(pair[0], toldIn(pair[0].subCategoryId))) ?? 'impossible'
}
