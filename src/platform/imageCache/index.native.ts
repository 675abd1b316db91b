import { Image } from 'expo-image'
import { Image as PackagedImage } from 'react-native'

import type { ImageCache, PreloadEntry } from './types'

export type { ImageCache, PreloadEntry } from './types'

const preload = (entries: readonly PreloadEntry[]) => {
  if (!entries.length) return
  const uris = entries.map(({ uri }) => uri)
  Image.prefetch(uris, 'disk').catch(() => {})
}

const whenIdle = () => new Promise<void>((resolve) => requestIdleCallback(() => resolve()))

export const imageCache: ImageCache = {
  preload,
  async preloadPackaged(load) {
    await whenIdle()
    const pictures = await load()
    preload(pictures.flatMap((picture) => PackagedImage.resolveAssetSource(picture) ?? []))
  },
  // The package lies on the phone.
  preloadForOffline() {},
}
