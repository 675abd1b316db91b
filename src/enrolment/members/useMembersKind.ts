import { useFormValue } from '@/forms'

import { application, useJourney } from '../journey/state'
import { membersKind } from './kinds'

/** How the open application speaks of the people whom it insures. */
export function useMembersKind() {
  const { carrierProductId } = useJourney()
  const travelType = useFormValue(({ get }) => get('travelType'), application)
  return membersKind(carrierProductId, travelType)
}
