/*
 * Drives the service for home data, profile and pictures with canned replies and reads the results
 * back through the selectors. Much of it is about timing: lists that follow the home data later,
 * answers that overtake each other, and a user who changes while a request is under way. The store
 * and the held tables are shared, so each test begins signed out and with no fetched lists.
 */
import { AuthenticationActions, endSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { files } from '@/platform/files'
import { asyncStorage } from '@/platform/storage'

import { holdMasterData, tableNames } from '../masterData'
import { OfflineSettingSelector, OfflineSettingService } from '../settings'
import { answerRequests, tokenOf, type Reply, type SentRequest } from '../testing'
import { GeneralInformationSelectors as Selectors, GeneralInformationService } from '.'

const read = <Value>(selector: (state: ReturnType<typeof RootStore.getState>) => Value) =>
  selector(RootStore.getState())
const signIn = (user: string) =>
  void RootStore.dispatch(
    AuthenticationActions.logInPhone({ accessToken: tokenOf(user), refreshToken: 'renew' }),
  )

/**
 * `userApp` is what the requests to the gateway carry as their bearer token.
 */
const home = { '/workflow/common-all': { body: { data: { userApp: 'gateway token' } } } }
const insurers = [{ Id: '1', Code: 'XYZ', Description: 'XYZ' }]

beforeEach(() => {
  answerRequests(home)
  endSession('clear')
  // Undefined for each table drops what an earlier test fetched, so the selectors are back at the
  // built-in lists.
  holdMasterData(Object.fromEntries(tableNames.map((name) => [name, undefined])))
})

describe('the home data', () => {
  // The lists follow the home data only as time passes, so the tests move the clock instead of
  // waiting.
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('bring the token with which the lists are fetched', async () => {
    const requests = answerRequests({ ...home, CarrierMaster: { body: insurers } })
    await GeneralInformationService.getHomeData()
    await jest.advanceTimersByTimeAsync(500)
    const tables = requests.filter(({ url }) => url.includes('loadRecordList'))
    expect(tables).toHaveLength(8)
    for (const { headers } of tables) expect(headers.Authorization).toBe('Bearer gateway token')
    expect(read(Selectors.carrierListSelector)).toEqual(insurers)
  })

  test('ask for the lists once, also where the gateway refuses every token', async () => {
    // The reply reads `requests`, which is set below before a request can come. Its growing length
    // makes each token differ from the last, so a refused token always finds a new one to take its
    // place.
    const refusing = {
      '/workflow/common-all': () => ({ body: { data: { userApp: tokenOf(String(requests.length)) } } }),
      loadRecordList: { status: 401 },
    }
    const requests = answerRequests(refusing)
    await GeneralInformationService.getHomeData()
    await jest.advanceTimersByTimeAsync(10_000)
    // With the first token, and with the one that takes its place.
    expect(requests.filter(({ url }) => url.includes('loadRecordList'))).toHaveLength(16)
    // Sixteen for the lists leave two for everything else: the eight refused lists share one
    // renewal instead of fetching a token each.
    expect(requests).toHaveLength(18)
  })

  test.each([
    ['fail', { '': { status: 500 } }],
    ['are a page of the network', { '': { body: '<html>' } }],
    ['never come', {}],
  ])('leave the built-in lists when they %s', async (_, answers) => {
    answerRequests(answers)
    expect((await GeneralInformationService.getHomeData()).error).toBeTruthy()
    GeneralInformationService.loadAtStart()
    await jest.advanceTimersByTimeAsync(3000)
    // The nine built-in carriers are still there; a failed answer must not put an empty list in
    // their place.
    expect(read(Selectors.carrierListSelector)).toHaveLength(9)
  })
})

describe('the profile', () => {
  const profile = { userProfile: { name: 'Minh Anh', mobileNumber: '+84912345678' }, policies: [{}] }

  test('has no null, which would keep defaults from standing in', async () => {
    signIn('7')
    const told = { name: 'Minh Anh', mobileNumber: null, customerModel: { address: { addressLine1: null } } }
    answerRequests({ '/user/profile': { body: { data: { userProfile: told } } }, ...home })
    await GeneralInformationService.getUserData()
    const kept = { name: 'Minh Anh', customerModel: { address: {} } }
    // `toStrictEqual` tells an undefined entry from a missing one, so the nulls have to be gone
    // altogether, also within `address`.
    expect(read(Selectors.userProfileSelector)).toStrictEqual(kept)
  })

  test('goes with the user', async () => {
    signIn('7')
    answerRequests({ '/user/profile': { body: { data: profile } }, ...home })
    await GeneralInformationService.getUserData()
    expect(read(Selectors.phoneSeletor)).toBe('+84912345678')
    expect(OfflineSettingService.getUserDidLogin()).toBe(true)
    endSession('clear')
    expect(read(Selectors.userProfileSelector)).toBeNull()
    expect(read(Selectors.policiesSelector)).toBeNull()
    expect(OfflineSettingService.getUserDidLogin()).toBe(false)
  })

  test.each(['text', [], { userProfile: 'text' }])('stays as it was when the answer is %j', async (data) => {
    signIn('7')
    answerRequests({ '/user/profile': { body: { data: profile } }, ...home })
    await GeneralInformationService.getUserData()
    answerRequests({ '/user/profile': { body: { data } }, ...home })
    // These replies name no failure status, so it is the shape of the data that makes them an
    // error. The number read next is still that of the first answer.
    expect(await GeneralInformationService.getUserData()).toHaveProperty('error')
    expect(read(Selectors.phoneSeletor)).toBe('+84912345678')
  })

  test('is asked for once by all who only miss it, and no late answer takes a newer one away', async () => {
    signIn('7')
    const answers: ((reply: Reply) => void)[] = []
    const told = (name: string) => ({ body: { data: { userProfile: { name } } } })
    // Each request stays open and its `resolve` is kept, so the test chooses the order of the
    // answers.
    answerRequests({ '/user/profile': () => new Promise<Reply>((resolve) => void answers.push(resolve)) })
    const { getUserData, needUserData } = GeneralInformationService
    const [early, late] = [getUserData(), getUserData()]
    const missed = [needUserData(), needUserData()]
    await new Promise((resolve) => setTimeout(resolve))
    // Each `getUserData` asks anew, while both calls of `needUserData` join a request under way:
    // four calls, two requests.
    expect(answers).toHaveLength(2)
    answers[1]?.(told('new'))
    // The first request is still open here, so those who joined cannot have been waiting for it.
    await Promise.all([late, ...missed])
    answers[0]?.(told('old'))
    await early
    expect(read(Selectors.userProfileSelector)?.name).toBe('new')
  })

  test('is not taken for that of whoever signed in meanwhile', async () => {
    signIn('7')
    answerRequests({ '/user/profile': { body: { data: profile } }, ...home })
    // Not awaited, so that the user changes while the request is under way; what comes for '7'
    // must not be kept under '8'.
    const late = GeneralInformationService.getUserData()
    endSession('clear')
    signIn('8')
    await late
    expect(read(Selectors.userProfileSelector)).toBeNull()
  })
})

describe('pictures', () => {
  const partsOf = (request: SentRequest | undefined) => Object.fromEntries(request?.body as FormData)

  test('of an identity card go with the side and what was read from it', async () => {
    // The path stands in for the picture, so the parts can be compared as text without a file.
    jest
      .spyOn(files, 'appendTo')
      .mockImplementation(async (form, field, { path }) => form.append(field, path))
    const requests = answerRequests({ 'upload-nid': { body: { data: { fileName: 'front.png' } } } })
    const answer = await GeneralInformationService.uploadNid({ imagePath: '/me.png', response: { id: 1 } })
    expect(answer.data?.fileName).toBe('front.png')
    expect(partsOf(requests[0])).toEqual({
      docType: 'nid_front',
      image: '/me.png',
      hyperVergeResponse: '{"id":1}',
    })
    // The transport itself tells where the parts of a form end.
    expect(requests[0]?.headers).not.toHaveProperty('Content-Type')
  })

  test.each(['', 'blob:gone'])('that are not there are not sent: "%s"', async (path) => {
    // An unreadable picture fails while the form is being built, before anything is sent. The
    // caller gets an answer with an error, not a rejection.
    jest.spyOn(files, 'appendTo').mockRejectedValue(new Error('gone'))
    const requests = answerRequests({ '': {} })
    expect(await GeneralInformationService.updateAvatar(path)).toEqual({ error: { error: { status: 9000 } } })
    expect(requests).toHaveLength(0)
  })
})

test('the overlay goes when a change is refused offline', async () => {
  await asyncStorage.setItem('NETWORK_IS_CONNECTED', 'false')
  // Offline the change rejects, with undefined instead of an error, so the overlay has to be taken
  // down on this way out as well.
  await expect(GeneralInformationService.updateLanguage({ language: 'en' })).rejects.toBeUndefined()
  // The stored flag outlives the test and would keep later ones offline.
  await asyncStorage.removeItem('NETWORK_IS_CONNECTED')
  expect(read(OfflineSettingSelector.isShowGlobalLoadingSelector)).toBe(false)
})

test('suggestions hold what was typed, three at most', () => {
  const words = ['Bao an', 7, 'bao hiem', 'Bao Viet', 'Bao Long', 'Bao Minh']
  const suggestionKeywordsJson = { _value: JSON.stringify({ en: words }) }
  OfflineSettingService.setRemoteConfig({ suggestionKeywordsJson })
  const { loadSuggestions, loadSuggestionsGeneral } = GeneralInformationService
  // Three of the six: 7 is no text, 'bao hiem' differs in case, and 'Bao Minh' would be the
  // fourth.
  expect(loadSuggestions('en', 'Bao')).toEqual(['Bao an', 'Bao Viet', 'Bao Long'])
  expect(loadSuggestions('vi', 'Bao')).toEqual([])
  // Unlike the search above, this one passes over case and accents, so 'BAO' finds 'Bảo hiểm'.
  expect(loadSuggestionsGeneral('BAO', ['Bảo hiểm', 'Xe'])).toEqual(['Bảo hiểm'])
})
