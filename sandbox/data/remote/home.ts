/*
 * Builds the settings of the home screen: a layout for each language and the sliders with their
 * banners. Both layouts come from the same lists, so they hold the same items in the same order
 * and differ only in their texts. Plans are looked up while the module loads, so one unknown id
 * keeps all of these settings from loading.
 */
import type { BannerList } from '../../../src/home/banners.ts'
import type { HomeItem } from '../../../src/home/layout.ts'
import { type Banner, flashBanners, heroBanners } from '../banners.ts'
import { findOffer } from '../catalogue/plans.ts'
import { categories, type Text } from '../catalogue/subCategories.ts'

type Language = 'en' | 'vi'

/**
 * The literal types that as const keeps let categories[id] be checked. The order here is the order
 * on the screen.
 */
const shownCategories = [1, 2, 3, 5, 6, 7, 8] as const
const popularPlans = ['30003_1', 'NG_MC_1', 'CSP_1', 'PVI-HC_2', '20001_1']
const popularForUsers = ['PVI-FH_2', 'NG_MC_1', 'CSP_1', 'CN.6_1', 'UTV_2']
const partners =
  'BMI PVI MIC BVL FWD BLI VBI HDI AAA PTI BSH MSIG OPES VIETINBANK MOMO PAYOO SMARTPAY RUZ'.split(' ')

/** Of the insurers whose code isn't their name. */
const insurerNames: Record<string, Text> = { BMI: ['Bao Minh', 'Bảo Minh'] }

/**
 * Throws rather than passing undefined on, so a wrong id in the lists above or among the banners
 * shows at once and by name.
 */
const offerOf = (planId: string) => {
  const offer = findOffer(planId)
  if (!offer) throw new Error(`No plan ${planId}`)
  return offer.plan
}

function layout(language: Language) {
  const pick = ([en, vi]: Text) => (language === 'en' ? en : vi)

  const category = (id: string, name: Text): HomeItem => ({
    text: pick(name),
    actionData: { type: 'showSubCategory', data: { id } },
  })

  const popular = (planId: string): HomeItem => {
    const plan = offerOf(planId)
    // Undefined for insurers without an entry, and insurerName then stays undefined too.
    const insurer = insurerNames[plan.insurerKey ?? '']
    return {
      actionData: {
        type: 'goToSubCategoryPlan',
        data: {
          id: planId,
          metadata: {
            name: pick([plan.productNameEn ?? '', plan.productNameVi ?? '']),
            CarrierId: plan.insurerKey,
            insurerName: insurer && pick(insurer),
            CarrierProductId: plan.productId,
            ProdutSubCategory: plan.subCategoryId,
            ProdutCategory: plan.categoryId,
            premium: plan.premium,
            sum: plan.sumInsured,
          },
        },
      },
    }
  }

  const partner = (id: string): HomeItem => ({
    // The app has no picture of this one yet.
    actionData: { type: id === 'HDI' ? 'notshow' : 'show', data: { id } },
  })

  return [
    { type: 'heroBannerForGuest', data: [] },
    { type: 'heroBannerForUser', data: [] },
    {
      type: 'productCategories',
      data: [
        ...shownCategories.map((id) => category(String(id), categories[id])),
        category('SHOW_MORE', ['More', 'Xem thêm']),
      ],
    },
    { type: 'flashSaleForGuest', data: [] },
    { type: 'flashSaleForUser', data: [] },
    { type: 'popularProductForGuest', data: popularPlans.map(popular) },
    { type: 'popularProductForUser', data: popularForUsers.map(popular) },
    { type: 'ourPartner', data: partners.map(partner) },
  ]
}

/**
 * Banner ids are built from the slider's: the second banner of slider 1 gets 1 * 10 + 1 = 11, the
 * first of slider 2 gets 20. They stay distinct while a slider has at most ten banners. The keys
 * of banners are the file names of the pictures, the same for both languages.
 */
const slider = (id: number, type: string, sliderSpeed: number, banners: Record<string, Banner>) => ({
  id,
  name: type,
  type,
  sliderSpeed,
  bannerImageEntities: Object.entries(banners).map(([name, { planId }], place) => ({
    id: id * 10 + place,
    planId,
    productId: offerOf(planId).productId,
    displayOrder: place + 1,
    imageLinkEN: `banners/en/${name}`,
    imageLinkVN: `banners/vi/${name}`,
    actionType: 'goToSubCategoryPlan',
  })),
})

const bannerList: BannerList = {
  sliderBanner: [slider(1, 'Hero Banner', 5, heroBanners), slider(2, 'Fast Sale Banner', 4, flashBanners)],
}

export default {
  /** The home screen leads to the wallet. */
  isActiveECard: true,
  commonAll: { en: layout('en'), vi: layout('vi') },
  bannerList,
}
