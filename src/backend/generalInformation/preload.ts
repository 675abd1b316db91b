/*
 * Hands the image preloader a function rather than the documents, so each call reads
 * `tncDocuments` from the store's current state.
 */
import { PreloadImageService, type TermsDocuments } from '@/core/preload'
import { RootStore } from '@/core/state'

import { remoteDocument } from '../settings/remoteValues'

const termsDocuments = remoteDocument<TermsDocuments>('tncDocuments')

export const getTNCDocumentConfig = () => termsDocuments(RootStore.getState())

export const preloadImageService = new PreloadImageService(getTNCDocumentConfig)
