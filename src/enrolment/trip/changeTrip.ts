import { toDay, today } from '@/core/day'
import { askUser } from '@/core/questions'
import type { Step } from '@/stages'

import { application } from '../journey/state'
import type { JourneyInfo } from '../journey/types'
import { openAskingStage } from '../journey/wayBack'

/** On the stage that asks for it, so that the price follows. */
export async function changeTrip() {
  if (await openAskingStage()) void askUser('EditTripsInformationModalComponent')
}

/** An application may lie until its trip has begun. Nobody pays for days that are over: its days are chosen anew. */
export const isTripAhead: Step<JourneyInfo> = async () => {
  const departure = toDay(application.get('travelDepartureDate'))
  if (!departure || departure >= today()) return true
  await changeTrip()
  return false
}
