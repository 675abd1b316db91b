import {
  GeneralInformationSelectors,
  GeneralInformationService,
  isDenial,
  requireVietnamese,
} from '@/backend'
import { getRelationShipName } from '@/core/insured'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import { succeeds } from '@/platform/succeeds'
import { askAndBuy } from '@/prequote'
import { EventNameTrackEnum, EventPropsTrackEnum as Props, setCTCustomEvent } from '@/tracking'

import type { PolicyRecord } from './records'
import { PolicyService } from './service'
import { isRenewalBegun, numberOf } from './view'

// What can be done with a policy, from its card, its page and reminders alike.

const referenceOf = (policy: PolicyRecord) => ({
  planId: policy.carrierPlanId,
  productId: policy.carrierProductId,
  subCategoryId: policy.subCategory,
  categoryId: policy.category,
  insurerKey: policy.insurerId,
})

/** Goes on with an application. */
export async function startApplication(policy: PolicyRecord) {
  if (!(await steps.showIfPaid(policy.proposalNumber))) void steps.journeyStart(referenceOf(policy))
}

export const buyAgain = (policy: PolicyRecord) => askAndBuy(referenceOf(policy))

async function startRenewal(policy: PolicyRecord) {
  if (!(await steps.showIfPaid(policy.proposalNumber)))
    void steps.startRenew({ ...referenceOf(policy), policyNumber: policy.refPolicyNumber ?? '' })
}

/** Opens a policy's page, or the application that isn't one yet. */
export async function openPolicy(policy: PolicyRecord) {
  if (!numberOf(policy) && isRenewalBegun(policy)) await startRenewal(policy)
  else if (!(await requireVietnamese(policy.carrierProductId))) return
  else if (numberOf(policy)) globalNavigate(ScreenEnum.PolicyDetail, { policy })
  else await startApplication(policy)
}

export async function continueApplication(policy: PolicyRecord) {
  if (!(await requireVietnamese(policy.carrierProductId))) return
  if (isRenewalBegun(policy)) await startRenewal(policy)
  else await startApplication(policy)
}

export async function cancelApplication({ proposalNumber, isRenewPolicy }: PolicyRecord) {
  const answer = await steps.discardProposal(proposalNumber, !!isRenewPolicy)
  // It may be gone all the same. Whoever presses again means this one, not the next that would take its place.
  if (!answer.data?.success && !isDenial(answer)) return
  // The reminder lies over the home screen, which shows it, too.
  await Promise.all([PolicyService.getAllPolicy(), succeeds(GeneralInformationService.getUserData())])
}

export async function discardApplication(policy: PolicyRecord) {
  if (await askUser('CancelProposalConfirmationModal')) await cancelApplication(policy)
}

/** What events tell of a policy. */
export function eventOf({ product, insuredMembers }: PolicyRecord) {
  const relationships = GeneralInformationSelectors.relationshipSelector(RootStore.getState())
  return {
    [Props.Category]: product?.categoryNameEn,
    [Props.ProductName]: product?.productNameEn,
    [Props.ProductPlan]: product?.planNameEn,
    [Props.Insurer]: product?.insurerKey ?? null,
    [Props.SellingPricePremium]: product?.premium ?? null,
    [Props.InsuranceHolder]: getRelationShipName(insuredMembers, relationships, false),
    [Props.TotalInsuredPersons]: insuredMembers?.length ?? null,
  }
}

export function renew(policy: PolicyRecord) {
  setCTCustomEvent(EventNameTrackEnum.RenewBegin, eventOf(policy))
  return steps.checkRenewal(policy)
}
