import { useEffect } from 'react'

import { readAmount } from '@/core/amount'
import { defineState, useRootSelector } from '@/core/state'
import { useFormValue } from '@/forms'

import { discountOf } from '../journey/requests'
import { application, useJourney } from '../journey/state'

/** What codes take off that can't be changed any more: asked once, whichever stage tells it. */
const told = defineState({
  name: 'settledDiscount',
  initial: { about: '', discount: 0 },
  user: 'all',
  passing: 'all',
})

function useDiscount(codes: string, agentCode: string) {
  const { processId } = useJourney()
  const about = [processId, agentCode, codes].join('/')
  const known = useRootSelector(told.select)
  const isAwaited = codes !== '' && known.about !== about
  useEffect(() => {
    if (!isAwaited) return
    void discountOf(codes.split(','), agentCode || undefined).then(
      (discount) => discount !== undefined && told.write({ about, discount }),
    )
  }, [isAwaited, about, codes, agentCode])
  if (!codes) return 0
  return isAwaited ? undefined : known.discount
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
  const known = useDiscount(codes ?? '', agentCode)
  const discount = codes === undefined ? undefined : known
  if (isFreePremium) return { premium, discount, due: 0 }
  const isKnown = premium !== undefined && discount !== undefined
  return { premium, discount, due: isKnown ? Math.max(0, premium - discount) : undefined }
}
