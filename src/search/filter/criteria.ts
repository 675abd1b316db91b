import { getMatchingLanguage } from '@/core/language'
import { I18n } from '@/i18n'

import type { ListedPlan } from '../quotes/quotes'
import { FilterPropertyEnum, type Filter, type FilterOption, type FilterProperty } from './types'

/** A criterion in force. */
export interface FilterChip {
  typeProperty: FilterProperty
  /** Of the option; a range of prices has none. */
  id?: number
  /** The key of a text, or the words themselves. */
  title: string
  titleVn?: string
}

export const chipTitle = ({ title, titleVn }: FilterChip) =>
  I18n.getString(title) ?? (getMatchingLanguage(titleVn, title) || title)

interface Criterion {
  chips: FilterChip[]
  accepts: (plan: ListedPlan) => boolean
}

type Lists = Exclude<FilterProperty, typeof FilterPropertyEnum.FilterFees>

/** A kind of which several options can be chosen. */
function chosen(
  filter: Filter,
  typeProperty: Lists,
  accepts: (plan: ListedPlan, options: FilterOption[]) => boolean,
): Criterion {
  const selected = filter[typeProperty].filter(({ isSelected }) => isSelected)
  return {
    chips: selected.map(({ id, title, titleVn }) => ({ typeProperty, id, title, titleVn })),
    accepts: (plan) => accepts(plan, selected),
  }
}

function priceRange({ isSelected, min = 0, max = -1, title }: Filter['filterFees']): Criterion {
  return {
    chips: title ? [{ typeProperty: FilterPropertyEnum.FilterFees, title }] : [],
    accepts(plan) {
      const price = isSelected ? plan.premium : plan.sumInsured
      return price !== undefined && price >= min && (max === -1 || price <= max)
    },
  }
}

/** The kinds of criteria in force; a plan has to meet them all. */
export const criteriaOf = (filter: Filter) =>
  [
    chosen(filter, FilterPropertyEnum.FilterInsurers, ({ insurerKey }, insurers) =>
      insurers.some(({ title }) => title === insurerKey),
    ),
    chosen(filter, FilterPropertyEnum.FilterKeywords, ({ tags }, keywords) =>
      keywords.every(({ idTag }) => tags?.some(({ tagId }) => tagId === idTag)),
    ),
    chosen(filter, FilterPropertyEnum.FilterRiders, (plan, riders) =>
      riders.every(({ idRider }) => plan.riders?.some(({ riderId }) => riderId === idRider)),
    ),
    priceRange(filter.filterFees),
  ].filter(({ chips }) => chips.length > 0)

/** The filter without one of its criteria. */
export function withoutCriterion(filter: Filter, { typeProperty, id }: FilterChip): Filter {
  if (typeProperty === FilterPropertyEnum.FilterFees) return { ...filter, filterFees: {} }
  const options = filter[typeProperty].map((option) =>
    option.id === id ? { ...option, isSelected: false } : option,
  )
  return { ...filter, [typeProperty]: options }
}
