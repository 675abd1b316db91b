import type { ImageCache, PreloadEntry } from './types'

export type { ImageCache, PreloadEntry } from './types'

function preload(entries: readonly PreloadEntry[]) {
  for (const { uri } of entries) {
    const image = new Image()
    // The page that is being looked at comes first.
    image.fetchPriority = 'low'
    image.src = uri
  }
}

export const imageCache: ImageCache = {
  preload,
  // The browser would have to fetch hundreds of files, most of which are never shown.
  preloadPackaged: async () => {},
  preloadForOffline: (picture) => preload([picture as PreloadEntry]),
}
