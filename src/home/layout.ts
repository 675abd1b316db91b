import { recordsOf } from '@/core/lists'

/** The kinds of sections that the published layout of the home screen is made of. */
export const HomeComponentType = {
  TopSearch: 'topSearch',
  HeroBannerForGuest: 'heroBannerForGuest',
  HeroBannerForUser: 'heroBannerForUser',
  ProductCategories: 'productCategories',
  PopularProductForGuest: 'popularProductForGuest',
  PopularProductForUser: 'popularProductForUser',
  FlashSaleForGuest: 'flashSaleForGuest',
  FlashSaleForUser: 'flashSaleForUser',
  OurPartner: 'ourPartner',
} as const
export type HomeComponentType = (typeof HomeComponentType)[keyof typeof HomeComponentType]

/** Stands in place of a category and means all of them. */
export const SHOW_MORE = 'SHOW_MORE'

export interface ActionData {
  /** A plan; in the categories a category, among the partners an insurer. */
  id?: string
  deepLink?: string
  /** The plan, in the words of the published layout, and what a card tells of it. */
  metadata?: {
    CarrierProductId?: string
    ProdutSubCategory?: string
    ProdutCategory?: string
    categoryId?: string
    CarrierId?: string
    insurerName?: string
    name?: string
    sum?: number | string
    premium?: number | string
  } | null
}

/** One thing in a section. Each section reads what it needs of it. */
export interface HomeItem {
  text?: string
  /** A path in the resource store. */
  imageLink?: string
  /** A full address. */
  backgroundImageLink?: string
  actionData?: { type?: string; data?: ActionData }
  bannerId?: string | number
  bannerName?: string
  bannerType?: string
  imageId?: string | number
  productId?: string
  productName?: string
  planId?: string
  planName?: string
}

/** What the first section of a kind holds; nothing when the layout has no such section. */
export function getHomeComponentData(layout: unknown, type: HomeComponentType) {
  const section = recordsOf<{ type?: unknown; data?: unknown }>(layout).find((one) => one.type === type)
  return section && recordsOf<HomeItem>(section.data)
}
