import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { Platform, Share } from 'react-native'
import BlobUtil from 'react-native-blob-util'

import { succeeds } from '../succeeds'
import { savePicture } from './album.native'
import { safeFileName } from './fileName'
import type { Files } from './types'

export type * from './types'

const toAddress = (path: string) => (path.startsWith('/') ? `file://${path}` : path)

// The download manager stores the file and tells the user. It answers only when all went well.
const withDownloadManager = (name: string) => ({
  addAndroidDownloads: { useDownloadManager: true, notification: true, storeInDownloads: true, title: name },
})

export const files: Files = {
  async download(address, { headers, name, isForUser }) {
    const fileName = safeFileName(name)
    const isManaged = isForUser && Platform.OS === 'android'
    const path = `${BlobUtil.fs.dirs[isForUser ? 'DocumentDir' : 'CacheDir']}/${fileName}`
    try {
      const answer = await BlobUtil.config(isManaged ? withDownloadManager(fileName) : { path }).fetch(
        'GET',
        address,
        headers,
      )
      const file = { status: isManaged ? 200 : answer.info().status, path: toAddress(answer.path()) }
      if (isForUser && !isManaged && file.status === 200) await succeeds(new File(file.path).preview())
      return file
    } catch {
      return undefined
    }
  },
  async writeBase64({ name }, base64) {
    try {
      const file = new File(Paths.cache, safeFileName(name))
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
  async remove(path) {
    try {
      new File(toAddress(path)).delete()
    } catch {
      // Gone already.
    }
  },
  savePicture,
  async shareFile({ path, type }, title) {
    // A sheet that fails or is closed is no news to anybody.
    await succeeds(shareAsync(toAddress(path), { mimeType: type, dialogTitle: title }))
  },
  shareText: async (text) => ((await succeeds(Share.share({ message: text }))) ? 'shared' : 'failed'),
  async appendTo(form, field, { path, name, type }) {
    const file = new File(toAddress(path))
    // Read when the form is sent.
    const part = { uri: file.uri, name, type, bytes: () => file.bytes() }
    form.append(field, part as unknown as Blob)
  },
}
