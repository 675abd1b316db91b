import { AuthenticationSelectors } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore, type RootState } from '@/core/state'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { getCustomUserAgentHeader } from '@/core/userAgent'
import { I18n } from '@/i18n'
import { asyncStorage } from '@/platform/storage'

import { OfflineSettingService } from '../settings'
import { reactTo } from './reactions'
import { logRequest } from './requestLog'
import type { HttpResult } from './result'
import { send, type Method } from './send'

export {
  HttpServiceError,
  type BackendErrorBody,
  type BackendReason,
  type HttpFailure,
  type HttpResult,
} from './result'

const TIMEOUT = 60_000
const UPLOAD_TIMEOUT = 180_000

interface Kind {
  /** Where a path leads; an address given whole stays as it is. */
  base?: () => string
  headers: () => Record<string, string>
  timeout?: number
}

const json = { 'Content-Type': 'application/json' }
const secret = () => ({ 'X-Secret-Key': OfflineSettingService.getSecretKey() })
const bearer = (select: (state: RootState) => string | null): Record<string, string> => {
  const token = select(RootStore.getState())
  return token ? { Authorization: `Bearer ${token}` } : {}
}
const userToken = () => bearer(AuthenticationSelectors.tokenSelector)

const kinds = {
  /** The backend, without the user's token. */
  guest: { base: OfflineSettingService.getBaseUrl, headers: () => ({ ...secret(), ...json }) },
  /** The backend, as the signed-in user. */
  user: {
    base: OfflineSettingService.getBaseUrl,
    headers: () => ({ ...secret(), ...json, ...userToken() }),
  },
  /** Forms with files, as the signed-in user. */
  upload: {
    base: OfflineSettingService.getBaseUrl,
    headers: () => ({ ...secret(), ...userToken() }),
    timeout: UPLOAD_TIMEOUT,
  },
  /** The product gateway, which guests may ask too. */
  gateway: {
    base: () => settings.EBAO_GATEWAY_URL,
    headers: () => ({ ...json, ...bearer(AuthenticationSelectors.userAppSelector) }),
  },
  /** Public documents; gets no credential. */
  resources: { base: () => `${settings.S3_FRONT_END_RESOURCE}/`, headers: () => ({}) },
  /** Other hosts; the caller gives the whole address and any credential. */
  vendor: { headers: () => json },
  plain: { headers: () => ({}) },
} satisfies Record<string, Kind>

export interface RequestOptions {
  params?: Record<string, unknown>
  headers?: Record<string, string>
  /** The body of a DELETE. */
  data?: unknown
  timeout?: number
}

async function refuseOffline() {
  const known = await asyncStorage.getItem('NETWORK_IS_CONNECTED')
  if (known === undefined || known === 'true') return
  showToast({
    type: ToastEnum.Warning,
    position: ToastPositionEnum.Top,
    text1: I18n.networkConnectionLost,
    text2: I18n.hide,
  })
  // No reason goes with it: the toast has told the user all there is to tell.
  return Promise.reject()
}

const isWhole = (address: string) => /^[a-z]+:/i.test(address)
const isUnder = (base: string, address: string) => new URL(address).origin === new URL(base).origin

function sender({ base, headers, timeout = TIMEOUT }: Kind) {
  async function request<Data>(method: Method, path: string, body: unknown, options: RequestOptions = {}) {
    await refuseOffline()
    const url = isWhole(path) || !base ? path : base() + path
    // An address that came with some data may lead anywhere; the credentials don't go there.
    const isAtHome = !base || isUnder(base(), url)
    const since = Date.now()
    const result: HttpResult<Data> = await send<Data>({
      url,
      method,
      body,
      params: options.params,
      headers: { ...(isAtHome && headers()), ...options.headers, 'User-Agent': getCustomUserAgentHeader() },
      timeout: options.timeout ?? timeout,
    })
    const { status, data, error } = result
    logRequest({ method, url, body }, { status, body: data ?? error, since })
    if (!result.isSuccess) reactTo(result, isUnder(OfflineSettingService.getBaseUrl(), url) ? url : undefined)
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

/**
 * The one way out. Token and secret are read when a request leaves, and each goes only where it belongs.
 * Every outcome is a result; only a send refused offline rejects, after its own toast.
 */
export const http = {
  guest: sender(kinds.guest),
  user: sender(kinds.user),
  upload: sender(kinds.upload),
  gateway: sender(kinds.gateway),
  resources: sender(kinds.resources),
  vendor: sender(kinds.vendor),
  plain: sender(kinds.plain),
}
