import { Card, SectionTitle, Stack } from '@/components'
import { labelText } from '@/core/label'
import { useEffectOnce } from '@/core/hooks'
import { ProductIdEnum } from '@/core/products'
import { Field, isEmpty, useForm } from '@/forms'
import { useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { useJourney } from '../journey/state'
import { useIsScanAwaited } from './capture'

const CARS: readonly (string | undefined)[] = [ProductIdEnum.CTPL_CAR, ProductIdEnum.PD_CAR]
const BY_PLATE = 'plateNumberButton'

/** What a scan fills in, or else somebody by hand: the policy holder, or what is insured. */
export default function Details({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const form = useForm()
  const { carrierProductId } = useJourney()
  const isScanAwaited = useIsScanAwaited()
  // How a vehicle is told. Other products call their scan of a card so.
  const way = CARS.includes(carrierProductId) ? 'inputManually' : 'inputManual'

  useEffectOnce(() => {
    if (isEmpty(form.get(way))) form.put({ [way]: BY_PLATE })
  })
  if (isScanAwaited) return null
  // The way of telling a vehicle heads its fields.
  const isHeaded = !!form.entry(way)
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
