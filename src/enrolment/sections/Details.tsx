import { Card, SectionTitle, Stack } from '@/components'
import { labelText } from '@/core/label'
import { coversCar } from '@/core/products'
import { Field, useForm } from '@/forms'
import { useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { useJourney } from '../journey/state'
import { useIsScanAwaited } from './capture'

/** What a scan fills in, or else the user by hand: the policy holder, or what is insured. */
export default function Details({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const form = useForm()
  const { carrierProductId } = useJourney()
  const isScanAwaited = useIsScanAwaited()
  if (isScanAwaited) return null
  // The way of telling a vehicle heads its fields.
  const isHeaded = !!form.entry(coversCar(carrierProductId) ? 'inputManually' : 'inputManual')
  const card = (
    <Card isForm>
      {fields.map(({ id }) => (
        <Field key={id} id={id} />
      ))}
    </Card>
  )
  if (isHeaded) return <Stack isFirst>{card}</Stack>
  return (
    <>
      <SectionTitle title={labelText(headline.params)} note={labelText(headline.params, 'subText')} />
      {card}
    </>
  )
}
