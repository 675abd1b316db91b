import type { ProductConfiguration } from '@/backend'
import type { MasterRecord } from '@/core/label'

type Amount = number | string | null

export interface PlanBenefit {
  ParentBenefit?: string
  ShortName?: string
  SumInsured?: Amount
  SumInsuredDescription?: string
  BenefitCode?: string
  Group?: string
  GroupDesc?: string
  GroupDescDetails?: string
}

/** A plan as the product gateway tells it, with the figures of its quote. */
export interface GatewayPlan {
  CarrierId?: string
  CarrierProductId?: string
  PremiumPerPerson?: Amount
  Premium?: Amount
  PremiumDescription?: string
  /** The whole, its shares and, by names of their own, the riders. */
  Premiums?: {
    TotalPremium?: Amount
    'Main Benefits'?: Amount
    'Main Policy'?: Amount
    PPDRider?: Amount
    CI?: Amount
  } | null
  AnnualPremium?: Amount
  TotalPremium?: Amount
  DiscountedPremium?: Amount
  AssetPremium?: Amount
  MainProductPremium?: Amount
  RiderPremium?: Amount
  SumInsured?: Amount
  SumInsuredDescription?: string
  InsuredPeriod?: Amount
  PlanBenefits?: PlanBenefit[]
  MaturityAmt?: Amount
  Deductible?: Amount
}

/** What a summary reads of a policy that was bought. */
export interface PolicyFigures {
  whatYouPay?: Amount
  premium?: Amount
  sumInsured?: Amount
  insuredPeriodFrom?: string
  insuredPeriodTo?: string
  tripInformation?: { travelPolicyType?: string } | null
  insuredTravelMembers?: unknown[] | null
  carrierProductId?: string
}

export interface SummaryInput {
  plan: GatewayPlan | null | undefined
  /** The insurers. */
  carriers: readonly (MasterRecord & { Code: string })[]
  configuration: ProductConfiguration | undefined
  policy?: PolicyFigures
  /** The answers of someone who asks for a travel cover. */
  trip?: { travelType?: string; numberOfPeople?: number | string }
  /** The insured period in words, where it does not come from the plan. */
  period?: string
  hasBenefits?: boolean
}

export type RowKind =
  | 'premiumPerPerson'
  | 'premium'
  | 'sumInsured'
  | 'insurer'
  | 'insuredPeriod'
  | 'benefit'
  | 'maturityBenefit'
  | 'periodicPremium'
  | 'premiumPaymentPeriod'
  | 'deductible'

export interface SummaryRow {
  /** What the row tells, whatever its title says. */
  kind: RowKind
  title: string
  /** An amount, or the text of a row that has none. */
  desc?: Amount
  /** Shown when there is no amount. */
  descString?: string
  children?: { title: string; desc?: Amount }[]
}
