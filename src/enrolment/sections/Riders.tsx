/*
 * Lists the riders of the quoted plan with their prices and marks the chosen ones. Until there is
 * a plan, `PlanToCome` stands in its place with the state of the quote. Pressing a rider changes
 * the form's `riders` answer, where the section allows it.
 */
import { useMemo } from 'react'

import { pricesFor, RiderList, toggleSeatRider, type RiderChoice } from '@/benefits'
import { SectionTitle } from '@/components'
import { labelText } from '@/core/label'
import { sortByKeyName } from '@/core/lists'
import { useForm } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { useVehicleCover } from '../price/vehicle'
import { PlanToCome } from '../quote/PlanToCome'

/** What can be added to the cover of a vehicle. */
export default function Riders({ group: { headline } }: SectionProps) {
  useLanguage()
  const form = useForm()
  const { quote, riders: chosen, cover } = useVehicleCover()
  const { plan } = quote
  // Both memos stand before the early return, because hooks have to run in the same order on each
  // render. That is why a plan that isn't there counts as an empty list here.
  const riders = useMemo(() => sortByKeyName(plan?.RiderRelations ?? [], 'RiderId'), [plan])
  const priceOf = useMemo(() => pricesFor(cover), [cover])

  const title = labelText(headline.params) || I18n.ridersAdded
  if (!plan) {
    return (
      <>
        <SectionTitle title={title} />
        <PlanToCome {...quote} />
      </>
    )
  }
  // A press has no effect while the answer is read-only.
  const toggle = ({ riderOpted }: RiderChoice) => {
    if (!form.state('riders').isReadOnly)
      form.answer('riders', toggleSeatRider(form.get('riders'), riderOpted))
  }
  // Only `riderSection` gets a toggle. `riderSectionInformation` draws the same list without one.
  return (
    <RiderList
      title={title}
      note={labelText(headline.params, 'subText')}
      riders={riders}
      benefits={plan.PlanBenefits}
      productId={cover.productId}
      chosen={chosen.map((riderOpted) => ({ riderOpted }))}
      priceOf={priceOf}
      onToggle={headline.id === 'riderSection' ? toggle : undefined}
    />
  )
}
