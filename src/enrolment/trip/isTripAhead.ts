import { toDay, today } from '@/core/day'
import { askUser } from '@/core/questions'
import type { Step } from '@/stages'

import { RegisterFlowService } from '../journey/service'
import { application } from '../journey/state'
import type { JourneyInfo } from '../journey/types'

/** An application may lie until its trip has begun. Nobody pays for days that are over: its days are chosen anew. */
export const isTripAhead: Step<JourneyInfo> = async ({ applicationStage }) => {
  const departure = toDay(application.get('travelDepartureDate'))
  if (!departure || departure >= today()) return true
  const isToldHere = applicationStage === 'IDENTITY'
  if (isToldHere || (await RegisterFlowService.backCurrentProcess()).data)
    void askUser('EditTripsInformationModalComponent')
  return false
}
