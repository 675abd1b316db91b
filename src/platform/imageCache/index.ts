import type { ImageCache } from './types'

export type { ImageCache, PreloadEntry } from './types'

export const imageCache: ImageCache = {
  preload(entries) {
    for (const { uri } of entries) {
      const image = new Image()
      // The page that is being looked at comes first.
      image.fetchPriority = 'low'
      image.src = uri
    }
  },
  // The browser would have to fetch hundreds of files, most of which are never shown.
  preloadPackaged: async () => {},
}
