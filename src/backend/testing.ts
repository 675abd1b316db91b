export interface Reply {
  status?: number
  body?: unknown
}
export interface SentRequest {
  method: string
  url: string
  headers: Record<string, string>
  body: unknown
}
type Answerer = Reply | ((request: SentRequest) => Reply | Promise<Reply>)

const read = (body: unknown) => (typeof body === 'string' ? (JSON.parse(body) as unknown) : body)

/**
 * For tests: answers every request by what its address contains, the first match first, and notes what was sent.
 * An address that nobody answers gets no connection.
 */
export function answerRequests(answers: Record<string, Answerer>) {
  const requests: SentRequest[] = []

  async function fetch(url: string, { method, headers, body, signal }: RequestInit) {
    const request = { method, url, headers, body: read(body) } as SentRequest
    requests.push(request)
    const answerer = Object.entries(answers).find(([part]) => url.includes(part))?.[1]
    if (!answerer) throw new TypeError('Network request failed')
    const given = typeof answerer === 'function' ? answerer(request) : answerer
    const aborted = new Promise<never>((_, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('Aborted')))
    })
    const { status = 200, body: answer = {} } = await Promise.race([given, aborted])
    return {
      ok: status < 300,
      status,
      statusText: '',
      headers: new Map([['content-type', 'application/json']]),
      text: async () => (typeof answer === 'string' ? answer : JSON.stringify(answer)),
    }
  }

  globalThis.fetch = fetch as unknown as typeof globalThis.fetch
  return requests
}

/** For tests: an access token of a user, valid for an hour. */
export function tokenOf(user: string) {
  const now = Math.floor(Date.now() / 1000)
  return `head.${btoa(JSON.stringify({ username: `user_${user}`, iat: now, exp: now + 3600 }))}.sign`
}
