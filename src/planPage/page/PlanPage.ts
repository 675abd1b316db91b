import { createContext, use } from 'react'

import type { ProductConfiguration } from '@/backend'
import type { RiderChoice } from '@/benefits'
import type { PlanReference } from '@/core/plans'
import type { CataloguePlan, PlanKey, PlanQuote } from '@/plan'

/** What the parts of a plan's page show. */
export interface PlanPage {
  planId: string
  productId: string
  /** From which it was opened; what was told there counts. */
  subCategoryId: string
  /** All that names the plan. */
  reference: PlanReference & PlanKey
  isFirstGeneration: boolean
  /** As the catalogue has it; absent until it is known. */
  listed: CataloguePlan | undefined
  configuration: ProductConfiguration | undefined
  quote: PlanQuote
  /** Nobody is insured by this plan for whom or what was told. */
  isRefused: boolean
  /** All benefits, or the first ones. */
  isWhole: boolean
  setWhole: (isWhole: boolean) => void
}

/** What the buyer puts together. It begins empty and ends with the page. */
export interface PurchaseDraft {
  chosen: readonly RiderChoice[]
  toggle: (rider: RiderChoice) => void
  /** How many people work in the shop. */
  employees: number | undefined
  askForEmployees: () => void
}

function holdInContext<Value>() {
  const Context = createContext<Value | undefined>(undefined)
  function useHeld() {
    const value = use(Context)
    if (!value) throw new Error('This stands on the page of a plan only')
    return value
  }
  return [Context, useHeld] as const
}

// Two of them, so that a press on a rider redraws no benefits.
export const [PlanPageContext, usePlanPage] = holdInContext<PlanPage>()
export const [DraftContext, useDraft] = holdInContext<PurchaseDraft>()
