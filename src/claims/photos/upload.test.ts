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

const picked = (path: string) => ({ path, name: path, type: 'image/jpeg', size: 6 * 1024 * 1024 })

beforeEach(enterAsUser)
afterEach(() => act(() => endSession('clear')))

test('of photos that go up together those that arrive are kept, under the claim that they are for', async () => {
  jest.spyOn(media, 'choosePhotos').mockResolvedValue([picked('a'), picked('b'), picked('c')])
  jest
    .spyOn(files, 'appendTo')
    .mockImplementation(async (form, field, { path }) => void form.append(field, path))
  const imagesOf = ({ body }: SentRequest) => (body as FormData).getAll('images') as string[]
  const requests = answerRequests({
    documents(request) {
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
  expect(photosIn(updateForm, 'CD_004').map(({ fileName }) => fileName)).toEqual(['a.png', 'c.png'])
  expect(OfflineSettingSelector.isShowGlobalLoadingSelector(RootStore.getState())).toBe(false)
})

test('a photo that the backend has not kept is told of', async () => {
  jest.spyOn(files, 'appendTo').mockResolvedValue()
  answerRequests({ documents: { body: { data: { uploadedFilenames: [] } } } })
  act(() => askForDocuments({ processId: '7-3', claimDocuments: { CD_004: [] } }))
  await act(() => sendTaken({ form: updateForm, id: 'CD_004', processId: '7-3' }, picked('a')))
  expect(getToast()?.text1).toBe(I18n.uploadFailed)
})

test('a photo whose file is gone stays away, whatever the backend still tells', async () => {
  answerRequests({ documents: { body: { data: {} } } })
  const came = [{ id: 'uploadClaimDocument_OutpatientBill', value: [{ fileName: 'a' }, { fileName: 'b' }] }]
  const step = { processId: '7-3', applicationStage: 'UPLOADING_DOCUMENTS', currentStage: 'DOCUMENTS' }
  await deletePhoto({ fileName: 'a' })
  act(() => keepClaimJourney({ ...step, fields: came }))
  expect(photosIn(claimForm, 'uploadClaimDocument_OutpatientBill')).toEqual([{ fileName: 'b' }])
  expect(claimForm.list()).toMatchObject([{ value: [{ fileName: 'b' }] }])
})
