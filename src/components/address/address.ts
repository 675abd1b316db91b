import type { Province } from '@/backend/data/administrativeUnits'

/** Where somebody lives: official codes, then house number and street in words. */
export interface Address {
  city: string
  district: string
  ward: string
  addressLine1: string
}

export const noAddress: Address = { city: '', district: '', ward: '', addressLine1: '' }

/** Each level is a part of the one before it. */
export const levels = ['city', 'district', 'ward'] as const
export type Level = (typeof levels)[number]

export interface Unit {
  id: string
  name: string
  parts: Unit[]
}

export const readUnits = (provinces: readonly Province[]): Unit[] =>
  provinces.map(({ province_code: id, province: name, districts }) => ({
    id,
    name,
    parts: districts.map(({ district_code, district, wards }) => ({
      id: district_code,
      name: district,
      parts: wards.map(({ ward_code, ward }) => ({ id: ward_code, name: ward, parts: [] })),
    })),
  }))

/** What there is to choose from at each level. A code that the first list lacks is looked up in the next. */
export function choicesFor(address: Address, lists: readonly Unit[][]): Unit[][] {
  let known = lists.filter(({ length }) => length > 0)
  return levels.map((level) => {
    const holds = (units: Unit[]) => units.some(({ id }) => id === address[level])
    const choices = known.find(holds) ?? known[0] ?? []
    known = known.flatMap((units) =>
      units.filter(({ id }) => id === address[level]).map(({ parts }) => parts),
    )
    return choices
  })
}

/** Whether there is nothing to choose from, or no name for something that was chosen. */
export function lacksUnits(address: Address, lists: readonly Unit[][]) {
  const choices = choicesFor(address, lists)
  const isKnown = (level: Level, index: number) => choices[index]?.some(({ id }) => id === address[level])
  return !choices[0]?.length || levels.some((level, index) => address[level] && !isKnown(level, index))
}

/**
 * Chooses a unit, even the same again: nothing below it stays chosen. The street goes with the units down to
 * `streetLevel`.
 */
export function choose(address: Address, level: Level, code: string, streetLevel?: Level): Address {
  const below = levels.slice(levels.indexOf(level) + 1)
  const isOtherStreet = streetLevel && levels.indexOf(level) <= levels.indexOf(streetLevel)
  return {
    ...address,
    [level]: code,
    ...Object.fromEntries(below.map((lower) => [lower, ''])),
    ...(isOtherStreet && { addressLine1: '' }),
  }
}
