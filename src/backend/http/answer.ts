import { isLike, withLists, withReadable } from '@/core/shape'

import type { BackendErrorBody, HttpResult } from './result'

/** What a service hands to the screens: the backend's data, or what it refused with. */
export interface Answer<Data = unknown> {
  data?: Data
  error?: BackendErrorBody
}

const isRecord = (body: unknown) => typeof body === 'object' && body !== null

interface Expected {
  /** A single value will do, or nothing at all. */
  isBare?: boolean
  /** What the data must have, as a sample: `[]` for a list, `{ plans: [] }` for a record that holds one. */
  like?: unknown
  /** The further lists that it may hold, as a sample: what can't be read of them is left out. */
  lists?: unknown
}

/**
 * A refusal that isn't of the backend's own form, such as a proxy's page, is a bad gateway. A success without a record
 * or a list is a failure, too: the caller would go on without what it needs.
 */
export function answerOf<Data>(
  result: HttpResult<Answer<Data>>,
  { isBare, like, lists }: Expected = {},
): Answer<Data> {
  const { isSuccess, status, data, error } = result
  // The backend didn't answer: the error is the transport's own.
  if (status === 0) return { error }
  if (!isSuccess) {
    const body = isRecord(error) ? error : { error: { code: 502 } }
    return { error: result.isTold ? { ...body, isTold: true } : body }
  }
  if (isBare && (data as unknown) === '') return {}
  if (!isRecord(data)) return { error: { error: {} } }
  const read = withLists(data.data, like)
  const isWhole = isBare || (isRecord(read) && isLike(read, like))
  if (!isWhole && !data.error) return { error: { error: {} } }
  const known = lists ? withReadable(read, lists) : read
  return known === data.data ? data : { ...data, data: known }
}

/** The answer when there is nothing to send, or no user to send it for. */
export const notSent: Answer<never> = { error: { error: { status: 9000 } } }
