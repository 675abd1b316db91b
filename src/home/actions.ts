import { checkGeneralSetting, checkProductWithCalculator, requireVietnamese } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { openDeepLink } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { steps } from '@/core/steps'
import { globalGoToPlanDetail, navigationToPlanDetail } from '@/plan'

import type { ActionData, HomeItem } from './layout'

/** What a press on an item of the home screen does. Partners and categories see to theirs themselves. */
export const GeneralActionsEnum = {
  GoToPlan: 'goToPlan',
  ShowSubCategory: 'showSubCategory',
  InitProcess: 'initProcess',
  Show: 'show',
  GoToDeeplink: 'goToDeeplink',
  GoToSubCategoryPlan: 'goToSubCategoryPlan',
  DisplayLotteryWinner: 'displayLotteryWinner',
  NoRedirect: 'noRedirect',
} as const

const { ListProductNotEffectByPropertyInformation, ProductQuickPurchase } = GeneralSettingPropertyEnum

const planOf = ({ id, metadata }: ActionData) => ({
  planId: id ?? '',
  CarrierProductId: metadata?.CarrierProductId ?? '',
  ProdutSubCategory: metadata?.ProdutSubCategory ?? '',
  ProdutCategory: metadata?.ProdutCategory ?? metadata?.categoryId,
  CarrierId: metadata?.CarrierId ?? '',
})
type Plan = ReturnType<typeof planOf>

/** Banners may stand without a plan. */
const withPlan = (act: (plan: Plan) => unknown) => (data: ActionData) => {
  const plan = planOf(data)
  if (plan.planId && plan.CarrierProductId) act(plan)
}

const startJourney = (plan: Plan) =>
  steps.journeyStart({
    planId: plan.planId,
    productId: plan.CarrierProductId,
    carrierId: plan.CarrierId,
    carrierProductSubCategory: plan.ProdutSubCategory,
    carrierProductCategory: plan.ProdutCategory,
  })

/** A sub-category that asks for something before it tells prices opens without the plan. */
function openProductList(plan: Plan) {
  const { ProdutSubCategory, CarrierProductId } = plan
  const asksFirst =
    checkProductWithCalculator(ProdutSubCategory) &&
    !checkGeneralSetting(ListProductNotEffectByPropertyInformation, CarrierProductId)
  navigationToPlanDetail({
    ...plan,
    planId: asksFirst ? '' : plan.planId,
    subCategoryId: ProdutSubCategory,
    isBrowsing: true,
  })
}

const actions = new Map<string | undefined, (data: ActionData) => unknown>([
  [GeneralActionsEnum.GoToPlan, withPlan(globalGoToPlanDetail)],
  [
    GeneralActionsEnum.GoToSubCategoryPlan,
    withPlan((plan) =>
      checkGeneralSetting(ProductQuickPurchase, plan.CarrierProductId)
        ? startJourney(plan)
        : openProductList(plan),
    ),
  ],
  [
    GeneralActionsEnum.InitProcess,
    withPlan(async (plan) => (await requireVietnamese(plan.CarrierProductId)) && startJourney(plan)),
  ],
  [GeneralActionsEnum.GoToDeeplink, ({ deepLink }) => deepLink && openDeepLink(deepLink)],
  [
    GeneralActionsEnum.DisplayLotteryWinner,
    () => globalNavigate(ScreenEnum.RenewalLotteryWinnersAnnouncementScreen),
  ],
])

export function handleGeneralActions(type: string | undefined, data: ActionData | null | undefined) {
  void actions.get(type)?.(data ?? {})
}

export const pressItem = ({ actionData }: HomeItem) =>
  handleGeneralActions(actionData?.type, actionData?.data)
