/*
 * On a phone both calls do nothing, so shared code can make them anywhere.
 */
import type { Unsubscribe } from '../listeners'

export const shieldFromKeys =
  (_cover: unknown): Unsubscribe =>
  () => {}

export const letKeysScroll = (_page: unknown) => {}
