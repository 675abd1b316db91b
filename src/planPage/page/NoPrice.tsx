import { Card, Message } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { openPlansBeside } from '@/plan'
import { noPriceText } from '@/prequote'

import { PlanHead } from './PlanHead'
import { usePlanPage } from './PlanPage'

/** Stands in the place of a plan that isn't for whom or what was told: the list has others, and can be told anew. */
export function NoPrice() {
  useLanguage()
  const { reference, subCategoryId } = usePlanPage()
  return (
    <Card isList>
      <PlanHead />
      <Message
        title={noPriceText(subCategoryId)}
        text={I18n.changeItAboveTheList}
        answers={[{ title: I18n.viewAllPlans, onPress: () => openPlansBeside(reference) }]}
      />
    </Card>
  )
}
