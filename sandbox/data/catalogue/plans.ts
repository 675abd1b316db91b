/*
 * Turns the shelves of all catalogue files into one flat list of offers, once, when the module is
 * loaded. Shelves are first sorted as the app lists them, then each product gets a shelf with its
 * own price rule, and each row becomes a plan with an id, amounts in dong and tags. Ids and tags
 * depend on position, so sorting must come before numbering.
 */
import type { CataloguePlan } from '../../../src/plan/types.ts'
import { future } from './future.ts'
import { health } from './health.ts'
import { people } from './people.ts'
import type { PlanRow, Product, Shelf } from './product.ts'
import { property } from './property.ts'
import { categories, subCategories } from './subCategories.ts'
import { travel } from './travel.ts'

/** A plan of the catalogue with all that is known of its product. */
export interface Offer {
  shelf: Shelf
  product: Product
  row: PlanRow
  plan: CataloguePlan
}

const MILLION = 1_000_000

/** Premiums end in two zeros. */
export const roundPremium = (premium: number) => Math.round(premium / 100) * 100

/** A sub-category and its category. */
export function placeOf(subCategoryId: string) {
  const place = subCategories.find(({ id }) => id === subCategoryId)
  // Since offers is built on loading, a shelf with an unknown sub-category stops the import
  // itself, provided it has a plan.
  if (!place) throw new Error(`No sub-category ${subCategoryId}`)
  const [categoryNameEn, categoryNameVi] = categories[place.categoryId]
  const [subCategoryNameEn, subCategoryNameVi] = place.name
  return {
    categoryId: String(place.categoryId),
    categoryNameEn,
    categoryNameVi,
    subCategoryId,
    subCategoryNameEn,
    subCategoryNameVi,
  }
}

// Every third product is popular, and so on: enough for each tag to find something in most sub-categories.
function tagsOf({ discount }: Product, number: number) {
  // The number counts products through all sorted shelves, from zero. Number 9 gets tags 1 and 4,
  // number 7 only tag 2, besides a possible discount tag.
  const tags: { tagId: string; tagValue?: string }[] = []
  if (number % 3 === 0) tags.push({ tagId: '1' })
  if (number % 4 === 1) tags.push({ tagId: '4' })
  if (number % 5 === 2) tags.push({ tagId: '2' })
  if (discount) tags.push({ tagId: '5', tagValue: `${Math.round(discount * 100)}%` })
  return tags
}

function toPlan(planId: string, shelf: Shelf, product: Product, row: PlanRow): CataloguePlan {
  const [name, sumInsured, premium] = row
  const { id: productId, insurer, describedAs, discount, riders } = product
  // Thousands become dong. This amount is kept as the old premium, without rounding, when there is
  // a discount.
  const whole = premium * 1000
  return {
    id: planId,
    planId,
    productId,
    ...placeOf(shelf.subCategoryId),
    productCode: product.productCode,
    planGroup: product.name[0],
    insurerKey: insurer,
    productNameEn: product.name[0],
    productNameVi: product.name[1],
    planNameEn: name[0],
    planNameVi: name[1],
    premium: roundPremium(whole * (1 - (discount ?? 0))),
    ...(discount && { oldPremium: whole, discountPercent: discount }),
    sumInsured: sumInsured * MILLION,
    ...(describedAs && {
      sumInsuredDescriptionEn: describedAs.sumInsured[0],
      sumInsuredDescriptionVi: describedAs.sumInsured[1],
      premiumDescriptionEn: describedAs.premium[0],
      premiumDescriptionVi: describedAs.premium[1],
    }),
    riders: riders?.map((riderId) => ({ riderId })),
  }
}

const places = subCategories.map(({ id }) => id)

/** In the order in which the app lists the sub-categories. */
export const shelves = [...health, ...people, ...property, ...travel, ...future].toSorted(
  (one, other) => places.indexOf(one.subCategoryId) - places.indexOf(other.subCategoryId),
)

/**
 * Shared by all calls and never reset, so a product on a second shelf goes on counting instead of
 * repeating an id.
 */
const countOfProduct = new Map<string, number>()

/** "30005_1", "30005_2", … also where a product stands in two sub-categories. */
function nextPlanId(productId: string) {
  const count = (countOfProduct.get(productId) ?? 0) + 1
  countOfProduct.set(productId, count)
  return `${productId}_${count}`
}

export const offers: Offer[] = shelves
  .flatMap((shelf) =>
    shelf.products.map((product) => ({ shelf: { ...shelf, price: product.price ?? shelf.price }, product })),
  )
  .flatMap(({ shelf, product }, number) =>
    product.plans.map((row) => {
      // Has to run once for each row, in order, as every call uses up a number.
      const plan = toPlan(nextPlanId(product.id), shelf, product, row)
      return { shelf, product, row, plan: { ...plan, tags: tagsOf(product, number) } }
    }),
  )

/**
 * Gives undefined when nothing matches. An empty productId counts as none given.
 */
export const findOffer = (planId: string, productId?: string) =>
  offers.find(({ plan }) => plan.planId === planId && (!productId || plan.productId === productId))
