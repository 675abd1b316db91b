import { BenefitCard, hiddenOnPage, variantOf } from '@/benefits'
import { Card, Failed, Rows, Skeleton, Stack } from '@/components'
import { coversShop } from '@/core/products'
import { I18n, useLanguage } from '@/i18n'

import { Figures } from './Figures'
import { PlanHead } from './PlanHead'
import { usePlanPage } from './PlanPage'

/** The plan with what it costs and pays. */
export function PlanCard() {
  useLanguage()
  const { productId, quote, isWhole, setWhole } = usePlanPage()
  if (!quote.plan) return <PlanToCome />
  return (
    <BenefitCard
      benefits={quote.plan.PlanBenefits}
      variant={variantOf(productId)}
      hidden={hiddenOnPage(productId)}
      title={coversShop(productId) ? I18n.benefitForBusinessOwner : I18n.benefit}
      isWhole={isWhole}
      onToggle={() => setWhole(!isWhole)}
    >
      <PlanHead />
      <Figures />
    </BenefitCard>
  )
}

/** What is known of the plan before its quote is there, and a way to ask again when it can't be had. */
export function PlanToCome() {
  const { listed, quote } = usePlanPage()
  const { state, retry } = quote
  return (
    <Stack>
      {listed && (
        <Card isList>
          <Rows>
            <PlanHead />
          </Rows>
        </Card>
      )}
      {state === 'failed' ? <Failed onRetry={retry} /> : <Skeleton rows={3} />}
    </Stack>
  )
}
