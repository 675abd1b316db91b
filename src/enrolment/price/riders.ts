import { GeneralInformationSelectors } from '@/backend'
import { recordsOf } from '@/core/lists'
import { RootStore } from '@/core/state'

export const allRiders = () => GeneralInformationSelectors.ridersSelector(RootStore.getState())

/** The riders of a list as it is sent; "0" stands for none. */
export function ridersNamedIn(details: unknown) {
  const chosen = recordsOf<{ riderOpted: string }>(details)
  return allRiders().filter(({ Id }) => Id !== '0' && chosen.some(({ riderOpted }) => riderOpted === Id))
}
