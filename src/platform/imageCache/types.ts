import type { ImageSourcePropType } from 'react-native'

/** A picture that will be shown soon. */
export interface PreloadEntry {
  uri: string
  priority?: 'high'
  /** The copy that was fetched is used without asking the server again. */
  cache?: 'immutable'
}

export interface ImageCache {
  /** Fetches the pictures in the background; one that fails loads when it is shown. */
  preload(entries: readonly PreloadEntry[]): void
  /** Makes pictures of the app's own package ready, once the app has nothing else to do. */
  preloadPackaged(load: () => Promise<readonly ImageSourcePropType[]>): Promise<void>
  /** The same for a picture that is needed just when nothing can be fetched. */
  preloadForOffline(picture: ImageSourcePropType): void
}
