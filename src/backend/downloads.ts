import { IS_IOS } from '@/core/constants'
import { getSession, onSessionEnd } from '@/core/session'
import { settings } from '@/core/settings'
import { getFileName } from '@/core/text'
import { showSuccess, showWarning } from '@/core/toast'
import { I18n } from '@/i18n'
import { files } from '@/platform/files'

import { http } from './http'
import { answerOf, notSent, type Answer } from './http/answer'
import { appCredentials, gatewayCredentials } from './http/credentials'
import { needGatewayToken } from './http/homeData'
import { refreshToken } from './http/refreshToken'
import { withOverlay } from './settings'
import { storedFile } from './storedFile'

// What one user opened is not for the next one.
onSessionEnd((end) => {
  if (end === 'clear') void files.removeAll()
})

/** Refusals that the app has already told the user about. */
const TOLD = [400, 500, 502]

type Renewal = 'done' | 'failed' | 'told'
async function renewToken(): Promise<Renewal> {
  try {
    const refresh = refreshToken()
    if (!refresh) return 'failed'
    const { status, data } = await refresh
    // A user who has signed out meanwhile waits for nothing.
    if (TOLD.includes(status) || getSession() === 'guest') return 'told'
    return data?.data ? 'done' : 'failed'
  } catch {
    // Offline, which has its own toast.
    return 'told'
  }
}

/** Answers what was fetched after the renewal; the user hears of a failure, once. */
async function fetchAfter<File>(renewal: Renewal, fetch: () => Promise<File>, failure: string) {
  const file = renewal === 'done' ? await fetch() : undefined
  if (!file && renewal !== 'told') showWarning(failure)
  return file
}

const nameDocument = (name: string | undefined) =>
  `${getFileName(name).replace(/\.pdf$/i, '') || `me_${Date.now()}`}.pdf`

function asUser(address: string, name: string) {
  const { uri, headers } = storedFile(address)
  return [uri, { name, headers }] as const
}

const gatewayHeaders = (): Record<string, string> => ({
  ...appCredentials(),
  'Content-Type': 'application/json',
  ...gatewayCredentials(),
})

/** Documents of the backend's store, fetched with a fresh token and named by the last part of their name. */
export const DownloadFileService = {
  /** For the user, who finds the document where the phone keeps downloads. */
  downloadFile: (address: string, name?: string) =>
    withOverlay(async () => {
      const deliver = () => files.deliver(...asUser(address, nameDocument(name)))
      const isDelivered = await fetchAfter(await renewToken(), deliver, I18n.downloadFlieFailed)
      // Android tells by itself.
      if (isDelivered && IS_IOS) showSuccess(I18n.downloading)
    }),
  /** For the app's own viewer: answers where the document lies, if it can be had. */
  async downloadFilePDF(address: string, name?: string, { useCurrentToken = false } = {}) {
    const download = () => files.download(...asUser(address, nameDocument(name)))
    return fetchAfter(useCurrentToken ? 'done' : await renewToken(), download, I18n.loadFlieFailed)
  },
  /** The same for a document of the product gateway, which guests may read, too. */
  downloadOfGateway: (path: string, name: string) =>
    withOverlay(async () => {
      await needGatewayToken()
      const headers = gatewayHeaders()
      return files.download(settings.EBAO_GATEWAY_URL + path, {
        name,
        headers,
        async renew() {
          await needGatewayToken(headers.Authorization)
          const others = gatewayHeaders()
          return others.Authorization === headers.Authorization ? undefined : others
        },
      })
    }),
  /** Whether a document can be had. */
  async getFiePDF(address: string): Promise<Answer<{ status: number; isSuccess: boolean }>> {
    if (!address) return notSent
    const result = await withOverlay(() => http.user.get<Answer<never>>(address))
    const { status, isSuccess } = result
    return isSuccess ? { data: { status, isSuccess } } : answerOf(result)
  },
}

/** Fetches a picture for the app itself; answers its local address. */
export const imageUrlToFile = (address: string) =>
  files.download(...asUser(address, `picture_${Date.now()}.png`))
