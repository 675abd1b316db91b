import type { Unsubscribe } from '../listeners'
import type { Reply } from '../reply'

/** What is known of the way that led to this installation. */
export interface InstallData {
  data: Record<string, unknown>
}

/** The service that tells which campaign a user came from. */
export interface Attribution {
  /** By what another service knows this phone; told before the start, it counts for the installation. */
  setCustomer: (id: string) => Promise<Reply>
  /** However often it is called, the service starts once. */
  start: (keys: { devKey: string; appId: string }) => Promise<Reply>
  /** Reports once for each start, where anything is known. */
  onInstallData: (listener: (install: InstallData) => void) => Unsubscribe
  /** Answers whether the service knows the link as one of its own. */
  resolveLink: (link: string) => Promise<boolean>
}
