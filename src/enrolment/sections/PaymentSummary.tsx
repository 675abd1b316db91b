import { useEffect } from 'react'

import { forSeats } from '@/benefits'
import { GeneralInformationSelectors, getProductConfig } from '@/backend'
import { Card, ItemHeading, ItemRow, Link, SectionTitle, Total } from '@/components'
import { CardHead, CardPart } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import { RIDERS_LANG_DICT_MAP } from '@/core/constants'
import { labelText, masterText } from '@/core/label'
import { getMatchingLanguage } from '@/core/language'
import { findBy } from '@/core/lists'
import { useRootSelector } from '@/core/state'
import { useForm } from '@/forms'
import { fill, I18n, useLanguage } from '@/i18n'
import { getProductName, PlanService } from '@/plan'
import { NOTHING } from '@/review'
import type { SectionProps } from '@/sections'

import { useJourney } from '../journey/state'
import { useVehicleCover, vehiclePrice } from '../price/vehicle'

/** What is to be paid, as far as the answers tell. The application takes the total from here. */
export default function PaymentSummary({ group: { headline } }: SectionProps) {
  useLanguage()
  const form = useForm()
  const { carrierProductId, carrierPlanId } = useJourney()
  const names = useRootSelector(GeneralInformationSelectors.ridersSelector)
  const { quote, plan, riders, cover } = useVehicleCover()
  const price = plan && vehiclePrice(plan, riders, cover)

  const { id } = headline
  const total = price?.total ?? null
  useEffect(() => {
    if (!form.state(id).isReadOnly) form.put({ [id]: total })
  }, [form, id, total])

  const { descPremium } = getProductConfig(carrierProductId) ?? {}
  const nameOf = (riderId: string) => {
    const own = findBy(RIDERS_LANG_DICT_MAP, 'riderId', riderId)
    return masterText(findBy(names, 'Id', riderId)) || (own ? I18n[own.heading] : '')
  }
  const amountOf = (amount: number | undefined) => (amount === undefined ? NOTHING : fmtDong(amount))
  return (
    <>
      <SectionTitle title={I18n.paymentSummary} />
      <Card isList>
        <CardPart>
          <CardHead title={labelText(headline.params)} note={labelText(headline.params, 'subText')} />
          <Total label={I18n.totalPremium.trim()} value={amountOf(price?.total)}>
            <ItemRow
              label={getProductName(PlanService.getPlanById(carrierPlanId, carrierProductId))}
              value={amountOf(price?.main)}
              note={getMatchingLanguage(descPremium?.vi, descPremium?.en)}
            />
            {riders.length > 0 && (
              <ItemHeading title={fill(I18n.ridersTitleAdded, { '{%s%}': riders.length })} />
            )}
            {riders.map((riderId) => (
              <ItemRow
                key={riderId}
                label={nameOf(riderId)}
                value={amountOf(findBy(price?.riders, 'id', riderId)?.amount)}
                note={forSeats(cover)}
              />
            ))}
          </Total>
          {quote.state === 'failed' && <Link title={I18n.tryAgain} onPress={quote.retry} />}
        </CardPart>
      </Card>
    </>
  )
}
