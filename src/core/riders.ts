import { readAmount } from './amount'
import { RIDERS_LANG_DICT_MAP } from './constants'
import { findBy } from './lists'

/** The riders of a policy are a list of their ids, "0" for none. */
export const hasRiderIntoPolicy = (riders: unknown) =>
  Array.isArray(riders) && riders.some((id) => id !== '0')

export const getRiderAdded = (riders: readonly string[] | null | undefined) =>
  (riders ?? []).map((id) => ({ RiderId: id }))

/** What a quote asks for a rider, in dong. */
export function getSpecificRiderFee(
  quote: Readonly<Record<string, unknown>> | null | undefined,
  riderId: string,
) {
  const rider = findBy(RIDERS_LANG_DICT_MAP, 'riderId', riderId)
  return (rider && readAmount(quote?.[rider.specialKeyEBAO])) ?? 0
}
