import type { Attribution } from './types'

export type { InstallData } from './types'

/** None is built in yet. */
export const attribution: Attribution = {
  onInstallData: () => () => {},
  resolveLink: async () => false,
}
