import { Directory, File } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { PermissionsAndroid, Platform, Share } from 'react-native'
import BlobUtil from 'react-native-blob-util'

import { succeeds } from '../succeeds'
import { within } from '../within'
import { savePicture } from './album.native'
import { plainFileName, safeFileName } from './fileName'
import { isFile } from './isFile'
import { fetchRenewed } from './renewed'
import type { DownloadOptions, Files } from './types'

export type * from './types'

const toAddress = (path: string) => (path.startsWith('/') ? `file://${path}` : path)

/** Left out of backups, as all that lies in the cache, and emptied when the user leaves. */
const OWN = `${BlobUtil.fs.dirs.CacheDir}/files`

async function fetchFile(address: string, options: DownloadOptions) {
  try {
    const path = `${OWN}/${safeFileName(options.name)}`
    const answer = await fetchRenewed(
      (headers) => BlobUtil.config({ path }).fetch('GET', address, headers),
      (given) => given.info().status,
      options,
    )
    const file = new File(toAddress(answer.path()))
    const { status, headers: received } = answer.info()
    if (isFile(status, new Headers(received).get('content-type'), file.size)) return file
    file.delete()
  } catch {
    // No connection.
  }
  return undefined
}

const MOMENT = 5000

/** Where Android's download manager puts a file. Up to Android 9 it needs the folder, and the user's consent to it. */
async function placeOf(title: string) {
  if (Number(Platform.Version) >= 29) return { storeInDownloads: true }
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS
  const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE).catch(() => 'denied')
  return answer === 'granted' ? { path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${title}` } : {}
}

// Android's download manager stores the file, tells the user how it goes and waits for a lost connection to come back.
// Only a refusal that comes at once is worth telling in the app.
async function leaveToManager(address: string, { headers, name }: DownloadOptions) {
  const title = safeFileName(name)
  const addAndroidDownloads = {
    useDownloadManager: true,
    notification: true,
    title,
    ...(await placeOf(title)),
  }
  const download = BlobUtil.config({ addAndroidDownloads }).fetch('GET', address, headers)
  return within(MOMENT, succeeds(download), true)
}

export const files: Files = {
  download: async (address, options) => (await fetchFile(address, options))?.uri,
  async deliver(address, options) {
    if (Platform.OS === 'android') return leaveToManager(address, options)
    // An iPhone shows it, and people keep it from there where they like.
    const file = await fetchFile(address, options)
    if (file) await succeeds(file.preview())
    return !!file
  },
  async writeBase64({ name }, base64) {
    try {
      const folder = new Directory(toAddress(OWN))
      folder.create({ intermediates: true, idempotent: true })
      const file = new File(folder, safeFileName(name))
      await file.write(base64, { encoding: 'base64' })
      return file.uri
    } catch {
      return undefined
    }
  },
  async readBase64(path) {
    try {
      return await new File(toAddress(path)).base64()
    } catch {
      return undefined
    }
  },
  exists: async (path) => new File(toAddress(path)).exists,
  async remove(path) {
    try {
      new File(toAddress(path)).delete()
    } catch {
      // Gone already.
    }
  },
  async removeAll() {
    try {
      new Directory(toAddress(OWN)).delete()
    } catch {
      // There was none.
    }
  },
  savePicture,
  shareFile: ({ path, type }, title) =>
    succeeds(shareAsync(toAddress(path), { mimeType: type, dialogTitle: title })),
  shareText: async (text) => ((await succeeds(Share.share({ message: text }))) ? 'shared' : 'failed'),
  async appendTo(form, field, { path, name, type }) {
    const file = new File(toAddress(path))
    if (!file.exists) throw new Error('The file is gone')
    // Read when the form is sent.
    const part = { uri: file.uri, name: plainFileName(name), type, bytes: () => file.bytes() }
    form.append(field, part as unknown as Blob)
  },
}
