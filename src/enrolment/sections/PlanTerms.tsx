/*
 * Puts waiting periods, exclusions and documents of the quoted plan on one card. The plan may not
 * be there yet; the three parts then get `undefined`, and this section tells nothing of the
 * quote's state itself.
 */
import { Card, Rows, Stack } from '@/components'
import { useLanguage } from '@/i18n'
import { DocumentViewComponent, WaitingPeriodView, WhatsExclusionView } from '@/planPage'

import { useJourney } from '../journey/state'
import { useApplicationQuote } from '../quote'

/** How long the buyer waits, what isn't paid for, and what there is to read. */
export default function PlanTerms() {
  useLanguage()
  const { carrierProductId } = useJourney()
  const { plan } = useApplicationQuote()
  return (
    <Stack isFirst>
      <Card isList>
        <Rows>
          <WaitingPeriodView waitingPeriods={plan?.WaitingPeriodSection} productId={carrierProductId} />
          <WhatsExclusionView exclusionSection={plan?.ExclusionSection} />
          <DocumentViewComponent documents={plan?.Documents} />
        </Rows>
      </Card>
    </Stack>
  )
}
