import type { BackendErrorBody } from './http'
import { answerRequests, type SentRequest } from './testing'

/** What the backend answers: data, a refusal, or nothing because it can't be reached. */
type Reply = { data: object } | BackendErrorBody | 'unreachable'

interface Sent extends SentRequest {
  path: string
}

/** For tests: answers each path with the next of its replies, the last one for good, and notes what was sent. */
export function fakeBackend(replies: Record<string, Reply | Reply[]>) {
  const sent: Sent[] = []
  const waiting = new Map(Object.entries(replies).map(([path, reply]) => [path, [reply].flat()]))

  answerRequests({
    '': (request) => {
      const path = new URL(request.url, location.href).pathname
      sent.push({ ...request, path })
      const left = waiting.get(path) ?? []
      const reply = (left.length > 1 ? left.shift() : left[0]) ?? { data: {} }
      if (reply === 'unreachable') throw new TypeError('Network request failed')
      return { status: 'data' in reply ? 200 : reply.error?.code, body: reply }
    },
  })
  return sent
}

export const refusal = (code: number, reason = '', data?: Record<string, unknown>): BackendErrorBody => ({
  error: { code, errors: reason ? [{ reason, data }] : [] },
})
