import { checkGeneralSetting, requireVietnamese } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { globalNavigate, resetToProductList, ScreenEnum, type ParamsOf } from '@/core/navigation'
import type { PlanReference } from '@/core/plans'
import { JourneyStartFromEnum, steps } from '@/core/steps'
import { I18n } from '@/i18n'

import { answersFor, type AskedBefore } from './answers'
import { subCategoryOf } from './cataloguePlan'

const referenceOf = (plan: PlanReference) => ({
  planId: plan.planId ?? '',
  productId: plan.productId ?? '',
  subCategoryId: plan.subCategoryId ?? '',
  categoryId: plan.categoryId ?? '',
  insurerKey: plan.insurerKey ?? '',
})

/** Opens the page of a plan. */
export async function showPlanDetail(plan: PlanReference) {
  const params = referenceOf(plan)
  const { productId, subCategoryId } = params
  if (!checkGeneralSetting(GeneralSettingPropertyEnum.ProductsR2, productId)) {
    globalNavigate(ScreenEnum.PlanDetail, params)
    return
  }
  const language = I18n.getLanguage()
  if (!(await requireVietnamese(productId))) return
  if (I18n.getLanguage() === language) {
    globalNavigate(ScreenEnum.PlanDetailSpecial, params)
  } else {
    // What lies beneath was loaded in the other language.
    resetToProductList(
      { subCategoryId, isForceHiddenBottomSheet: true },
      { name: ScreenEnum.PlanDetailSpecial, params },
    )
  }
}

/** Starts to buy a plan without its page, by what was told before. */
export function buyAtOnce(plan: PlanReference, leftOut?: AskedBefore) {
  const request = { ...plan, ...answersFor(plan, 'forJourney', leftOut) }
  void steps.journeyStart(request, JourneyStartFromEnum.JourneyStartFromList)
}

/** Opens a plan, or starts to buy it where there is nothing to look at first. */
export function globalGoToPlanDetail(plan: PlanReference) {
  if (checkGeneralSetting(GeneralSettingPropertyEnum.ProductQuickPurchase, plan.productId))
    buyAtOnce(referenceOf(plan))
  else void showPlanDetail(plan)
}

/** Opens the list that a plan stands in, with the prices for what was told. */
export const openPlansBeside = (plan: PlanReference) =>
  globalNavigate(ScreenEnum.SearchExtendedScreen, {
    subCategoryId: subCategoryOf(plan),
    productId: plan.productId,
    isForceHiddenBottomSheet: true,
  })

/** Opens the product list of a sub-category over the home screen, for the user to pick a plan from. */
export function navigationToPlanDetail(params: ParamsOf<'SearchExtendedScreen'>) {
  resetToProductList(params)
  void steps.updateFirstRenderProduct(true)
}
