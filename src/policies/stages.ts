import type { PolicyStageLists } from './records'

/** The tabs of the policies, in their order. */
export const PolicyStageEnum = {
  All: 'all',
  Active: 'active',
  Expired: 'expired',
  Pending: 'pending',
  Cancelled: 'cancelled',
} as const
export type PolicyStage = (typeof PolicyStageEnum)[keyof typeof PolicyStageEnum]

export const policyStages = Object.values(PolicyStageEnum)

const lists = {
  all: ({ all }) => [all],
  active: ({ active }) => [active?.activePolicy, active?.dueDayComingPolicy, active?.overduePolicy],
  expired: ({ expired }) => [expired?.expiredPolicy, expired?.expiredRenewablePolicy],
  pending: ({ pending }) => [pending],
  cancelled: ({ cancelled }) => [cancelled?.cancelledPolicy],
} satisfies Record<PolicyStage, (data: PolicyStageLists) => (PolicyStageLists['all'] | undefined)[]>

/** The policies of a tab; a stage that a link has made up has none. */
export const policiesOf = (data: PolicyStageLists, stage: string) =>
  policyStages
    .filter((one) => one === stage)
    .flatMap((one) => lists[one](data))
    .flatMap((list) => list ?? [])
