import { useDeferredValue } from 'react'

import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { isEmpty, useFormValue, type FieldTable, type OwnInputProps, type Surroundings } from '@/forms'

import { PhotoField, photos, photosIn, withoutRemoved, type Photo } from '../photos'
import { NAME, namedDocuments, PHOTOS } from './namedDocuments'

const isOpen = (form: Surroundings) => namedDocuments.isTaken(form, readFieldId(form.id).place ?? 0)
const ofDocument = { isHidden: (form: Surroundings) => !isOpen(form), isRequired: isOpen }

function markOf(form: Surroundings) {
  const isUsed = isOpen(form)
  return { required: isUsed, params: { ...form.entry()?.params, isUsed } }
}

/** All photos go under the name that the document has in the end, and under the code of its place. */
function named(form: Surroundings): Photo[] {
  const name = form.near(NAME)
  const { documentCode } = (form.entry()?.params ?? {}) as { documentCode?: string }
  return photosIn(form, form.id).map((photo) => ({
    ...photo,
    fileCode: documentCode || photo.fileCode,
    fileCategory: name,
    fileDisplayNameEn: name,
    fileDisplayNameVi: name,
  }))
}

function NamedPhotos(field: OwnInputProps) {
  const { place } = readFieldId(field.id)
  // Typing doesn't wait for the photos to follow.
  const name = useDeferredValue(useFormValue(({ get }) => get(fieldIdOf(NAME, place))))
  return <PhotoField {...field} name={name} />
}

export const documentFields: FieldTable = {
  [NAME]: {
    kind: 'text',
    as: 'sentences',
    missing: 'pleaseEnterYourDocumentName',
    ...ofDocument,
    adds: (form) => ({ ...markOf(form), ...(!isOpen(form) && { value: null }) }),
  },
  [PHOTOS]: {
    ...photos,
    ...ofDocument,
    Input: NamedPhotos,
    // Without its photos, a document that came with some is gone.
    derives(own: unknown) {
      const left = withoutRemoved(own)
      return isEmpty(left) && !isEmpty(own) ? null : left
    },
    read: ({ value, params }) => (params?.isUsed || !isEmpty(value) ? (value ?? []) : null),
    adds: (form) => ({ ...markOf(form), value: named(form) }),
  },
}
