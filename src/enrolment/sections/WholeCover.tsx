/*
 * Shows the benefits of the quoted plan and, behind a link, its exclusions, waiting periods and
 * policy principles. `WholeCover` deals with the quote and draws `Cover` only when there is a
 * plan, so `Cover` can count on having one.
 */
import { useMemo, useState } from 'react'

import { blackDocIconImg } from '@/assets/image/icon'
import { BenefitCard, excludesBenefitOutOfCollections } from '@/benefits'
import { Card, HandleDocsButton, Link, Rows, SectionTitle, Stack } from '@/components'
import { CardPart, FootBar } from '@/components/cards'
import { getPDFDocumentWithCurrentLang } from '@/core/language'
import { useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import type { PlanDetail } from '@/plan'
import { openDocument, WaitingPeriodView, WhatsExclusionView } from '@/planPage'

import { useApplicationQuote } from '../quote'
import { PlanToCome } from '../quote/PlanToCome'

/** All that a motorbike's liability cover pays for and, once asked for, on which terms. */
export default function WholeCover() {
  useLanguage()
  const quote = useApplicationQuote()
  return (
    <>
      <SectionTitle title={I18n.whatsIncluded} />
      {quote.plan ? <Cover plan={quote.plan} /> : <PlanToCome {...quote} />}
    </>
  )
}

/**
 * Being a component of its own, it can run hooks on a plan that is there. The details start
 * closed, and they are closed again if the plan goes away and comes back, since the state goes
 * with the component.
 */
function Cover({ plan }: { plan: PlanDetail }) {
  const [isOpen, setOpen] = useState(false)
  const riders = useFormValue((form) => form.get('riders'))
  // Only the benefits are taken from this result, which depends on the chosen riders; the terms
  // below come from `plan` itself. It is worked out again when the riders or the plan change.
  const { PlanBenefits } = useMemo(() => excludesBenefitOutOfCollections(riders, plan), [riders, plan])
  // Looked up on each render, so the document goes with the language in use at that time. A plan
  // without principles passes `undefined` on.
  const principles = getPDFDocumentWithCurrentLang(plan.PolicyPrinciple?.DocumentList)
  // The link and the card take turns: the link opens the card, and the card's foot closes it. The
  // terms are mounted only while they are open.
  return (
    <Stack>
      <BenefitCard benefits={PlanBenefits} variant="firstGeneration" isWhole />
      {isOpen ? (
        <Card isList foot={<FootBar isOpen title={I18n.hideDetails} onPress={() => setOpen(false)} />}>
          <Rows>
            <WhatsExclusionView isShort exclusionSection={plan.ExclusionSection} />
            <WaitingPeriodView
              isShort
              waitingPeriods={plan.WaitingPeriodSection}
              temporaryInsurance={plan.TemporaryInsurance}
            />
            <CardPart>
              <HandleDocsButton
                icon={blackDocIconImg}
                title={I18n.viewFullPolicyPrinciples}
                action={() => openDocument(principles)}
              />
            </CardPart>
          </Rows>
        </Card>
      ) : (
        <Link sign="down" title={I18n.showMoreDetails} onPress={() => setOpen(true)} />
      )}
    </Stack>
  )
}
