/*
 * Draws a plan in one of two forms, picked by the page's `isWhole` flag. The short form is one
 * card with the head and figures; the whole form puts these into the benefit card and adds a
 * second card with exclusions, waiting periods, notes and terms. Without a quoted plan
 * `PlanToCome` stands in for both.
 */
import { BenefitCard } from '@/benefits'
import { blackDocIconImg } from '@/assets/image/icon'
import { Card, MenuRow, Rows, Stack } from '@/components'
import { FootBar } from '@/components/cards'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { WaitingPeriodView } from '../conditions/WaitingPeriodView'
import { WhatsExclusionView } from '../conditions/WhatsExclusionView'
import { Figures } from './Figures'
import { PlanNoticeView } from './notices'
import { PlanToCome } from './PlanCard'
import { PlanHead } from './PlanHead'
import { usePlanPage } from './PlanPage'

/** The plan in short, or with all that there is to say of it. */
export function OlderPlanCard() {
  useLanguage()
  const { productId, configuration, quote, isWhole, setWhole } = usePlanPage()
  const { plan } = quote
  if (!plan) return <PlanToCome />
  // Both forms carry this same bar as their foot, so the way back is there after opening; each
  // press flips the shared flag.
  const bar = (
    <FootBar
      title={isWhole ? I18n.hideContent : I18n.seeBenefitDetails}
      isOpen={isWhole}
      onPress={() => setWhole(!isWhole)}
    />
  )
  if (!isWhole) {
    return (
      <Card isList foot={bar}>
        <Rows>
          <PlanHead />
          <Figures hasBenefits />
        </Rows>
      </Card>
    )
  }
  const openTerms = () =>
    globalNavigate(ScreenEnum.TermsAndConditionsJourney, {
      carrierProductId: productId,
      isHiddenButtonAgree: true,
    })
  // `BenefitCard` is told `isWhole` outright and gets no toggle, because this branch is reached
  // only when the page's flag is set.
  return (
    <Stack>
      <BenefitCard benefits={plan.PlanBenefits} variant="firstGeneration" title={I18n.whatsIncluded} isWhole>
        <PlanHead />
        <Figures />
      </BenefitCard>
      <Card isList foot={bar}>
        <Rows>
          <WhatsExclusionView isShort exclusionSection={plan.ExclusionSection} />
          <WaitingPeriodView isShort waitingPeriods={plan.WaitingPeriodSection} />
          {configuration?.notes && <PlanNoticeView />}
          <MenuRow isLast icon={blackDocIconImg} title={I18n.viewFullPolicyPrinciples} onPress={openTerms} />
        </Rows>
      </Card>
    </Stack>
  )
}
