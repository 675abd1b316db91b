import { useEffect } from 'react'

import { OfflineSettingSelector } from '@/backend'
import { createSelector, defineState, RootStore, useRootSelector } from '@/core/state'

import { choicesFor, lacksUnits, levels, readUnits, type Address, type Level, type Unit } from './address'
import { loadBuiltInUnits } from './builtInUnits'

// Too large for the state, which tells only that they are there.
let builtIn: Unit[] = []
const loading = defineState({ name: 'administrativeUnits', initial: { isLoaded: false }, passing: 'all' })

/** The published units, and the built-in ones for what those lack. */
const unitsSelector = createSelector(
  [OfflineSettingSelector.provincesSelector, loading.field('isLoaded')],
  (published): Unit[][] => [readUnits(published), builtIn],
)
const choicesOf = (address: Address) => choicesFor(address, unitsSelector(RootStore.getState()))

/** The units of an address. The built-in ones are many, and load where the published ones lack some of it. */
export function useUnits(address: Address): Unit[][] {
  const units = useRootSelector(unitsSelector)
  const isLacking = lacksUnits(address, units)
  useEffect(() => {
    if (!isLacking || builtIn.length > 0) return
    loadBuiltInUnits()
      .then((all) => {
        builtIn = all
        loading.write({ isLoaded: true })
      })
      // The next address that is asked for tries again.
      .catch(() => {})
  }, [isLacking])
  return units
}

/** A few districts, most of them islands, have no wards. The published value may name further ones. */
export function hasWards(address: Address) {
  if (!address.district) return true
  const without = OfflineSettingSelector.districtHaveNotWardsSelector(RootStore.getState())
  if (without?.split(',').some((code) => code.trim() === address.district)) return false
  return (choicesOf(address)[2] ?? []).length > 0
}

/** Without a unit that no list names any more, such as a ward that was merged since, and without those below it. */
export function withoutLostUnits(address: Address): Address {
  const choices = choicesOf(address)
  const isLost = (level: Level, index: number) => !choices[index]?.some(({ id }) => id === address[level])
  const first = builtIn.length ? levels.findIndex(isLost) : -1
  return first < 0
    ? address
    : { ...address, ...Object.fromEntries(levels.slice(first).map((level) => [level, ''])) }
}

/**
 * The whole address as one text: empty while the street, the district or the province is open, nothing when a unit's
 * name isn't known.
 */
export function addressInWords(address: Address) {
  const street = address.addressLine1.trim()
  if (!street || !address.district || !address.city) return ''
  const choices = choicesOf(address)
  const [city, district, ward] = levels.map(
    (level, index) => choices[index]?.find(({ id }) => id === address[level])?.name,
  )
  if (!city || !district || (address.ward && !ward)) return undefined
  return ward ? [street, ward, district, city].join(', ') : `${street},, ${district}, ${city}`
}
