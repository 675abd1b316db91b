import { useEffect, useState } from 'react'

import { useRootSelector } from '@/core/state'
import { PlanSelectors, PlanService } from '@/plan'

/** The plans on offer, with a way to load them again. They are loaded at once where there are none yet. */
export function useCatalogue() {
  const plans = useRootSelector(PlanSelectors.subCategoryPlansSelector)
  const [isAsking, setIsAsking] = useState(!plans.length)

  useEffect(() => {
    if (!isAsking) return
    let isHere = true
    void PlanService.loadCatalogue().then(() => isHere && setIsAsking(false))
    return () => {
      isHere = false
    }
  }, [isAsking])

  return { plans, isLoading: isAsking && !plans.length, reload: () => setIsAsking(true) }
}
