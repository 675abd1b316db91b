import { cardFor, cardsOf, groupKey, type CardInList, type ListedPlan, type ProductList } from '@/search'

/** One row of a product list. */
export type Row = { key: string } & (
  | ({ kind: 'card' } & CardInList)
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

const cardRow = (card: CardInList): Row => ({
  kind: 'card',
  key: `${card.plan.productId} ${card.plan.planId}`,
  ...card,
})

export const sortedRows = ({ plans }: ProductList) =>
  plans.map((plan) => cardRow({ plan, variant: cardFor('sorted', plan), others: 0 }))

function groupRows(plans: ListedPlan[], openGroups: OpenGroups): Row[] {
  const cards = cardsOf('group', plans)
  const [first] = cards
  const canOpen = first && first.variant !== 'motorLiability' && first.variant !== 'motorLoss'
  if (canOpen && plans.length > 1 && isOpen(openGroups, first.plan)) {
    return [{ kind: 'group', key: groupKey(first.plan), plans }]
  }
  return cards.map(cardRow)
}

/** The groups, with the offers that end soon after the one at `offersAfter`. */
export const groupedRows = ({ groups }: ProductList, openGroups: OpenGroups, offersAfter: number): Row[] =>
  groups.flatMap((plans, index) => {
    const rows = groupRows(plans, openGroups)
    return index === offersAfter ? [...rows, { kind: 'offers', key: 'offers' }] : rows
  })
