import { useEffect } from 'react'

import { Card, Link, SectionTitle } from '@/components'
import { CardHead, CardPart } from '@/components/cards'
import { labelText } from '@/core/label'
import { useForm } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { useJourney } from '../journey/state'
import { TotalDue } from '../price/TotalDue'
import { useVehicleCover, vehiclePrice } from '../price/vehicle'
import { VehicleTotal } from '../price/VehicleTotal'

/**
 * What is to be paid: by the answers as long as they can change, then by the bill. The application takes the total of the
 * answers from here.
 */
export default function PaymentSummary({ group: { headline } }: SectionProps) {
  useLanguage()
  const form = useForm()
  const isBilled = useJourney().applicationStage.startsWith('PAYMENT')
  const { quote, plan, riders, cover } = useVehicleCover()
  const price = plan && vehiclePrice(plan, riders, cover)

  const { id } = headline
  const total = price?.total ?? null
  useEffect(() => {
    if (!form.state(id).isReadOnly) form.put({ [id]: total })
  }, [form, id, total])

  return (
    <>
      <SectionTitle title={I18n.paymentSummary} />
      <Card isList>
        <CardPart>
          <CardHead title={labelText(headline.params)} note={labelText(headline.params, 'subText')} />
          {isBilled ? <TotalDue /> : <VehicleTotal />}
          {!isBilled && quote.state === 'failed' && <Link title={I18n.tryAgain} onPress={quote.retry} />}
        </CardPart>
      </Card>
    </>
  )
}
