/*
 * Turns a press on a home item into a screen, a started journey or an opened link. `pressItem`
 * passes the item's type and data to `handleGeneralActions`, which looks the type up in a Map of
 * handlers. Those that need a plan are wrapped in `withPlan`, which first flattens the item's
 * metadata with `planOf` and drops the press if the plan can't be named.
 */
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

/**
 * Missing texts become '', which `withPlan` takes for absent; only `categoryId` may stay
 * undefined. It comes from `ProdutCategory` first, and from `categoryId` if that is missing.
 */
const planOf = ({ id, metadata }: ActionData) => ({
  planId: id ?? '',
  productId: metadata?.CarrierProductId ?? '',
  subCategoryId: metadata?.ProdutSubCategory ?? '',
  categoryId: metadata?.ProdutCategory ?? metadata?.categoryId,
  insurerKey: metadata?.CarrierId ?? '',
})
type Plan = ReturnType<typeof planOf>

/** Banners may stand without a plan. */
const withPlan = (act: (plan: Plan) => unknown) => (data: ActionData) => {
  const plan = planOf(data)
  // Both are needed: data with the product "quick" but no id gives `planId` '' and nothing
  // happens.
  if (plan.planId && plan.productId) act(plan)
}

/** A sub-category that asks for something before it tells prices opens without the plan. */
function openProductList(plan: Plan) {
  // A product on the list of exceptions keeps its plan even where its sub-category has a
  // calculator.
  const asksFirst =
    checkProductWithCalculator(plan.subCategoryId) &&
    !checkGeneralSetting(ListProductNotEffectByPropertyInformation, plan.productId)
  navigationToPlanDetail({ ...plan, planId: asksFirst ? '' : plan.planId, isBrowsing: true })
}

/**
 * Types without an entry, such as "show" and "noRedirect", do nothing. A Map finds only what was
 * put in, so a type like "constructor" can't reach an inherited method.
 */
const actions = new Map<string | undefined, (data: ActionData) => unknown>([
  [GeneralActionsEnum.GoToPlan, withPlan(globalGoToPlanDetail)],
  [
    GeneralActionsEnum.GoToSubCategoryPlan,
    withPlan((plan) =>
      checkGeneralSetting(ProductQuickPurchase, plan.productId)
        ? globalGoToPlanDetail(plan)
        : openProductList(plan),
    ),
  ],
  [
    GeneralActionsEnum.InitProcess,
    withPlan(async (plan) => (await requireVietnamese(plan.productId)) && steps.journeyStart(plan)),
  ],
  [GeneralActionsEnum.GoToDeeplink, ({ deepLink }) => deepLink && openDeepLink(deepLink)],
  [
    GeneralActionsEnum.DisplayLotteryWinner,
    () => globalNavigate(ScreenEnum.RenewalLotteryWinnersAnnouncementScreen),
  ],
])

export function handleGeneralActions(type: string | undefined, data: ActionData | null | undefined) {
  // Handlers take `data` apart, so null becomes an empty object first. Some return a promise, and
  // the press doesn't wait for it.
  void actions.get(type)?.(data ?? {})
}

/**
 * An item without `actionData` passes an undefined type, which has no handler.
 */
export const pressItem = ({ actionData }: HomeItem) =>
  handleGeneralActions(actionData?.type, actionData?.data)
