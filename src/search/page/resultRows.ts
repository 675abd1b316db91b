import { groupBy } from '@/core/lists'
import type { CataloguePlan } from '@/plan'

import { cardsOf, type CardInList } from '../cards/variants'
import { groupKey } from '../productList'

const MOST_CARDS = 3

/** A sub-category among the results: what it is, its dearest plans, and the way to all of them. */
export type ResultRow = { key: string } & (
  | { kind: 'head' | 'foot'; plan: CataloguePlan }
  | ({ kind: 'card' } & CardInList)
)

/** What was found, by sub-category; everything stands in the order of the plans. */
export const resultRows = (plans: readonly CataloguePlan[]): ResultRow[] =>
  groupBy(plans, ({ subCategoryId }) => subCategoryId).flatMap((found) =>
    found.slice(0, 1).flatMap((first): ResultRow[] => [
      { kind: 'head', key: `head ${first.subCategoryId}`, plan: first },
      ...groupBy(found, groupKey)
        .slice(0, MOST_CARDS)
        .flatMap((group) => cardsOf('found', group))
        .map((card) => ({
          kind: 'card' as const,
          key: `${card.plan.productId} ${card.plan.planId}`,
          ...card,
        })),
      { kind: 'foot', key: `foot ${first.subCategoryId}`, plan: first },
    ]),
  )
