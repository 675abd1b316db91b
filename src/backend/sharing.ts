import { showCopied } from '@/core/links'
import { showToast, showWarning, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n } from '@/i18n'
import { files } from '@/platform/files'

const DATA_URL = /^data:[^,]*,/

interface AlbumOptions {
  /** What the picture shows, in its name. */
  subject?: string
  /** What is said when the user lets no picture in. */
  refusal?: string
}

/** Saves a picture, given as base64 with or without its data-URL prefix, in the phone's album. */
export async function saveBase64ImageToAlbum(
  base64: string,
  { subject = 'QR-Payment', refusal = I18n.sorrySomethingWrong }: AlbumOptions = {},
) {
  const picture = { name: `Tavaro24-${subject}-${Date.now()}.png`, type: 'image/png' }
  const path = base64 && (await files.writeBase64(picture, base64.replace(DATA_URL, '')))
  const result = path && (await files.savePicture({ ...picture, path }))
  showToast(
    result === 'saved'
      ? { type: ToastEnum.Sussess, position: ToastPositionEnum.Bottom, text1: I18n.savedImage }
      : {
          type: ToastEnum.Warning,
          position: ToastPositionEnum.Top,
          text1: result === 'denied' ? refusal : I18n.sorrySomethingWrong,
        },
  )
}

interface SharedFile {
  /** A local address or a data URL; empty where there is nothing to share. */
  url: string
  title: string
  type: string
}

/** Opens the share sheet for a file. */
export async function shareToFile({ url, title, type }: SharedFile) {
  const file = { name: `Tavaro24-${Date.now()}.${type.split('/')[1]}`, type }
  const path = DATA_URL.test(url) ? await files.writeBase64(file, url.replace(DATA_URL, '')) : url
  const isShared = !!path && (await files.shareFile({ ...file, path }, title))
  if (!isShared) showWarning(I18n.sorrySomethingWrong)
}

/** Sends a document along with an e-mail. */
export const shareToEmail = ({ title, url }: Omit<SharedFile, 'type'>) =>
  shareToFile({ title, url, type: 'application/pdf' })

export async function shareText(content: string) {
  const result = content && (await files.shareText(content))
  if (result === 'copied') showCopied()
  if (result === 'failed') showWarning(I18n.sorrySomethingWrong)
}
