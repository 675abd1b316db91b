import type { Answer } from './http/answer'
import { withOverlay } from './settings'

/**
 * Asks the backend while the app is covered. A request refused offline has had its toast; to the screen it is an
 * answer that says nothing.
 */
export async function ask<Data>(call: () => Promise<Answer<Data>>): Promise<Answer<Data>> {
  try {
    return await withOverlay(call)
  } catch (failure) {
    if (failure) throw failure
    return {}
  }
}
