import { groupKey, type ListedPlan, type ProductList } from '@/search'

import { cardFor, type VariantName } from '../cards/variants'

/** One row of a product list. */
export type Row = { key: string } & (
  | {
      kind: 'card'
      plan: ListedPlan
      variant: VariantName
      /** How many more plans of its group the card stands for. */
      others: number
    }
  | { kind: 'group'; plans: ListedPlan[] }
  | { kind: 'offers' }
)

/** By product, the group that is open; `EVERY_GROUP` for all of them. */
export type OpenGroups = Readonly<Record<string, string | undefined>>
export const EVERY_GROUP = ''

const isOpen = (openGroups: OpenGroups, plan: ListedPlan) =>
  [EVERY_GROUP, groupKey(plan)].includes(openGroups[plan.productId] ?? 'none')

/** Opens the group of a plan or closes it. Of each product one group is open at a time. */
export const toggleGroup = (openGroups: OpenGroups, plan: ListedPlan): OpenGroups => ({
  ...openGroups,
  [plan.productId]: isOpen(openGroups, plan) ? undefined : groupKey(plan),
})

const card = (place: 'group' | 'sorted', plan: ListedPlan, others = 0): Row => ({
  kind: 'card',
  key: `${plan.productId} ${plan.planId}`,
  plan,
  variant: cardFor(place, plan),
  others,
})

export const sortedRows = ({ plans }: ProductList) => plans.map((plan) => card('sorted', plan))

function groupRows(plans: ListedPlan[], openGroups: OpenGroups): Row[] {
  const [first] = plans
  if (!first) return []
  const variant = cardFor('group', first)
  // Each of these plans is one of a kind, and their cards have no room for a way to the others.
  if (variant === 'motorLoss') return plans.map((plan) => card('group', plan))
  if (variant !== 'motorLiability' && plans.length > 1 && isOpen(openGroups, first)) {
    return [{ kind: 'group', key: groupKey(first), plans }]
  }
  return [card('group', first, variant === 'group' ? plans.length - 1 : 0)]
}

/** The groups, with the offers that end soon after the one at `offersAfter`. */
export const groupedRows = ({ groups }: ProductList, openGroups: OpenGroups, offersAfter: number): Row[] =>
  groups.flatMap((plans, index) => {
    const rows = groupRows(plans, openGroups)
    return index === offersAfter ? [...rows, { kind: 'offers', key: 'offers' }] : rows
  })
