import { isEqual } from '@/core/equal'
import { fieldIdOf } from '@/core/fieldId'
import { isEmpty, type Form } from '@/forms'

import { numberedPlaces } from './places'

export const PHOTOS = 'uploadClaimDocument_otherDocument'
export const NAME = 'otherDocumentName'

/** Documents that the claimant names. One that is open has a list of photos, be it empty. */
export const namedDocuments = numberedPlaces({ head: PHOTOS, opened: [], others: [NAME] })

/** What was left half-way may come back with places free between the others, or with a name only. */
export function arrangeDocuments(form: Form) {
  const places = namedDocuments.all(form)
  const hasNameOnly = (place: number) =>
    form.get(fieldIdOf(NAME, place)) && isEmpty(form.entry(fieldIdOf(PHOTOS, place))?.value)
  const held = places.filter((place) => namedDocuments.isTaken(form, place) || hasNameOnly(place))
  const isInOrder = isEqual(held, places.slice(0, held.length)) && isEqual(held, namedDocuments.taken(form))
  if (!isInOrder) form.put(namedDocuments.keep(form, held))
}
