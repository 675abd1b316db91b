import { settings } from '@/core/settings'

import { guest, upload, user } from './backend'
import { gatewayCredentials } from './credentials'
import { needGatewayToken } from './homeData'
import { sender } from './sender'

export {
  HttpServiceError,
  type BackendErrorBody,
  type BackendReason,
  type HttpFailure,
  type HttpResult,
} from './result'
export type { RequestOptions } from './sender'

/**
 * The one way out. Token and secret are read when a request leaves, and each goes only where it belongs.
 * Every outcome is a result; only a send refused offline rejects, after its own toast.
 */
export const http = {
  guest,
  user,
  upload,
  /** The product gateway, which guests may ask too. */
  gateway: sender({
    base: () => settings.EBAO_GATEWAY_URL,
    headers: gatewayCredentials,
    prepare: needGatewayToken,
  }),
  /** Everybody else: takes a whole address, and any credential from whoever asks. */
  plain: sender({}),
}
