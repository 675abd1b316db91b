import { groupBy, uniq } from '@/core/lists'
import type { PlanBenefit } from '@/plan'

import { countNodes, growTree, isTopBenefit, type BenefitNode } from './tree'
import type { BenefitVariant, GroupFields } from './variants'

/** Benefits that stand together. */
export interface BenefitList {
  groupId: string
  /** Head the group on its first list. */
  groupDesc?: string
  groupDescDetails?: string
  /** Heads this list alone. */
  title?: string
  benefits: BenefitNode[]
}

/** Benefits of certain types stay away. */
interface HiddenBenefits {
  types: readonly string[]
  /** Also where they are parts of a benefit that is shown. */
  hidesParts: boolean
}

/** Without types everything is shown; with some, also what has no type stays away. */
function withoutHidden(benefits: readonly PlanBenefit[], { types, hidesParts }: HiddenBenefits) {
  if (!types.length) return benefits
  const hidden = new Set(types.map((type) => type.toLowerCase()))
  const isShown = ({ BenefitType }: PlanBenefit) => !!BenefitType && !hidden.has(BenefitType.toLowerCase())
  return benefits.filter((benefit) => (!hidesParts && !isTopBenefit(benefit)) || isShown(benefit))
}

/** Benefits with the same group, together; groups in the order of their first benefit. */
const groupBenefit = (benefits: readonly BenefitNode[], { id, desc, details }: GroupFields) =>
  groupBy(benefits, (benefit) => benefit[id] ?? '').map((listWhatIncluded) => {
    const [first] = listWhatIncluded
    return {
      groupId: first?.[id] ?? '',
      groupDesc: first?.[desc] ?? '',
      groupDescDetails: (details && first?.[details]) ?? '',
      listWhatIncluded,
    }
  })

const SUBGROUP: GroupFields = { id: 'Subgroup', desc: 'SubgroupDesc' }
const HAS_SUBGROUPS = '1'

function arrange(benefits: BenefitNode[], { groups, hasSubgroups }: BenefitVariant): BenefitList[] {
  if (!groups) return [{ groupId: '', benefits }]
  return groupBenefit(benefits, groups).flatMap(({ listWhatIncluded, ...group }): BenefitList[] => {
    if (!hasSubgroups || listWhatIncluded[0]?.Subgroup !== HAS_SUBGROUPS) {
      return [{ ...group, benefits: listWhatIncluded }]
    }
    return groupBenefit(listWhatIncluded, SUBGROUP).map((subgroup, index) => ({
      ...(index ? { groupId: group.groupId } : group),
      title: subgroup.groupDesc,
      benefits: subgroup.listWhatIncluded,
    }))
  })
}

function shorten(lists: readonly BenefitList[], { short }: BenefitVariant) {
  const { groups, each, whole = Infinity } = short
  const kept = uniq(lists.map(({ groupId }) => groupId)).slice(0, groups)
  let room = whole
  return lists.flatMap((list) => {
    if (!room || !kept.includes(list.groupId)) return []
    const benefits = list.benefits.slice(0, each).slice(0, room)
    room -= benefits.length
    return [{ ...list, benefits }]
  })
}

const countBenefits = (lists: readonly BenefitList[]) =>
  lists.reduce((count, { benefits }) => count + countNodes(benefits), 0)

/** What there is to see of a plan's benefits: all of them, and the first ones. */
export function listBenefits(
  benefits: readonly PlanBenefit[] | null | undefined,
  variant: BenefitVariant,
  hidden: HiddenBenefits,
) {
  const records = withoutHidden(benefits ?? [], hidden)
  const listOf = (some: readonly PlanBenefit[]) => {
    const tree = growTree(some)
    return arrange(variant.isFramed ? (tree[0]?.children ?? []) : tree, variant)
  }
  const all = listOf(records)
  const first = shorten(
    variant.short.records ? listOf(records.slice(0, variant.short.records)) : all,
    variant,
  )
  return { all, first, isShort: countBenefits(first) < countBenefits(all) }
}
