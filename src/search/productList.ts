import { groupBy } from '@/core/lists'

import { criteriaOf, type FilterChip } from './filter/criteria'
import type { Filter } from './filter/types'
import type { ListedPlan } from './quotes/quotes'

export type SortKey = 'premium' | 'sumInsured'
export const SortStatus = { Lowest: 'Lowest', Highest: 'Highest', Clear: 'Clear' } as const
export type SortStatus = (typeof SortStatus)[keyof typeof SortStatus]

/** Orders that the user asked for, the last one first: it decides, the other one orders what it leaves equal. */
export type Sorting = readonly { key: SortKey; status: Exclude<SortStatus, 'Clear'> }[]

export const statusOf = (sorting: Sorting, key: SortKey): SortStatus =>
  sorting.find((order) => order.key === key)?.status ?? SortStatus.Clear

export const sortBy = (sorting: Sorting, key: SortKey, status: SortStatus): Sorting => {
  const others = sorting.filter((order) => order.key !== key)
  return status === SortStatus.Clear ? others : [{ key, status }, ...others]
}

/** What a product list shows. */
export interface ProductList {
  /** One by one, in order. */
  plans: ListedPlan[]
  /** The variants of each plan together, in the order of their first. */
  groups: ListedPlan[][]
  /** How many kinds of criteria are in force. */
  count: number
  chips: FilterChip[]
  /** The sub-category has plans that can't be had with the user's answers. */
  hasHiddenPlans: boolean
}

const usual: Sorting = [{ key: 'premium', status: SortStatus.Highest }]

/** Plans without the figure come last, whichever way the list goes. */
function compareBy({ key, status }: Sorting[number], one: ListedPlan, other: ListedPlan) {
  const [mine, theirs] = [one[key], other[key]]
  if (mine === undefined || theirs === undefined)
    return Number(mine === undefined) - Number(theirs === undefined)
  return status === SortStatus.Lowest ? mine - theirs : theirs - mine
}

/** The name of a group is its own within its product only. */
export const groupKey = ({ productId, planGroup }: ListedPlan) => JSON.stringify([productId, planGroup ?? ''])

const planKey = ({ productId, planId }: ListedPlan) => JSON.stringify([productId, planId])

/** Works out a product list from the plans of its sub-category. */
export function arrangePlans(plans: readonly ListedPlan[], filter: Filter, sorting: Sorting): ProductList {
  const criteria = criteriaOf(filter)
  const orders = [...sorting, ...usual]
  const onOffer = plans.filter((plan) => !plan.isHidden && criteria.every(({ accepts }) => accepts(plan)))
  const sorted = groupBy(onOffer, planKey)
    .flatMap((repeats) => repeats.slice(0, 1))
    .sort((one, other) => {
      for (const order of orders) {
        const difference = compareBy(order, one, other)
        if (difference) return difference
      }
      return 0
    })
  return {
    plans: sorted,
    groups: groupBy(sorted, groupKey),
    count: criteria.length,
    chips: criteria.flatMap(({ chips }) => chips),
    hasHiddenPlans: plans.some(({ isHidden }) => isHidden),
  }
}
