import type { StateLabelProps } from '@/components'
import type { TrackedStep } from '@/components/cards'
import type { TextKey } from '@/i18n'

interface Step {
  state: TrackedStep['state']
  title: TextKey
}

/** How far a claim has come. */
interface ClaimState extends Pick<StateLabelProps, 'state' | 'sign'> {
  title: TextKey
  /** The insurer's decision, and the payment after it. */
  decision: Step
  end: Step
  /** What there is to tell or to do about it. */
  tells?: 'documents' | 'rejection' | 'approval'
}

const reviewing: ClaimState = {
  title: 'reviewing',
  state: 'waiting',
  decision: { state: 'now', title: 'insurerReviewing' },
  end: { state: 'ahead', title: 'done' },
}
const approved: ClaimState = {
  title: 'approved',
  state: 'done',
  decision: { state: 'done', title: 'approvedStatusClaim' },
  end: { state: 'now', title: 'payoutClaimAmount' },
  tells: 'approval',
}

/** By the insurer's own names. */
const states = new Map<string, ClaimState>([
  ['APPROVED', approved],
  ['PAYOUT', approved],
  ['DONE', { ...approved, title: 'done', end: { state: 'done', title: 'done' } }],
  [
    'WAITING_DOCUMENT',
    {
      ...reviewing,
      title: 'documentWaiting',
      sign: 'upload',
      decision: { state: 'now', title: 'documentWaiting' },
      tells: 'documents',
    },
  ],
  [
    'REJECTED',
    {
      title: 'rejected',
      state: 'refused',
      decision: { state: 'refused', title: 'claimRejected' },
      end: { state: 'off', title: 'done' },
      tells: 'rejection',
    },
  ],
])

/** Whatever isn't known yet is still under review. */
export const claimStateOf = (insurerStatus = '') => states.get(insurerStatus) ?? reviewing
