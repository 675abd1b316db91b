import { OfflineSettingSelector } from '@/backend'
import { AUTO_SCROLL_TIME } from '@/core/constants'
import { inLanguage } from '@/core/language'
import { AuthenticationSelectors } from '@/core/session'
import { createSelector, type RootState } from '@/core/state'
import { PlanSelectors } from '@/plan'

import { bannersOf, BannerTypeEnum, cookDataSliderBanner, type BannerType } from './banners'
import { getHomeComponentData, HomeComponentType, type HomeItem } from './layout'

/** Without a layout in the user's language none of its sections shows, not even an empty one. */
export const hasLayout = createSelector(
  [OfflineSettingSelector.commonAllSelector, OfflineSettingSelector.currentLangSelector],
  ({ vi, en }) => Array.isArray(inLanguage<unknown>(vi, en)),
)

interface Source {
  forGuest: HomeComponentType
  forUser: HomeComponentType
  /** Published banners that follow the section's own items. */
  banners?: BannerType
}

const sectionSelector = ({ forGuest, forUser, banners }: Source) =>
  createSelector(
    [
      OfflineSettingSelector.commonAllSelector,
      OfflineSettingSelector.bannerListSelector,
      PlanSelectors.rawPlansSelector,
      AuthenticationSelectors.isAuthenticatedSelector,
      // Everything below reads in the current language.
      OfflineSettingSelector.currentLangSelector,
    ],
    ({ vi, en }, bannerList, plans, isUser): HomeItem[] | undefined => {
      const layout: unknown = inLanguage(vi, en)
      if (!Array.isArray(layout)) return undefined
      const items = getHomeComponentData(layout, isUser ? forUser : forGuest)
      if (!banners) return items
      const published = cookDataSliderBanner(bannerList, banners, (planId, productId) =>
        plans.find((plan) => plan.planId === planId && plan.productId === productId),
      )
      return [...(items ?? []), ...published]
    },
  )

const forAll = (type: HomeComponentType) => sectionSelector({ forGuest: type, forUser: type })

/** What each section of the home screen shows to the user; nothing where the layout leaves the section out. */
export const homeSections = {
  heroBanners: sectionSelector({
    forGuest: HomeComponentType.HeroBannerForGuest,
    forUser: HomeComponentType.HeroBannerForUser,
    banners: BannerTypeEnum.HeroBanner,
  }),
  categories: forAll(HomeComponentType.ProductCategories),
  fastSale: sectionSelector({
    forGuest: HomeComponentType.FlashSaleForGuest,
    forUser: HomeComponentType.FlashSaleForUser,
    banners: BannerTypeEnum.FastSaleBanner,
  }),
  popularProducts: sectionSelector({
    forGuest: HomeComponentType.PopularProductForGuest,
    forUser: HomeComponentType.PopularProductForUser,
  }),
  partners: forAll(HomeComponentType.OurPartner),
}

/** How long a banner shows before the next one, in milliseconds. */
export const bannerInterval = (type: BannerType) => (state: RootState) => {
  const [banner] = bannersOf(OfflineSettingSelector.bannerListSelector(state), type)
  const seconds = Number(banner?.sliderSpeed)
  return seconds > 0 ? seconds * 1000 : AUTO_SCROLL_TIME
}
