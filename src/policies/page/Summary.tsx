/*
 * Shows the plan of a policy as a card: logo, names and descriptions on top, key figures below.
 * The figures come from today's plan, or from what the policy itself tells while there is none.
 * One of two converters shapes them for `HolderPlanDetailInfoView`, which also gets the riders,
 * the discount and word on whether the premium may be split into parts.
 */
import { GeneralInformationSelectors } from '@/backend'
import { Card, Rows, Text } from '@/components'
import { CardHead, CardPart, LogoBox } from '@/components/cards'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { masterText } from '@/core/label'
import { getMatchingLanguage } from '@/core/language'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { I18n } from '@/i18n'
import {
  convertListShortPlanDetailInfoJourney,
  convertListShortPlanDetailInfoUVL,
  type PlanDetail,
} from '@/plan'
import { HolderPlanDetailInfoView } from '@/planPage'

import { planOf, productNameOf } from '../names'
import type { PolicyRecord } from '../records'
import { discountOf } from '../view'
import { isConfigured, isIn, isProduct, type PolicyPage } from './context'
import { isPricedAsBought, pricedRiders } from './parts'

/**
 * Tries the plan of today first, then the known plan in the user's language, then the English name
 * stored with the policy. Products in the `IgnorePlanNameProducts` setting have no plan name, nor
 * has a policy without a product id.
 */
function planNameOf(page: PolicyPage) {
  const { carrierProductId, product } = page.policy
  if (!carrierProductId || isIn(page, Setting.IgnorePlanNameProducts)) return undefined
  const known = planOf(page.policy)
  return (
    page.plan?.PlanName || getMatchingLanguage(known?.planNameVi, known?.planNameEn) || product?.planNameEn
  )
}

/** As much of a plan as the policy itself tells. */
const asSold = (policy: PolicyRecord): PlanDetail => ({
  CarrierProductId: policy.carrierProductId,
  CarrierId: policy.insurerId,
  Premium: policy.premium,
  SumInsured: policy.sumInsured,
  InsuredPeriod: policy.insuredPeriodTo,
})

/** What the riders of a policy cost, below the shares of its own premium. */
function useNamedRiders(page: PolicyPage) {
  // The policy knows its riders by id, so their names are looked up in the master data. A rider
  // that today's plan doesn't price comes with an amount of 0.
  const known = useRootSelector(GeneralInformationSelectors.ridersSelector)
  return pricedRiders(page).map(({ id, premium }) => ({
    name: masterText(findBy(known, 'Id', id)),
    amount: premium,
  }))
}

/** The plan that was bought, in its key figures. */
export function Summary({ page }: { page: PolicyPage }) {
  const { policy, plan, configuration } = page
  const carriers = useRootSelector(GeneralInformationSelectors.carrierListSelector)
  const riders = useNamedRiders(page)
  // The UVL converter needs a real plan. Until one is there, even such a policy goes through the
  // other converter with the few fields of `asSold`.
  const tell =
    plan && isConfigured(page, ProductIdEnum.UVL)
      ? convertListShortPlanDetailInfoUVL
      : convertListShortPlanDetailInfoJourney
  // Without a configuration, or a plan of this id in it, both texts are undefined and the
  // description is left out.
  const { vi, en } = findBy(configuration?.plans, 'planId', policy.carrierPlanId)?.planDescription ?? {}
  const discount = discountOf(policy)
  // `CRACKED_SCREEN` gets the note about the discount even when `discountOf` finds none.
  const isDiscountTold = !!discount || isConfigured(page, ProductIdEnum.CRACKED_SCREEN)
  return (
    <Card isList>
      <Rows>
        <CardPart>
          <CardHead
            start={
              <LogoBox
                insurer={policy.insurerId || planOf(policy)?.insurerKey}
                productId={policy.carrierProductId}
              />
            }
            title={plan?.CarrierProductName || productNameOf(policy)}
            note={planNameOf(page)}
          />
          {isProduct(page, ProductIdEnum.EMPLOYEE) && <Text look="note">{I18n.employeeCareDesc}</Text>}
          {vi || en ? <Text look="note">{getMatchingLanguage(vi, en)}</Text> : null}
        </CardPart>
        <HolderPlanDetailInfoView
          data={tell({ plan: plan ?? asSold(policy), carriers, policy, configuration })}
          productId={policy.carrierProductId}
          hasParts={isPricedAsBought(page)}
          riders={riders}
          discount={discount}
          travelType={policy.tripInformation?.travelPolicyType}
          premiumNote={isDiscountTold ? I18n.afterDiscount : undefined}
        />
      </Rows>
    </Card>
  )
}
