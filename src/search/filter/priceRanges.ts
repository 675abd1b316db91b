/*
 * Holds the price ranges offered for each sub-category, one list for premiums and one for insured
 * sums. The titles are text keys for the buttons and also identify a range when an applied filter
 * is read back, so they must be unique within a list. Each list ascends and ends in a range
 * without a limit. Neighbours share their bound: a premium of exactly 3M meets both 'from0_3M' and
 * 'from3M_5M'.
 */
import { SubCategoryNameEnum } from '@/core/products'
import type { TextKey } from '@/i18n'

/** What a range of prices can be of: keys of the texts, and the names of a plan's figures. */
export const PriceRangesEnum = { Premium: 'premium', SumInsured: 'sumInsured' } as const
/**
 * Derived from the object above, so a new entry there makes the compiler ask for its list in every
 * table.
 */
export type PriceMode = (typeof PriceRangesEnum)[keyof typeof PriceRangesEnum]

/** Stands for a range of the user's own. */
export const CUSTOM = 'custom'

/**
 * Shorthands for amounts, so that 1.5 * M stands for 1,500,000.
 */
const K = 1000
const M = 1000 * K
const B = 1000 * M

/** Both bounds belong to it; a `max` of -1 sets no limit. */
const range = (title: TextKey, min: number, max = -1) => ({ title, min, max })

type Ranges = readonly ReturnType<typeof range>[]

/**
 * Shared by two sub-categories, while a third borrows its premiums; a change here reaches all of
 * them.
 */
const life: Record<PriceMode, Ranges> = {
  premium: [range('from0_3M', 0, 3 * M), range('from3M_5M', 3 * M, 5 * M), range('above5M', 5 * M)],
  sumInsured: [
    range('from0_150M', 0, 150 * M),
    range('from150_300M', 150 * M, 300 * M),
    range('above_300M', 300 * M),
  ],
}

/** The other sub-categories can't be filtered by price. */
const tables: Partial<Record<string, Record<PriceMode, Ranges>>> = {
  [SubCategoryNameEnum.SingleHealth]: {
    premium: [
      range('from10_500K', 10 * K, 500 * K),
      range('from500K_1x5M', 500 * K, 1.5 * M),
      range('from1x5_4x5M', 1.5 * M, 4.5 * M),
      range('above4x5M', 4.5 * M),
    ],
    sumInsured: [
      range('from0_100M', 0, 100 * M),
      range('from100_500M', 100 * M, 500 * M),
      range('from500_1B', 500 * M, B),
      range('above1B', B),
    ],
  },
  [SubCategoryNameEnum.WomanCare]: {
    premium: [range('from0_300K', 0, 300 * K), range('from300_1M', 300 * K, M), range('above1M', M)],
    sumInsured: [
      range('from0_100M', 0, 100 * M),
      range('from100_200M', 100 * M, 200 * M),
      range('above_200M', 200 * M),
    ],
  },
  [SubCategoryNameEnum.Accident]: {
    premium: [
      range('from10_150K', 10 * K, 150 * K),
      range('from150_250K', 150 * K, 250 * K),
      range('from250_350K', 250 * K, 350 * K),
      range('above350K', 350 * K),
    ],
    sumInsured: [
      range('from0_50M', 0, 50 * M),
      range('from50_100M', 50 * M, 100 * M),
      range('from100_150M', 100 * M, 150 * M),
      range('above150M', 150 * M),
    ],
  },
  [SubCategoryNameEnum.CancerCare]: {
    premium: [
      range('from10_250K', 10 * K, 250 * K),
      range('from250_1x5M', 250 * K, 1.5 * M),
      range('from1x5M_3M', 1.5 * M, 3 * M),
      range('above3M', 3 * M),
    ],
    sumInsured: [
      range('from0_50M', 0, 50 * M),
      range('from50_150M', 50 * M, 150 * M),
      range('from150_250M', 150 * M, 250 * M),
      range('above_250M', 250 * M),
    ],
  },
  [SubCategoryNameEnum.CriticalIllness]: life,
  [SubCategoryNameEnum.Life]: life,
  [SubCategoryNameEnum.FamilyCare]: {
    premium: life.premium,
    sumInsured: [
      range('from0_100M', 0, 100 * M),
      range('from100_150M', 100 * M, 150 * M),
      range('above_150M', 150 * M),
    ],
  },
}

/**
 * Undefined for a sub-category without a table, which callers take as the sign to leave out the
 * price filter. Some lists start above 0, such as single health premiums at 10,000, so a plan
 * below that meets none of the fixed ranges.
 */
export const getPriceRanges = (subCategoryId: string) => tables[subCategoryId]
