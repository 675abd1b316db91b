/*
 * Puts waiting periods, exclusions and documents of the quoted plan into one card. `Documents`
 * alone reads the draft, so a change of the draft by itself redraws that row and not the two
 * sections above it.
 */
import { checkGeneralSetting } from '@/backend'
import { Card, Rows } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { globalNavigate, ScreenEnum } from '@/core/navigation'

import { DocumentViewComponent } from '../conditions/DocumentViewComponent'
import { WaitingPeriodView } from '../conditions/WaitingPeriodView'
import { WhatsExclusionView } from '../conditions/WhatsExclusionView'
import { useDraft, usePlanPage } from './PlanPage'

/** How long the buyer waits, what isn't paid for, and what there is to read. */
export function Conditions() {
  const { productId, quote } = usePlanPage()
  const { plan } = quote
  // The setting lists products whose exclusions stay hidden, hence the negation: a listed product
  // gets no exclusion row.
  const hasExclusions = !checkGeneralSetting(GeneralSettingPropertyEnum.ProductNotShowExclusion, productId)
  return (
    <Card isList>
      <Rows>
        <WaitingPeriodView
          waitingPeriods={plan?.WaitingPeriodSection}
          temporaryInsurance={plan?.TemporaryInsurance}
          productId={productId}
        />
        {hasExclusions && <WhatsExclusionView exclusionSection={plan?.ExclusionSection} />}
        <Documents />
      </Rows>
    </Card>
  )
}

function Documents() {
  const { productId, quote } = usePlanPage()
  const { chosen } = useDraft()
  // `chosen` is taken from the latest render: with no rider picked the terms open with
  // `isHasRider` false, with one or more it is true.
  const openTerms = () =>
    globalNavigate(ScreenEnum.TermsAndConditionsPlanDetail, {
      carrierProductId: productId,
      isHasRider: chosen.length > 0,
      isHiddenButtonAgree: true,
    })
  return <DocumentViewComponent documents={quote.plan?.Documents} onOpenTerms={openTerms} />
}
