/*
 * Asks the backend whether a policy can be renewed and moves the user on by the status it gives.
 * The status is looked up in a table whose entries open a page, start the renewal or offer to
 * discard one begun by somebody else. A discard that succeeds runs the whole check again, so
 * control can pass through here more than once.
 */
import {
  answerOf,
  ask,
  http,
  pathTo,
  reactToFailure,
  RenewalFlowEnum,
  requireSignIn,
  showSystemError,
  type Answer,
} from '@/backend'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import type { RenewablePolicy } from '@/core/steps'
import { currentJourney, RegisterFlowService } from '@/enrolment'

import { keepRenewed, startRenewal } from './start'

/**
 * Every field may be missing, and the readers settle that themselves: no status ends in the system
 * error, and no isDiscount counts as false.
 */
interface Renewability {
  status?: string
  /** It costs less than the policy did. */
  isDiscount?: boolean
  /** Of a renewal that was begun already. */
  processId?: string
}

/**
 * Gives back a handler, so that the table can name a page without opening it while the module
 * loads.
 */
const open = (name: 'IneligibleRenewalPolicy' | 'NotArrivedRenewalPolicy' | 'ExpiredRenewalPolicy') => () =>
  globalNavigate(ScreenEnum[name])
const offer = ({ isDiscount }: Renewability) =>
  globalNavigate(ScreenEnum.EligibleRenewalPolicy, { isDiscount: !!isDiscount })

/** Renewals that the other person of a policy has begun can be thrown away. */
async function offerToStartOver({ processId }: Renewability, policy: RenewablePolicy) {
  // Two separate confirmations are needed, and the second is asked only after a yes to the first.
  if (!(await askUser('PopupRenewalDiscardWarning')) || !(await askUser('RenewalDiscardConfirmation'))) return
  const held = currentJourney()
  // The journey held on this device may be an enrolment or concern another policy; its processId
  // counts only when it renews this very policy, or the wrong proposal would be discarded.
  const isHeld = held.isRenewJourney && held.refPolicyNumber === policy.policyNumber
  // The backend's id comes first. With neither id there is nothing to discard, and the user gets
  // the system error.
  const begun = processId ?? (isHeld ? held.processId : undefined)
  if (!begun) return showSystemError()
  const { data } = await RegisterFlowService.discardProposal({ processId: begun, isRenewJourney: true })
  // The policy is checked afresh, since the status that led here no longer holds once the proposal
  // is gone. Without success nothing more follows here.
  if (data?.success) await checkRenewal(policy)
}

/** What follows from the backend's verdict on a policy. */
const verdicts: Record<string, (told: Renewability, policy: RenewablePolicy) => unknown> = {
  POLICY_HOLDER_ENABLE: offer,
  INSURED_ENABLE: offer,
  INSURED_STILL_UNDER_EIGHTEEN: offer,
  INSURED_ENABLE_TURN_INTO_POLICY_HOLDER: ({ isDiscount }) =>
    globalNavigate(ScreenEnum.EligibleRenewalPolicy, { isDiscount: !!isDiscount, type: 'PersonInsured' }),
  INSURED_TURN_TO_EIGHTEEN: ({ isDiscount }) =>
    globalNavigate(ScreenEnum.WarningRenewScanNid, { isDiscount: !!isDiscount }),
  NOT_ELIGIBLE: open('IneligibleRenewalPolicy'),
  NOT_ALLOW_TO_RENEW: open('IneligibleRenewalPolicy'),
  RENEW_DATE_NOT_ARRIVE: open('NotArrivedRenewalPolicy'),
  RENEW_PERIOD_EXPIRE: open('ExpiredRenewalPolicy'),
  // Wrapped so that startRenewal gets no arguments; named directly, it would be handed the verdict
  // and the policy.
  IN_PROGRESS: () => startRenewal(),
  IN_PROGRESS_BY_DIFFERENT_PERSON: offerToStartOver,
}

/** Asks whether a policy can be renewed, and leads on from the answer. */
export async function checkRenewal(policy: RenewablePolicy): Promise<void> {
  if (!requireSignIn()) return
  if (!policy.policyNumber) return showSystemError()
  // Kept before any verdict is followed, as IN_PROGRESS calls startRenewal without naming a
  // policy.
  keepRenewed(policy)
  const path = pathTo(RenewalFlowEnum.CheckRenewAbility, policy.policyNumber)
  const answer = await ask(async () => answerOf(await http.user.get<Answer<Renewability>>(path)))
  if (!answer.data) return reactToFailure(answer, path)
  // A missing status is looked up as '', which has no entry, so it ends in the system error just
  // as an unknown status does.
  const follow = verdicts[answer.data.status ?? '']
  if (follow) await follow(answer.data, policy)
  else showSystemError()
}
