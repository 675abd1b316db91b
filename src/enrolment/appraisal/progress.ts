/*
 * Turns the insurer's verdict, its reason and the photo statuses into three steps: information
 * given, the insurer's check, payment. `progressOf` picks the steps by status and hangs a block on
 * the one that needs words or an action, while `endingOf` words a rejection by its reason. The
 * constant steps are shared between results, so a different state goes into a spread copy.
 */
import type { TrackedStep } from '@/components/cards'
import { StatusPhotoEnum } from '@/cars'
import type { TextKey } from '@/i18n'

export interface Appraisal {
  /** What the insurer has said; nothing while the car is still looked at. */
  status?: string | null
  /** Why it has ended. */
  reason?: string | null
  /** How often photos were taken again. */
  count?: number | null
}

/**
 * Both texts may be missing: a rejection for an unlisted reason still ends, just without words.
 */
interface Ending {
  kind: 'ending'
  title?: TextKey
  text?: TextKey
}
type Block = { kind: 'photos'; left: number } | { kind: 'premium' } | { kind: 'approval' } | Ending

export interface ProgressStep extends Pick<TrackedStep, 'state'> {
  title: TextKey
  /** What there is to know or to do at this step. */
  block?: Block
}

/**
 * Compared with `count`. After one retake 2 - 1 = 1 is left; from two on, a 'PTI' rejection is
 * worded as the limit being reached.
 */
const MOST_RETAKES = 2

const told: ProgressStep = { title: 'providedPropertyInformation', state: 'done' }
const payment: ProgressStep = { title: 'payment', state: 'ahead' }
const approved: ProgressStep = { title: 'approved', state: 'done' }

const tooLateToPay = {
  title: 'theProgressIsCancelled',
  text: 'thePaymentIsNotCompletedBeforeOfTheDateThatPTIApprovesTheInformation',
} as const

function endingOf({ reason, count }: Appraisal): Omit<Ending, 'kind'> {
  const title = 'theProgressIsRejected'
  switch (reason) {
    case 'PTI':
      // A missing count is taken as no retakes, which leads to the second wording.
      return (count ?? 0) >= MOST_RETAKES
        ? { title, text: 'youHaveReachedTheLimitedTimeOfRetakingThePhotos' }
        : { title, text: 'theinsurerRejectedyourPolicyRequestBecauseYourProperty' }
    case 'PHOTO':
      return { title, text: 'thePhotoIsNotCompletedWithin03DaysOfReceivingTheAppraisalResult' }
    case 'PREMIUM':
      return tooLateToPay
    default:
      return {}
  }
}

/** Where the appraisal of a car stands, by the insurer's verdict on it and on each photo. */
export function progressOf(appraisal: Appraisal, photos: readonly unknown[]): readonly ProgressStep[] {
  const { status, reason, count } = appraisal
  const hasEnded = status === 'REJECTED' || status === 'APPROVED'
  // Has to come before the switch: with this reason even an 'APPROVED' appraisal is over, and the
  // switch would show it as waiting for payment. The insurer's step stays done and the refusal
  // sits on the third.
  if (hasEnded && reason === 'PAYMENT') {
    const block = { kind: 'ending', ...tooLateToPay } as const
    return [told, approved, { title: 'theProgressIsCancelled', state: 'refused', block }]
  }
  switch (status) {
    case 'REVISED': {
      // One photo to be revised is enough to ask for photos. With none, the revision is shown as
      // one of the premium.
      const block = photos.includes(StatusPhotoEnum.REVISED)
        ? ({ kind: 'photos', left: MOST_RETAKES - (count ?? 0) } as const)
        : ({ kind: 'premium' } as const)
      return [told, { title: 'verificationFailed', state: 'now', block }, payment]
    }
    case 'REJECTED': {
      const block = { kind: 'ending', ...endingOf(appraisal) } as const
      return [
        told,
        { title: 'informationIsRejectedByPTI', state: 'refused', block },
        { ...payment, state: 'off' },
      ]
    }
    case 'APPROVED':
      return [told, approved, { ...payment, state: 'now', block: { kind: 'approval' } }]
    // A status that is missing, null or not listed above counts as still being checked.
    default:
      return [told, { title: 'insurerIsVeryfing', state: 'now' }, payment]
  }
}
