import { isEqual } from '@/core/equal'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { isEmpty, type FieldTable, type Form, type Surroundings } from '@/forms'

import { photos, type Photo } from '../photos'
import { numberedPlaces } from './places'

export const PHOTOS = 'uploadClaimDocument_otherDocument'
export const NAME = 'otherDocumentName'

/** Documents that the claimant names. One that is open has a list of photos, be it empty. */
export const namedDocuments = numberedPlaces({ head: PHOTOS, opened: [], others: [NAME] })

const isOpen = (form: Surroundings) => namedDocuments.isTaken(form, readFieldId(form.id).place ?? 0)
const ofDocument = { isHidden: (form: Surroundings) => !isOpen(form), isRequired: isOpen }

function useOf(form: Surroundings) {
  const isUsed = isOpen(form)
  return { required: isUsed, params: { ...form.entry()?.params, isUsed } }
}

/** All photos go under the name that the document has in the end, and under the code of its place. */
function named(form: Surroundings): Photo[] {
  const name = form.near(NAME)
  const { documentCode } = (form.entry()?.params ?? {}) as { documentCode?: string }
  return (form.get<Photo[] | null>(form.id) ?? []).map((photo) => ({
    ...photo,
    fileCode: documentCode || photo.fileCode,
    fileCategory: name,
    fileDisplayNameEn: name,
    fileDisplayNameVi: name,
  }))
}

export const documentFields: FieldTable = {
  [NAME]: {
    kind: 'text',
    as: 'sentences',
    missing: 'pleaseEnterYourDocumentName',
    ...ofDocument,
    adds: (form) => ({ ...useOf(form), ...(!isOpen(form) && { value: null }) }),
  },
  [PHOTOS]: {
    ...photos,
    ...ofDocument,
    read: ({ value, params }) => (params?.isUsed || !isEmpty(value) ? (value ?? []) : null),
    adds: (form) => ({ ...useOf(form), value: named(form) }),
  },
}

/** What was left half-way may come back with places free between the others, or with a name only. */
export function arrangeDocuments(form: Form) {
  const places = namedDocuments.all(form)
  const held = places.filter(
    (place) => namedDocuments.isTaken(form, place) || form.get(fieldIdOf(NAME, place)),
  )
  const isInOrder = isEqual(held, places.slice(0, held.length)) && isEqual(held, namedDocuments.taken(form))
  if (!isInOrder) form.put(namedDocuments.keep(form, held))
}
