import { useFormValue } from '@/forms'
import { FloatBottomDetailComponent } from '@/planPage'
import type { ContinueProps } from '@/stages'

import { useJourney } from '../journey/state'

/** Where the price depends on what is entered: the total that the summary has come to. */
export const TOTAL = 'paymentSummarySection'

export function PriceBar({ title, isReady, onContinue }: ContinueProps) {
  const { carrierProductId = '' } = useJourney()
  const total = useFormValue((form) => form.get<number | null>(TOTAL))
  return (
    <FloatBottomDetailComponent
      productId={carrierProductId}
      premium={total ?? undefined}
      titleButton={title}
      isDisableSubmit={!isReady}
      onStartJourney={onContinue}
    />
  )
}
