import { HttpServiceError, type BackendErrorBody, type HttpResult } from './result'

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

export interface Request {
  url: string
  method: Method
  headers: Record<string, string>
  params?: Record<string, unknown>
  body?: unknown
  timeout: number
}

function withParams(url: string, params: Record<string, unknown> = {}) {
  const query = new URLSearchParams()
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined && value !== null) query.append(name, String(value))
  }
  const text = query.toString()
  return text ? `${url}${url.includes('?') ? '&' : '?'}${text}` : url
}

async function readBody(response: Response): Promise<unknown> {
  const text = await response.text()
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/** Sends one request; every outcome is a result, none is thrown. */
export async function send<Data>(request: Request): Promise<HttpResult<Data>> {
  const { method, body, timeout } = request
  const isForm = body instanceof FormData
  // A form's own type carries the boundary between its parts, which only the transport knows.
  const headers = Object.fromEntries(
    Object.entries(request.headers).filter(([name]) => !(isForm && name === 'Content-Type')),
  )
  const config = { ...request, headers }
  const none = { statusText: '', headers: {}, config: {}, status: 0 }

  const abort = new AbortController()
  const timer = setTimeout(() => abort.abort(), timeout)
  let payload: BodyInit | undefined
  try {
    payload = isForm ? body : body === undefined ? undefined : JSON.stringify(body)
  } catch (error) {
    clearTimeout(timer)
    return {
      ...none,
      isSuccess: false,
      data: undefined,
      error: error as BackendErrorBody,
      errorCode: HttpServiceError.RequestError,
    }
  }
  try {
    const response = await fetch(withParams(request.url, request.params), {
      method,
      headers,
      body: payload,
      signal: abort.signal,
    })
    const answer = {
      status: response.status,
      statusText: response.statusText,
      headers: Object.fromEntries(response.headers.entries()),
      config,
    }
    const data = await readBody(response)
    if (response.ok) return { ...answer, isSuccess: true, data: data as Data }
    return {
      ...answer,
      isSuccess: false,
      data: null,
      error: data as BackendErrorBody,
      errorCode: HttpServiceError.ApiError,
    }
  } catch (error) {
    return {
      ...none,
      isSuccess: false,
      data: undefined,
      error: error as BackendErrorBody,
      errorCode: HttpServiceError.NoResponse,
    }
  } finally {
    clearTimeout(timer)
  }
}
