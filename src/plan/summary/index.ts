/*
 * Puts together the three summaries of a plan from the row definitions, and passes on premiumOf
 * and the types for the rest of the program. Each summary is a list of definitions given to
 * summarizeBy, and the order of that list is the order of the rows on the screen.
 */
import {
  benefits,
  deductible,
  insurer,
  maturityBenefit,
  periodicPremium,
  planInsuredPeriod,
  planSumInsured,
  policyEmployees,
  policyInsuredPeriod,
  policySumInsured,
  premiumPaymentPeriod,
  premiumPerPerson,
  unitLinkedInsuredPeriod,
  unitLinkedSumInsured,
} from './figures'
import { policyPremium, quotedPremium, unitLinkedPremium } from './premium'
import type { RowDefinition } from './summary'
import type { SummaryInput, SummaryRow } from './types'

export { premiumOf } from './premium'
export type {
  BenefitNote,
  GatewayPlan,
  PackageOption,
  PlanBenefit,
  PolicyFigures,
  RiderRelation,
  RowKind,
  SummaryInput,
  SummaryRow,
} from './types'

/**
 * Takes the definitions once and returns the function that callers use with each input.
 */
const summarizeBy =
  (definitions: readonly RowDefinition[]) =>
  (input: SummaryInput): SummaryRow[] => {
    const { plan } = input
    // An empty object counts as no plan, so definitions can rely on a plan with at least one
    // field.
    if (!plan || !Object.keys(plan).length) return []
    // flatMap evens out the three kinds of result: undefined becomes [] and vanishes, a single row
    // is added, and a list such as that of benefits is spread in place.
    return definitions.flatMap((define) => define({ ...input, plan }) ?? [])
  }

/** The figures of a plan that is on offer. */
export const convertListShortPlanDetailInfo = summarizeBy([
  premiumPerPerson,
  quotedPremium,
  planSumInsured,
  insurer,
  planInsuredPeriod,
  benefits,
  maturityBenefit,
  periodicPremium,
  premiumPaymentPeriod,
  deductible,
])

/** The figures of a unit-linked life plan, on offer or bought. */
export const convertListShortPlanDetailInfoUVL = summarizeBy([
  insurer,
  unitLinkedInsuredPeriod,
  premiumPaymentPeriod,
  periodicPremium,
  unitLinkedPremium,
  maturityBenefit,
  unitLinkedSumInsured,
])

/** The figures of any other policy that was bought. */
export const convertListShortPlanDetailInfoJourney = summarizeBy([
  policyPremium,
  policySumInsured,
  insurer,
  policyInsuredPeriod,
  policyEmployees,
  deductible,
])
