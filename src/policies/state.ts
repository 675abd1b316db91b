import { defineState } from '@/core/state'

/** A policy as the backend tells it. */
export interface PolicyRecord {
  proposalNumber?: string
  carrierProductId?: string
  /** Where it was sold: a value of `AgentTypeEnum`, if not in this app. */
  source?: string
  /** When an agent handed it to the user, such as "2025-03-01T08:00:00". */
  agentPublishDate?: string | null
  /** The user has it through the employer. */
  welcomeSelfEmployedProtection?: boolean
  policyHolder?: { companyName?: string } | null
  [detail: string]: unknown
}

/** The user's policies by stage; `all` holds every one of them. */
export interface PolicyStageLists {
  all?: PolicyRecord[]
}

export const AgentTypeEnum = { AGENT_APP: 'AGENT_APP' } as const

const policies = defineState({
  name: 'policyStateName',
  initial: { policyData: undefined as PolicyStageLists | undefined },
  user: 'all',
})

export const updatePolicies = (policyData?: PolicyStageLists) => policies.write({ policyData })

export const PolicySelectors = { policyDataSelector: policies.field('policyData') }
