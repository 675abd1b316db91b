/*
 * Holds the user's policies and cards, with selectors to read them. Undefined means that nothing
 * is known, an empty list that there are none.
 */
import { defineState } from '@/core/state'

import type { PolicyRecord, PolicyStageLists } from './records'

const initial = {
  policyData: undefined as PolicyStageLists | undefined,
  /** The policies that come with insurance cards. */
  policyCards: undefined as PolicyRecord[] | undefined,
}

const policies = defineState({
  name: 'policyStateName',
  initial,
  user: 'all',
})

export const { read: readPolicies, write: writePolicies } = policies
/**
 * Called without an argument, it sets policyData back to undefined.
 */
export const updatePolicies = (policyData?: PolicyStageLists) => writePolicies({ policyData })

export const PolicySelectors = {
  policyDataSelector: policies.field('policyData'),
  policyCardsSelector: policies.field('policyCards'),
}
