import { withoutRemoved } from './removed'
import { PhotoField } from './PhotoField'

export type { ClaimFile as Photo } from '../records'
export { ClaimOfPhotos, FirstPhotoWords } from './claim'
export { checkDocuments } from './lacking'
export { photosIn } from './list'
export { PhotoField } from './PhotoField'
export { PhotoList } from './PhotoList'
export { noteRemoved, withoutRemoved } from './removed'
export { useFrame } from './useFrame'

/** A field whose value is the photos of a document. */
export const photos = { kind: 'own', Input: PhotoField, derives: withoutRemoved } as const
