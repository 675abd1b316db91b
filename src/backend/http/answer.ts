import type { BackendErrorBody, HttpResult } from './result'

/** What a service hands to the screens: the backend's data, or what it refused with. */
export interface Answer<Data = unknown> {
  data?: Data
  error?: BackendErrorBody
}

/** What isn't of the backend's own form, such as the page of a network that wants a sign-in, is a bad gateway. */
export function answerOf<Data>(result: HttpResult<Answer<Data>>): Answer<Data> {
  const body = (result.isSuccess ? result.data : result.error) || {}
  if (typeof body !== 'object') return { error: { error: { code: 502 } } }
  return result.isSuccess ? (body as Answer<Data>) : { error: body as BackendErrorBody }
}

/** The answer when there is nothing to send, or nobody to send it for. */
export const notSent: Answer<never> = { error: { error: { status: 9000 } } }
