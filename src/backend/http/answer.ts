import type { BackendErrorBody, HttpResult } from './result'

/** What a service hands to the screens: the backend's data, or what it refused with. */
export interface Answer<Data = unknown> {
  data?: Data
  error?: BackendErrorBody
}

const isRecord = (body: unknown) => typeof body === 'object' && body !== null

/** What isn't of the backend's own form, such as the page of a network that wants a sign-in, is a bad gateway. */
export function answerOf<Data>({ isSuccess, status, data, error }: HttpResult<Answer<Data>>): Answer<Data> {
  // Nobody answered: the error is the transport's own.
  if (status === 0) return { error }
  if (!isRecord(isSuccess ? data : error)) return { error: { error: { code: 502 } } }
  return isSuccess ? data : { error }
}

/** The answer when there is nothing to send, or nobody to send it for. */
export const notSent: Answer<never> = { error: { error: { status: 9000 } } }
