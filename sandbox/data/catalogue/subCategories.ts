/*
 * Holds the catalogue's categories and sub-categories as plain data, with every text in English
 * and Vietnamese. A sub-category points to its category by number, and the type of that number is
 * derived from the keys of the category table, so the compiler refuses a number that has no entry
 * there. Other data points back by the string id, as the travel shelves do with '20' and '19'.
 * Nothing is computed here, and the one import is a type, so loading it runs no other module.
 */
import type { GeneralSettingProperty } from '../../../src/core/generalSetting.ts'

/**
 * English stands at index 0 and Vietnamese at index 1, and code such as `cause[0]` and `cause[1]`
 * in the claim questions relies on that order. Both are strings, so the compiler doesn't notice a
 * swapped pair. The tuple has to be readonly: the tables declared `as const` hold readonly pairs,
 * which can't be assigned to a mutable tuple.
 */
export type Text = readonly [en: string, vi: string]

/**
 * `satisfies` checks that each entry is a pair of texts but keeps the exact keys, so `keyof typeof
 * categories` is the union of 1 to 8. An annotation as `Record<number, Text>` would widen it to
 * `number`, and a sub-category with category 9 would compile. JavaScript enumerates integer keys
 * in ascending order, however they are written: `Object.keys` gives 4 between 3 and 5. An order
 * for display therefore has to come from `subCategories`, where category 4 stands last.
 */
export const categories = {
  1: ['Health', 'Sức khỏe'],
  2: ['Family', 'Gia đình'],
  3: ['Accident', 'Tai nạn'],
  5: ['Travel', 'Du lịch'],
  6: ['Women', 'Phụ nữ'],
  7: ['Property', 'Tài sản'],
  8: ['Life', 'Nhân thọ'],
  4: ['Business', 'Doanh nghiệp'],
} as const satisfies Record<number, Text>

/**
 * Entries of the same category stand next to each other in the list, so a new one belongs beside
 * its siblings.
 */
export interface SubCategory {
  /**
   * Unique in the list and kept as a string, so a comparison with the number 20 fails where '20'
   * matches. The ids follow no order: '16' stands between '3' and '12'.
   */
  id: string
  /** The picture on the pages of its products. */
  thing: string
  /**
   * Has to be a key of `categories`, so a new category is entered there first. For example,
   * sub-category '13' has 4 and so belongs to Business.
   */
  categoryId: keyof typeof categories
  name: Text
  description: Text
  /** What the sub-category asks for before it tells prices, and what else is switched on for it. */
  switches?: GeneralSettingProperty[]
}

/**
 * Sub-categories '1', '9' and '10' all hold this same array, not copies of it. Adding a switch
 * here changes all three, and so would pushing to the `switches` of one of them; a switch for just
 * one needs an array of its own.
 */
const insuredAge: GeneralSettingProperty[] = [
  'showSubcategoryLifeValidateAge',
  'showSubCategoryHealthValidate',
]

/** In the order in which the app lists them. */
export const subCategories: SubCategory[] = [
  {
    id: '1',
    thing: 'health',
    categoryId: 1,
    name: ['Single Health', 'Sức khỏe cá nhân'],
    description: ['Hospital bills that don’t touch your savings', 'Nằm viện không lo tiền viện phí'],
    switches: insuredAge,
  },
  {
    id: '2',
    thing: 'ribbon',
    categoryId: 1,
    name: ['Cancer Care', 'Bảo hiểm ung thư'],
    description: ['Money for treatment from the first diagnosis', 'Có tiền điều trị ngay khi phát hiện bệnh'],
  },
  {
    id: '3',
    thing: 'hospital',
    categoryId: 1,
    name: ['Critical Illness', 'Bệnh hiểm nghèo'],
    description: ['A lump sum when you need it most', 'Nhận một khoản lớn đúng lúc cần nhất'],
  },
  {
    id: '16',
    thing: 'ribbon',
    categoryId: 1,
    name: ['Men’s Cancer Care', 'Ung thư nam giới'],
    description: ['Made for the cancers that men get most', 'Dành cho các bệnh ung thư nam giới hay gặp'],
  },
  {
    id: '12',
    thing: 'family',
    categoryId: 2,
    name: ['Family Care', 'Sức khỏe gia đình'],
    description: ['One policy for everyone who eats at your table', 'Một hợp đồng cho cả mâm cơm nhà mình'],
    switches: ['showSubcategoryFamilyHealthWarningCalculator'],
  },
  {
    id: '5',
    thing: 'family',
    categoryId: 2,
    name: ['Family Accident', 'Tai nạn gia đình'],
    description: ['From two to ten people, one low premium', 'Từ hai đến mười người, một mức phí nhẹ nhàng'],
    switches: ['showSubCategoryFamilyAccident'],
  },
  {
    id: '4',
    thing: 'plaster',
    categoryId: 3,
    name: ['Personal Accident', 'Tai nạn cá nhân'],
    description: ['Around the clock, at work and on the road', 'Bảo vệ 24/7, lúc đi làm và cả khi đi đường'],
  },
  {
    id: '11',
    thing: 'car',
    categoryId: 3,
    name: ['Driver & Passengers', 'Người ngồi trên ô tô'],
    description: ['Everyone in your car, on every trip', 'Cho mọi người trên xe, trong mọi chuyến đi'],
  },
  {
    id: '20',
    thing: 'plane',
    categoryId: 5,
    name: ['International Travel', 'Du lịch quốc tế'],
    description: ['Doctors, delays and luggage abroad', 'Khám chữa bệnh, trễ chuyến, hành lý ở nước ngoài'],
    switches: ['showSubCategoryTravel'],
  },
  {
    id: '19',
    thing: 'suitcase',
    categoryId: 5,
    name: ['Family Travel', 'Du lịch gia đình'],
    description: ['Two adults and the children on one policy', 'Cha mẹ và các con chung một hợp đồng'],
    switches: ['showSubCategoryTravel'],
  },
  {
    id: '9',
    thing: 'flower',
    categoryId: 6,
    name: ['Woman Care', 'Sức khỏe phụ nữ'],
    description: ['From maternity to the yearly check-up', 'Từ thai sản đến khám sức khỏe hằng năm'],
    switches: insuredAge,
  },
  {
    id: '15',
    thing: 'ribbon',
    categoryId: 6,
    name: ['Women’s Cancer Care', 'Ung thư nữ giới'],
    description: [
      'Breast, cervix and ovaries, found and treated early',
      'Phát hiện và điều trị sớm ung thư vú, tử cung',
    ],
  },
  {
    id: '7',
    thing: 'scooter',
    categoryId: 7,
    name: ['Motorbike', 'Xe máy'],
    description: [
      'The compulsory certificate and more, in two minutes',
      'Bảo hiểm bắt buộc và hơn thế, mua trong hai phút',
    ],
  },
  {
    id: '25',
    thing: 'car',
    categoryId: 7,
    name: ['Compulsory Car Liability', 'TNDS bắt buộc ô tô'],
    description: ['The certificate the police ask for', 'Giấy chứng nhận bắt buộc khi lái xe'],
    switches: ['showSubCategoryCTPLCar'],
  },
  {
    id: '24',
    thing: 'car',
    categoryId: 7,
    name: ['Car Damage', 'Vật chất ô tô'],
    description: ['Scratches, floods and theft', 'Trầy xước, ngập nước và mất cắp'],
    switches: ['showSubCategoryPDCar'],
  },
  {
    id: '8',
    thing: 'cracked',
    categoryId: 7,
    name: ['Mobile Protection', 'Bảo vệ điện thoại'],
    description: ['A new screen when yours breaks', 'Vỡ màn hình, thay màn hình mới'],
  },
  {
    id: '10',
    thing: 'umbrella',
    categoryId: 8,
    name: ['Life', 'Nhân thọ'],
    description: ['So that those you love can carry on', 'Để người thân yêu vẫn vững vàng'],
    switches: insuredAge,
  },
  {
    id: '23',
    thing: 'growth',
    categoryId: 8,
    name: ['Universal Life', 'Liên kết chung'],
    description: ['Protection that grows your money', 'Vừa bảo vệ, vừa tích lũy'],
    switches: ['showStagingMyInvestment', 'subCategoryHiddenSelectionsBar'],
  },
  {
    id: '30',
    thing: 'wallet',
    categoryId: 8,
    name: ['Loan Protection', 'Bảo vệ khoản vay'],
    description: [
      'Your installments are paid when you can’t',
      'Khoản trả góp được chi trả khi bạn không thể',
    ],
    switches: ['showSubCategoryBillingProtection'],
  },
  {
    id: '13',
    thing: 'office',
    categoryId: 4,
    name: ['Employee Care', 'Chăm sóc nhân viên'],
    description: ['Health cover for the whole company', 'Bảo hiểm sức khỏe cho cả công ty'],
    switches: ['showSubcategoryCorporateInputNumber'],
  },
  {
    id: '28',
    thing: 'shop',
    categoryId: 4,
    name: ['Shop Owners', 'Chủ cửa hàng'],
    description: ['For you and those who work for you', 'Cho bạn và những người làm cùng bạn'],
  },
]
