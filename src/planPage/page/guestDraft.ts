import type { RiderChoice } from '@/benefits'
import { getSession } from '@/core/session'
import { defineState } from '@/core/state'

interface Draft {
  /** The plan that it is for. */
  key: string
  picked?: readonly RiderChoice[]
  employees?: number
}

const guestDraft = defineState({
  name: 'guestDraft',
  initial: { last: undefined as Draft | undefined },
  user: 'all',
  passing: 'all',
})

/** Who signs in from the page of a plan comes back to what they have put together there as a guest, once. */
export const keepDraft = (draft: Draft) =>
  guestDraft.write({ last: getSession() === 'signedIn' ? undefined : draft })

export function draftOf(key: string) {
  const { last } = guestDraft.read()
  return getSession() === 'signedIn' && last?.key === key ? last : undefined
}
