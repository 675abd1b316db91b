import { defineState } from '@/core/state'
import { reading } from '@/forms'

import type { ClaimFile } from '../records'

/** The names of photos whose files are gone. The backend may still tell of them, until the step is sent again. */
const deleted = defineState({ name: 'deletedPhotos', initial: { names: [] as string[] }, user: 'all' })

export const noteDeleted = (name: string) => deleted.write({ names: [...deleted.read().names, name] })

export function withoutDeleted(photos: unknown) {
  const names = reading(() => deleted.read().names)
  return Array.isArray(photos)
    ? (photos as ClaimFile[]).filter(({ fileName }) => !names.includes(fileName))
    : photos
}
