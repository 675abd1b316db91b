/*
 * Builds the full record of one quoted plan: its prices, period, benefits, riders, conditions and
 * documents. `describe` works out the total once and then gathers the parts from the helpers above
 * it, which all start from the same pair of offer and quote. Wording that depends on the
 * customer's language goes through `say`, while documents are listed in both languages. The
 * shelf's price rule decides which further figures are added and how the period is written.
 */
import type { PlanBenefit } from '../../src/plan/summary/types.ts'
import type { PlanDetail } from '../../src/plan/types.ts'
import { conditionsOf } from '../data/catalogue/conditions.ts'
import { covers } from '../data/catalogue/covers.ts'
import { employeePackages, packagePremium } from '../data/catalogue/packages.ts'
import type { PriceRule } from '../data/catalogue/product.ts'
import { documentId, documents } from '../data/documents.ts'
import { benefitsOf, ridersOf, toRecords } from './benefits.ts'
import { accountValue, type Answers, invested, type Quoted } from './quotes.ts'
import type { Say } from './speak.ts'

// Premiums

/** It pays for disability, too, which has a premium of its own. */
const TERM_LIFE = '20001'

/** Amounts by the names of the insurers' core: the whole, its shares, and what each rider would add. */
function premiumsOf(quoted: Quoted, total: number) {
  const { premium } = quoted.quote
  // The disability share is rounded once and the main policy takes the rest, so the two always add
  // up to the premium: 1,000,000 splits into 150,000 and 850,000. For other products the share is
  // 0, and spreading 0 adds no PPDRider at all.
  const forDisability = quoted.offer.product.id === TERM_LIFE ? Math.round(premium * 0.15) : 0
  return {
    TotalPremium: total,
    'Main Benefits': premium,
    MainBenefitPremium: premium,
    'Main Policy': premium - forDisability,
    ...(forDisability && { PPDRider: forDisability }),
    ...Object.fromEntries(ridersOf(quoted).map(({ key, premium: added }) => [key, added])),
  }
}

/**
 * A rule without an entry adds nothing, as `describe` spreads the undefined result. The
 * TotalPremium of a trip stands at the top level of the record, apart from the one within
 * Premiums.
 */
const furtherFigures: Partial<Record<PriceRule, (quoted: Quoted) => Partial<PlanDetail>>> = {
  members: ({ quote }) => ({ DiscountedPremium: quote.premium }),
  trip: ({ quote }) => ({ TotalPremium: quote.premium }),
  carValue: ({ quote }) => ({ AssetPremium: quote.premium, Deductible: 500_000 }),
  employees: ({ quote }) => ({ PremiumPerPerson: quote.premium }),
  // With a premium of 10,000,000 and a rider of 350,000, MainProductPremium is 9,650,000, and only
  // that part grows in AccountValue. InvestmentAmt counts the whole premium, so year 10 shows
  // 100,000,000 paid in. Years beyond the period are dropped: a period of 15 leaves the rows 5, 10
  // and 15, and the last one's AccountValue equals MaturityAmt.
  investment: ({ quote }) => ({
    AnnualPremium: quote.premium,
    MainProductPremium: invested(quote),
    RiderPremium: quote.rider,
    MaturityAmt: accountValue(quote, quote.period),
    IllustrationInfo: [5, 10, 15, 20]
      .filter((year) => year <= quote.period)
      .map((year) => ({
        InvestmentYear: year,
        InvestmentAmt: quote.premium * year,
        AccountValue: accountValue(quote, year),
      })),
  }),
}

/**
 * An investment gives the bare number of years, such as "15". Others carry their unit, such as "5
 * days" for a trip or "12 Months".
 */
const periodOf = ({ offer, quote: { period } }: Quoted, say: Say) => {
  if (offer.shelf.price === 'investment') return String(period)
  const unit = offer.shelf.price === 'trip' ? (['days', 'ngày'] as const) : (['Months', 'tháng'] as const)
  return `${period} ${say(unit)}`
}

// Sections

const inBothLanguages = (productId: string, name: string) =>
  (['en', 'vi'] as const).map((language) => ({ DocumentId: documentId(productId, name, language) }))

const sectionsOf = ({ offer: { product, shelf } }: Quoted, say: Say) => {
  // A product's own cover goes before that of its shelf. The Ids below are places in these lists,
  // counted from 1, so reordering the conditions changes them.
  const { waiting, exclusions } = conditionsOf(product.cover ?? shelf.cover)
  return {
    WaitingPeriodSection: {
      ItemList: waiting.map(({ name, about, group }, place) => ({
        Id: String(place + 1),
        Name: say(name),
        Desc: say(about),
        Group: group,
      })),
    },
    ExclusionSection: {
      ItemList: exclusions.map((exclusion, place) => ({ Id: String(place + 1), Desc: say(exclusion) })),
      DocumentList: inBothLanguages(product.id, 'Exclusions'),
    },
    PolicyPrinciple: { DocumentList: inBothLanguages(product.id, 'TermsAndConditions') },
    Documents: Object.entries(documents)
      .filter(([name]) => name !== 'Exclusions')
      .map(([name, { code }]) => ({
        DocumentName: name,
        DocumentCode: code,
        DocumentList: inBothLanguages(product.id, name),
      })),
  }
}

function relationsOf(quoted: Quoted, say: Say) {
  // Only this product offers packages to choose from. Any other lists its riders, each described
  // by its first benefit, or left without a description when it has none.
  if (quoted.offer.product.id !== 'SEP') {
    return ridersOf(quoted).map(({ id, benefits: [benefit] }) => ({
      RiderId: id,
      RiderDescription: benefit && say(benefit.name),
    }))
  }
  const { riderId, name, options } = employeePackages
  return [
    {
      RiderId: riderId,
      // One name for each language, whichever was asked for.
      RiderTagDescription: name[0],
      RiderDescription: name[1],
      PackageOptions: options.map((option) => ({
        CarrierRiderPlanId: option.id,
        PlanName: option.name,
        Premium: option.premium,
        DiscountedPremium: option.discountedPremium,
        SumInsured: option.sumInsured,
        PlanBenefits: packageBenefits(quoted, option.sumInsured, say),
      })),
    },
  ]
}

/** A package shows what stands below its first benefit. */
function packageBenefits(quoted: Quoted, sumInsured: number, say: Say): PlanBenefit[] {
  const frame = { BenefitCode: employeePackages.riderId, ParentBenefit: 'NA' }
  // A copy with the package's sum insured, so that the benefits are worked out for that package
  // while the customer's own quote stays as it was.
  const priced = { ...quoted, quote: { ...quoted.quote, sumInsured } }
  const benefits = covers.staff.flatMap((benefit) => toRecords(benefit, priced, say))
  // The frame becomes the single root: benefits that had no parent are hung below it, and deeper
  // ones keep the parent they have.
  return [
    frame,
    ...benefits.map((benefit) =>
      benefit.ParentBenefit === 'NA' ? { ...benefit, ParentBenefit: frame.BenefitCode } : benefit,
    ),
  ]
}

/** A plan with all that its page shows, priced for the customer. */
export function describe(quoted: Quoted, answers: Answers, say: Say): PlanDetail {
  const { offer, quote } = quoted
  const { product, shelf, row, plan } = offer
  // The chosen package is added on top of the quote. Premium and TotalPremium within Premiums show
  // this sum, while the main benefit's figures there stay at the quote's premium.
  const total = quote.premium + packagePremium(answers.RiderPlanId, answers.NumberOfEmployees)
  return {
    CarrierPlanId: plan.planId,
    CarrierProductId: product.id,
    CarrierId: product.insurer,
    CarrierProductName: say(product.name),
    PlanName: say(row[0]),
    Premium: total,
    Premiums: premiumsOf(quoted, total),
    DiscountPercent: product.discount,
    SumInsured: quote.sumInsured,
    InsuredPeriod: periodOf(quoted, say),
    ...furtherFigures[shelf.price]?.(quoted),
    PlanBenefits: benefitsOf(quoted, say),
    RiderRelations: relationsOf(quoted, say),
    ...sectionsOf(quoted, say),
  }
}
