import type { Quotes } from '@/answers'
import type { PlanFigures } from '@/core/plans'
import type { CataloguePlan, QuoteGroup, QuoteOption } from '@/plan'

/** A plan of a product list, priced for the answers of the user where there are any. */
export interface ListedPlan extends CataloguePlan {
  /** The gateway has no price for these answers. */
  isHidden?: boolean
  /** The premium is the user's own and not the lowest one. */
  isQuoted?: boolean
}

/** How an option of an answer reads; the language is that in which the gateway was asked. */
export type ReadOption = (option: QuoteOption, group: QuoteGroup, isEnglish: boolean) => PlanFigures

const figuresOf = (option: QuoteOption): PlanFigures => ({
  premiumPerYear: option.PremiumPerYear,
  sumAssured: option.SumAssured,
  maturityBenefitAmount: option.MaturityBenefitAmount,
  planGroup: option.GroupName,
})

export const readOption: ReadOption = (option) => ({
  ...figuresOf(option),
  premium: option.DiscountedPremium || option.Premium || option.PremiumPerPerson || option.PremiumPerYear,
  sumInsured: option.SumInsured || option.SumAssured,
  discountPercent: option.DiscountPercent,
  oldPremium: option.Premium,
  discountAmount: option.DiscountAmount,
  assetPremium: option.AssetPremium,
})

export const readTravelOption: ReadOption = (option, group, isEnglish) => ({
  ...figuresOf(option),
  premium: option.Premium || option.TotalPremium,
  sumInsured: option.SumInsured || option.SumInsuredPerPerson,
  [isEnglish ? 'productNameEn' : 'productNameVi']: group.CarrierProductName,
})

/** The first option of a plan is the one that counts. */
export function readQuotes(groups: readonly QuoteGroup[], read: ReadOption, isEnglish: boolean) {
  const figures: Record<string, PlanFigures> = {}
  for (const group of groups)
    for (const option of group.PackageOptions)
      figures[option.CarrierPlanId] ??= read(option, group, isEnglish)
  return figures
}

// They belong to one price: the discount of the catalogue is none on the premium of a quote.
const noDiscount = {
  oldPremium: undefined,
  discountPercent: undefined,
  discountAmount: undefined,
  assetPremium: undefined,
}

function priced(plan: CataloguePlan, figures: PlanFigures): ListedPlan {
  const known = Object.entries(figures).filter(([, value]) => value !== undefined && value !== null)
  return { ...plan, ...(figures.premium && noDiscount), ...Object.fromEntries(known), isQuoted: true }
}

/** What a plan has for the answers that were told; nothing where it can't be had with them. */
export const figuresFor = ({ productId, figures }: Quotes, plan: CataloguePlan) =>
  !productId || productId === plan.productId ? figures[plan.planId] : undefined

/** The plans of a sub-category, with the prices for what was told there. */
export function listPlans(
  plans: readonly CataloguePlan[],
  quotes: Quotes | undefined,
  subCategoryId: string,
): ListedPlan[] {
  const own = plans.filter((plan) => plan.subCategoryId === subCategoryId)
  if (!quotes) return own
  return own.map((plan) => {
    const figures = figuresFor(quotes, plan)
    return figures ? priced(plan, figures) : { ...plan, isHidden: true }
  })
}
