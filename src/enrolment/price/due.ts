import { useEffect, useState } from 'react'

import { readAmount } from '@/core/amount'
import { useFormValue } from '@/forms'

import { discountOf } from '../journey/requests'
import { application, useJourney } from '../journey/state'

/** What codes take off that can't be changed any more. */
function useDiscount(codes: string, agentCode: string) {
  const [told, tell] = useState<{ codes: string; discount: number | undefined }>()
  useEffect(() => {
    if (!codes) return
    let isAwaited = true
    void discountOf(codes.split(','), agentCode || undefined).then(
      (discount) => isAwaited && tell({ codes, discount }),
    )
    return () => {
      isAwaited = false
    }
  }, [codes, agentCode])
  if (!codes) return 0
  return told?.codes === codes ? told.discount : undefined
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
