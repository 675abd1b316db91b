import type { Unsubscribe } from '../listeners'

/** An app is turned only where its settings let it. */
export const keepPageWidth =
  (_width: number): Unsubscribe =>
  () => {}
