import { http, type HttpResult } from '@/backend'
import { settings } from '@/core/settings'

/** What the call centre is told of a purchase. */
export interface Purchase {
  process_id: string
  product_id: string
  product_name: string
  insurer_name: string
}

export interface GatewayAnswer {
  error?: unknown
  /** A dialog tells the user of it. */
  isTold?: boolean
  [member: string]: unknown
}

const NO_TOKEN = { error: 'Authen error: can not get Tel4VN token' }

/** Also one without a word is a failure. */
const failed = ({ error, isTold }: Extract<HttpResult, { isSuccess: false }>): GatewayAnswer => ({
  error: error || {},
  isTold,
})

/** Every call takes a token of its own. */
async function post(path: string, body: object): Promise<GatewayAnswer> {
  const gateway = settings.TEL4VN_GATEWAY_URL
  const key = { api_key: settings.TEL4VN_APIKEY }
  const asked = await http.plain.post<{ data?: { token?: string } }>(`${gateway}/v2/auth/token`, key)
  if (!asked.isSuccess) return failed(asked)
  const token = asked.data?.data?.token
  if (!token) return NO_TOKEN
  const headers = { Authorization: `Bearer ${token}` }
  const answer = await http.plain.post<GatewayAnswer>(gateway + path, body, { headers })
  return answer.isSuccess ? (answer.data ?? {}) : failed(answer)
}

/** Lets a user call from the app. */
export const makeExtension = (extension: string) =>
  post('/v3/extension', { extension, password: settings.SIP_VOIP_SECRET, enabled: true, user_uuid: '' })

/** The extension stays from an earlier time. */
export const isKnownExtension = ({ error }: GatewayAnswer) =>
  (error as { error?: unknown } | undefined)?.error === 'extension is existed'

/** Announces a user who will call by phone. */
export const announce = (phoneNumber: string, purchase: Purchase) =>
  post('/v1/tav/webhook/log-customer-data', { customer_phone_number: phoneNumber, ...purchase })
