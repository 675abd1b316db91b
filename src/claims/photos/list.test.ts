/*
 * Checks taking photos out of a document and putting them back, on a real form whose state lives
 * in a plain variable.
 */
import { createForm, noForm, type FormState } from '@/forms'

import { addPhotos, photosIn, takeOut } from './list'

const photo = (fileName: string) => ({ fileName })

function documentWith(...names: string[]) {
  let state: FormState = noForm
  const form = createForm({
    read: () => state,
    write(changes) {
      state = { ...state, ...changes }
    },
  })
  form.open([{ id: 'bill', value: names.map(photo) }])
  return { form, names: () => photosIn(form, 'bill').map(({ fileName }) => fileName) }
}

test('what is removed comes back to its old place, whatever has happened since', () => {
  const { form, names } = documentWith('a', 'b', 'c', 'd')
  // b remembers a as its only forerunner. With a gone as well, nothing anchors it, so it goes in
  // at 0, before c.
  const putBack = takeOut(form, 'bill', photo('b'))
  takeOut(form, 'bill', photo('a'))
  addPhotos(form, 'bill', [photo('e')])
  expect(names()).toEqual(['c', 'd', 'e'])
  putBack()
  expect(names()).toEqual(['b', 'c', 'd', 'e'])
})

test('a photo that is gone already takes no other with it', () => {
  const { form, names } = documentWith('a', 'b')
  // No place is found, so putting back does nothing either.
  takeOut(form, 'bill', photo('x'))()
  expect(names()).toEqual(['a', 'b'])
})
