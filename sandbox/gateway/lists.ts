/*
 * Turns quoted plans into option lists, one group for each product. `toGroups` gathers the plans
 * by product and names each group in the chosen language, and `toOption` writes out a plan. The
 * price rule of the plan's shelf decides which figures go with it: a rule without a reader of its
 * own gets the usual ones.
 */
import type { QuoteGroup, QuoteOption } from '../../src/plan/types.ts'
import type { PriceRule } from '../data/catalogue/product.ts'
import { accountValue, type Quote, type Quoted } from './quotes.ts'
import type { Say } from './speak.ts'

type ReadQuote = (quote: Quote) => Partial<QuoteOption>

/**
 * A full premium of 500,000 sold at 450,000 gives a DiscountAmount of 50,000.
 */
const usualFigures: ReadQuote = ({ premium, fullPremium, sumInsured }) => ({
  Premium: fullPremium,
  DiscountedPremium: premium,
  DiscountAmount: fullPremium - premium,
  SumInsured: sumInsured,
})

/**
 * Trips and investments replace the usual figures, while `carValue` only adds to them.
 */
const otherFigures: Partial<Record<PriceRule, ReadQuote>> = {
  trip: ({ premium, sumInsured }) => ({ TotalPremium: premium, SumInsuredPerPerson: sumInsured }),
  carValue: (quote) => ({ ...usualFigures(quote), AssetPremium: quote.premium }),
  investment: (quote) => ({
    PremiumPerYear: quote.premium,
    SumAssured: quote.sumInsured,
    MaturityBenefitAmount: accountValue(quote, quote.period),
  }),
}

const toOption = ({ offer, quote }: Quoted): QuoteOption => ({
  CarrierPlanId: offer.plan.planId,
  GroupName: offer.plan.planGroup,
  DiscountPercent: offer.product.discount,
  ...(otherFigures[offer.shelf.price] ?? usualFigures)(quote),
})

/** The quoted plans by their products. */
export const toGroups = (quoted: Quoted[], say: Say): QuoteGroup[] =>
  [...Map.groupBy(quoted, ({ offer }) => offer.product)].map(([{ name }, plans]) => ({
    CarrierProductName: say(name),
    PackageOptions: plans.map(toOption),
  }))
