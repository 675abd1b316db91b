/** Photos of one document. */
export const MOST_PHOTOS = 30
/** In bytes: of a photo from the library, and of what goes up together. */
const LIMIT = 10 * 1024 * 1024

interface Sized {
  size: number
}

/** Those that still have their place in a document, without what is too large. */
export function sortOut<Photo extends Sized>(photos: readonly Photo[], held: number) {
  const taken: Photo[] = []
  let hasTooLarge = false
  for (const photo of photos) {
    if (held + taken.length >= MOST_PHOTOS) break
    if (photo.size <= LIMIT) taken.push(photo)
    else hasTooLarge = true
  }
  return { taken, hasTooLarge }
}

/** Packs for the way, in order; whatever is larger than a pack goes alone. */
export function pack<Photo extends Sized>(photos: readonly Photo[]) {
  const packs: Photo[][] = []
  let load = 0
  for (const photo of photos) {
    const last = packs.at(-1)
    const fits = load + photo.size <= LIMIT
    load = fits ? load + photo.size : photo.size
    if (last && fits) last.push(photo)
    else packs.push([photo])
  }
  return packs
}
