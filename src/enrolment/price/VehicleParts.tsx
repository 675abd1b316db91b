/*
 * Splits the price of a vehicle's cover into its main part and a row for each chosen rider. Plan,
 * riders and cover come from useVehicleCover and are priced by vehiclePrice, the function TotalDue
 * compares with the premium, so the rows add up to what was compared there. It takes no props.
 */
import { GeneralInformationSelectors, getProductConfig } from '@/backend'
import { forSeats } from '@/benefits'
import { ItemHeading, ItemRow } from '@/components'
import { masterText, textForPeople } from '@/core/label'
import { findBy } from '@/core/lists'
import { RIDERS_LANG_DICT_MAP } from '@/core/riders'
import { useRootSelector } from '@/core/state'
import { useFormValue } from '@/forms'
import { fill, I18n, useLanguage } from '@/i18n'
import { getProductName, PlanService } from '@/plan'
import { tellAs } from '@/review'

import { application, useJourney } from '../journey/state'
import { useVehicleCover, vehiclePrice } from './vehicle'

/** What the price of a vehicle's cover is made of. */
export function VehicleParts() {
  useLanguage()
  const { carrierProductId, carrierPlanId } = useJourney()
  const names = useRootSelector(GeneralInformationSelectors.ridersSelector)
  const { plan, riders, cover } = useVehicleCover()
  // Undefined without a plan. The rows are drawn all the same, without a known amount.
  const price = plan && vehiclePrice(plan.Premium, riders, cover)
  // Read from the application by name, so no FormContext has to stand around this component.
  const members = useFormValue(({ get }) => get<unknown>('numberOfInsuredMember'), application)
  const { descPremium } = getProductConfig(carrierProductId) ?? {}
  // The loaded riders are asked for a name first and RIDERS_LANG_DICT_MAP after them. A rider in
  // neither keeps its row and amount under an empty label.
  const nameOf = (riderId: string) => {
    const own = findBy(RIDERS_LANG_DICT_MAP, 'riderId', riderId)
    return masterText(findBy(names, 'Id', riderId)) || (own ? I18n[own.heading] : '')
  }
  return (
    <>
      <ItemRow
        label={getProductName(PlanService.getPlanById(carrierPlanId, carrierProductId))}
        value={tellAs('money', price?.main)}
        note={textForPeople(descPremium, members)}
      />
      {riders.length > 0 && <ItemHeading title={fill(I18n.ridersTitleAdded, { '{%s%}': riders.length })} />}
      {riders.map((riderId) => (
        <ItemRow
          key={riderId}
          label={nameOf(riderId)}
          value={tellAs('money', findBy(price?.riders, 'id', riderId)?.amount)}
          note={forSeats(cover)}
        />
      ))}
    </>
  )
}
