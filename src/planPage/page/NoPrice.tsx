import { toldIn } from '@/answers'
import { Card, Message } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { PlanHead } from './PlanHead'
import { usePlanPage } from './PlanPage'

/** Stands in the place of a plan that isn't for whom or what was told: the list has others, and can be told anew. */
export function NoPrice() {
  useLanguage()
  const { subCategoryId } = usePlanPage()
  const { insuredPerson, investment } = toldIn(subCategoryId)
  const openList = () =>
    globalNavigate(ScreenEnum.SearchExtendedScreen, { subCategoryId, isForceHiddenBottomSheet: true })
  return (
    <Card isList>
      <PlanHead />
      <Message
        title={insuredPerson || investment ? I18n.noPriceForThisPerson : I18n.noPriceForThisInformation}
        text={I18n.changeItAboveTheList}
        answers={[{ title: I18n.viewAllPlans, onPress: openList }]}
      />
    </Card>
  )
}
