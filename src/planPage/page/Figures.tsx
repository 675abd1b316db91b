/*
 * Turns the quoted plan, the carriers and what the buyer told into the data of one summary view.
 * The quote comes from the page context and the answers from the store under the page's
 * subcategory, so a change in either recomputes the figures. Without a plan nothing is drawn.
 */
import { checkGeneralSetting, GeneralInformationSelectors } from '@/backend'
import { selectTold } from '@/answers'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { convertDateToStringTripsDuration } from '@/core/periods'
import { ProductIdEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { fill, I18n, useLanguage } from '@/i18n'
import {
  convertListShortPlanDetailInfo,
  convertListShortPlanDetailInfoUVL,
  PlanSelectors,
  type PlanDetail,
} from '@/plan'
import { changeAnswers } from '@/prequote'

import { HolderPlanDetailInfoView } from '../figures/HolderPlanDetailInfoView'
import { employeesFor, isLowestPrice } from '../price/price'
import { usePlanPage } from './PlanPage'

/**
 * One decimal at most, and the outer `Number` drops a trailing zero: 0.075 gives 7.5, while 0.07
 * gives "7.0" and then 7.
 */
const percent = (share: number) => Number((share * 100).toFixed(1))

/** The key figures of the quoted plan. */
export function Figures({ hasBenefits }: { hasBenefits?: boolean }) {
  useLanguage()
  const { planId, productId, subCategoryId, isFirstGeneration, configuration, quote } = usePlanPage()
  const carriers = useRootSelector(GeneralInformationSelectors.carrierListSelector)
  const told = useRootSelector(selectTold(subCategoryId))
  // Both ids must match. The result is a plain boolean, so it compares equal between runs even if
  // the selector builds a new list.
  const isGift = useRootSelector((state) =>
    PlanSelectors.plansB1G1Selector(state).some(
      ({ getPlanId, getProductId }) => getPlanId === planId && getProductId === productId,
    ),
  )
  const { plan, state } = quote
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!plan) return null

  const summarize =
    productId === ProductIdEnum.UVL ? convertListShortPlanDetailInfoUVL : convertListShortPlanDetailInfo
  const { trip } = told
  const period = trip ? convertDateToStringTripsDuration(trip.departureDate, trip.arrivalDate, true) : ''
  const place = { subCategoryId, isFromPlan: true }
  // Left undefined for products outside the setting, so the view gets neither a count nor a way to
  // change it.
  const employees = checkGeneralSetting(Setting.ProductsShowEmployeeNo, productId)
    ? { count: employeesFor(productId, told), onChange: () => void changeAnswers('employees', place) }
    : undefined
  return (
    <HolderPlanDetailInfoView
      data={summarize({ plan, carriers, configuration, trip, period, hasBenefits })}
      productId={productId}
      isPriced={state === 'priced'}
      employees={employees}
      travelType={trip?.travelType}
      isShowFrom={!isFirstGeneration && isLowestPrice(productId, told)}
      premiumNote={isFirstGeneration && isGift ? I18n.thePromotionCodeCanBeAppliedLater : discountNote(plan)}
    />
  )
}

/**
 * An absent or zero discount gives undefined, so no note reading 0% is made.
 */
const discountNote = ({ DiscountPercent }: PlanDetail) =>
  DiscountPercent ? fill(I18n.adterDiscountNPercent, { '{%n%}': percent(DiscountPercent) }) : undefined
