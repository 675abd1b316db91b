import { getMatchingLanguage } from '@/core/language'
import { I18n } from '@/i18n'

import type { ListedPlan } from '../quotes/quotes'
import { FilterPropertyEnum, type Filter, type FilterOption, type FilterProperty } from './types'

/** A criterion in force, with a name in the current language. */
export interface FilterChip {
  typeProperty: FilterProperty
  /** Of the option; a range of prices has none. */
  id?: number
  title: string
}

interface Criterion {
  chips: FilterChip[]
  accepts: (plan: ListedPlan) => boolean
}

const named = (key: string) => I18n.getString(key) ?? key

/** A kind of which several options can be chosen. */
function chosen(
  typeProperty: FilterProperty,
  options: readonly FilterOption[],
  titleOf: (option: FilterOption) => string,
  accepts: (plan: ListedPlan, options: FilterOption[]) => boolean,
): Criterion {
  const selected = options.filter(({ isSelected }) => isSelected)
  const chips = selected.map((option) => ({ typeProperty, id: option.id, title: titleOf(option) }))
  return { chips, accepts: (plan) => accepts(plan, selected) }
}

function priceRange({ isSelected, min = 0, max = -1, title }: Filter['filterFees']): Criterion {
  return {
    chips: title ? [{ typeProperty: FilterPropertyEnum.FilterFees, title: named(title) }] : [],
    accepts(plan) {
      const price = isSelected ? plan.premium : plan.sumInsured
      return price !== undefined && price >= min && (max === -1 || price <= max)
    },
  }
}

/** The kinds of criteria in force; a plan has to meet them all. */
export const criteriaOf = (filter: Filter) =>
  [
    chosen(
      FilterPropertyEnum.FilterInsurers,
      filter.filterInsurers,
      ({ title }) => title,
      ({ insurerKey }, insurers) => insurers.some(({ title }) => title === insurerKey),
    ),
    chosen(
      FilterPropertyEnum.FilterKeywords,
      filter.filterKeywords,
      ({ title }) => named(title),
      ({ tags }, keywords) => keywords.every(({ idTag }) => tags?.some(({ tagId }) => tagId === idTag)),
    ),
    chosen(
      FilterPropertyEnum.FilterRiders,
      filter.filterRiders,
      ({ titleVn, title }) => getMatchingLanguage(titleVn, title) || title,
      (plan, riders) =>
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
