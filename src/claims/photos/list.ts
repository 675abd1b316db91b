import type { Form } from '@/forms'

import type { ClaimFile } from '../records'

/** The photos of a document, as they are at the moment. */
export const photosIn = (form: Pick<Form, 'get'>, id: string): readonly ClaimFile[] => form.get(id) ?? []

export const addPhotos = (form: Form, id: string, photos: readonly ClaimFile[]) =>
  form.answer(id, [...photosIn(form, id), ...photos])

/** Takes a photo out, and answers how it gets back to its old place, whatever has happened to the others since. */
export function takeOut(form: Form, id: string, { fileName }: ClaimFile) {
  const photos = photosIn(form, id)
  const place = photos.findIndex((photo) => photo.fileName === fileName)
  const photo = photos[place]
  if (!photo) return () => {}
  const before = photos.slice(0, place)
  form.answer(id, photos.toSpliced(place, 1))
  return () => {
    const now = photosIn(form, id)
    const last = now.findLastIndex((one) => before.some((other) => other.fileName === one.fileName))
    form.answer(id, now.toSpliced(last + 1, 0, photo))
  }
}
