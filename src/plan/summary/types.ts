import type { ProductConfiguration } from '@/backend'
import type { MasterRecord } from '@/core/label'

type Amount = number | string | null

/** A sentence or more on a benefit, with ";" between them; "NA" for none. */
export interface BenefitNote {
  Id?: string
  Description?: string | null
  /** An amount that belongs to it. */
  Value?: Amount
  NumberOfDays?: Amount
}

/** One thing that a plan pays for, or a part of it. A plan tells them all in one list. */
export interface PlanBenefit {
  BenefitCode?: string
  /** The code of the benefit that it is a part of; "NA" for none. */
  ParentBenefit?: string
  BenefitType?: string
  CarrierProductId?: string
  CoverBenefitDescription?: string
  ShortName?: string
  SumInsured?: Amount
  /** The amount in the insurer's words, such as "Up to 100000000". */
  SumInsuredDescription?: string
  Deductible?: Amount
  NumberOfDays?: Amount
  Notes?: BenefitNote[] | null
  /** What there is to learn beyond the notes; may hold markup. */
  AdditionalNotes?: { Description?: string }[] | null
  InterestInfo?: { Year?: Amount; Rate?: Amount }[] | null
  /** The rider that brings it, and what that one costs. */
  RiderId?: string
  RiderPremium?: Amount
  /** Groups of a trip's cover. */
  CoverBenefitGroup?: string
  CoverBenefitGroupDescription?: string
  /** Groups of all other plans that have some, and what these are made of. */
  Group?: string
  GroupDesc?: string
  GroupDescDetails?: string
  Subgroup?: string
  SubgroupDesc?: string
}

/** What can be added to a plan for its staff. */
export interface PackageOption {
  CarrierRiderPlanId: string
  PlanName?: string
  /** For each person. */
  Premium?: Amount
  DiscountedPremium?: Amount
  SumInsured?: Amount
  PlanBenefits?: PlanBenefit[] | null
}

/** Something that can be added to a plan. */
export interface RiderRelation {
  RiderId?: string
  RiderDescription?: string
  RiderTagDescription?: string
  PackageOptions?: PackageOption[] | null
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
    /** The main share of a package for a shop. */
    MainBenefitPremium?: Amount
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
  /** What an investment pays at a death. */
  SumAssured?: Amount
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
  /** Of a company that insures them, or of a shop. */
  numberOfEmployees?: Amount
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
  | 'employees'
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
