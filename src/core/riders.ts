import { readAmount } from './amount'
import { RIDERS_LANG_DICT_MAP } from './constants'
import { findBy } from './lists'

/** What a quote asks for a rider, in dong. */
export function getSpecificRiderFee(
  quote: Readonly<Record<string, unknown>> | null | undefined,
  riderId: string,
) {
  const rider = findBy(RIDERS_LANG_DICT_MAP, 'riderId', riderId)
  return (rider && readAmount(quote?.[rider.specialKeyEBAO])) ?? 0
}
