import { ItemRow, Total } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, PlanService } from '@/plan'

import { useJourney } from '../journey/state'
import { useAmountDue } from './due'
import { useVehicleCover, vehiclePrice } from './vehicle'
import { amountOf, VehicleParts } from './VehicleTotal'

/** What the bill will come to. The parts of a price are told where they add up to it. */
export function TotalDue() {
  useLanguage()
  const { carrierProductId, carrierPlanId } = useJourney()
  const { premium, discount, due } = useAmountDue()
  const { plan, riders, cover } = useVehicleCover()
  const hasParts = !!plan && vehiclePrice(plan, riders, cover).total === premium
  if (due === 0) return <Total label={I18n.totalPremium.trim()} value={amountOf(due)} />
  return (
    <Total label={I18n.totalPremium.trim()} value={amountOf(due)}>
      {hasParts ? (
        <VehicleParts />
      ) : (
        <ItemRow
          label={getProductName(PlanService.getPlanById(carrierPlanId, carrierProductId))}
          value={amountOf(premium)}
        />
      )}
      {!!discount && <ItemRow label={I18n.promotionCode} value={`-${amountOf(discount)}`} />}
    </Total>
  )
}
