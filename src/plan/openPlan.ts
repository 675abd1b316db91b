import { checkGeneralSetting, OfflineSettingService, Purpose_Type_Car, requireVietnamese } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { globalNavigate, resetToProductList, ScreenEnum, type RouteParams } from '@/core/navigation'
import { steps } from '@/core/steps'
import { PurposeOfUsingVehicle } from '@/core/vehicles'
import { I18n } from '@/i18n'

import type { CataloguePlan } from './types'

/** How lists, banners, links and screens name a plan. */
export interface PlanReference {
  planId?: string
  CarrierProductId?: string
  ProdutSubCategory?: string
  ProdutCategory?: string
  CarrierId?: string
}

/** Opens the page of a plan. */
export async function showPlanDetail(plan: PlanReference) {
  const {
    planId = '',
    CarrierProductId = '',
    ProdutSubCategory = '',
    ProdutCategory = '',
    CarrierId = '',
  } = plan
  const params = { planId, CarrierProductId, ProdutSubCategory, ProdutCategory, CarrierId }
  if (!checkGeneralSetting(GeneralSettingPropertyEnum.ProductsR2, CarrierProductId)) {
    globalNavigate(ScreenEnum.PlanDetail, params)
    return
  }
  const language = I18n.getLanguage()
  if (!(await requireVietnamese(CarrierProductId))) return
  if (I18n.getLanguage() === language) {
    globalNavigate(ScreenEnum.PlanDetailSpecial, params)
  } else {
    // What lies beneath was loaded in the other language.
    resetToProductList(
      { subCategoryId: ProdutSubCategory, isForceHiddenBottomSheet: true },
      { name: ScreenEnum.PlanDetailSpecial, params },
    )
  }
}

/** Opens a plan, or starts to buy it where there is nothing to look at first. */
export function globalGoToPlanDetail(plan: PlanReference) {
  const { planId, CarrierProductId = '', ProdutSubCategory = '', ProdutCategory = '', CarrierId = '' } = plan
  if (checkGeneralSetting(GeneralSettingPropertyEnum.ProductQuickPurchase, CarrierProductId)) {
    const { seats, pickupOrMinivan, purposeOfUsingVehicle } =
      OfflineSettingService.getParamQuickStartCTP_CAR()
    const isNonCommercial = purposeOfUsingVehicle === Purpose_Type_Car.NON_COMMERCIAL
    void steps.journeyStart({
      planId,
      productId: CarrierProductId,
      carrierId: CarrierId,
      carrierProductSubCategory: ProdutSubCategory,
      carrierProductCategory: ProdutCategory,
      numberOfSeats: seats?.toString(),
      pickupOrMinivan,
      purposeOfUsingVehicle: isNonCommercial ? PurposeOfUsingVehicle.K : PurposeOfUsingVehicle.C,
    })
  } else {
    void showPlanDetail(plan)
  }
}

/** Opens a plan of the catalogue, from wherever it is listed. */
export const openPlan = (plan: CataloguePlan) =>
  globalGoToPlanDetail({
    planId: plan.planId,
    CarrierProductId: plan.productId,
    ProdutSubCategory: plan.subCategoryId,
    ProdutCategory: plan.categoryId,
    CarrierId: plan.insurerKey,
  })

/** Opens the product list of a sub-category over the home screen, for the user to pick a plan from. */
export function navigationToPlanDetail(params: RouteParams) {
  resetToProductList(params)
  void steps.updateFirstRenderProduct(true)
}
