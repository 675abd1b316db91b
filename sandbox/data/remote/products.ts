/*
 * Derives the settings of products from the catalogue: switches, seat limits, texts, pages of
 * terms, banners and search words. The loops fill switchedOn while the module loads, and both the
 * pages of terms and the export read it afterwards, so they must run first. Texts are laid over
 * each other in three layers: general ones, those of the price rule, and last, at the export,
 * those of a single product.
 */
import type { ProductConfiguration } from '../../../src/backend/productRules.ts'
import type { GeneralSettingProperty } from '../../../src/core/generalSetting.ts'
import { offers, shelves } from '../catalogue/plans.ts'
import type { PriceRule } from '../catalogue/product.ts'
import { subCategories, type Text } from '../catalogue/subCategories.ts'
import { documents } from '../documents.ts'

const inBoth = ([en, vi]: Text) => ({ en, vi })

// Switches

const switchedOn: Partial<Record<GeneralSettingProperty, string[]>> = {}

/**
 * Files an id under each of its switches. A list is created with its first id, so a switch that
 * nobody has is absent from the settings instead of empty.
 */
const switchOn = (id: string, switches: GeneralSettingProperty[] = []) => {
  for (const name of switches) {
    // The assignment stores a new list in switchedOn as well, so the push below reaches the shared
    // object.
    const members = (switchedOn[name] ??= [])
    // The same switch can come from the shelf and from the product, or from two shelves; the id
    // still goes in once.
    if (!members.includes(id)) members.push(id)
  }
}

// Ids of sub-categories and of products share the same lists.
for (const { id, switches } of subCategories) switchOn(id, switches)
for (const { switches, products } of shelves) {
  // A product adds its own switches to those of its shelf; it has no way to turn one of the
  // shelf's off.
  for (const product of products) switchOn(product.id, [...(switches ?? []), ...(product.switches ?? [])])
}

/**
 * Only the limit for other cars varies; pickups stay at 5 seats and vans at 9 for every product
 * and purpose.
 */
const seatLimits = (others: number) => [
  { type: 'PICKUP', seatLimit: 5 },
  { type: 'VAN', seatLimit: 9 },
  { type: 'OTHERS', seatLimit: others },
]
const MOST_SEATS = 54
/**
 * For XE, other private cars may have up to 7 seats and commercial ones up to 54; for XE_PD, both
 * may have 54. The field private is renamed while it is unpacked, because the word is reserved in
 * modules and can't name a variable.
 */
const seatLimitRules = [
  { productID: 'XE', private: 7 },
  { productID: 'XE_PD', private: MOST_SEATS },
].map(({ productID, private: ofPrivateCars }) => ({
  productID,
  rules: [
    { purpose: 'K', purposeNumber: 1, typesOfCar: seatLimits(ofPrivateCars) },
    { purpose: 'C', purposeNumber: 2, typesOfCar: seatLimits(MOST_SEATS) },
  ],
}))

// Texts of single products

const premium: Text = ['Premium', 'Phí bảo hiểm']
const sumInsured: Text = ['Sum Insured', 'Số tiền bảo hiểm']
/**
 * Shared by two price rules below as one object, so changing it in place would change both.
 */
const ofProtection: ProductConfiguration['premiumBaseOnAge'] = {
  mainPolicy: inBoth(['Main policy', 'Quyền lợi chính']),
  rider: inBoth(['Rider', 'Sản phẩm bổ trợ']),
}

/**
 * Spread over the general texts one level deep: the dict of employees replaces the general dict as
 * a whole and therefore repeats premium and sum. A price rule without an entry adds nothing. The
 * marks {n} and {%n%} are left in the texts as they are.
 */
const byPrice: Partial<Record<PriceRule, Partial<ProductConfiguration>>> = {
  age: {
    descPremium: inBoth(['For the age of the insured person', 'Theo độ tuổi của người được bảo hiểm']),
  },
  ageAndGender: {
    premiumBaseOnAge: ofProtection,
    descPremium: inBoth(['For a year, by age and gender', 'Cho một năm, theo độ tuổi và giới tính']),
    isShowYearInsuredPeriod: true,
  },
  members: {
    descPremium: inBoth(['For {n} members', 'Cho {n} thành viên']),
  },
  family: {
    descPremium: inBoth([
      'For up to three people; each further one adds a third',
      'Cho tối đa ba người; mỗi người thêm cộng một phần ba',
    ]),
  },
  trip: {
    specificFunction: 'getPlanDetailTravel',
    descInsuredPeriod: inBoth(['(The length of your trip)', '(Theo thời gian chuyến đi)']),
    descPremiumBaseOnType: [
      { type: '1', description: inBoth(['For one traveller', 'Cho một người']) },
      { type: '2', description: inBoth(['For {n} travellers', 'Cho {n} người']) },
      { type: '3', description: inBoth(['For the whole family', 'Cho cả gia đình']) },
    ],
  },
  investment: {
    specificFunction: 'getPlanDetailUVL',
    premiumBaseOnAge: ofProtection,
    theMaturityBenefit: inBoth(['The maturity benefit after {%n%} years', 'Quyền lợi đáo hạn sau {%n%} năm']),
    periodicPremium: inBoth(['Periodic Premium', 'Định kỳ đóng phí']),
    premiumPaymentPeriod: inBoth(['Premium Payment Period (years)', 'Thời hạn đóng phí (năm)']),
    isShowYearInsuredPeriod: true,
  },
  employees: {
    dict: {
      premium: inBoth(premium),
      sum: inBoth(sumInsured),
      premiumPerPerson: inBoth(['Enter the number of employees', 'Nhập số lượng nhân viên']),
    },
  },
}

/**
 * The Map leaves one configuration for each product id. If a product stands on several shelves,
 * the last one wins, with its price rule, but the product keeps the place where it first appeared.
 * A price rule of the product's own goes before that of its shelf.
 */
const planConfigs = [
  ...new Map(
    shelves.flatMap(({ price, products }) =>
      products.map(({ id, name, about, price: ownPrice }): [string, ProductConfiguration] => [
        id,
        {
          productId: id,
          name: inBoth(name),
          description: inBoth(about),
          titleTotalPremium: inBoth(['Total Premium', 'Tổng phí bảo hiểm']),
          dict: { premium: inBoth(premium), sum: inBoth(sumInsured) },
          ...byPrice[ownPrice ?? price],
        },
      ]),
    ),
  ).values(),
]

/**
 * Laid over planConfigs at the export, field by field, so a field here replaces the derived one
 * completely. A key that matches no product id has no effect and raises no error. The content of
 * conditionToJoin is one string with semicolons between the conditions, in both languages.
 */
const particulars: Record<string, Partial<ProductConfiguration>> = {
  'PVI-FH': {
    plans: ['PVI-FH_1', 'PVI-FH_2', 'PVI-FH_3'].map((planId) => ({
      planId,
      planDescription: inBoth([
        'Private rooms and direct billing at 180 hospitals.',
        'Phòng riêng và bảo lãnh viện phí tại 180 bệnh viện.',
      ]),
    })),
  },
  '30002': { prefixPlanName: '#' },
  'CN.6': {
    conditionToJoin: {
      title: inBoth(['Conditions to join', 'Điều kiện tham gia']),
      content: inBoth([
        'You live in Vietnam;You are 16 to 60 years old;You are not in hospital today',
        'Bạn đang sinh sống tại Việt Nam;Bạn từ 16 đến 60 tuổi;Bạn không đang điều trị tại bệnh viện',
      ]),
    },
  },
  SUCKHOE_BL02: { requireGender: 'F' },
  '10014': {
    notes: [
      inBoth([
        'The certificate comes by email and stands with the policy.',
        'Giấy chứng nhận được gửi qua email và có trong chi tiết hợp đồng.',
      ]),
    ],
  },
}

// Pages of terms, where the app brings none along

const pagesOf = (productId: string, language: string) =>
  [1, 2, 3].map((page) => `/tnc/${productId}/${language}/${page}`)

/** Before the purchase, some products show their terms in short. */
const shortPagesOf = (productId: string, language: string) => pagesOf(productId, language).slice(0, 2)

/**
 * Keys are made of product, language and kind. A product with neither riders nor short terms gets
 * two, such as 'CN.6-en' and 'CN.6-vi'; with both it gets eight, as each language then has the
 * plain key, '-planDetail', and a '-rider' twin of either. The twins point to the same pages as
 * the keys they are made from.
 */
const tncDocuments = Object.fromEntries(
  planConfigs.flatMap(({ productId }) => {
    // One offer with riders is enough for the whole product.
    const hasRiders = offers.some(({ product }) => product.id === productId && product.riders)
    // The list is missing when no product has the switch, and undefined then counts as no short
    // terms.
    const hasShortTerms = switchedOn.listProductHaveMultipleTC?.includes(productId)
    return ['en', 'vi'].flatMap((language) =>
      [
        [`${productId}-${language}`, pagesOf(productId, language)] as const,
        ...(hasShortTerms
          ? [[`${productId}-${language}-planDetail`, shortPagesOf(productId, language)] as const]
          : []),
      ].flatMap(([key, pages]) =>
        hasRiders
          ? [
              [key, pages],
              [`${key}-rider`, pages],
            ]
          : [[key, pages]],
      ),
    )
  }),
)

/**
 * The fixed settings stand after the spread of switchedOn, so they would win over a switch of the
 * same name. Products without an entry in particulars pass through unchanged, since spreading
 * undefined adds nothing.
 */
export default {
  generalSetting: {
    ...switchedOn,
    seatLimitRules,
    relationMandatoryFieldsAboveEightTeen: ['2', '5', '6'],
    stageSpecialProductLife: ['UVL_Review'],
    stageUnderwritingNotAllowBack: ['FWD-CI_HealthDeclaration'],
  },
  planConfigs: planConfigs.map((configuration) => ({
    ...configuration,
    ...particulars[configuration.productId],
  })),
  subCategoryJson: subCategories.map(({ id, description }) => ({
    subCategoryId: id,
    description: inBoth(description),
  })),
  bannerList: {
    imageBanner: shelves.flatMap(({ subCategoryId, products }) => {
      // Products on a shelf share one picture, that of the shelf's sub-category. Its id has to be
      // among subCategories, because the result goes into the link without a fallback.
      const thing = subCategories.find(({ id }) => id === subCategoryId)?.thing
      return products.map(({ id }) => ({ productId: id, imageLinkVN: `product-banners/${thing}` }))
    }),
  },
  tncDocuments,
  documentNameJson: Object.entries(documents).map(([id, { name, isBuiltIn = false }]) => ({
    id,
    lang: inBoth(name),
    localFileAvailable: isBuiltIn,
  })),
  hotKeywordsJson: {
    en: ['Family health', 'Motorbike', 'Cancer', 'Travel', 'Phone screen', 'Maternity'],
    vi: ['Sức khỏe gia đình', 'Xe máy', 'Ung thư', 'Du lịch', 'Màn hình điện thoại', 'Thai sản'],
  },
  suggestionKeywordsJson: {
    en: [
      'health',
      'health care',
      'family health',
      'hospital cash',
      'dental care',
      'maternity',
      'cancer care',
      'critical illness',
      'accident',
      'motorbike',
      'motorbike damage',
      'car damage',
      'car liability',
      'phone screen',
      'travel',
      'family travel',
      'life',
      'loan protection',
    ],
    vi: [
      'sức khỏe',
      'sức khỏe gia đình',
      'nằm viện',
      'răng miệng',
      'thai sản',
      'ung thư',
      'bệnh hiểm nghèo',
      'tai nạn',
      'xe máy',
      'mất cắp xe máy',
      'vật chất ô tô',
      'bắt buộc ô tô',
      'màn hình điện thoại',
      'du lịch',
      'du lịch gia đình',
      'nhân thọ',
      'khoản vay',
    ],
  },
}
