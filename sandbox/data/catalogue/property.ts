/*
 * Lists the insurance for motorbikes, cars and phones as shelves of products, in the same short
 * units as the other catalogue files: millions of dong insured, thousands of dong in premium. Some
 * rows are named after their duration instead of a level, and a cover of more than a year says so
 * in a fourth value. Where the amount depends on what a vehicle is worth, a product carries a text
 * in two languages beside its numbers. plans.ts copies both into the plan, so the text does not
 * replace the amounts.
 */
import { advanced, basic, gold, platinum, type Shelf, silver, standard } from './product.ts'

/**
 * Only a name for the plan. The duration is not read from it; a row without a fourth value counts
 * as one year.
 */
const oneYear = ['1 year', '1 năm'] as const
/**
 * A row with this name needs the 2 at its end as well, because the name alone does not make the
 * cover last longer.
 */
const twoYears = ['2 years', '2 năm'] as const

/**
 * The premium of a row is for its whole duration: two years at 119 become 119_000 in the
 * catalogue, not twice that. 10002 differs from the rest, with its own cover for damage and a text
 * for its amounts. Its row still has to hold real numbers, and they agree with the text, as 1.3%
 * of 30 million is 390 thousand. The discount of 0.1 elsewhere turns 76 into 68_400.
 */
const motorbike: Shelf = {
  subCategoryId: '7',
  price: 'fixed',
  cover: 'motorbikeLiability',
  switches: ['nonHealthProducts', 'productIgnoreWaitingPeriod', 'productValidateNextStepMotorbike'],
  products: [
    {
      id: 'NG_MC',
      insurer: 'MIC',
      name: ['Comprehensive Motorbike', 'Xe máy toàn diện'],
      about: [
        'The compulsory certificate, and cover for the two of you.',
        'Giấy chứng nhận bắt buộc và bảo hiểm cho cả hai người trên xe.',
      ],
      plans: [
        [basic, 150, 66],
        [standard, 160, 86],
        [advanced, 170, 106],
      ],
      switches: ['productsR2'],
    },
    {
      id: '10014',
      insurer: 'BMI',
      name: ['Compulsory Motorbike Liability', 'TNDS bắt buộc xe máy'],
      about: [
        'Valid on every road in the country as soon as you have paid.',
        'Có hiệu lực trên cả nước ngay khi thanh toán.',
      ],
      plans: [[oneYear, 150, 66]],
      productCode: 'CTP',
      // There is but one.
      switches: ['ignorePlanNameProducts'],
    },
    {
      id: '10016',
      insurer: 'MSIG',
      name: ['Vovir Ride', 'Vovir Ride'],
      about: [
        'With a mechanic who comes to you, day and night.',
        'Kèm thợ sửa xe đến tận nơi, cả ngày lẫn đêm.',
      ],
      plans: [
        [basic, 150, 96],
        [advanced, 160, 156],
      ],
      productCode: 'CTP_MSIG',
      riders: ['19'],
      switches: ['productsR2', 'productIgnoreRiderRelations'],
    },
    {
      id: 'PTI-MC',
      insurer: 'PTI',
      name: ['Motorbike & Rider', 'Xe máy và người lái'],
      about: ['Broken bones and broken mirrors.', 'Từ gãy xương đến gãy gương.'],
      plans: [
        [silver, 155, 76],
        [gold, 175, 116],
        [platinum, 200, 166],
      ],
      discount: 0.1,
      switches: ['productsR2'],
    },
    {
      id: 'BSH-MC',
      insurer: 'BSH',
      name: ['City Ride', 'Dạo phố'],
      about: ['For electric motorbikes too.', 'Dùng cho cả xe máy điện.'],
      plans: [
        [oneYear, 150, 61],
        [twoYears, 150, 119, 2],
      ],
      switches: ['productsR2'],
    },
    {
      id: '10002',
      insurer: 'PVI',
      name: ['Motorbike Damage & Theft', 'Vật chất và mất cắp xe máy'],
      about: [
        'Repairs at the maker’s workshop, or your money back.',
        'Sửa tại xưởng chính hãng, hoặc hoàn lại tiền xe.',
      ],
      plans: [[standard, 30, 390]],
      productCode: 'PHD',
      cover: 'vehicleDamage',
      describedAs: {
        sumInsured: ['The value of your motorbike', 'Theo giá trị xe của bạn'],
        premium: ['From 1.3% of its value', 'Từ 1,3% giá trị xe'],
      },
    },
  ],
}

/**
 * A premium may have one decimal, as 480.7 stands for 480_700 dong. More would be lost, since
 * roundPremium goes to the nearest hundred: 480.75 would come out as 480_800. The row for two
 * years holds 961.4, exactly double, and marks its duration with the 2. The rule is seats, but
 * toPlan does not look at it, so the catalogue shows the figure of the row.
 */
const carLiability: Shelf = {
  subCategoryId: '25',
  price: 'seats',
  cover: 'carLiability',
  switches: [
    'productsR2',
    'productsCheckAgeShowFrom',
    'productCarNeedValidate',
    'productValidateNextStepMotorbike',
    'nonHealthProducts',
    'productIgnoreWaitingPeriod',
    'productIgnoreRiderRelations',
  ],
  products: [
    {
      id: 'XE',
      insurer: 'BLI',
      name: ['Compulsory Car Liability', 'TNDS bắt buộc ô tô'],
      about: [
        'The price is set by law, so choose who answers the phone.',
        'Phí do nhà nước quy định, hãy chọn nơi phục vụ tốt nhất.',
      ],
      // For how many years is asked in the application.
      plans: [[oneYear, 150, 480.7]],
      riders: ['6'],
      switches: ['productQuickPurchase', 'ignorePlanNameProducts'],
    },
    {
      id: 'PVI-CL',
      insurer: 'PVI',
      name: ['Car Certificate', 'Giấy chứng nhận ô tô'],
      about: ['With a reminder before it ends.', 'Có nhắc lịch trước khi hết hạn.'],
      plans: [[oneYear, 150, 480.7]],
    },
    {
      id: 'MIC-CL',
      insurer: 'MIC',
      name: ['Ready to Drive', 'Sẵn sàng lăn bánh'],
      about: ['Sent to your phone at once.', 'Gửi ngay về điện thoại của bạn.'],
      plans: [
        [oneYear, 150, 480.7],
        [twoYears, 150, 961.4, 2],
      ],
    },
    {
      id: 'BSH-CL',
      insurer: 'BSH',
      name: ['Steady Driver', 'Vững tay lái'],
      about: ['Claims settled by video call.', 'Thẩm định và bồi thường qua video.'],
      plans: [[oneYear, 150, 480.7]],
    },
  ],
}

/**
 * Shared by the products of the next shelf, so that a change of wording reaches all of them. Their
 * premium texts differ and stay with each product.
 */
const valueOfCar = ['The value of your car', 'Theo giá trị xe của bạn'] as const

/**
 * The rows insure 500 million throughout, as a sample value for a car, while the texts in
 * describedAs tell the buyer that the real value decides. Those texts are typed by hand and not
 * worked out from the rows, so a new rate means changing the English, the Vietnamese and the
 * numbers. The discount acts on the numbers alone: 6_900 becomes a premium of 6_210_000, and the
 * text stays as it is.
 */
const carDamage: Shelf = {
  subCategoryId: '24',
  price: 'carValue',
  cover: 'vehicleDamage',
  switches: [
    'productsR2',
    'productShowPDCarPropertyInformation',
    'productsNeedRider',
    'nonHealthProducts',
    'productIgnoreWaitingPeriod',
  ],
  products: [
    {
      id: 'XE_PD',
      insurer: 'PTI',
      name: ['Car Damage', 'Vật chất ô tô'],
      about: [
        'We look at your car through your phone’s camera.',
        'Thẩm định xe ngay qua camera điện thoại của bạn.',
      ],
      plans: [
        [standard, 500, 6_500],
        [advanced, 500, 7_500],
      ],
      riders: ['15', '16', '17', '18'],
      describedAs: { sumInsured: valueOfCar, premium: ['From 1.3% of its value', 'Từ 1,3% giá trị xe'] },
    },
    {
      id: 'PVI-PD',
      insurer: 'PVI',
      name: ['Car Complete', 'Ô tô trọn vẹn'],
      about: ['With a car to drive while yours is repaired.', 'Có xe thay thế trong lúc sửa chữa.'],
      plans: [
        [silver, 500, 6_900],
        [gold, 500, 7_900],
        [platinum, 500, 9_200],
      ],
      discount: 0.1,
      riders: ['16', '17', '18'],
      describedAs: { sumInsured: valueOfCar, premium: ['From 1.4% of its value', 'Từ 1,4% giá trị xe'] },
    },
    {
      id: 'BMI-PD',
      insurer: 'BMI',
      name: ['Four Wheels', 'Bốn bánh an toàn'],
      about: ['Floods are covered from the first plan on.', 'Bảo hiểm ngập nước ngay từ gói đầu tiên.'],
      plans: [
        [standard, 500, 6_700],
        [advanced, 500, 8_100],
      ],
      riders: ['16', '17'],
      describedAs: { sumInsured: valueOfCar, premium: ['From 1.35% of its value', 'Từ 1,35% giá trị xe'] },
    },
    {
      id: 'PTI-PD',
      insurer: 'PTI',
      name: ['Like New', 'Như xe mới'],
      about: ['Original parts, whatever the age of the car.', 'Phụ tùng chính hãng cho mọi đời xe.'],
      plans: [
        [standard, 500, 6_300],
        [advanced, 500, 7_200],
      ],
      riders: ['16', '18'],
      describedAs: { sumInsured: valueOfCar, premium: ['From 1.25% of its value', 'Từ 1,25% giá trị xe'] },
    },
  ],
}

/**
 * Small premiums show how rounding works. At 0.15 off, 99 gives 84_150, which is rounded up to
 * 84_200, and 189 gives 160_650, which becomes 160_700. The old premiums stay 99_000 and 189_000,
 * so the discount seen between the two is not exactly 15%.
 */
const phone: Shelf = {
  subCategoryId: '8',
  price: 'fixed',
  cover: 'phoneScreen',
  switches: ['productsR2', 'productsShowUpToSumInsured', 'nonHealthProducts', 'productIgnoreRiderRelations'],
  products: [
    {
      id: 'CSP',
      insurer: 'PVI',
      name: ['Phone Screen', 'Màn hình điện thoại'],
      about: ['A maker’s screen, put in while you wait.', 'Màn hình chính hãng, thay lấy ngay.'],
      plans: [
        [silver, 3, 180],
        [gold, 5, 290],
        [platinum, 8, 450],
      ],
    },
    {
      id: 'CSP_OPES',
      insurer: 'OPES',
      name: ['Cracked Screen', 'Rơi vỡ màn hình'],
      about: ['For phones up to two years old.', 'Cho điện thoại mua trong vòng hai năm.'],
      plans: [
        [basic, 2, 99],
        [standard, 4, 189],
        [advanced, 10, 420],
      ],
      discount: 0.15,
      switches: ['productIgnoreWaitingPeriod'],
    },
    {
      id: 'PTI-PH',
      insurer: 'PTI',
      name: ['Drops & Spills', 'Rơi vỡ, vào nước'],
      about: ['Water, falls and the washing machine.', 'Vào nước, rơi vỡ và cả máy giặt.'],
      plans: [
        [standard, 5, 260],
        [advanced, 10, 490],
      ],
    },
  ],
}

/**
 * plans.ts spreads this list together with those of the other files, and sorts a copy, so the
 * array itself keeps its order. A new shelf must be added here, with a sub-category that exists in
 * subCategories.
 */
export const property = [motorbike, carLiability, carDamage, phone]
