import { Card, Link, Skeleton, Text } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import type { PlanQuote } from '@/plan'

/** Says in a card that a plan can't be had, and asks again for it. */
export function PlanFailed({ retry }: Pick<PlanQuote, 'retry'>) {
  useLanguage()
  return (
    <>
      <Text look="body">{I18n.sorrySomethingWrong}</Text>
      <Link title={I18n.tryAgain} onPress={retry} />
    </>
  )
}

/** Stands in the place of what a plan tells. */
export const PlanToCome = ({ state, retry }: PlanQuote) =>
  state === 'failed' ? (
    <Card isForm>
      <PlanFailed retry={retry} />
    </Card>
  ) : (
    <Skeleton rows={2} />
  )
