import { OfflineSettingSelector, OfflineSettingService, showSystemError } from '@/backend'
import { ScreenEnum } from '@/core/navigation'
import { RootStore } from '@/core/state'
import type { RenewablePolicy, RenewalRequest } from '@/core/steps'
import { currentJourney, RegisterFlowService } from '@/enrolment'

/** Notes which policy is being renewed: the pages in between go on without naming it. */
export const keepRenewed = ({
  policyNumber,
  carrierPlanId,
  carrierProductId,
  insurerId,
  subCategory,
}: RenewablePolicy) =>
  OfflineSettingService.setLastSessionPolicy({
    from: ScreenEnum.AllPolicy,
    policy: { policyNumber, carrierPlanId, carrierProductId, insurerId, subCategory },
  })

function heldRenewal(): RenewablePolicy | undefined {
  const journey = currentJourney()
  if (!journey.isRenewJourney || !journey.refPolicyNumber) return undefined
  return {
    policyNumber: journey.refPolicyNumber,
    carrierPlanId: journey.carrierPlanId,
    carrierProductId: journey.carrierProductId,
    insurerId: journey.carrierId,
    subCategory: journey.carrierProductSubCategory,
  }
}

/** The policy that was checked or asked to be renewed last; without one, that of the renewal the phone holds. */
export function renewedPolicy() {
  const kept = OfflineSettingSelector.lastRenewalPolicySelector(RootStore.getState())?.policy
  return (kept as unknown as RenewablePolicy | undefined) ?? heldRenewal()
}

/** Begins to renew a policy, or goes on with it. */
export function startRenewal(request?: RenewalRequest) {
  if (request) {
    const { policyNumber, planId, productId, insurerKey } = request
    keepRenewed({
      policyNumber,
      carrierPlanId: planId,
      carrierProductId: productId,
      insurerId: insurerKey,
      subCategory: request.subCategoryId,
    })
    return RegisterFlowService.startForRenew(request)
  }
  const policy = renewedPolicy()
  if (!policy?.policyNumber) return showSystemError()
  const { policyNumber, carrierPlanId, carrierProductId, insurerId } = policy
  return RegisterFlowService.startForRenew({
    policyNumber,
    planId: carrierPlanId,
    productId: carrierProductId,
    insurerKey: insurerId,
  })
}
