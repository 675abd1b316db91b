import type { PlanFigures } from '@/core/plans'

import type { GatewayPlan, RiderRelation } from './summary'

// What the backend and the product gateway tell of plans. Amounts are in dong; ids are always texts.

/** A plan is known by both of its ids: two products may use the same plan id. */
export interface PlanKey {
  planId: string
  productId: string
}

/** `tagId` is a value of `TagId`; a `tagValue` such as "10%" announces a discount. */
export interface PlanTag {
  tagId: string
  tagValue?: string
}
/** `riderId` is an `Id` of the gateway's table RiderMaster. */
export interface PlanRider {
  riderId: string
}

/** A plan as the catalogue lists it. */
export interface CataloguePlan extends PlanKey, PlanFigures {
  id?: string | number
  /** A member of `ProductCodeEnum` makes a card of its own. */
  productCode?: string
  categoryId?: string
  categoryNameEn?: string
  categoryNameVi?: string
  subCategoryId?: string
  subCategoryNameEn?: string
  subCategoryNameVi?: string
  /** The insurer's code, such as "BMI". */
  insurerKey?: string
  planNameEn?: string
  planNameVi?: string
  /** Shown where there is no amount. */
  premiumDescriptionEn?: string
  premiumDescriptionVi?: string
  sumInsuredDescriptionEn?: string
  sumInsuredDescriptionVi?: string
  tags?: PlanTag[]
  riders?: PlanRider[]
}

export interface SubCategory {
  categoryId: string
  categoryNameEn: string
  categoryNameVi: string
  subCategoryId: string
  subCategoryNameEn: string
  subCategoryNameVi: string
  productId?: string
  insurerKey?: string
}

/** A plan that comes with a second one for free. */
export interface GiftOffer {
  getPlanId: string
  getProductId: string
  [detail: string]: unknown
}

/** A label that hangs from the cards of some plans. */
export interface PromotionTag {
  id: string | number
  /** Shown in both languages. */
  tagNameEn: string
  iconId: 'none' | 'quickPurchase' | 'gift'
  /** The colour of the label, such as "#ED5E24". */
  visualColor: string
  isEnabled: boolean
}

export interface PromotionProductTag {
  tagId: string | number
  displayOrder: number
  isEnable: boolean
}

/** The promotion tags of one plan. */
export interface ProductTagLink extends PlanKey {
  promotionProductTags: PromotionProductTag[]
}

/** The gateway's plan list, priced for the answers of a pre-quote form: a group of options for each product. */
export interface QuoteGroup {
  CarrierProductName?: string
  PackageOptions: QuoteOption[]
}

export interface QuoteOption {
  /** The catalogue's `planId`. */
  CarrierPlanId: string
  /** Goes to the plan's `planGroup`. */
  GroupName?: string
  /** Before the discount. */
  Premium?: number
  DiscountedPremium?: number
  DiscountPercent?: number
  DiscountAmount?: number
  AssetPremium?: number
  PremiumPerPerson?: number
  PremiumPerYear?: number
  TotalPremium?: number
  SumInsured?: number
  SumInsuredPerPerson?: number
  SumAssured?: number
  MaturityBenefitAmount?: number
}

/** One file in the keeping of the gateway. */
export interface PlanDocument {
  DocumentId: string
}

export interface ExclusionSection {
  ItemList?: { Id?: string; Desc?: string }[]
  /** In English and Vietnamese; where there are riders, theirs follow in the same order. */
  DocumentList?: PlanDocument[]
}

export interface WaitingPeriod {
  /** Tells the order. */
  Id: string
  Name?: string
  /** An explanation may follow on a line of its own, in brackets. */
  Desc?: string
  /** May hold markup. */
  Note?: string
  /** A `GroupId` of the table WaitingPeriodGroupRelation. */
  Group?: string
  SubItemList?: WaitingPeriod[]
}

export interface WaitingPeriodSection {
  /** May hold markup. */
  SectionDescription?: string
  ItemList?: WaitingPeriod[]
}

export interface TemporaryInsurance {
  Description?: string
}

/** A document about a plan, in one language or in English and Vietnamese. */
export interface ReferenceDocument {
  /** An `id` of the published list of document names, in any case. */
  DocumentName?: string
  DocumentCode?: string
  DocumentList?: PlanDocument[]
}

/** What an investment may have grown to by then. */
export interface IllustrationRow {
  InvestmentYear?: number
  InvestmentAmt?: number
  AccountValue?: number
}

/** A plan with everything that its own page shows. */
export interface PlanDetail extends GatewayPlan {
  CarrierPlanId?: string
  CarrierProductName?: string
  PlanName?: string
  /** A part of one: 0.1 for ten per cent. */
  DiscountPercent?: number
  RiderRelations?: RiderRelation[] | null
  ExclusionSection?: ExclusionSection
  WaitingPeriodSection?: WaitingPeriodSection
  TemporaryInsurance?: TemporaryInsurance[]
  /** The rules of the policy, in English and Vietnamese. */
  PolicyPrinciple?: { DocumentList?: PlanDocument[] }
  IllustrationInfo?: IllustrationRow[]
  Documents?: ReferenceDocument[]
}

export interface ComparedPlan {
  CarrierId: string
  CarrierPlanId: string
  PlanName?: string
  Premium?: number
  TotalPremium?: number
}

/** Something that plans pay for, with what each says of it. */
interface ComparedItem {
  ItemName?: string
  ItemValues?: { CarrierPlanId: string; ItemValue?: string | number }[] | null
}

/** Two plans side by side. */
export interface PlanComparison {
  ProductList?: ComparedPlan[] | null
  CompareResultList?: ComparedItem[] | null
}

/** What the backend answers as `data`, by path. */
export interface BackendData {
  /** `?isDetails=false`: every plan. */
  '/master/products/plan-level-flatten': CataloguePlan[]
  /** `?isDetails=true`: every sub-category, in the order in which they are offered. */
  '/master/products/sub-cat-level-flatten': SubCategory[]
  /** Followed by a product's id and a plan's. */
  '/master/products/plan': CataloguePlan
  /** `?query=`: the plans that a search finds. */
  '/master/products/search': CataloguePlan[]
  '/customer-promotion/buy-one-get-one': { buyOneGetOne: GiftOffer[] }
  '/back-office/promotion-tag/search': { promotionTag: PromotionTag[] }
  '/back-office/promotion-product/search': { promotionProduct: ProductTagLink[] }
  /** GET, POST and DELETE alike answer the whole list as it is then. */
  '/user/wish-list': { wishList: PlanKey[] }
}
