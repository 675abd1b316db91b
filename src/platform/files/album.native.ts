import { Album, Asset, requestPermissionsAsync } from 'expo-media-library'

import type { Files } from './types'

const ALBUM = 'Tavaro24'

export const savePicture: Files['savePicture'] = async ({ path }) => {
  try {
    const { granted } = await requestPermissionsAsync(true)
    if (!granted) return 'denied'
    const album = await Album.get(ALBUM)
    if (album) await Asset.create(path, album)
    else await Album.create(ALBUM, [path])
    return 'saved'
  } catch {
    return 'failed'
  }
}
