import type { BackendErrorBody, HttpResult } from './result'

/** What a service hands to the screens: the backend's data, or what it refused with. */
export interface Answer<Data = unknown> {
  data?: Data
  error?: BackendErrorBody
}

/** A failure without the backend's own body, such as a proxy's page, counts as a bad gateway. */
export function answerOf<Data>(result: HttpResult<Answer<Data>>): Answer<Data> {
  if (result.isSuccess) return result.data
  return { error: result.error && typeof result.error === 'object' ? result.error : { error: { code: 502 } } }
}

/** The answer when there is nothing to send, or nobody to send it for. */
export const notSent: Answer<never> = { error: { error: { status: 9000 } } }
