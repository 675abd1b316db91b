import { OfflineSettingService } from '@/backend'

import { isInsured, type PolicyMember, type PolicyRecord } from './records'
import { numberOf } from './view'

/** An insurance card. The wallet has one for each insured person, its search one for each policy. */
export interface PolicyCardRecord {
  key: string
  policy: PolicyRecord
  /** Whom it is for. */
  members: readonly PolicyMember[]
}

/** One card for each insured person; the policy holder has none. */
export const cardsOf = (policies: readonly PolicyRecord[] | null | undefined): PolicyCardRecord[] =>
  (policies ?? []).flatMap((policy) =>
    (policy.insuredMembers ?? []).flatMap((member, place) =>
      member.memberRole === policy.policyHolder?.memberRole
        ? []
        : [{ key: `${numberOf(policy)}/${member.id ?? place}`, policy, members: [member] }],
    ),
  )

export const cardOfAll = (policy: PolicyRecord): PolicyCardRecord => ({
  key: String(numberOf(policy)),
  policy,
  members: policy.insuredMembers ?? [],
})

export const RelationIdEnum = {
  MY_CHILD: '3',
  CHILD_IN_LAW: '4',
  MY_MOTHER: '5',
  MY_FATHER: '6',
  MOTHER_IN_LAW: '7',
  FATHER_IN_LAW: '8',
  MY_PARENT: '10',
  PARENT_IN_LAW: '11',
} as const

/** Everybody, in the filter by relation. */
export const ANYBODY = '0'

const Relation = RelationIdEnum
/** Who is looked for under a relation besides those who have it. */
const alsoMeant: Partial<Record<string, readonly string[]>> = {
  [Relation.MY_CHILD]: [Relation.CHILD_IN_LAW],
  [Relation.CHILD_IN_LAW]: [Relation.MY_CHILD],
  [Relation.MY_PARENT]: [Relation.MY_FATHER, Relation.MY_MOTHER],
  [Relation.MY_FATHER]: [Relation.MY_PARENT],
  [Relation.MY_MOTHER]: [Relation.MY_PARENT],
  [Relation.PARENT_IN_LAW]: [Relation.FATHER_IN_LAW, Relation.MOTHER_IN_LAW],
  [Relation.FATHER_IN_LAW]: [Relation.PARENT_IN_LAW],
  [Relation.MOTHER_IN_LAW]: [Relation.PARENT_IN_LAW],
}

export const designOf = ({ policy }: PolicyCardRecord) =>
  OfflineSettingService.getECardConfigurationByProductId(policy.product?.productId ?? '')

export const isDirectBilling = (card: PolicyCardRecord) => designOf(card)?.cardType === 'directBilling'

interface CardFilter {
  relation: string
  isDirectBilling: boolean
}

export function filterCards(cards: readonly PolicyCardRecord[], filter: CardFilter) {
  const relations = [filter.relation, ...(alsoMeant[filter.relation] ?? [])]
  return cards.filter(
    (card) =>
      (filter.relation === ANYBODY ||
        card.members.some((member) => isInsured(member) && relations.includes(member.relation ?? ''))) &&
      (!filter.isDirectBilling || isDirectBilling(card)),
  )
}
