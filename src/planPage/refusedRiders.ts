import { createListeners } from '@/platform/listeners'

/** Riders that the insured person can't have: the page of the plan takes them off what was chosen there. */
export const refusedRiders = createListeners<readonly string[]>()
