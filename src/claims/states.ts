import type { SignName } from '@/components'
import type { TrackedStep } from '@/components/cards'
import type { TextKey } from '@/i18n'
import { Colors } from '@/theme'

interface Step {
  state: TrackedStep['state']
  title: TextKey
}

/** How far a claim has come. */
interface ClaimState {
  title: TextKey
  sign: SignName
  color: string
  /** The insurer's decision, and the payment after it. */
  decision: Step
  end: Step
  /** What there is to tell or to do about it. */
  tells?: 'documents' | 'rejection' | 'approval'
}

const reviewing: ClaimState = {
  title: 'reviewing',
  sign: 'clock',
  color: Colors.Orange,
  decision: { state: 'now', title: 'insurerReviewing' },
  end: { state: 'ahead', title: 'done' },
}
const approved: ClaimState = {
  title: 'approved',
  sign: 'check',
  color: Colors.Atlantis,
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
      sign: 'cross',
      color: Colors.Red,
      decision: { state: 'refused', title: 'claimRejected' },
      end: { state: 'off', title: 'done' },
      tells: 'rejection',
    },
  ],
])

/** Whatever isn't known yet is still under review. */
export const claimStateOf = (insurerStatus = '') => states.get(insurerStatus) ?? reviewing
