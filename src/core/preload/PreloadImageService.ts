import { imageCache, type PreloadEntry } from '@/platform/imageCache'

import { settings } from '../settings'

/** Paths of the pages of each terms document, by product, language and kind: "10014-en-planDetail". */
export type TermsDocuments = Readonly<Record<string, readonly string[]>>

const isTermsDocuments = (value: unknown): value is TermsDocuments =>
  !!value &&
  typeof value === 'object' &&
  Object.values(value).every(
    (paths) => Array.isArray(paths) && paths.every((path) => typeof path === 'string'),
  )

/** Fetches pictures ahead of need. Nobody waits for it: what fails here loads when it is shown. */
export class PreloadImageService {
  readonly #readTermsDocuments: () => unknown

  /** The documents come from the remote configuration, whose keeper owns one of these services itself. */
  constructor(readTermsDocuments: () => unknown) {
    this.#readTermsDocuments = readTermsDocuments
  }

  async preloadImages(entries: readonly PreloadEntry[]) {
    imageCache.preload(entries)
  }

  async preloadStaticImages() {
    await imageCache.preloadPackaged(
      async () => (await import('@/assets/image/preload')).STATIC_IMAGES_RESOURCE,
    )
  }

  /** The terms pages of all documents whose key holds the product id, or of all there are. */
  async preloadTncImages(productId?: string | null) {
    const documents = this.#readTermsDocuments()
    if (!isTermsDocuments(documents)) return
    const entries = Object.entries(documents)
      .filter(([key]) => key.includes(productId ?? ''))
      .flatMap(([, paths]) => paths)
      .map((path) => ({
        uri: settings.S3_FRONT_END_RESOURCE + path,
        priority: 'high' as const,
        cache: 'immutable' as const,
      }))
    await this.preloadImages(entries)
  }

  async preloadTNCStaticImages() {
    await imageCache.preloadPackaged(
      async () => (await import('@/assets/image/tnc')).TNC_LOCAL_ASSETS_PRELOAD,
    )
  }
}
