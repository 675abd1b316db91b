import type { Unsubscribe } from '../listeners'

export const shieldFromKeys =
  (_cover: unknown): Unsubscribe =>
  () => {}
