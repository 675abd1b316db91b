/*
 * Takes someone from a policy to a claim on it, from the cheapest check to the dearest. A choice
 * already made goes straight to `beginClaim`; otherwise the daily limit is tested here before the
 * backend is asked about the policy. A refusal is looked up by its reason and ends in a toast, a
 * screen or a question. An open claim is resumed or cancelled first, and only then does
 * `chooseClaim` ask for member and type.
 */
import {
  ask,
  BackEndErrorEnum as Reason,
  reasonOf,
  showSystemError,
  type Answer,
  type BackEndError,
} from '@/backend'
import { noteBegun } from '@/core/begun'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import type { ClaimChoice, ClaimMember, PolicyToClaim } from '@/core/steps'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n, type TextKey } from '@/i18n'

import { showReason, told } from '../refusals'
import { checkPolicy } from '../requests'
import { beginClaim, cancelClaim } from './service'
import { forgetClaim } from './state'
import { chooseClaim } from './ways'

/** On each policy. */
export const CLAIMS_A_DAY = 3

/**
 * Returns a function, so the texts are read when the warning is shown and not when the table below
 * is built.
 */
const warn = (text: TextKey) => () =>
  showToast({
    type: ToastEnum.Warning,
    position: ToastPositionEnum.Bottom,
    text1: I18n[text],
    text2: I18n.hide,
  })
const tellOfLimit = warn('youReachedMaxClaimTimesToday')
const offerHotline = () => void askUser('UnsupportedClaimOnline')

/** Why nothing can be claimed on a policy, and what else there is to do. */
const refusals: Partial<Record<BackEndError, () => void>> = {
  [Reason.CLAIM_ONLINE_NOT_SUPPORTED]: offerHotline,
  [Reason.INVALID_JOURNEY_START_CONDITION]() {
    showReason(Reason.INVALID_JOURNEY_START_CONDITION)
    offerHotline()
  },
  [Reason.POLICY_NOT_EXISTED]: () => globalNavigate(ScreenEnum.DontHaveProductWarnignScreen),
  [Reason.INVALID_CLAIMING_REQUEST_FOR_MEMBER]: () => globalNavigate(ScreenEnum.ProvideInformationConsent),
  [Reason.POLICY_NUMBER_EXPIRED_FOR_CLAIM]: warn('thisPolicyHasExpired'),
  [Reason.POLICY_NOT_ACTIVATED_YET]: warn('theEffectiveDateOfThisPolicyHasNotArrived'),
  [Reason.TOO_MANY_CLAIMED]: tellOfLimit,
  [Reason.POLICY_MEMBER_NOT_EXISTED]: () => showSystemError(),
}

function tellWhyNot(answer: Answer) {
  // The reason may be absent or not in the table, despite the cast; `told` then takes over.
  const tell = refusals[reasonOf(answer) as BackEndError]
  if (tell) tell()
  else told(answer)
}

/** Begins to claim on a policy for one of its insured members, or goes on with what was begun or already chosen. */
export async function startClaim(
  policy: PolicyToClaim,
  members: readonly ClaimMember[],
  choice?: ClaimChoice,
) {
  const { policyId = '', carrierProductId: productId, todaySubmittedClaims = 0 } = policy
  if (choice) return beginClaim({ ...choice, policyId }, members)
  if (todaySubmittedClaims >= CLAIMS_A_DAY) return tellOfLimit()
  // Noted before the request, so that it is still known after a refusal.
  noteBegun({ kind: 'claim', policy, members })

  const answer = await ask(() => checkPolicy(policyId))
  const { data, error } = answer
  if (error) return tellWhyNot(answer)
  // Offline, which was told.
  if (!data) return undefined
  if (!data.claimable) return showSystemError()

  if (data.policyId) {
    const { processId } = data
    const wish = await askUser('ResumeClaimPopup')
    if (wish === 'resume')
      return beginClaim(
        { memberId: data.memberId ?? -1, policyId: data.policyId, type: data.claimType ?? '' },
        members,
      )
    // Closing either question leaves the open claim untouched.
    if (wish !== 'startOver' || !(await askUser('PopupStartOver'))) return undefined
    // If cancelling fails, no new claim is chosen beside the old one.
    if (!(await cancelClaim(processId))) return undefined
  } else forgetClaim()
  // False means that the policy has no members to choose from.
  return chooseClaim({ policyId, productId, members }) ? undefined : showSystemError()
}
