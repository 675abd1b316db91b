import { defineState } from '@/core/state'

import type { PolicyRecord, PolicyStageLists } from './records'

/** How the last request for a list goes, or went. */
export type Progress = 'idle' | 'loading' | 'loaded' | 'failed'

const initial = {
  policyData: undefined as PolicyStageLists | undefined,
  /** The policies that come with insurance cards. */
  policyCards: undefined as PolicyRecord[] | undefined,
  lists: 'idle' as Progress,
  cards: 'idle' as Progress,
}
export type PoliciesState = typeof initial

const policies = defineState({
  name: 'policyStateName',
  initial,
  user: 'all',
  passing: ['lists', 'cards'],
})

export const { read: readPolicies, write: writePolicies } = policies
export const updatePolicies = (policyData?: PolicyStageLists) => writePolicies({ policyData })

export const PolicySelectors = {
  policyDataSelector: policies.field('policyData'),
  policyCardsSelector: policies.field('policyCards'),
  listsSelector: policies.field('lists'),
  cardsSelector: policies.field('cards'),
}
