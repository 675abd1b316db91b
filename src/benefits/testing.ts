import type { PlanBenefit } from '@/plan'

/** For tests: a benefit, or with a parent a part of one. */
export const benefitOf = (BenefitCode: string, more: PlanBenefit = {}): PlanBenefit => ({
  BenefitCode,
  ParentBenefit: 'NA',
  BenefitType: 'C',
  CoverBenefitDescription: BenefitCode,
  ...more,
})

export const partOf = (ParentBenefit: string, BenefitCode: string, more: PlanBenefit = {}) =>
  benefitOf(BenefitCode, { ParentBenefit, BenefitType: 'SC', ...more })
