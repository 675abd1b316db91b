import { pathToFile } from '@/backend'
import { parseJson } from '@/core/text'

import type { Around } from './formats'

const addressesIn = (list: unknown) =>
  Array.isArray(list) ? list.map((address) => (typeof address === 'string' ? address : '')) : []

export const onePicture = (value: unknown) => [typeof value === 'string' ? value : '']

/** A list of addresses, which may travel as a text. */
export const manyPictures = (value: unknown) =>
  addressesIn(typeof value === 'string' ? parseJson(value) : value)

const CAR_PHOTOS = ['photo1', 'photo2', 'photo3', 'photo4', 'photo5']

/** The photos of a car have a field each and are seen together. */
export const carPictures = (_: unknown, { entry, get }: Around) =>
  CAR_PHOTOS.filter((id) => entry(id)).map((id) => {
    const key = get(id)
    return key ? pathToFile(key) : ''
  })
