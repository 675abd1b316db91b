import { readUnits } from './address'

/** The app's own copy of the units: large, and therefore loaded only when an address is asked for. */
export async function loadBuiltInUnits() {
  const { administrativeUnits } = await import('@/backend/data/administrativeUnits')
  return readUnits(administrativeUnits)
}
