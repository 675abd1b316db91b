/*
 * Gathers the journey, the priced plan, the product's configuration and the present answers into
 * one Situation, and hands back the quote beside it.
 */
import { getProductConfig } from '@/backend'
import { useFormValue } from '@/forms'

import { application, useJourney } from '../journey/state'
import { pricedPlan, useApplicationQuote } from '../quote'
import type { Situation } from './situation'

/**
 * The situation's `get` knows just these fields. A teller that reads another one gets undefined,
 * without any error, until its name is added here.
 */
const TOLD = [
  'sumInsured',
  'premium',
  'insuredPeriod',
  'riderDetailsList',
  'riders',
  'duration',
  'mrcNumberOfSeats',
  'travelType',
  'travelDepartureDate',
  'travelArrivalDate',
  'numberOfInsuredMember',
  'promotionCodelist',
]

/** What the card of a policy is told from, as it is at present. */
export function useSituation() {
  const journey = useJourney()
  const quote = useApplicationQuote()
  const plan = pricedPlan(quote)
  const answers = useFormValue(
    (form): Record<string, unknown> => Object.fromEntries(TOLD.map((id) => [id, form.get(id)])),
    application,
  )
  const situation: Situation = {
    journey,
    plan,
    configuration: getProductConfig(journey.carrierProductId),
    get: (id) => answers[id],
    hasCodes: !!answers.promotionCodelist,
  }
  return { situation, quote }
}
