import type { Unsubscribe } from '../listeners'

export interface Links {
  /** Hands an address to the browser or to the app it belongs to; false when nobody takes it. */
  open(address: string): Promise<boolean>
  /** Shows a phone number in the dialler; false where there is none. */
  dial(number: string): Promise<boolean>
  /** The app's own page in the phone's settings. */
  openSettings(): Promise<boolean>
  /** The link that started the app. */
  getLaunchLink(): Promise<string | undefined>
  /** Links that arrive while the app runs. */
  subscribe(listener: (address: string) => void): Unsubscribe
}
