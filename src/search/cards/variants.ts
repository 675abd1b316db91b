import { ProductCodeEnum } from '@/core/products'
import type { ListedPlan } from '../quotes/quotes'

import {
  childFigures,
  foundFigures,
  groupFigures,
  motorLiabilityFigures,
  motorLossFigures,
  sortedFigures,
  universalLifeFigures,
  wishedFigures,
  type FiguresOf,
} from './figures'

interface Variant {
  /** The most lines of the product's name; 0 where it stands above the card already. */
  productLines: number
  /** The most lines of the plan's name; 0 where nobody chooses by it. */
  planLines: number
  figures: FiguresOf
  /** What the tags of the plan announce. */
  hasDiscounts?: boolean
  /** Whether a second plan comes for free. */
  hasGift?: boolean
  /** What is particular to some products: all of it, or what matters outside their own list. */
  notes?: 'all' | 'general'
  /** What a universal-life plan pays in the end. */
  hasMaturityBenefit?: boolean
  cannotBeCompared?: boolean
}

/** The cards on which plans are shown, each for its place or its kind of product. */
export const variants = {
  /** Stands for a group of plans. */
  group: {
    productLines: 3,
    planLines: 2,
    figures: groupFigures,
    hasDiscounts: true,
    hasGift: true,
    notes: 'all',
  },
  /** One plan of an opened group. */
  child: { productLines: 0, planLines: 1, figures: childFigures, hasGift: true },
  /** One plan of a sorted list. */
  sorted: { productLines: 1, planLines: 1, figures: sortedFigures },
  /** Stands for a group among the results of a search. */
  found: {
    productLines: 2,
    planLines: 2,
    figures: foundFigures,
    hasDiscounts: true,
    hasGift: true,
    notes: 'general',
  },
  motorLoss: { productLines: 2, planLines: 0, figures: motorLossFigures, hasGift: true },
  motorLiability: {
    productLines: 2,
    planLines: 0,
    figures: motorLiabilityFigures,
    hasGift: true,
    cannotBeCompared: true,
  },
  universalLife: {
    productLines: 2,
    planLines: 2,
    figures: universalLifeFigures,
    hasMaturityBenefit: true,
  },
  /** On the wishlist. */
  wished: { productLines: 2, planLines: 2, figures: wishedFigures, cannotBeCompared: true },
} satisfies Record<string, Variant>

export type VariantName = keyof typeof variants

export const variantOf = (name: VariantName): Variant => variants[name]

/** The card of a plan: that of its place, unless its kind of product has one of its own there. */
export function cardFor(place: 'group' | 'sorted' | 'found', { productCode }: ListedPlan): VariantName {
  if (productCode === ProductCodeEnum.PHD) return 'motorLoss'
  if (productCode === ProductCodeEnum.CTPL) return 'motorLiability'
  return place === 'group' && productCode === ProductCodeEnum.UVL ? 'universalLife' : place
}

export interface CardInList {
  plan: ListedPlan
  variant: VariantName
  /** How many more plans of its group the card stands for. */
  others: number
}

/** The cards that stand for a group of variants. */
export function cardsOf(place: 'group' | 'found', plans: ListedPlan[]): CardInList[] {
  const [first] = plans
  if (!first) return []
  const variant = cardFor(place, first)
  // Each of these plans is one of a kind, and their cards have no room for a way to the others.
  if (variant === 'motorLoss') return plans.map((plan) => ({ plan, variant, others: 0 }))
  return [{ plan: first, variant, others: variant === place ? plans.length - 1 : 0 }]
}
