/*
 * Builds one shelf for each of the two travel sub-categories from a single list of products, so a
 * change to a trip shows on both.
 */
import { advanced, basic, gold, platinum, type Product, type Shelf, silver, standard } from './product.ts'

// Both travel sub-categories offer the same products: who travels is asked for before the quote.
const trips: Product[] = [
  {
    id: 'travel-easy',
    insurer: 'MSIG',
    name: ['Travel Easy', 'Du lịch dễ dàng'],
    about: ['One number to call, from every country.', 'Một số điện thoại hỗ trợ, gọi được từ mọi quốc gia.'],
    plans: [
      [silver, 500, 130],
      [gold, 1_000, 190],
      [platinum, 2_000, 290],
    ],
  },
  {
    id: 'PVI-TR',
    insurer: 'PVI',
    name: ['Open World', 'Thế giới rộng mở'],
    about: ['Accepted for every visa.', 'Được chấp nhận khi xin visa mọi nước.'],
    plans: [
      [standard, 700, 150],
      [advanced, 1_400, 230],
    ],
    discount: 0.1,
  },
  {
    id: 'BLI-TR',
    insurer: 'BLI',
    name: ['Good Journey', 'Thượng lộ bình an'],
    about: ['Pays from the second hour of a delay.', 'Bồi thường từ giờ thứ hai trễ chuyến.'],
    plans: [
      [basic, 450, 110],
      [standard, 900, 165],
      [advanced, 1_800, 260],
    ],
  },
]

/**
 * The ids have to match those in `subCategories`, and the shelves come out in this order, '20'
 * before '19'. Both refer to the same `trips` array, while the `switches` array is created anew on
 * each pass and can differ without touching the other shelf. The return type `Shelf` has the
 * compiler check each literal where it is written.
 */
export const travel = ['20', '19'].map((subCategoryId): Shelf => ({
  subCategoryId,
  price: 'trip',
  cover: 'travel',
  switches: [
    'productsR2',
    'productsCheckAgeShowFrom',
    'productShowInforCardTrip',
    'productValidateNextStepTravel',
    'nonHealthProducts',
    'productIgnoreRiderRelations',
  ],
  products: trips,
}))
