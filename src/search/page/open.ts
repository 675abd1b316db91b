import { checkProductWithCalculator } from '@/backend'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { globalGoToPlanDetail, type CataloguePlan } from '@/plan'

import { SearchSettingService } from '../service'

/** Opens a plan that was found, or its product list where questions come before its price. */
export function openFoundPlan(plan: CataloguePlan) {
  const { productId } = plan
  const subCategoryId = plan.subCategoryId ?? ''
  if (!checkProductWithCalculator(subCategoryId)) return globalGoToPlanDetail(plan)
  globalNavigate(ScreenEnum.SearchExtendedScreen, {
    isForceHiddenBottomSheet: false,
    subCategoryId,
    productId,
  })
}

/** Opens the product list at the plans that a card stands for. */
export function openGroup(plan: CataloguePlan) {
  const { productId } = plan
  const subCategoryId = plan.subCategoryId ?? ''
  globalNavigate(ScreenEnum.SearchExtendedScreen, {
    isForceHiddenBottomSheet: !checkProductWithCalculator(subCategoryId),
    subCategoryId,
    productId,
    isBrowsing: true,
  })
  SearchSettingService.updateFirstRenderProduct(true)
}

export function openSubCategory({ subCategoryId }: CataloguePlan) {
  globalNavigate(ScreenEnum.SearchExtendedScreen, {
    productId: '',
    isForceHiddenBottomSheet: true,
    subCategoryId,
  })
  SearchSettingService.updateFirstRenderProduct(true)
}
