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
    const pictures = (await load()).flatMap((picture) => PackagedImage.resolveAssetSource(picture) ?? [])
    // An Android release has them as parts of itself, with a name in place of an address: nothing is to be fetched.
    preload(pictures.filter(({ uri }) => /^\w+:/.test(uri)))
  },
  // The package lies on the phone.
  preloadForOffline() {},
}
