import { http, type BackendErrorBody, type HttpResult } from '@/backend'

interface Sent {
  as: 'guest' | 'user'
  method: 'get' | 'post' | 'delete'
  path: string
  body?: unknown
  headers?: Record<string, string>
}

/** What the backend answers: data, a refusal, or nothing because the app is offline. */
type Reply = { data: object } | BackendErrorBody | 'offline'

const answered = { statusText: '', headers: {}, config: {} }

function resultOf(reply: Reply): Promise<HttpResult> {
  // As the app refuses to send without a network.
  if (reply === 'offline') return Promise.reject()
  if ('data' in reply) return Promise.resolve({ ...answered, isSuccess: true, status: 200, data: reply })
  const status = reply.error?.code ?? 500
  const failure = { isSuccess: false, status, data: null, error: reply, errorCode: 'API_ERROR' } as const
  return Promise.resolve({ ...answered, ...failure })
}

/** For tests: answers each path with the next of its replies, the last one for good, and notes what was sent. */
export function fakeBackend(replies: Record<string, Reply | Reply[]>) {
  const sent: Sent[] = []
  const waiting = new Map(Object.entries(replies).map(([path, reply]) => [path, [reply].flat()]))

  function answer(request: Sent) {
    sent.push(request)
    const left = waiting.get(request.path) ?? []
    return resultOf((left.length > 1 ? left.shift() : left[0]) ?? { data: {} }) as Promise<never>
  }

  for (const as of ['guest', 'user'] as const) {
    jest.spyOn(http[as], 'get').mockImplementation((path) => answer({ as, method: 'get', path }))
    jest
      .spyOn(http[as], 'post')
      .mockImplementation((path, body, options) =>
        answer({ as, method: 'post', path, body, headers: options?.headers }),
      )
    jest
      .spyOn(http[as], 'delete')
      .mockImplementation((path, options) => answer({ as, method: 'delete', path, body: options?.data }))
  }
  return sent
}

export const refusal = (code: number, reason = '', data?: Record<string, unknown>): BackendErrorBody => ({
  error: { code, errors: reason ? [{ reason, data }] : [] },
})
