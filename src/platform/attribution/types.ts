import type { Unsubscribe } from '../listeners'

/** What is known of the way that led to this installation. */
export interface InstallData {
  data: Record<string, unknown>
}

/** The service that tells which campaign a user came from. */
export interface Attribution {
  /** Starts the service; without a key there is none. */
  configure: (keys: { devKey: string; appId: string }) => void
  /** Reports once for each start, where anything is known. */
  onInstallData: (listener: (install: InstallData) => void) => Unsubscribe
  /** Answers whether the service knows the link as one of its own. */
  resolveLink: (link: string) => Promise<boolean>
}
