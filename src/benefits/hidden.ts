import { checkGeneralSetting } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { ProductIdEnum } from '@/core/products'
import type { GatewayPlan } from '@/plan'

import { BenefitCodes, BenefitTypeEnum } from './codes'
import type { VariantName } from './variants'

const { BTRider, BTRiderBenefit, BTRiderChild, SubRiderBenefit } = BenefitTypeEnum

const NONE: readonly string[] = []
const RIDERS: readonly string[] = [BTRider]
/** What riders bring, which has its place among the riders. */
export const RIDER_BENEFITS: readonly string[] = [BTRider, BTRiderChild, BTRiderBenefit]
export const RIDER_PART_BENEFITS: readonly string[] = [...RIDER_BENEFITS, SubRiderBenefit]

/** Their riders stand apart, whether any was chosen or not. */
export const PRODUCT_HAS_RIDER: readonly (string | undefined)[] = [
  ProductIdEnum.TERM_LIFE,
  ProductIdEnum.COMPREHENSIVE,
  ProductIdEnum.PD_CAR,
]

const showsRiders = (productId: string | undefined) =>
  checkGeneralSetting(GeneralSettingPropertyEnum.ProductNotShowExclusion, productId)

/** What the page of a plan leaves to its riders. */
export const hiddenOnPage = (productId: string | undefined) =>
  showsRiders(productId) ? NONE : RIDER_BENEFITS

/** What the review and a policy leave out: of an investment only the riders themselves, of others what is asked. */
export function hiddenInCard(
  variant: VariantName,
  productId: string | undefined,
  types: readonly string[] = NONE,
) {
  if (variant !== 'investment') return types
  return showsRiders(productId) ? NONE : RIDERS
}

const withoutRiderOnly = <Plan extends GatewayPlan>(plan: Plan): Plan => ({
  ...plan,
  PlanBenefits: plan.PlanBenefits?.filter(({ BenefitCode }) => BenefitCode !== BenefitCodes.RIDER_ONLY),
})

/** The plan as a policy with these riders has it; "0" stands for none. */
export const excludesBenefitOutOfPolicyBenefit = <Plan extends GatewayPlan>(
  riders: readonly string[] | null | undefined,
  plan: Plan,
) => (riders?.length && !riders.includes('0') ? plan : withoutRiderOnly(plan))

/** The plan as an application has it, by what its field "riders" holds. */
export const excludesBenefitOutOfCollections = <Plan extends GatewayPlan>(riders: unknown, plan: Plan) =>
  riders === '0' ? withoutRiderOnly(plan) : plan
