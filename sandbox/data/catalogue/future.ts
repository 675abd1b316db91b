/*
 * Describes the products for life insurance, investment, loans, employees and shop owners, as five
 * shelves collected in one list. A shelf names its sub-category, its way of pricing and its cover,
 * and holds what its products have in common; a product adds its insurer, texts and plans. The
 * benefits and conditions aren't repeated here: the name in `cover` leads to both. Switches are
 * plain strings, at the level of the shelf or of a single product.
 */
import { advanced, basic, diamond, gold, platinum, type Shelf, silver, standard } from './product.ts'

/**
 * Each product has its own range of ages, with upper ends of 60, 55 and 50. Term Life is the one
 * product in these shelves that names a rider: '13' is the critical illness rider in `riders`, so
 * the two have to change together.
 */
const life: Shelf = {
  subCategoryId: '10',
  price: 'ageAndGender',
  cover: 'life',
  switches: [
    'productsR2',
    'productsCheckAgeShowFrom',
    'productsNeedPremiumBaseOnAge',
    'productsNeedValidateAgeOrGender',
    'productsNeedRider',
    'listProductLifeDifferentUI',
    'areProductsLife',
  ],
  products: [
    {
      id: '20001',
      productCode: 'TER',
      insurer: 'FWD',
      name: ['Term Life', 'Tử kỳ'],
      about: [
        'A large sum for your family, for a coffee a week.',
        'Một khoản lớn cho gia đình, phí chỉ bằng ly cà phê mỗi tuần.',
      ],
      plans: [
        [silver, 100, 330],
        [gold, 300, 960],
        [platinum, 500, 1_590],
        [diamond, 1_000, 3_100],
      ],
      ages: [18, 60],
      riders: ['13'],
      switches: [
        'listProductHaveMultipleTC',
        'listProductCheckRequireFieldUnderwriting',
        'productShowPaymentDueDay',
      ],
    },
    {
      id: 'BVL-TL',
      insurer: 'BVL',
      name: ['Ten Steady Years', 'Mười năm vững vàng'],
      about: ['The premium stays the same for ten years.', 'Phí bảo hiểm không đổi trong mười năm.'],
      plans: [
        [silver, 200, 690],
        [gold, 500, 1_690],
        [platinum, 1_000, 3_300],
      ],
      ages: [18, 55],
      discount: 0.05,
    },
    {
      id: 'FWD-LI',
      insurer: 'FWD',
      name: ['Life & Illness', 'Nhân thọ và bệnh hiểm nghèo'],
      about: [
        'Also pays when an illness keeps you from work.',
        'Chi trả cả khi bệnh tật khiến bạn phải nghỉ việc.',
      ],
      plans: [
        [standard, 250, 1_950],
        [advanced, 500, 3_800],
        [diamond, 1_000, 7_400],
      ],
      ages: [18, 50],
      switches: ['productsOnlyForZUZIvuro'],
    },
  ],
}

/**
 * Both products have the code 'UVL', so just `id` tells them apart. The range of the first starts
 * at 0, which is a real age: a check for a truthy value would take it for a missing one.
 */
const universalLife: Shelf = {
  subCategoryId: '23',
  price: 'investment',
  cover: 'investment',
  switches: [
    'productsR2',
    'productsCheckAgeShowFrom',
    'productShowCardInvestInformation',
    'listProductResponseInsuredPeriodUnitYear',
    'listProductLifeDifferentUI',
    'areProductsLife',
    'productIgnoreRiderRelations',
  ],
  products: [
    {
      id: 'BV-NAUVL05',
      insurer: 'BVL',
      name: ['Prosperous Tomorrow', 'Ngày mai thịnh vượng'],
      about: [
        'Ten times your yearly premium as protection, and an account that grows.',
        'Bảo vệ gấp mười lần phí hằng năm, cùng tài khoản sinh lời.',
      ],
      plans: [[standard, 100, 10_000]],
      ages: [0, 60],
      productCode: 'UVL',
      switches: ['listProductOnlyLangVi', 'productCanNotSkipBeneficiaryInformation'],
    },
    {
      id: 'FWD-UL',
      insurer: 'FWD',
      name: ['Grow & Protect', 'Tích lũy an tâm'],
      about: ['Pause your payments when life changes.', 'Tạm dừng đóng phí khi cuộc sống thay đổi.'],
      plans: [[standard, 90, 10_000]],
      ages: [18, 55],
      productCode: 'UVL',
    },
  ],
}

/**
 * The plans contain fractions such as 1.5 and 2.25, so whatever reads these figures can't assume
 * whole numbers. No product here has `ages`. The cover shares its conditions with `life`.
 */
const loan: Shelf = {
  subCategoryId: '30',
  price: 'loan',
  cover: 'loan',
  switches: [
    'productsR2',
    'productsCheckAgeShowFrom',
    'productShowBillingProtectionInformation',
    'productIgnoreRiderRelations',
  ],
  products: [
    {
      id: '30010',
      insurer: 'BMI',
      name: ['Loan Protection', 'Bảo vệ khoản vay'],
      about: [
        'Pays your installments after an accident, an illness or the loss of your job.',
        'Trả góp thay bạn khi tai nạn, bệnh tật hoặc mất việc.',
      ],
      plans: [
        [basic, 1.5, 19],
        [standard, 2.25, 27],
        [advanced, 3, 36],
      ],
    },
    {
      id: 'VBI-LO',
      insurer: 'VBI',
      name: ['Easy Installments', 'Nhẹ gánh trả góp'],
      about: ['The rest of the loan is paid at once.', 'Trả một lần toàn bộ khoản vay còn lại.'],
      plans: [
        [standard, 2, 25],
        [advanced, 3, 35],
      ],
      discount: 0.1,
    },
  ],
}

/**
 * Uses the full `hospital` list, not the one called `staff`. The conditions table has no row for
 * `hospital`, so the health terms apply, with waiting periods of up to 270 days.
 */
const employees: Shelf = {
  subCategoryId: '13',
  price: 'employees',
  cover: 'hospital',
  switches: [
    'productsR2',
    'productsShowEmployeeNo',
    'productIgnoreRiderRelations',
    'showSpecialPremiumVariant',
  ],
  products: [
    {
      id: '30009',
      insurer: 'BMI',
      name: ['Employee Care', 'Chăm sóc nhân viên'],
      about: [
        'Health cover that your people notice on the first day.',
        'Phúc lợi sức khỏe nhân viên thấy được ngay ngày đầu.',
      ],
      plans: [
        [basic, 100, 690],
        [standard, 200, 1_190],
        [advanced, 400, 2_150],
      ],
    },
    {
      id: 'PVI-EM',
      insurer: 'PVI',
      name: ['Team Health', 'Sức khỏe đội ngũ'],
      about: ['New colleagues join with one message.', 'Thêm nhân viên mới chỉ bằng một tin nhắn.'],
      plans: [
        [silver, 120, 790],
        [gold, 250, 1_390],
        [platinum, 500, 2_590],
      ],
      discount: 0.05,
    },
  ],
}

/**
 * The cover puts the lost income first, at 0.01 a day for up to 30 days, which makes 0.3 of the
 * sum insured, and then the first two benefits of `hospital`.
 */
const shop: Shelf = {
  subCategoryId: '28',
  price: 'fixed',
  cover: 'shopOwner',
  switches: ['productsR2', 'productNeedToValidateMembers'],
  products: [
    {
      id: 'SEP',
      insurer: 'BMI',
      name: ['Shop Owner Protection', 'Bảo vệ chủ cửa hàng'],
      about: [
        'Stay in bed when you are ill. The shop’s income is insured.',
        'Ốm thì cứ nghỉ, thu nhập của cửa hàng đã được bảo hiểm.',
      ],
      plans: [
        [silver, 50, 450],
        [gold, 100, 850],
        [platinum, 200, 1_590],
      ],
    },
  ],
}

/**
 * The shelves aren't exported one by one, so a new one has to be added here to be seen outside.
 * The order is chosen by hand and doesn't follow `subCategoryId`: 10, 23, 30, 13, 28.
 */
export const future = [life, universalLife, loan, employees, shop]
