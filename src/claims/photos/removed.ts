import { defineState } from '@/core/state'
import { reading } from '@/forms'

import type { ClaimFile } from '../records'

/** The names of photos that were removed for good. The backend tells of them until their step is sent again. */
const removed = defineState({ name: 'removedPhotos', initial: { names: [] as string[] }, user: 'all' })

export const noteRemoved = (photos: readonly ClaimFile[]) =>
  removed.write({ names: [...removed.read().names, ...photos.map(({ fileName }) => fileName)] })

export function withoutRemoved(photos: unknown) {
  const names = reading(() => removed.read().names)
  return Array.isArray(photos)
    ? (photos as ClaimFile[]).filter(({ fileName }) => !names.includes(fileName))
    : photos
}
