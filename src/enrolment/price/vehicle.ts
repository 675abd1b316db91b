import { useMemo } from 'react'

import { premiumOfRider, ridersIn, type VehicleCover } from '@/benefits'
import { readAmount } from '@/core/amount'
import { useFormValue } from '@/forms'

import { application, useJourney } from '../journey/state'
import { pricedPlan, useApplicationQuote } from '../quote'
import type { Situation } from './situation'

/** One where nothing, or nothing that counts, was answered. */
const countOf = (value: unknown) => Math.max(1, Number.parseInt(String(value ?? ''), 10) || 1)

/** What the answers say of a vehicle's cover. */
export const coverAnswers = ({ get }: Pick<Situation, 'get'>) => ({
  riders: ridersIn(get('riders')),
  // Motorbikes aren't asked for theirs.
  seats: get('mrcNumberOfSeats') ? countOf(get('mrcNumberOfSeats')) : undefined,
  years: countOf(get('duration')),
})

/** What the vehicle is covered for by the present answers, with the quote for them. */
export function useVehicleCover() {
  const { carrierProductId: productId } = useJourney()
  const quote = useApplicationQuote()
  const plan = pricedPlan(quote)
  const answers = useFormValue(coverAnswers, application)
  return useMemo(() => {
    const { riders, ...told } = answers
    const cover: VehicleCover = { productId, ...told, premiums: plan?.Premiums }
    return { quote, plan, riders, cover }
  }, [answers, productId, quote, plan])
}

/** What is to be paid for a vehicle, as a whole and in its parts. `premium` is that of a year, without riders. */
export function vehiclePrice(premium: unknown, riders: readonly string[], cover: VehicleCover) {
  const yearly = readAmount(premium)
  const main = yearly && yearly * (cover.years ?? 1)
  const added = riders.map((id) => ({ id, amount: premiumOfRider(id, cover) }))
  return {
    main,
    riders: added,
    /** Not known without the premium. */
    total: main === undefined ? undefined : added.reduce((sum, { amount }) => sum + amount, main),
  }
}
