import { useEffect, useState } from 'react'

import { useRootSelector } from '@/core/state'
import { PlanSelectors, PlanService } from '@/plan'

/** The plans on offer, with a way to load them again. They are loaded at once where there are none yet. */
export function useCatalogue() {
  const plans = useRootSelector(PlanSelectors.subCategoryPlansSelector)
  const [loading, setLoading] = useState<'no' | 'first' | 'again'>(plans.length ? 'no' : 'first')

  useEffect(() => {
    if (loading === 'no') return
    let isHere = true
    void PlanService.loadCatalogue().then(() => isHere && setLoading('no'))
    return () => {
      isHere = false
    }
  }, [loading])

  return {
    plans,
    isLoading: loading === 'first' && !plans.length,
    isReloading: loading === 'again',
    reload: () => setLoading(plans.length ? 'again' : 'first'),
  }
}
