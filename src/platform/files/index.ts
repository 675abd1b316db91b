import { copyText } from '../clipboard'
import { succeeds } from '../succeeds'
import { plainFileName, safeFileName } from './fileName'
import { isFile } from './isFile'
import { fetchRenewed } from './renewed'
import type { DownloadOptions, Files, LocalFile } from './types'

export type * from './types'

// In a browser a path is the address of a file held in memory.
const read = async (path: string) => (await fetch(path)).blob()

function save(path: string, name: string) {
  const link = document.createElement('a')
  link.href = path
  link.download = safeFileName(name)
  link.click()
}

function toBase64(blob: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.addEventListener('load', () => resolve(String(reader.result).replace(/^[^,]*,/, '')))
    reader.addEventListener('error', () => reject(new Error('The file cannot be read')))
    reader.readAsDataURL(blob)
  })
}

/** False when the browser cannot share; a sheet that the user closes counts as shared. */
async function share(data: ShareData) {
  if (!navigator.canShare?.(data)) return false
  try {
    await navigator.share(data)
    return true
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError'
  }
}

async function asFile({ path, name, type }: LocalFile) {
  return new File([await read(path)], safeFileName(name), { type })
}

const held = new Set<string>()

function hold(blob: Blob) {
  const path = URL.createObjectURL(blob)
  held.add(path)
  return path
}

function release(path: string) {
  URL.revokeObjectURL(path)
  held.delete(path)
}

const LONGEST_DOWNLOAD = 180_000

async function download(address: string, options: DownloadOptions) {
  try {
    const answer = await fetchRenewed(
      (headers) => fetch(address, { headers, signal: AbortSignal.timeout(LONGEST_DOWNLOAD) }),
      ({ status }) => status,
      options,
    )
    const content = await answer.blob()
    return isFile(answer.status, answer.headers.get('content-type'), content.size) ? hold(content) : undefined
  } catch {
    return undefined
  }
}

export const files: Files = {
  download,
  async deliver(address, options) {
    const path = await download(address, options)
    if (path) save(path, options.name)
    return !!path
  },
  writeBase64: ({ type }, base64) => read(`data:${type};base64,${base64}`).then(hold, () => undefined),
  readBase64: (path) =>
    read(path)
      .then(toBase64)
      .catch(() => undefined),
  exists: (path) => succeeds(read(path)),
  async remove(path) {
    release(path)
  },
  async removeAll() {
    held.forEach(release)
  },
  async savePicture({ path, name }) {
    save(path, name)
    return 'saved'
  },
  async shareFile(file, title) {
    const isShared = await asFile(file)
      .then((content) => share({ files: [content], title }))
      .catch(() => false)
    if (!isShared) save(file.path, file.name)
    return true
  },
  async shareText(text) {
    if (await share({ text })) return 'shared'
    return (await copyText(text)) ? 'copied' : 'failed'
  },
  async appendTo(form, field, file) {
    form.append(field, await asFile({ ...file, name: plainFileName(file.name) }))
  },
}
