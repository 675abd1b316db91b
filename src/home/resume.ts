import { requireVietnamese, type OpenApplication } from '@/backend'
import { steps } from '@/core/steps'
import { PlanService, type CataloguePlan } from '@/plan'

/** Goes on with an application that the user has begun. */
export function resume(application: OpenApplication, plan: CataloguePlan | undefined) {
  const { planId, productId, insurerKey, category, subCategory, isRenewPolicy, refPolicyNumber } = application
  const request = { planId, productId, carrierId: insurerKey }
  PlanService.setUpdateSpecificPlan(plan)
  if (isRenewPolicy) {
    void steps.startRenew({ ...request, policyNumber: refPolicyNumber ?? '' })
    return
  }
  const wanted = {
    planId,
    CarrierProductId: productId,
    ProdutCategory: category,
    ProdutSubCategory: subCategory,
    CarrierId: insurerKey,
  }
  if (!requireVietnamese({ type: 'StartJourney', ...wanted })) return
  void steps.journeyStart({
    ...request,
    carrierProductSubCategory: plan?.subCategoryId,
    carrierProductCategory: plan?.categoryId,
  })
}
