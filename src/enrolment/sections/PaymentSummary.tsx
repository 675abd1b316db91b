/*
 * Shows what is to be paid, from one of two sources. Until the journey is to be paid, `TotalSoFar`
 * works the total out from the plan, the riders and the cover, and also writes it into the form
 * under the headline's id. After that `TotalDue` takes its place, and since `TotalSoFar` is then
 * unmounted, the form's total is no longer written from here.
 */
import { useEffect } from 'react'

import { Card, Link, SectionTitle, Total } from '@/components'
import { CardHead, CardPart } from '@/components/cards'
import { labelText } from '@/core/label'
import { useForm } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { tellAs } from '@/review'
import type { SectionProps } from '@/sections'

import { isToBePaid, useJourney } from '../journey/state'
import { TotalDue } from '../price/TotalDue'
import { useVehicleCover, vehiclePrice } from '../price/vehicle'
import { VehicleParts } from '../price/VehicleParts'

/** What the answers come to. The application takes its total from here. */
function TotalSoFar({ id }: { id: string }) {
  const form = useForm()
  const { quote, plan, riders, cover } = useVehicleCover()
  // Without a plan the total is null, which also clears an earlier one in the form. `??` leaves a
  // total of 0 as it is.
  const total = (plan && vehiclePrice(plan.Premium, riders, cover).total) ?? null
  // Writing belongs in an effect, as a render must not change the form. It runs again when the
  // total changes, and a field that is read-only keeps its value.
  useEffect(() => {
    if (!form.state(id).isReadOnly) form.put({ [id]: total })
  }, [form, id, total])
  return (
    <>
      <Total label={I18n.totalPremium.trim()} value={tellAs('money', total)}>
        <VehicleParts />
      </Total>
      {quote.state === 'failed' && <Link title={I18n.tryAgain} onPress={quote.retry} />}
    </>
  )
}

/** What is to be paid: by the answers as long as they can change, then by the bill. */
export default function PaymentSummary({ group: { headline } }: SectionProps) {
  useLanguage()
  const isSettled = isToBePaid(useJourney())
  return (
    <>
      <SectionTitle title={I18n.paymentSummary} />
      <Card isList>
        <CardPart>
          <CardHead title={labelText(headline.params)} note={labelText(headline.params, 'subText')} />
          {isSettled ? <TotalDue /> : <TotalSoFar id={headline.id} />}
        </CardPart>
      </Card>
    </>
  )
}
