/*
 * Runs sending and deleting of photos against the real forms and store, with the photo library,
 * the files and the backend's answers replaced. The tests open a claim, let photos come or go, and
 * then look at what the form holds or which toast is shown. Importing the questions and document
 * sections for their effects comes before the forms are used.
 */
import { act } from '@testing-library/react'

import { answerRequests, type SentRequest } from '@/backend/testing'
import { OfflineSettingSelector } from '@/backend'
import { endSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { files } from '@/platform/files'
import { media } from '@/platform/media'

import '../questions'
import '../steps/documentSections'
import { claimForm, keepClaimJourney } from '../journey/state'
import { enterAsUser } from '../testing'
import { askForDocuments, updateForm } from '../update/form'
import { photosIn } from './list'
import { deletePhoto, sendChosen, sendTaken } from './upload'

/**
 * Six megabytes each, so no two fit into a pack of ten and three photos make three requests.
 */
const picked = (path: string) => ({ path, name: path, type: 'image/jpeg', size: 6 * 1024 * 1024 })

beforeEach(enterAsUser)
afterEach(() => act(() => endSession('clear')))

test('of photos that go up together those that arrive are kept, under the claim that they are for', async () => {
  jest.spyOn(media, 'choosePhotos').mockResolvedValue([picked('a'), picked('b'), picked('c')])
  // Puts the bare path into the body in place of a file, so that the answers below can tell the
  // photos apart by name.
  jest
    .spyOn(files, 'appendTo')
    .mockImplementation(async (form, field, { path }) => void form.append(field, path))
  const imagesOf = ({ body }: SentRequest) => (body as FormData).getAll('images') as string[]
  const requests = answerRequests({
    documents(request) {
      // Only the pack with b fails; the other two are answered with the names under which their
      // photos are kept.
      if (imagesOf(request).includes('b')) throw new TypeError('Network request failed')
      return { body: { data: { uploadedFilenames: imagesOf(request).map((name) => `${name}.png`) } } }
    },
  })
  act(() =>
    askForDocuments({
      processId: '7-3',
      claimDocuments: { CD_004: [{ fileName: 'old', fileCode: 'CD_004', isUpdateNeeded: true }] },
    }),
  )
  await act(() => sendChosen({ form: updateForm, id: 'CD_004', processId: '7-3' }))
  expect(requests.map(({ body }) => (body as FormData).get('processId'))).toEqual(['7-3', '7-3', '7-3'])
  // The photo that has to be replaced is not in the field, and the new ones stand in the order in
  // which they were chosen.
  expect(photosIn(updateForm, 'CD_004').map(({ fileName }) => fileName)).toEqual(['a.png', 'c.png'])
  expect(OfflineSettingSelector.isShowGlobalLoadingSelector(RootStore.getState())).toBe(false)
})

test('a photo that the backend has not kept is told of', async () => {
  jest.spyOn(files, 'appendTo').mockResolvedValue()
  // One photo goes up and no name comes back, which is fewer than were sent.
  answerRequests({ documents: { body: { data: { uploadedFilenames: [] } } } })
  act(() => askForDocuments({ processId: '7-3', claimDocuments: { CD_004: [] } }))
  await act(() => sendTaken({ form: updateForm, id: 'CD_004', processId: '7-3' }, picked('a')))
  expect(getToast()?.text1).toBe(I18n.uploadFailed)
})

test('a photo that arrives after another claim was opened is not put into that one', async () => {
  const wanted = { CD_004: [{ fileName: 'old', fileCode: 'CD_004', isUpdateNeeded: true }] }
  jest.spyOn(files, 'appendTo').mockResolvedValue()
  answerRequests({
    documents() {
      // The other claim is opened while the request is still under way. It has a field of the same
      // id, so the id alone could not keep the photo out.
      askForDocuments({ processId: '8-1', claimDocuments: wanted })
      return { body: { data: { uploadedFilenames: ['a.png'] } } }
    },
  })
  act(() => askForDocuments({ processId: '7-3', claimDocuments: wanted }))
  await act(() => sendTaken({ form: updateForm, id: 'CD_004', processId: '7-3' }, picked('a')))
  expect(photosIn(updateForm, 'CD_004')).toEqual([])
})

test('what was removed stays away, whatever the backend still tells', async () => {
  answerRequests({ documents: { body: { data: {} } } })
  const step = { processId: '7-3', applicationStage: 'UPLOADING_DOCUMENTS', currentStage: 'DOCUMENTS' }
  const bill = 'uploadClaimDocument_OutpatientBill'
  const named = (place: number, name: string, photo: string) => [
    { id: `otherDocumentName_${place}`, value: name },
    { id: `uploadClaimDocument_otherDocument_${place}`, value: [{ fileName: photo }] },
  ]
  // The answer confirms no deletion, yet both names are noted.
  await deletePhoto({ fileName: 'a' })
  await deletePhoto({ fileName: 'c' })
  const came = [{ id: bill, value: [{ fileName: 'a' }, { fileName: 'b' }] }]
  act(() =>
    keepClaimJourney({ ...step, fields: [...came, ...named(0, 'Removed', 'c'), ...named(1, 'Left', 'd')] }),
  )
  expect(photosIn(claimForm, bill)).toEqual([{ fileName: 'b' }])
  // The document whose only photo was c is gone with its name, the one from place 1 has moved up
  // to place 0, and place 1 is left empty.
  expect(claimForm.list().map(({ value }) => value)).toMatchObject([
    [{ fileName: 'b' }],
    'Left',
    [{ fileName: 'd' }],
    null,
    [],
  ])
})
