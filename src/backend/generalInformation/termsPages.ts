import { Image } from 'react-native'

import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'

import { remoteDocument } from '../settings/remoteValues'

const termsPages = remoteDocument<Record<string, string[]>>('tncDocuments')

/** The pages of all terms, as paths in the resource store, by the key of the document. */
export const getTNCDocumentConfig = () => termsPages(RootStore.getState())

/** Fetches the pages of a product's terms ahead of need. */
export function preloadTncImages(productId: string) {
  for (const [key, pages] of Object.entries(getTNCDocumentConfig())) {
    if (!key.includes(productId) || !Array.isArray(pages)) continue
    // A page that can't be had now is fetched when it is shown.
    for (const page of pages) Image.prefetch(settings.S3_FRONT_END_RESOURCE + page).catch(() => {})
  }
}
