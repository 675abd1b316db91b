/*
 * Gathers the state behind a plan's page and gives it out as two memoized values, `page` and
 * `draft`. The catalogue entry fills gaps in the reference, the reference and answers form the
 * request, and the quote that comes back sets the first riders. For a shop the picks and employees
 * flow back into the request, so changing them can bring a new quote.
 */
import { useCallback, useEffect, useMemo, useState } from 'react'

import { selectTold } from '@/answers'
import { getProductConfig } from '@/backend'
import { askEmployees, firstChoice, toggleRider, type RiderChoice } from '@/benefits'
import type { PlanReference } from '@/core/plans'
import { coversShop } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { answersFor, PlanService, usePlanQuote } from '@/plan'

import { refusedRiders } from '../refusedRiders'
import { trackViewed } from '../tracking'
import { draftOf, keepDraft } from './guestDraft'
import type { PlanPage, PurchaseDraft } from './PlanPage'
import { useListedPlan } from './useListedPlan'

/**
 * One shared array, so an empty choice keeps its identity between renders and doesn't renew the
 * draft. It also differs from undefined: undefined means that no choice was made yet and the quote
 * may still set one, while this means that nothing is chosen.
 */
const NOTHING: readonly RiderChoice[] = []

/** A shop's package is priced by the gateway; whatever else can be added, by the page. */
const packageOf = ([first]: readonly RiderChoice[], employees: number | undefined) =>
  first && employees
    ? { NumberOfEmployees: employees, RiderPlanId: first.productElementCode, RiderId: first.riderOpted }
    : {}

/** The plan with its quote, and what is put together for it. */
export function usePlanPageState(
  { planId = '', productId = '', ...opened }: PlanReference,
  isFirstGeneration: boolean,
): { page: PlanPage; draft: PurchaseDraft } {
  const { listed, isKnown } = useListedPlan(planId, productId)
  const subCategoryId = opened.subCategoryId || listed?.subCategoryId || ''
  const categoryId = opened.categoryId || listed?.categoryId
  const insurerKey = listed?.insurerKey ?? ''
  const reference = useMemo(
    () => ({ planId, productId, subCategoryId, categoryId, insurerKey }),
    [planId, productId, subCategoryId, categoryId, insurerKey],
  )
  const [isWhole, setWhole] = useState(false)
  const key = `${productId} ${planId}`
  // Read once, on the first render, before the effect below writes the draft anew; for somebody
  // signed in that write clears it.
  const [before] = useState(() => draftOf(key))
  const [employees, setEmployees] = useState(before?.employees)
  const [picked, setPicked] = useState(before?.picked)
  const chosen = picked ?? NOTHING

  // As a string, equal answers compare equal; a fresh object would differ each time.
  const answers = useRootSelector(() => JSON.stringify(answersFor(reference, 'forQuote')))
  const isShop = coversShop(productId)
  // The first generation sends the three ids only. For a shop, one chosen package and 5 employees
  // add `NumberOfEmployees: 5` with both rider ids; lacking either, `packageOf` adds nothing.
  const request = {
    CarrierProductId: productId,
    CarrierPlanId: planId,
    CarrierId: insurerKey,
    ...(!isFirstGeneration && {
      ProductCategory: categoryId,
      ProductSubCategory: subCategoryId,
      ...(JSON.parse(answers) as object),
      ...(isShop && packageOf(chosen, employees)),
    }),
  }
  // The request waits until the catalogue lookup has ended, even in failure, because the insurer
  // and perhaps the category come from it.
  const quote = usePlanQuote(isKnown ? request : undefined)
  const { quotes } = useRootSelector(selectTold(subCategoryId))
  // Where nothing was told, there is no such plan.
  const isRefused = !isFirstGeneration && !!quotes && quote.state === 'failed' && !!quote.isNone
  // Some plans come with a rider for free.
  if (!picked && quote.plan) setPicked(isFirstGeneration ? NOTHING : firstChoice(quote.plan))

  const { plan, state } = quote
  useEffect(() => {
    if (!plan || state !== 'priced') return
    void PlanService.getSpecificPlanById({ planId: plan.CarrierPlanId ?? planId, productId }).then(
      ({ data }) => data && trackViewed(data),
      () => {},
    )
  }, [plan, state, planId, productId])

  useEffect(() => keepDraft({ key, picked, employees }), [key, picked, employees])

  // The updater form works on the latest picks, so the subscription needs no dependencies.
  // Undefined picks stay undefined, which leaves the first choice to the quote.
  useEffect(
    () =>
      refusedRiders.subscribe((refused) =>
        setPicked((before) => before?.filter(({ riderOpted }) => !refused.includes(riderOpted))),
      ),
    [],
  )

  const configuration = getProductConfig(productId)
  const page = useMemo(
    () => ({
      planId,
      productId,
      subCategoryId,
      reference,
      isFirstGeneration,
      listed,
      configuration,
      quote,
      isRefused,
      isWhole,
      setWhole,
    }),
    [
      planId,
      productId,
      subCategoryId,
      reference,
      isFirstGeneration,
      listed,
      configuration,
      quote,
      isRefused,
      isWhole,
    ],
  )
  const toggle = useCallback(
    (rider: RiderChoice) => setPicked((before = NOTHING) => toggleRider(before, rider)),
    [],
  )
  const draft = useMemo(
    () => ({
      chosen,
      toggle,
      employees,
      // Undefined changes nothing. A count of 0 clears both the number and the picks, while 5 sets
      // the number and keeps the picks.
      askForEmployees: async () => {
        const count = await askEmployees(employees)
        if (count === undefined) return
        setEmployees(count || undefined)
        if (!count) setPicked(NOTHING)
      },
    }),
    [chosen, toggle, employees],
  )
  return { page, draft }
}
