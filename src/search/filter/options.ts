import type { MasterRecord } from '@/backend'

import type { ListedPlan } from '../quotes/quotes'
import type { FilterOption } from './types'

/** The insurers of the plans, in the order in which they are met. */
export const getListInsurer = (plans: readonly ListedPlan[]): FilterOption[] =>
  [...new Set(plans.flatMap(({ insurerKey }) => insurerKey ?? []))].map((title, id) => ({
    id,
    title,
    isSelected: false,
  }))

/** The riders that the plans can have, as the gateway names them. */
export function getRiderFilter(
  riders: readonly MasterRecord[],
  plans: readonly ListedPlan[],
): FilterOption[] {
  const offered = new Set(plans.flatMap((plan) => plan.riders?.map(({ riderId }) => riderId) ?? []))
  return riders
    .filter(({ Id }) => offered.has(Id))
    .map(({ Id, Description, VN_Description }, id) => ({
      id,
      title: Description,
      titleVn: VN_Description,
      isSelected: false,
      idRider: Id,
    }))
}

const valueOf = ({ idRider, title }: FilterOption) => idRider ?? title

/** The options as they were last applied, whatever their places were then. */
export const withApplied = (options: readonly FilterOption[], applied: readonly FilterOption[]) =>
  options.map((option) => ({
    ...option,
    isSelected: applied.some((one) => one.isSelected && valueOf(one) === valueOf(option)),
  }))

export const toggled = (options: readonly FilterOption[], id: number) =>
  options.map((option) => (option.id === id ? { ...option, isSelected: !option.isSelected } : option))
