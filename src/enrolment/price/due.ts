import { useEffect, useState } from 'react'

import { readAmount } from '@/core/amount'
import { matchingText } from '@/core/language'
import { defineState, useRootSelector } from '@/core/state'
import { useFormValue } from '@/forms'
import { I18n } from '@/i18n'

import { discountOf } from '../journey/requests'
import { application, useJourney } from '../journey/state'

interface Settled {
  discount?: number
  /** Why a code doesn't count any more; what remains to be paid then is for the bill to say. */
  refusal?: { message?: { en: string; vi: string } }
}

/** What codes take off that can't be changed any more: asked once for a price, whichever stage tells it. */
const told = defineState({
  name: 'settledDiscount',
  initial: { about: '', settled: {} as Settled },
  user: 'all',
  passing: 'all',
})

const NONE: Settled = { discount: 0 }

interface Discount extends Settled {
  /** Where it couldn't be learned. */
  retry?: () => void
}

function useDiscount(codes: string, agentCode: string, premium: number | undefined): Discount {
  const { processId } = useJourney()
  const about = [processId, agentCode, codes, premium].join('/')
  const known = useRootSelector(told.select)
  const [unanswered, setUnanswered] = useState('')
  const isKnown = codes === '' || known.about === about
  const isAwaited = !isKnown && unanswered !== about
  useEffect(() => {
    if (!isAwaited) return
    void discountOf(codes.split(','), agentCode || undefined).then((settled) =>
      settled ? told.write({ about, settled }) : setUnanswered(about),
    )
  }, [isAwaited, about, codes, agentCode])
  if (!codes) return NONE
  if (isKnown) return known.settled
  return isAwaited ? {} : { retry: () => setUnanswered('') }
}

/**
 * What the bill of the application will come to, as the backend has priced it, with what codes take off. Whatever isn't
 * known is left open.
 */
export function useAmountDue() {
  const { isFreePremium } = useJourney()
  const { premium, codes, agentCode } = useFormValue(
    ({ entry, get }) => ({
      premium: readAmount(get<unknown>('premium')),
      // Without the field, it isn't known whether there are any.
      codes: entry('promotionCodelist') && String(get<unknown>('promotionCodelist') ?? ''),
      agentCode: String(get<unknown>('agentCode') ?? ''),
    }),
    application,
  )
  const settled = useDiscount(codes ?? '', agentCode, premium)
  const discount = codes === undefined ? undefined : settled.discount
  if (isFreePremium) return { premium, discount, due: 0 }
  const isKnown = premium !== undefined && discount !== undefined
  const { refusal, retry } = settled
  return {
    premium,
    discount,
    due: isKnown ? Math.max(0, premium - discount) : undefined,
    refusal: refusal && (matchingText(refusal.message) || I18n.invalidPromotionCode),
    retry,
  }
}
