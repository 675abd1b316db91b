/*
 * Runs the download service against canned replies and a spied file layer, so no document is
 * really fetched or saved. The tests check what reaches `files.deliver` and `files.download`,
 * which toast is left and whether the overlay has gone. Store, toast and stored values are shared
 * between them, so the setup before each one signs a user in, clears the toast and renews the
 * mocked answers.
 */
import { AuthenticationActions, endSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { settings } from '@/core/settings'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { files } from '@/platform/files'
import { asyncStorage } from '@/platform/storage'

import { DownloadFileService, imageUrlToFile } from './downloads'
import { OfflineSettingSelector } from './settings'
import { answerRequests, tokenOf } from './testing'

const document = '/dms/download/file/policy.pdf'
/**
 * `renewToken` answers 'done' only when the body holds a `data` of its own, hence the nesting.
 */
const renewed = { body: { data: { accessToken: tokenOf('7'), refreshToken: 'renewed' } } }
const failed = 'Download file failed.\nPlease try again'
const isCovered = () => OfflineSettingSelector.isShowGlobalLoadingSelector(RootStore.getState())

Object.assign(settings, { BASE_URL_DEV: 'https://backend.example' })

const deliver = jest.spyOn(files, 'deliver')
const download = jest.spyOn(files, 'download')
beforeEach(() => {
  I18n.setLanguage('en')
  hideToast()
  answerRequests({ '/auth/refresh-token': renewed })
  RootStore.dispatch(AuthenticationActions.logInPhone({ accessToken: tokenOf('7'), refreshToken: 'renew' }))
  deliver.mockResolvedValue(true)
  download.mockResolvedValue('file:///policy.pdf')
})

// The last part of the path is kept and its .pdf is not doubled; without a name, `me_` and the
// current milliseconds stand in.
test.each([
  ['policy', 'policy.pdf'],
  ['policies/2024/policy.pdf', 'policy.pdf'],
  [undefined, expect.stringMatching(/^me_\d+\.pdf$/)],
])('a document asked for as %s comes as %s, with a new token', async (name, fileName) => {
  await DownloadFileService.downloadFile(document, name)
  expect(deliver).toHaveBeenLastCalledWith(`https://backend.example${document}`, {
    name: fileName,
    headers: expect.objectContaining({ Authorization: `Bearer ${renewed.body.data.accessToken}` }),
  })
  expect(getToast()?.text1).toBe('Downloading')
})

describe('the user hears of every failure, once', () => {
  // Waits to be called, since the setup before each test would otherwise replace the reply again.
  const refreshing = (status: number) => () => answerRequests({ '/auth/refresh-token': { status } })
  // Status 401 is not in `TOLD`, so the service warns by itself. 400 and 500 are, so it adds
  // nothing to what was shown elsewhere.
  test.each([
    ['nobody is signed in', () => endSession('clear'), failed],
    ['the refresh is not allowed', refreshing(401), failed],
    ['the session has expired', refreshing(400), 'expired session'],
    ['the server is at fault, which has its own popup', refreshing(500), undefined],
    ['the document cannot be had', () => deliver.mockResolvedValue(false), failed],
    [
      'the phone is offline',
      () => asyncStorage.setItem('NETWORK_IS_CONNECTED', 'false'),
      'Network connection lost',
    ],
  ])('%s', async (_, prepare, toast) => {
    await prepare()
    await DownloadFileService.downloadFile(document)
    expect(getToast()?.text1).toBe(toast)
    expect(isCovered()).toBe(false)
    await asyncStorage.removeItem('NETWORK_IS_CONNECTED')
  })
})

test("the app's viewer gets its document quietly, with the token held if it likes", async () => {
  const requests = answerRequests({})
  // With `useCurrentToken` the renewal counts as done, so no request goes out before the download.
  const path = await DownloadFileService.downloadFilePDF(document, 'a', { useCurrentToken: true })
  expect(path).toBe('file:///policy.pdf')
  expect(requests).toHaveLength(0)
  expect(getToast()).toBeUndefined()
})

// The second reply is a page instead of JSON and comes out as code 502, not as its own 404. The
// empty address is answered without a request.
test.each([
  [document, {}, { data: { status: 200, isSuccess: true } }],
  [document, { status: 404, body: '<html>' }, { error: { error: { code: 502 } } }],
  ['', {}, { error: { error: { status: 9000 } } }],
])('whether "%s" can be had is told from %j', async (address, reply, answer) => {
  answerRequests({ [document]: reply })
  expect(await DownloadFileService.getFiePDF(address)).toEqual(answer)
})

test("a social network's picture is fetched without credentials", async () => {
  await imageUrlToFile('https://pictures.example/me')
  expect(download.mock.lastCall?.[1].headers).toBeUndefined()
})

test.each([
  ['new', 'Bearer new'],
  ['old', undefined],
])(
  'a document that the gateway refuses goes with its token "%s" once more, if that is another',
  async (userApp, others) => {
    RootStore.dispatch(AuthenticationActions.setUserApp('old'))
    answerRequests({ 'common-all': { body: { data: { userApp } } } })
    await DownloadFileService.downloadOfGateway('/document', 'terms.pdf')
    // The spied download does not call `renew`, so the test takes it from the options and calls
    // it: 'new' differs from the 'old' sent before and gives headers, 'old' gives undefined.
    const { headers, renew } = download.mock.lastCall?.[1] ?? {}
    expect(headers).toMatchObject({ Authorization: 'Bearer old' })
    expect((await renew?.())?.['Authorization']).toBe(others)
  },
)
