/*
 * Flattens the banners of one type into a single list of pictures that can be shown and pressed.
 * `cookDataSliderBanner` picks the banners with `bannersOf`, asks the caller's `findPlan` for the
 * plan of each picture, and puts the plan into `actionData` under the keys that `planOf` in
 * `actions.ts` reads.
 */
import { getPartnerText } from '@/backend'
import { inLanguage } from '@/core/language'
import { recordsOf } from '@/core/lists'
import type { CataloguePlan } from '@/plan'

/**
 * Compared with the published `type` as exact text, so a change of case or spacing here would
 * leave that banner out.
 */
export const BannerTypeEnum = {
  HeroBanner: 'Hero Banner',
  FastSaleBanner: 'Fast Sale Banner',
  ProductBanner: 'Product Banner',
} as const
export type BannerType = (typeof BannerTypeEnum)[keyof typeof BannerTypeEnum]

interface BannerImage {
  id: string | number
  planId?: string
  productId?: string
  displayOrder?: number
  imageLinkEN?: string
  imageLinkVN?: string
  backgroundLinkEN?: string
  backgroundLinkVN?: string
  /**
   * Handed on unchanged as the type of the item's action.
   */
  actionType?: string
  deepLink?: string
}

interface SliderBanner {
  id: string | number
  name?: string
  type: string
  /** Seconds between two pictures. */
  sliderSpeed?: number | string
  bannerImageEntities?: BannerImage[] | null
}

export interface BannerList {
  sliderBanner?: SliderBanner[]
}

/** The published banners of a type. */
export const bannersOf = (banners: BannerList | undefined, type: BannerType) =>
  recordsOf<SliderBanner>(banners?.sliderBanner).filter((banner) => banner.type === type)

/**
 * Gives undefined for a plan that isn't in the catalogue; the picture is kept even so.
 */
type FindPlan = (planId: string | undefined, productId: string | undefined) => CataloguePlan | undefined

/** One item for each picture of the banners of a type, with the plan that it leads to. */
export const cookDataSliderBanner = (banners: BannerList | undefined, type: BannerType, findPlan: FindPlan) =>
  bannersOf(banners, type).flatMap((banner) =>
    recordsOf<BannerImage>(banner.bannerImageEntities).map((image) => {
      // Without a plan the item still has its pictures and its link. For a picture with `planId`
      // "gone", the item keeps "gone" as its own `planId`, while the action's `id` becomes '', so
      // a press that needs a plan does nothing.
      const plan = findPlan(image.planId, image.productId)
      // The links are chosen by the language at the time of the call, so the items have to be made
      // anew after a switch.
      return {
        bannerId: banner.id,
        bannerName: banner.name,
        bannerType: banner.type,
        imageId: image.id,
        planId: image.planId,
        productId: image.productId,
        order: image.displayOrder,
        planName: plan?.planNameEn,
        productName: plan?.productNameEn,
        imageLink: inLanguage(image.imageLinkVN, image.imageLinkEN),
        backgroundImageLink: inLanguage(image.backgroundLinkVN, image.backgroundLinkEN),
        actionData: {
          type: image.actionType,
          data: {
            id: plan?.planId ?? '',
            subCategoryId: plan?.subCategoryId,
            deepLink: image.deepLink,
            metadata: {
              CarrierId: plan?.insurerKey,
              CarrierProductId: plan?.productId,
              ProdutCategory: plan?.categoryId,
              ProdutSubCategory: plan?.subCategoryId,
              name: plan?.productNameEn,
              sum: plan?.sumInsured,
              premium: plan?.premium,
              insurerName: getPartnerText(plan?.insurerKey),
            },
          },
        },
      }
    }),
  )
