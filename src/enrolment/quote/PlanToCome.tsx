import { Card, Link, Skeleton, Text } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import type { PlanQuote } from '@/plan'

/** Stands in the place of what a plan tells, and asks again for one that can't be had. */
export function PlanToCome({ state, retry }: PlanQuote) {
  useLanguage()
  if (state !== 'failed') return <Skeleton rows={2} />
  return (
    <Card isForm>
      <Text look="body">{I18n.sorrySomethingWrong}</Text>
      <Link title={I18n.tryAgain} onPress={retry} />
    </Card>
  )
}
