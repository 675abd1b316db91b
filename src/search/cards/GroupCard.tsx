import { memo } from 'react'

import { fill, I18n, useLanguage } from '@/i18n'
import type { ListedPlan } from '../quotes/quotes'

import { MoreOrLess } from './MoreOrLess'
import { PlanCard } from './PlanCard'
import type { CardInList } from './variants'

interface GroupCardProps extends CardInList {
  onOpen?: (plan: ListedPlan) => void
  /** Leads to the other plans that the card stands for. */
  onMore: (plan: ListedPlan) => void
}

/** The card of one plan that may stand for several. */
export const GroupCard = memo(function GroupCard({ plan, variant, others, onOpen, onMore }: GroupCardProps) {
  useLanguage()
  return (
    <PlanCard
      plan={plan}
      variant={variant}
      onOpen={onOpen}
      end={
        others > 0 && (
          <MoreOrLess
            isOpen={false}
            title={fill(I18n.viewMoreNoProducts, { '{%n%}': others })}
            onPress={() => onMore(plan)}
          />
        )
      }
    />
  )
})
