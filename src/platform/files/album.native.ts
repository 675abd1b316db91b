import { PermissionsAndroid, Platform, Share } from 'react-native'
import BlobUtil from 'react-native-blob-util'

import type { Files, LocalFile } from './types'

const ALBUM = 'Tavaro24'
const FIRST_WITHOUT_PERMISSION = 29

async function isAllowed() {
  if (Number(Platform.Version) >= FIRST_WITHOUT_PERMISSION) return true
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE)
  return answer === 'granted'
}

async function saveToAlbum({ path, name, type }: LocalFile) {
  if (!(await isAllowed())) return 'denied'
  const entry = { name, mimeType: type, parentFolder: ALBUM }
  await BlobUtil.MediaCollection.copyToMediaStore(entry, 'Image', path.replace('file://', ''))
  return 'saved'
}

/** The sheet on which iOS itself offers to save the picture. */
async function offerToSave({ path }: LocalFile) {
  const { action } = await Share.share({ url: path })
  return action === Share.sharedAction ? 'saved' : 'failed'
}

export const savePicture: Files['savePicture'] = (picture) =>
  (Platform.OS === 'ios' ? offerToSave(picture) : saveToAlbum(picture)).catch(() => 'failed' as const)
