/*
 * Turns a described request into one `fetch` and folds whatever happens into an `HttpResult`.
 * `send` first builds the address and the init, and a failure there becomes a `RequestError`
 * before anything goes out. Then it fetches against a timer and reads the body as text, parsed
 * where it is JSON. An ok status gives a success, another status an `ApiError` with the body as
 * its error, and a throw while fetching or reading a `NoResponse` with status 0.
 */
import { readJson } from '../json'
import { HttpServiceError, type BackendErrorBody, type HttpErrorCode, type HttpResult } from './result'

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

export interface Request {
  url: string
  method: Method
  headers: Record<string, string>
  params?: Record<string, unknown>
  body?: unknown
  timeout: number
}

function withParams(address: string, params: Record<string, unknown> = {}) {
  const query = new URLSearchParams()
  for (const [name, value] of Object.entries(params)) {
    // Only null and undefined are left out: { a: 0, b: null, c: false } gives "a=0&c=false".
    if (value !== undefined && value !== null) query.append(name, String(value))
  }
  const text = query.toString()
  return text ? `${address}${address.includes('?') ? '&' : '?'}${text}` : address
}

/** What the transport takes. It names the type of a form itself, together with the mark between its parts. */
function toTransport({ url, method, headers, params, body }: Request): [address: string, init: RequestInit] {
  const address = withParams(url, params)
  // An address that nobody can read is no missing answer.
  void new URL(address)
  if (body === undefined || body instanceof FormData) return [address, { method, headers, body }]
  const type = { 'Content-Type': 'application/json' }
  // The request's own headers are spread last, so a `Content-Type` given there wins over the JSON
  // one.
  return [address, { method, headers: { ...type, ...headers }, body: JSON.stringify(body) }]
}

async function readBody(response: Response): Promise<unknown> {
  const text = await response.text()
  try {
    return readJson(text)
  } catch {
    // What isn't JSON, an HTML page for one, goes on as plain text.
    return text
  }
}

export const noAnswer = (errorCode: HttpErrorCode, error?: unknown): HttpResult<never> => ({
  isSuccess: false,
  status: 0,
  statusText: '',
  headers: {},
  config: {},
  data: undefined,
  error: error as BackendErrorBody,
  errorCode,
})

/** Sends one request; every outcome is a result, none is thrown. */
export async function send<Data>(request: Request): Promise<HttpResult<Data>> {
  let transport
  try {
    transport = toTransport(request)
  } catch (error) {
    return noAnswer(HttpServiceError.RequestError, error)
  }

  const [address, init] = transport
  const abort = new AbortController()
  // Cleared only in `finally`, after the body is read, so the limit covers a slow body too.
  const timer = setTimeout(() => abort.abort(), request.timeout)
  try {
    const response = await fetch(address, { ...init, signal: abort.signal })
    const { ok, status, statusText } = response
    const headers = Object.fromEntries(response.headers.entries())
    const answer = { status, statusText, headers, config: { ...request } }
    const data = await readBody(response)
    return ok
      ? { ...answer, isSuccess: true, data: data as Data }
      : {
          ...answer,
          isSuccess: false,
          data: null,
          error: data as BackendErrorBody,
          errorCode: HttpServiceError.ApiError,
        }
  } catch (error) {
    return noAnswer(HttpServiceError.NoResponse, error)
  } finally {
    clearTimeout(timer)
  }
}
