import type { Unsubscribe } from '../listeners'

export interface Connectivity {
  /** Undefined until the system has reported for the first time. */
  current(): boolean | undefined
  /** Called at every change. */
  subscribe(listener: (isConnected: boolean) => void): Unsubscribe
}
