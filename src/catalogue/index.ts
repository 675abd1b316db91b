export { bannersOf, BannerTypeEnum, cookDataSliderBanner, type BannerList, type BannerType } from './banners'
