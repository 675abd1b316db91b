import { useState } from 'react'

import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { useRootSelector } from '@/core/state'

import { AddedItemsSelector, type ShortlistedPlan } from '../state'
import { CompareFloatBar } from './CompareFloatBar'
import { ShortlistComparatorSheet } from './ShortlistComparatorSheet'

/** The foot of every list of plans: from here two of them are compared. */
export function CompareTray() {
  const plans = useRootSelector(AddedItemsSelector.addedItemsSelector)
  const [isOpen, setIsOpen] = useState(false)

  function compare(chosen: ShortlistedPlan[]) {
    setIsOpen(false)
    const compareItems = chosen.map((plan) => ({ ...plan, isSelectedForComparator: true }))
    globalNavigate(ScreenEnum.ComparatorProducts, { compareItems, items: plans })
  }

  return (
    <>
      <CompareFloatBar
        count={plans.length}
        onRunComparators={() => compare(plans)}
        onShowShortlistComparatorPress={() => setIsOpen(true)}
      />
      <ShortlistComparatorSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onCallbackRunComparator={() =>
          compare(plans.filter(({ isSelectedForComparator }) => isSelectedForComparator))
        }
      />
    </>
  )
}
