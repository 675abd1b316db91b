/*
 * Draws the amount due, as useAmountDue works it out, above what it is made of. The parts of a
 * vehicle's price are worked out apart from that and shown only if they come to the same premium;
 * otherwise one row carries the premium whole. A discount, a refusal and a link to try again join
 * in where there are any.
 */
import { ItemRow, Link, Total } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, PlanService } from '@/plan'
import { tellAs } from '@/review'

import { useJourney } from '../journey/state'
import { useAmountDue } from './due'
import { useVehicleCover, vehiclePrice } from './vehicle'
import { VehicleParts } from './VehicleParts'

/** What the bill will come to. The parts of a price are told where they add up to it. */
export function TotalDue() {
  useLanguage()
  const { carrierProductId, carrierPlanId } = useJourney()
  const { premium, discount, due, refusal, retry } = useAmountDue()
  const { plan, riders, cover } = useVehicleCover()
  const parts = plan && vehiclePrice(plan.Premium, riders, cover)
  // An unknown premium is ruled out first, since parts without a known total are undefined too and
  // the two would pass as equal.
  const hasParts = premium !== undefined && parts?.total === premium
  // With nothing to pay the bare total is enough. An amount that isn't known is undefined and not
  // 0, so it goes on below and reads '--'.
  if (due === 0) return <Total label={I18n.totalPremium.trim()} value={tellAs('money', due)} />
  return (
    <>
      <Total
        label={I18n.totalPremium.trim()}
        value={tellAs('money', due)}
        notes={refusal ? [refusal] : undefined}
      >
        {hasParts ? (
          <VehicleParts />
        ) : (
          <ItemRow
            label={getProductName(PlanService.getPlanById(carrierPlanId, carrierProductId))}
            value={tellAs('money', premium)}
          />
        )}
        {!!discount && <ItemRow label={I18n.promotionCode} value={`-${tellAs('money', discount)}`} />}
      </Total>
      {retry && <Link title={I18n.tryAgain} onPress={retry} />}
    </>
  )
}
