import { KeyStorageEnum } from '@/core/constants'
import { currentUserId } from '@/core/session'
import { showWarning } from '@/core/toast'
import { getCustomUserAgentHeader } from '@/core/userAgent'
import { I18n } from '@/i18n'
import { asyncStorage } from '@/platform/storage'

import { isAtOrigin, isWhole } from './address'
import { reactTo } from './reactions'
import { logRequest } from './requestLog'
import { HttpServiceError, type HttpResult } from './result'
import { noAnswer, send, type Method } from './send'

const TIMEOUT = 60_000
const UNAUTHORIZED = 401

export interface RequestOptions {
  params?: Record<string, unknown>
  headers?: Record<string, string>
  /** The body of a DELETE. */
  data?: unknown
  timeout?: number
  /** Nobody waits for it: the user hears neither of a fault nor of a missing connection. */
  isQuiet?: boolean
}

interface Kind {
  /** Where a path leads; an address given whole stays as it is. */
  base?: () => string
  headers?: () => Record<string, string>
  /** Gets credentials that may still be missing, or others than those refused; a request leaves after it. */
  prepare?: (refused?: string) => Promise<void>
  timeout?: number
  /** Only the backend itself may end the session. */
  isBackend?: boolean
  /** The answer tells of the user who asked. */
  isForUser?: boolean
}

async function refuseOffline(isQuiet?: boolean) {
  const known = await asyncStorage.getItem(KeyStorageEnum.NETWORK_IS_CONNECTED)
  if (known === undefined || known === 'true') return
  if (!isQuiet) showWarning(I18n.networkConnectionLost, { text2: I18n.hide })
  // No reason goes with it: the toast has told the user all there is to tell.
  return Promise.reject()
}

export function sender({ base, headers, prepare, timeout = TIMEOUT, isBackend, isForUser }: Kind) {
  async function request<Data>(method: Method, path: string, body: unknown, options: RequestOptions = {}) {
    const asker = isForUser && currentUserId()
    await refuseOffline(options.isQuiet)
    await prepare?.()
    const url = isWhole(path) || !base ? path : base() + path
    // An address that came with some data may lead anywhere; the credentials don't go there.
    const isAtHome = !base || isAtOrigin(url, base())
    const credentials = () => (isAtHome ? headers?.() : undefined)
    async function leave() {
      const since = Date.now()
      const result: HttpResult<Data> = await send<Data>({
        url,
        method,
        body,
        params: options.params,
        headers: { ...credentials(), ...options.headers, 'User-Agent': getCustomUserAgentHeader() },
        timeout: options.timeout ?? timeout,
      })
      const { status, data, error } = result
      logRequest({ method, url, body }, { status, body: data ?? error, since })
      return result
    }

    const sent = credentials()?.Authorization
    let result = await leave()
    if (prepare && isAtHome && result.status === UNAUTHORIZED) {
      await prepare(sent)
      if (credentials()?.Authorization !== sent) result = await leave()
    }
    // Another user may hold the phone now, who must neither see the answer nor be signed out by it.
    if (asker && asker !== currentUserId()) return noAnswer(HttpServiceError.NoResponse)
    if (!result.isSuccess) reactTo(result, isBackend && isAtHome ? url : undefined, options.isQuiet)
    return result
  }
  return {
    get: <Data>(path: string, options?: RequestOptions) => request<Data>('GET', path, undefined, options),
    post: <Data>(path: string, body?: unknown, options?: RequestOptions) =>
      request<Data>('POST', path, body, options),
    put: <Data>(path: string, body?: unknown, options?: RequestOptions) =>
      request<Data>('PUT', path, body, options),
    patch: <Data>(path: string, body?: unknown, options?: RequestOptions) =>
      request<Data>('PATCH', path, body, options),
    delete: <Data>(path: string, options?: RequestOptions) =>
      request<Data>('DELETE', path, options?.data, options),
  }
}
