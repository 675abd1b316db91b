/*
 * Picks the way on for a begun application: one already paid for ends at `showIfPaid`, a renewal
 * starts from its policy number, and the others enter the journey once `requireVietnamese` agrees.
 */
import { requireVietnamese, type OpenApplication } from '@/backend'
import { steps } from '@/core/steps'
import { PlanService, type CataloguePlan } from '@/plan'

/** Goes on with an application that the user has begun. */
export async function resume(application: OpenApplication, plan: CataloguePlan | undefined) {
  if (await steps.showIfPaid(application.processId)) return
  const { planId, productId, insurerKey, isRenewPolicy, refPolicyNumber } = application
  const request = { planId, productId, insurerKey }
  // Set before either way starts, even when the plan is undefined.
  PlanService.setUpdateSpecificPlan(plan)
  if (isRenewPolicy) {
    void steps.startRenew({ ...request, policyNumber: refPolicyNumber ?? '' })
    return
  }
  if (!(await requireVietnamese(productId))) return
  void steps.journeyStart({
    ...request,
    subCategoryId: plan?.subCategoryId,
    categoryId: plan?.categoryId,
  })
}
