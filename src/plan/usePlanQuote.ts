import { useEffect, useEffectEvent, useMemo, useState } from 'react'

import { useLanguage } from '@/i18n'

import { quotePlan, type QuoteRequest } from './detail'
import type { PlanDetail } from './types'

export interface PlanQuote {
  /** As it came last. Its amounts count only while `state` is "priced". */
  plan?: PlanDetail
  state: 'asking' | 'failed' | 'priced'
  /** It failed since there is no such plan, or none for this customer: to ask again won't help. */
  isNone?: boolean
  retry: () => void
}

/**
 * The plan for the present request, kept by whoever asks. Only a changed request is sent; the answer to an earlier one
 * doesn't count any more. Without a request, nothing is asked yet.
 */
export function usePlanQuote(request: QuoteRequest | undefined): PlanQuote {
  const language = useLanguage()
  const key = request && JSON.stringify([language, request])
  const [answer, setAnswer] = useState<{ key?: string } & Omit<PlanQuote, 'retry'>>({ state: 'asking' })
  const isAnswered = key !== undefined && answer.key === key

  // The key says all there is to say of the request, which is another object each time.
  const ask = useEffectEvent(async () => request && quotePlan(request))

  useEffect(() => {
    if (key === undefined || isAnswered) return
    let isAwaited = true
    void ask().then((quoted) => {
      const found = quoted?.data
      const outcome = found
        ? ({ state: 'priced' } as const)
        : ({ state: 'failed', isNone: !quoted?.error } as const)
      if (isAwaited) setAnswer(({ plan }) => ({ key, plan: found ?? plan, ...outcome }))
    })
    return () => {
      isAwaited = false
    }
  }, [key, isAnswered])

  const { plan, isNone } = answer
  const state = isAnswered ? answer.state : 'asking'
  return useMemo(
    () => ({ plan, state, isNone, retry: () => setAnswer({ plan, state: 'asking' }) }),
    [plan, state, isNone],
  )
}
