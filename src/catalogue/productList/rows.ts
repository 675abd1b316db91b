import { groupKey, type ListedPlan, type ProductList } from '@/search'

import { cardFor, type VariantName } from '../cards/variants'

/** One row of a product list. The rows of an opened group stand together as one card. */
export type Row = { key: string; plan: ListedPlan } & (
  | { kind: 'card'; variant: VariantName; /** In the same group, not shown. */ others: number }
  | { kind: 'head' | 'child' | 'foot' }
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

const keyOf = (kind: string, { productId, planId }: ListedPlan) => `${kind} ${productId} ${planId}`

const card = (place: 'group' | 'sorted', plan: ListedPlan, others = 0): Row => ({
  kind: 'card',
  key: keyOf('card', plan),
  plan,
  variant: cardFor(place, plan),
  others,
})

export const sortedRows = ({ plans }: ProductList) => plans.map((plan) => card('sorted', plan))

function groupRows(group: ListedPlan[], openGroups: OpenGroups): Row[] {
  const [first] = group
  if (!first) return []
  const variant = cardFor('group', first)
  // Each of these plans is one of a kind, and their cards have no room for a way to the others.
  if (variant === 'motorLoss') return group.map((plan) => card('group', plan))
  if (variant !== 'group') return [card('group', first)]
  if (group.length === 1 || !isOpen(openGroups, first)) return [card('group', first, group.length - 1)]
  const row = (kind: 'head' | 'child' | 'foot', plan: ListedPlan): Row => ({
    kind,
    key: keyOf(kind, plan),
    plan,
  })
  return [row('head', first), ...group.map((plan) => row('child', plan)), row('foot', first)]
}

/** The groups, with the offers that end soon after the one at `offersAfter`. */
export const groupedRows = ({ groups }: ProductList, openGroups: OpenGroups, offersAfter: number) =>
  groups.flatMap((group, index) => {
    const rows = groupRows(group, openGroups)
    const [first] = group
    return index === offersAfter && first
      ? [...rows, { kind: 'offers' as const, key: 'offers', plan: first }]
      : rows
  })
