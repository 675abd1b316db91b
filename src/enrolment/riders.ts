import { GeneralInformationSelectors, requireVietnamese } from '@/backend'
import { ridersIn } from '@/benefits'
import { recordsOf } from '@/core/lists'
import { RootStore } from '@/core/state'
import { refusedRiders } from '@/planPage'

import { RegisterFlowService } from './journey/service'
import { application, lastStart } from './journey/state'

/** The field that lists them. */
export const RIDERS = 'riderDetailsList'

export interface ChosenRider {
  riderOpted: string
  productElementCode: string
}

const NO_RIDER: ChosenRider = { riderOpted: '0', productElementCode: 'RIDERDETAILS' }

export const allRiders = () => GeneralInformationSelectors.ridersSelector(RootStore.getState())

/** The riders of such a list, as the table of all has them. */
export function ridersNamedIn(list: unknown) {
  const chosen = recordsOf<ChosenRider>(list)
  return allRiders().filter(
    ({ Id }) => Id !== NO_RIDER.riderOpted && chosen.some(({ riderOpted }) => riderOpted === Id),
  )
}

/** All riders of the open application; those for the seats of a vehicle have a field of their own. */
export function ridersBegun() {
  const forSeats = ridersIn(application.get('riders'))
  return [
    ...ridersNamedIn(application.get(RIDERS)),
    ...allRiders().filter(({ Id }) => Id && forSeats.includes(Id)),
  ]
}

const without = (list: unknown, refused: readonly string[]) =>
  recordsOf<ChosenRider>(list).filter(({ riderOpted }) => !refused.includes(riderOpted))

/** None at all has an entry of its own. */
export const riderAnswer = (riders: readonly ChosenRider[]) => ({
  [RIDERS]: riders.length ? riders : [NO_RIDER],
})

/** Sends what was refused once more, without those riders: a start with where it came from, else the stage. */
export async function goOnWithoutRiders(refused: readonly string[], startedFrom?: string) {
  if (!startedFrom) {
    const riders = without(application.get(RIDERS), refused)
    application.put(riderAnswer(riders))
    await RegisterFlowService.submitFormField()
    return
  }
  refusedRiders.emit(refused)
  const start = lastStart()
  if (!start || !(await requireVietnamese(start.request.productId))) return
  // It was told with those riders.
  const { premium: _, ...request } = start.request
  request[RIDERS] = without(request[RIDERS], refused)
  await RegisterFlowService.journeyStart(request, startedFrom)
}
