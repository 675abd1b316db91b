import { fmtCurrencyByComma } from '@/core/amount'
import { MIN_PRICE_CUSTOM } from '@/core/constants'

import { CUSTOM, getPriceRanges, PriceRangesEnum, type PriceMode } from './priceRanges'
import type { Filter, PriceRange } from './types'

/** What the user chooses of prices until it is applied. */
export interface PriceChoice {
  /** Without it, any price will do. */
  mode?: PriceMode
  /** The range chosen in each mode. */
  titles: Partial<Record<PriceMode, string>>
  /** The range of the user's own. */
  bounds: readonly [min: number, max: number]
}

export const noPrice: PriceChoice = { titles: {}, bounds: [MIN_PRICE_CUSTOM, 500_000_000] }

export const chosenTitle = ({ mode, titles }: PriceChoice) => mode && titles[mode]

/** A range of the user's own goes along from one mode to the other. */
export const withMode = (choice: PriceChoice, mode: PriceMode): PriceChoice => ({
  ...choice,
  mode,
  titles: chosenTitle(choice) === CUSTOM ? { ...choice.titles, [mode]: CUSTOM } : choice.titles,
})

/** The choice that led to the filter in force. */
export function readPrice({ subCategoryId, filterFees }: Filter): PriceChoice {
  const { isSelected, min, max, title } = filterFees
  if (!title) return noPrice
  const mode = isSelected ? PriceRangesEnum.Premium : PriceRangesEnum.SumInsured
  const isFixed = getPriceRanges(subCategoryId)?.[mode].some((range) => range.title === title)
  if (isFixed) return { ...noPrice, mode, titles: { [mode]: title } }
  const [least, most] = noPrice.bounds
  return { mode, titles: { [mode]: CUSTOM }, bounds: [min ?? least, max ?? most] }
}

/** What the choice asks of the plans of a sub-category. */
export function priceRangeOf(choice: PriceChoice, subCategoryId: string): PriceRange {
  const { mode, bounds } = choice
  const title = chosenTitle(choice)
  if (!mode || !title) return {}
  const isSelected = mode === PriceRangesEnum.Premium
  if (title === CUSTOM) {
    const [min, max] = bounds
    return { isSelected, min, max, title: bounds.map(fmtCurrencyByComma).join(' - ') }
  }
  return { isSelected, ...getPriceRanges(subCategoryId)?.[mode].find((range) => range.title === title) }
}
