/*
 * Prepares the benefit lists of a plan for display. The functions accept a missing list and leave
 * their input unchanged.
 */
import { groupCollections } from '@/core/lists'

import type { GatewayPlan, PlanBenefit } from './summary'

type List<Item> = readonly Item[] | null | undefined

/** The benefit that only a rider brings. */
const RIDER_BENEFIT = 'B00357'

/** The plan as a policy with these riders has it. */
export function excludesBenefitOutOfPolicyBenefit<Plan extends GatewayPlan>(
  riders: List<string>,
  plan: Plan,
) {
  // Riders count only if the list isn't empty and lacks '0'. So ['2'] keeps the benefit; ['0'], []
  // and undefined drop it.
  if (riders?.length && !riders.includes('0')) return plan
  return {
    ...plan,
    PlanBenefits: plan.PlanBenefits?.filter(({ BenefitCode }) => BenefitCode !== RIDER_BENEFIT),
  }
}

/**
 * An undefined parent finds the benefits that have no ParentBenefit.
 */
export const getChildrenOfWhatsIncluded = <Benefit extends PlanBenefit>(
  benefits: List<Benefit>,
  parent: string | undefined,
) => (benefits ?? []).filter(({ ParentBenefit }) => ParentBenefit === parent)

export function groupBenefit<Benefit extends PlanBenefit>(benefits: List<Benefit>) {
  // A missing or null Group becomes '', so all such benefits share one group.
  const named = (benefits ?? []).map((benefit) => ({ ...benefit, Group: benefit.Group ?? '' }))
  return groupCollections(named, 'Group').map((group) => ({
    groupId: group[0]?.Group ?? '',
    groupDesc: group[0]?.GroupDesc ?? '',
    groupDescDetails: group[0]?.GroupDescDetails ?? '',
    listWhatIncluded: group,
  }))
}

/** Rows in the order of their ids; neighbours of the same group stand together. */
export function sortAndGroupWaitingPrtiod<Row extends { Id: string | number; Group?: string | null }>(
  rows: List<Row>,
) {
  const idOf = ({ Id }: Row) => Number.parseInt(String(Id), 10)
  const groups: Row[][] = []
  // Sorted in a copy, since sort would reorder the caller's list.
  for (const row of [...(rows ?? [])].sort((one, other) => idOf(one) - idOf(other))) {
    const last = groups.at(-1)
    // Only the last group is compared, and a row without a group always starts its own.
    if (row.Group && last?.[0]?.Group === row.Group) last.push(row)
    else groups.push([row])
  }
  return groups
}
