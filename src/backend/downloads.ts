import { IS_IOS } from '@/core/constants'
import { getFileName } from '@/core/text'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n } from '@/i18n'
import { files } from '@/platform/files'

import { http } from './http'
import type { Answer } from './http/answer'
import { refreshToken } from './http/refreshToken'
import { withOverlay } from './settings'
import { storedFile } from './storedFile'

const warn = (text1: string) => showToast({ type: ToastEnum.Warning, position: ToastPositionEnum.Top, text1 })

/** Refusals that the app has already told the user about. */
const TOLD = [400, 500, 502]

type Renewal = 'done' | 'failed' | 'told'
async function renewToken(): Promise<Renewal> {
  try {
    const result = await refreshToken()
    if (result?.data?.data) return 'done'
    return result && TOLD.includes(result.status) ? 'told' : 'failed'
  } catch {
    // Offline, which has its own toast.
    return 'told'
  }
}

function fetchFile(address: string, name: string, isForUser = false) {
  const { uri, headers } = storedFile(address)
  return files.download(uri, { name, headers, isForUser })
}

interface Download {
  /** Its last part names the file. */
  name?: string
  /** The user asked for the file, so the phone keeps and shows it; otherwise the app's own viewer does. */
  isForUser: boolean
  useCurrentToken?: boolean
}

/** Answers where the document lies; undefined when it can't be had, which the user has then been told. */
async function download(address: string, { name, isForUser, useCurrentToken }: Download) {
  const renewal = useCurrentToken ? 'done' : await renewToken()
  if (renewal === 'told') return undefined
  const title = getFileName(name).replace(/\.pdf$/i, '') || `me_${Date.now()}`
  const file = renewal === 'done' ? await fetchFile(address, `${title}.pdf`, isForUser) : undefined
  if (file?.status !== 200) {
    warn(isForUser ? I18n.downloadFlieFailed : I18n.loadFlieFailed)
    return undefined
  }
  // Android tells by itself.
  if (isForUser && IS_IOS) {
    showToast({ type: ToastEnum.Sussess, position: ToastPositionEnum.Top, text1: I18n.downloading })
  }
  return file.path
}

/** Documents of the backend's store, fetched with a fresh token. */
export const DownloadFileService = {
  /** For the user, who finds the document where the phone keeps downloads. */
  downloadFile: (address: string, name?: string) =>
    withOverlay(() => download(address, { name, isForUser: true })),
  /** For the app's own viewer. */
  downloadFilePDF: (address: string, name?: string, options: { useCurrentToken?: boolean } = {}) =>
    download(address, { name, isForUser: false, ...options }),
  /** Whether a document can be had. */
  async getFiePDF(address: string): Promise<Answer<{ status: number; isSuccess: boolean }>> {
    const { status, isSuccess, error } = await withOverlay(() => http.user.get(address))
    return isSuccess ? { data: { status, isSuccess } } : { error }
  },
}

/** Fetches a picture for the app itself; answers its local address. */
export async function imageUrlToFile(address: string) {
  const file = await fetchFile(address, `picture_${Date.now()}.png`)
  return file?.status === 200 ? file.path : undefined
}
