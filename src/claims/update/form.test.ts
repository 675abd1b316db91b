/*
 * Follows photos for a submitted claim through the real form, with only the backend's answers made
 * up. The steps of the test build on each other: what one leaves in the form is what the next one
 * expects.
 */
import { act } from '@testing-library/react'

import { answerRequests } from '@/backend/testing'
import { currentRouteName } from '@/core/navigation'
import { endSession } from '@/core/session'

import '../questions'
import '../steps/documentSections'
import { addPhotos, photosIn } from '../photos/list'
import { enterAsUser } from '../testing'
import { askForDocuments, sendUpdate, updateForm } from './form'

const photo = (fileName: string, isUpdateNeeded = false) => ({ fileName, fileCode: 'CD_004', isUpdateNeeded })
const claim = (processId: string) => ({ processId, claimDocuments: { CD_004: [photo('old', true)] } })

beforeEach(enterAsUser)
afterEach(() => act(() => endSession('clear')))

test('photos for a claim stay until they are sent, and never go to another claim', async () => {
  act(() => askForDocuments(claim('1')))
  addPhotos(updateForm, 'CD_004', [photo('new')])
  act(() => askForDocuments(claim('1')))
  // Asking again for the same claim keeps the new photo. The old one isn't listed, as a wanted
  // document starts out empty.
  expect(photosIn(updateForm, 'CD_004')).toEqual([photo('new')])

  // A failed request must leave the photo in place, so that it can be sent again.
  answerRequests({ documents: { status: 500 } })
  await act(() => sendUpdate({ processId: '1' }))
  expect(photosIn(updateForm, 'CD_004')).toHaveLength(1)

  const requests = answerRequests({ documents: { body: { data: { success: true } } } })
  await act(() => sendUpdate({ processId: '1' }))
  expect(requests[0]?.url).toContain('/claim/details/1/documents')
  expect(requests[0]?.body).toEqual({ claimDocuments: { CD_004: [photo('new')] } })
  expect(currentRouteName()).toBe('SuccessClaimScreen')

  act(() => askForDocuments(claim('1')))
  addPhotos(updateForm, 'CD_004', [photo('other')])
  // Opening claim 2 must not bring up the photo just added for claim 1.
  act(() => askForDocuments(claim('2')))
  expect(photosIn(updateForm, 'CD_004')).toEqual([])
})
