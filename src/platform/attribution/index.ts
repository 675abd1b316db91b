import type { Attribution } from './types'

export type { InstallData } from './types'

/** Where the page that stands for the store leaves what it knows. */
const INSTALL_DATA = 'installData'

/** A browser has no such service. In test builds, the page that stands for the store takes its place. */
export const attribution: Attribution = {
  setCustomer: async () => ({ isSuccess: false }),
  start: async () => ({ isSuccess: false }),
  onInstallData(listener) {
    try {
      const known = localStorage.getItem(INSTALL_DATA)
      localStorage.removeItem(INSTALL_DATA)
      if (known) listener({ data: JSON.parse(known) })
    } catch {
      // Somebody else wrote it, or the browser forbids its store.
    }
    return () => {}
  },
  resolveLink: async () => false,
}
