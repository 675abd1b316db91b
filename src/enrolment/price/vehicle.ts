import { useMemo } from 'react'

import { premiumOfRider, ridersIn, type VehicleCover } from '@/benefits'
import { readAmount } from '@/core/amount'
import { useFormValue } from '@/forms'
import type { PlanDetail } from '@/plan'

import { application, useJourney } from '../journey/state'
import { pricedPlan, useApplicationQuote } from '../quote'

/** One where nothing, or nothing that counts, was answered. */
export const countOf = (value: unknown) => Math.max(1, Number.parseInt(String(value ?? ''), 10) || 1)

/** What the vehicle is covered for by the present answers, with the quote for them. */
export function useVehicleCover() {
  const { carrierProductId: productId } = useJourney()
  const quote = useApplicationQuote()
  const plan = pricedPlan(quote)
  const answers = useFormValue(
    ({ get }) => ({
      riders: ridersIn(get('riders')),
      // Motorbikes aren't asked for theirs.
      seats: get('mrcNumberOfSeats') ? countOf(get('mrcNumberOfSeats')) : undefined,
      years: countOf(get('duration')),
    }),
    application,
  )
  return useMemo(() => {
    const { riders, seats, years } = answers
    const cover: VehicleCover = { productId, seats, years, premiums: plan?.Premiums }
    return { quote, plan, riders, cover }
  }, [answers, productId, quote, plan])
}

/** What is to be paid for a vehicle, as a whole and in its parts. */
export function vehiclePrice(
  plan: Pick<PlanDetail, 'Premium'>,
  riders: readonly string[],
  cover: VehicleCover,
) {
  const main = (readAmount(plan.Premium) ?? 0) * (cover.years ?? 1)
  const added = riders.map((id) => ({ id, amount: premiumOfRider(id, cover) }))
  return { main, riders: added, total: added.reduce((sum, { amount }) => sum + amount, main) }
}
