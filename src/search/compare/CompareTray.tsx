import { useState } from 'react'

import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { useRootSelector } from '@/core/state'

import { AddedItemsSelector, type ShortlistedPlan } from '../state'
import type { Pair } from '../comparison/comparisonOf'
import { CompareFloatBar } from './CompareFloatBar'
import { ShortlistComparatorSheet } from './ShortlistComparatorSheet'

interface CompareTrayProps {
  /** On the page that compares already: takes the next two plans. */
  onCompare?: (pair: Pair) => void
  /** The user has done with comparing. */
  onClear?: () => void
}

const openComparison = (compareItems: Pair) => globalNavigate(ScreenEnum.ComparatorProducts, { compareItems })

/** The foot of every list of plans: from here two of them are compared. */
export function CompareTray({ onCompare, onClear }: CompareTrayProps) {
  const plans = useRootSelector(AddedItemsSelector.addedItemsSelector)
  const [isOpen, setIsOpen] = useState(false)

  function compare([one, other]: ShortlistedPlan[]) {
    setIsOpen(false)
    if (one && other) (onCompare ?? openComparison)([one, other])
  }

  return (
    <>
      <CompareFloatBar
        count={plans.length}
        isOnProductComparatorPage={!!onCompare}
        onRunComparators={() => compare(plans)}
        onShowShortlistComparatorPress={() => setIsOpen(true)}
      />
      <ShortlistComparatorSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onCallbackRunComparator={compare}
        onCallbackClearSelections={onClear}
      />
    </>
  )
}
