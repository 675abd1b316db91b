import { useEffect, useMemo, useState } from 'react'

import { useRootSelector } from '@/core/state'
import { isSamePlan, PlanSelectors, PlanService, type CataloguePlan } from '@/plan'

/** A plan as the catalogue has it. One that isn't there yet is asked for; `isKnown` tells when there is no more to wait for. */
export function useListedPlan(planId: string, productId: string) {
  const plans = useRootSelector(PlanSelectors.rawPlansSelector)
  const listed = useMemo(
    () => plans.find((plan) => isSamePlan(plan, { planId, productId })),
    [plans, planId, productId],
  )
  const [fetched, setFetched] = useState<{ plan?: CataloguePlan }>()
  const isListed = !!listed

  useEffect(() => {
    if (isListed) return
    void PlanService.getSpecificPlanById({ planId, productId }).then(
      ({ data }) => setFetched({ plan: data }),
      () => setFetched({}),
    )
  }, [isListed, planId, productId])

  return { listed: listed ?? fetched?.plan, isKnown: isListed || !!fetched }
}
