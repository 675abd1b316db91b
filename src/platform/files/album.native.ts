/*
 * Saves a picture to the photo library, in the app's own album where access allows it, and turns
 * whatever is thrown on the way into 'failed'.
 */
import { Album, Asset, requestPermissionsAsync } from 'expo-media-library'
import { Platform } from 'react-native'

import type { Files } from './types'

const ALBUM = 'Tavaro24'
const isAndroid = Platform.OS === 'android'

async function addToAlbum(path: string) {
  const album = await Album.get(ALBUM)
  // A missing album is created with the picture already in it, so that branch needs no separate
  // asset.
  if (album) await Asset.create(path, album)
  else await Album.create(ALBUM, [path])
}

export const savePicture: Files['savePicture'] = async ({ path }) => {
  try {
    const { granted, accessPrivileges } = await requestPermissionsAsync(isAndroid)
    if (!granted) return 'denied'
    // An iPhone opens its albums only to apps that may see every picture.
    if (isAndroid || accessPrivileges === 'all') await addToAlbum(path)
    else await Asset.create(path)
    return 'saved'
  } catch {
    return 'failed'
  }
}
