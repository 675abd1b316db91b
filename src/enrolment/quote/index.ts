import { useEffect, useMemo } from 'react'

import { defineState, useRootSelector } from '@/core/state'
import { useFormValue } from '@/forms'
import { useLanguage } from '@/i18n'
import { quotePlan, type PlanDetail, type PlanQuote, type QuoteRequest } from '@/plan'

import { application, isToBePaid, useJourney } from '../journey/state'
import { quoteRequestOf } from './request'

interface Held {
  /** The request that was sent last; "" for none. */
  key: string
  state: PlanQuote['state']
  /** The application and its plan, and that plan as it came last. */
  about: string
  plan?: PlanDetail
  /** The stage on which it was asked. */
  stage: string
}

const none: Held = { key: '', state: 'asking', about: '', plan: undefined, stage: '' }
const quotes = defineState({ name: 'applicationQuote', initial: none, user: 'all', passing: 'all' })

/** A user who types a number changes the price with every digit. */
const PAUSE = 400
const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE))

async function ask({ key, about, stage }: Pick<Held, 'key' | 'about' | 'stage'>, request: QuoteRequest) {
  const held = quotes.read()
  if (held.key === key) return
  const isAwaited = () => quotes.read().key === key
  quotes.write({ key, state: 'asking', about, stage, plan: held.about === about ? held.plan : undefined })
  if (held.stage === stage) await pause()
  if (!isAwaited()) return
  const { data } = await quotePlan(request)
  if (isAwaited()) quotes.write(data ? { state: 'priced', plan: data } : { state: 'failed' })
}

const retry = () => quotes.write({ key: '', stage: '' })

/** The price has changed for the same answers, as by a birthday. */
export const forgetQuote = () => quotes.write(none)

/**
 * The plan of the application, priced for its present answers. All that show it share one request. While an answer is
 * awaited or has failed, `plan` may be the one of the answers before: its amounts don't count then. Once it is to be
 * paid, the last price counts, and no other is asked for.
 */
export function useApplicationQuote(): PlanQuote {
  const language = useLanguage()
  const journey = useJourney()
  const request = useFormValue((form) => quoteRequestOf(journey, form), application)
  const key = JSON.stringify([journey.processId, language, request])
  const about = [journey.processId, journey.carrierProductId, journey.carrierPlanId].join('/')
  const stage = `${about}/${journey.currentStage}`
  const held = useRootSelector(quotes.select)
  const isHeld = held.key === key
  const isSettled = isToBePaid(journey)

  useEffect(() => {
    if (!isHeld && !isSettled) void ask({ key, about, stage }, request)
  }, [isHeld, isSettled, key, about, stage, request])

  return useMemo(() => {
    const { plan, state } = held
    if (isHeld || (isSettled && held.about === about)) return { plan, state, retry }
    return { plan: held.about === about ? plan : undefined, state: 'asking', retry }
  }, [held, isHeld, isSettled, about])
}

/** The quote whose amounts may be shown and sent. */
export const pricedPlan = ({ plan, state }: PlanQuote) => (state === 'priced' ? plan : undefined)
