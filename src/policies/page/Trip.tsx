/*
 * Lists the type, destination and length of an insured trip as rows, leaving out those the trip
 * has no data for. Codes are turned into words through lookup tables, and a type that isn't in its
 * table shows "--".
 */
import { DataRow, Rows } from '@/components'
import { findBy } from '@/core/lists'
import { convertDateToStringTripsDuration } from '@/core/periods'
import { TravelTypeEnum, TYPE_GOING } from '@/core/travel'
import { I18n, type TextKey } from '@/i18n'
import { tellAs } from '@/review'

import type { InsuredTrip } from '../records'

const travelTypes: Partial<Record<string, TextKey>> = {
  [TravelTypeEnum.INDIVIDUAL]: 'individual',
  [TravelTypeEnum.GROUP]: 'group',
  [TravelTypeEnum.FAMILY]: 'family',
}

/** Who travels, where to and for how long. */
export function Trip({ trip }: { trip: InsuredTrip }) {
  const { travelPolicyType, travelReturnOrOneway, travelDepartureDate: start, travelArrivalDate: end } = trip
  const type = travelTypes[String(travelPolicyType)]
  const way = findBy(TYPE_GOING, 'id', String(travelReturnOrOneway))
  // The arrival date decides on two rows: without it the destination goes too, even if it is
  // known. A missing departure date only turns the duration into "--".
  return (
    <Rows>
      {travelPolicyType && (
        <DataRow
          label={I18n.travelType}
          labelNote={way && `(${I18n[way.title]})`}
          value={type ? I18n[type] : '--'}
        />
      )}
      {end && (
        <DataRow
          label={I18n.destinationCountry}
          value={tellAs('countries', trip.destinationCountry)}
          kind="identity"
        />
      )}
      {end && (
        <DataRow
          label={I18n.tripDuration}
          value={start ? convertDateToStringTripsDuration(start, end) : '--'}
        />
      )}
    </Rows>
  )
}
