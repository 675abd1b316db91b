import { readAmount } from '@/core/amount'
import { isValidAgeForMaternityRider } from '@/core/insured'
import { ProductIdEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import type { GatewayPlan, PlanBenefit, RiderRelation } from '@/plan'

import { FREE_RIDER, MATERNITY_RIDER } from './codes'
import { isTopBenefit } from './tree'

/** What was added to a plan, as an application takes it. */
export interface RiderChoice {
  riderOpted: string
  /** The package of the rider. */
  productElementCode?: string
}

/** Adds a rider or takes it off again, with whatever was chosen of it. */
export function toggleRider(chosen: readonly RiderChoice[], rider: RiderChoice): RiderChoice[] {
  const others = chosen.filter(({ riderOpted }) => riderOpted !== rider.riderOpted)
  return others.length < chosen.length ? others : [...chosen, rider]
}

const findParentBenefitWithId = (
  benefits: readonly PlanBenefit[] | null | undefined,
  riderId: string | undefined,
) => (riderId ? benefits?.find((benefit) => isTopBenefit(benefit) && benefit.RiderId === riderId) : undefined)

export const isFreeRider = ({ RiderId, RiderPremium }: PlanBenefit) =>
  RiderId === FREE_RIDER && readAmount(RiderPremium) === 0

/** What a plan comes with from the start. */
export function firstChoice(plan: Pick<GatewayPlan, 'PlanBenefits'> | null | undefined): RiderChoice[] {
  const benefit = findParentBenefitWithId(plan?.PlanBenefits, FREE_RIDER)
  return benefit && isFreeRider(benefit) ? [{ riderOpted: FREE_RIDER }] : []
}

/** The rider that was bought, with the package that was bought of it. */
export const getOptionRiderFromGroup = (
  riders: readonly RiderRelation[] | null | undefined,
  riderId: string | undefined,
  packageId: string | undefined,
) =>
  (riders ?? []).flatMap((rider) => {
    const option = rider.PackageOptions?.find(({ CarrierRiderPlanId }) => CarrierRiderPlanId === packageId)
    return option && rider.RiderId === riderId ? [{ ...rider, PackageOptions: [option] }] : []
  })

export interface InsuredPerson {
  gender?: string
  /** Date of birth, as "2000-12-31". */
  dob?: string
}

/** Maternity care of one product is only for women of a certain age. Without a gender, it is left to the user. */
export function canHaveRider(riderId: string, productId: string | undefined, { gender, dob }: InsuredPerson) {
  if (productId !== ProductIdEnum.COMPREHENSIVE || riderId !== MATERNITY_RIDER) return true
  return gender === 'F' ? isValidAgeForMaternityRider(dob) : gender !== 'M'
}

/** How many people work in a shop; nothing when the owner leaves it open. */
export const askEmployees = (employees?: number) =>
  askUser('BSSelfEmployeesProtectionValidateMembers', { employees })
