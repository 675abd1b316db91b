import { randomUUID } from 'node:crypto'

import type { State } from './state.ts'

/** What somebody signs with a one-time code: an application or a claim, by its process. */
interface Agreement {
  processId: string
  mobileNumber: string
  isSigned: boolean
}

const agreements: Record<string, Agreement> = {}

export function addAgreement(processId: string, mobileNumber: string, state: State) {
  const id = randomUUID()
  state.of(agreements)[id] = { processId, mobileNumber, isSigned: false }
  return id
}

export const findAgreement = (id: string, state: State) => state.of(agreements)[id]

export const isSigned = (processId: string, state: State) =>
  Object.values(state.of(agreements)).some((each) => each.processId === processId && each.isSigned)
