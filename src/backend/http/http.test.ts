/*
 * Sends requests through the `http` clients against replies set with `answerRequests`, then checks
 * what left, what came back and what changed in the store. Replies are keyed by a part of the
 * address, with '' standing for whatever else is asked. Store, settings and toast outlive a single
 * test, so they are reset before each one, and a test that needs a user signs in itself. Replies
 * have to be set before a request starts; the returned array fills as requests leave and is read
 * afterwards.
 */
import {
  AuthenticationActions,
  AuthenticationSelectors,
  endSession,
  getSession,
  onSignIn,
} from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { asyncStorage } from '@/platform/storage'

import { OfflineSettingSelector, OfflineSettingService } from '../settings'
import { answerRequests, tokenOf } from '../testing'
import { http } from '.'
import { refreshToken } from './refreshToken'

const state = () => RootStore.getState()
/**
 * Both tokens carry the user's name, so a request can be traced to its user: `signIn('7')` leaves
 * the refresh token "renew 7".
 */
const signIn = (user: string) =>
  void RootStore.dispatch(
    AuthenticationActions.logInPhone({
      accessToken: tokenOf(user),
      refreshToken: `renew ${user}`,
      isAuthenticated: true,
    }),
  )
/**
 * The order of the reasons is kept, which matters because only a consent reason in first place has
 * an effect.
 */
const refusal = (...reasons: string[]) => ({
  status: 400,
  body: { error: { errors: reasons.map((reason) => ({ reason })) } },
})

// Ending the session also drops the gateway's token, so a gateway request finds none unless the
// test has set one.
beforeEach(() => {
  I18n.setLanguage('en')
  hideToast()
  endSession('clear')
  OfflineSettingService.startVisit()
  OfflineSettingService.showSomethingWrong(false)
  Object.assign(settings, {
    BASE_URL_DEV: 'https://backend.example',
    EBAO_GATEWAY_URL: 'https://gateway.example/v2',
    SECRET_GENERATE_OTP: 'secret',
  })
})

describe('credentials', () => {
  const user = () => `Bearer ${AuthenticationSelectors.tokenSelector(state())}`
  const secret = 'secret'
  // With a gateway token already held, no request for home data goes first, and `requests[0]` is
  // the one under test.
  beforeEach(() => {
    signIn('7')
    RootStore.dispatch(AuthenticationActions.setUserApp('gateway token'))
  })

  // The expected headers are functions because the table is built before `beforeEach` signs
  // anybody in. `toEqual` takes undefined as absent, so `{}` demands that neither header was sent.
  // The sixth address begins with the same text as the backend's but has another origin: comparing
  // beginnings instead of origins would send it the user's token.
  test.each([
    ['guest', '/a', 'https://backend.example/a', () => ({ secret, authorization: undefined })],
    ['user', '/a', 'https://backend.example/a', () => ({ secret, authorization: user() })],
    ['upload', '/a', 'https://backend.example/a', () => ({ secret, authorization: user() })],
    ['gateway', '/a', 'https://gateway.example/v2/a', () => ({ authorization: 'Bearer gateway token' })],
    ['plain', 'https://calls.example/a', 'https://calls.example/a', () => ({})],
    ['user', 'https://backend.example.evil.example/a', 'https://backend.example.evil.example/a', () => ({})],
    ['gateway', 'https://evil.example/a', 'https://evil.example/a', () => ({})],
  ] as const)('%s sends to %s what belongs there', async (kind, path, url, expected) => {
    const requests = answerRequests({ '': {} })
    await http[kind].get(path)
    const { headers, url: sentTo } = requests[0] ?? {}
    expect({
      url: sentTo,
      secret: headers?.['X-Secret-Key'],
      authorization: headers?.Authorization,
    }).toEqual({ url, ...expected() })
  })

  // Fails if a client reads its headers once when it is created: the second request must carry the
  // token of user 8.
  test('are read when the request leaves', async () => {
    const requests = answerRequests({ '': {} })
    await http.user.get('/a')
    signIn('8')
    await http.user.get('/a')
    expect(requests[1]?.headers.Authorization).not.toBe(requests[0]?.headers.Authorization)
  })
})

describe("the gateway's token", () => {
  const answer = (userApp?: string) => ({ body: { data: { userApp } } })
  const sentTo = (requests: { url: string }[]) => requests.map(({ url }) => new URL(url).pathname)

  // The first two requests start together and share one call for home data; the third finds the
  // token in the store.
  test('is asked for when a request finds none, once for all', async () => {
    const requests = answerRequests({ 'common-all': answer('late token'), '': {} })
    await Promise.all([http.gateway.get('/a'), http.gateway.get('/b')])
    await http.gateway.get('/c')
    expect(sentTo(requests)).toEqual(['/workflow/common-all', '/v2/a', '/v2/b', '/v2/c'])
    for (const { headers } of requests.slice(1)) expect(headers.Authorization).toBe('Bearer late token')
  })

  test('is renewed when it is past its end, and when the gateway refuses it', async () => {
    // The clock is faked so that a token can age, while `setTimeout` stays real for the requests'
    // own waiting.
    jest.useFakeTimers({ doNotFake: ['setTimeout', 'clearTimeout'] })
    const tokens = ['first', 'second', 'third'].map(tokenOf)
    let next = 0
    let held = tokens[0]
    // Each call for home data hands out the next token and makes it the only one that the gateway
    // accepts.
    const requests = answerRequests({
      'common-all': () => answer((held = tokens[next++])),
      '': ({ headers }) => ({ status: headers.Authorization === `Bearer ${held}` ? 200 : 401 }),
    })
    const ask = async (path: string) => (await http.gateway.get(path)).status
    expect(await ask('/a')).toBe(200)
    // An hour and a second later the first token is past its end, so it is renewed before `/b`
    // leaves and no 401 is needed.
    jest.setSystemTime(Date.now() + 3_601_000)
    expect(await ask('/b')).toBe(200)
    // The stored second token is not past its end, so only the gateway's 401 can show that it no
    // longer serves. `/c` and `/d` are both refused, share one renewal that brings the third
    // token, and are both sent again: five requests in all.
    held = 'another'
    expect(await Promise.all([ask('/c'), ask('/d')])).toEqual([200, 200])
    const home = '/workflow/common-all'
    const paths = [home, '/v2/a', home, '/v2/b', '/v2/c', '/v2/d', home, '/v2/c', '/v2/d']
    expect(sentTo(requests)).toEqual(paths)
    jest.useRealTimers()
  })

  // Each renewal brings a different token, as `requests` has grown in between. So it is the limit
  // of one repetition that ends the exchange after four requests, not a token that stayed the
  // same.
  test('that is refused again is not asked for again', async () => {
    const requests = answerRequests({
      'common-all': () => answer(tokenOf(String(requests.length))),
      '': { status: 401 },
    })
    expect(await http.gateway.get('/a')).toMatchObject({ status: 401 })
    expect(sentTo(requests)).toEqual(['/workflow/common-all', '/v2/a', '/workflow/common-all', '/v2/a'])
  })

  // After a failure the stored token stays null, so the second request asks again: two calls. An
  // answer without a token stores '', which is no longer null, so one call is enough. Either way
  // both gateway requests leave.
  test.each([
    ['a failure', { status: 503 }, 2],
    ['an answer without one', answer(), 1],
  ])('is not waited for after %s', async (_, reply, times) => {
    const requests = answerRequests({ 'common-all': reply, '': {} })
    await http.gateway.get('/a')
    await http.gateway.get('/a')
    expect(sentTo(requests).filter((path) => path === '/v2/a')).toHaveLength(2)
    expect(sentTo(requests).filter((path) => path !== '/v2/a')).toHaveLength(times)
  })
})

// The address already has a query, so the parameters are joined with "&". A page of 0 is kept
// although it is falsy; only the undefined value is left out.
test('values of a query are encoded', async () => {
  const requests = answerRequests({ '': {} })
  await http.guest.get('/search?fixed=1', { params: { query: 'R&D ở', page: 0, none: undefined } })
  expect(requests[0]?.url).toBe('https://backend.example/search?fixed=1&query=R%26D+%E1%BB%9F&page=0')
})

// Nulls are dropped from lists at any depth shown here, but a null property such as `name` stays.
// A proxy's page is passed on as plain text; `answerOf` later makes a code 502 of it.
describe('results', () => {
  test.each([
    ['an answer', { body: { data: 1 } }, { isSuccess: true, status: 200, data: { data: 1 } }],
    [
      'a refusal',
      { status: 404, body: { error: { code: 404 } } },
      { isSuccess: false, errorCode: 'API_ERROR', error: { error: { code: 404 } } },
    ],
    ["a proxy's page", { status: 503, body: '<html>' }, { errorCode: 'API_ERROR', error: '<html>' }],
    [
      'a list with nothing among its items',
      { body: { list: [null, { name: null, more: [1, null, null] }] } },
      { data: { list: [{ name: null, more: [1] }] } },
    ],
  ])('%s', async (_, reply, result) => {
    answerRequests({ '': reply })
    expect(await http.guest.get('/a')).toMatchObject(result)
  })

  // Without a matching reply the request fails like a lost connection. The promise still resolves,
  // with status 0, so callers must look at the result and not rely on a rejection.
  test('no connection', async () => {
    answerRequests({})
    expect(await http.guest.get('/a')).toMatchObject({
      isSuccess: false,
      status: 0,
      errorCode: 'NO_RESPONSE',
    })
  })

  test('an answer that never comes', async () => {
    answerRequests({ '': () => new Promise(() => {}) })
    expect(await http.guest.get('/a', { timeout: 5 })).toMatchObject({ errorCode: 'NO_RESPONSE' })
  })

  test('what cannot be sent', async () => {
    const loop: { self?: object } = {}
    loop.self = loop
    const unsent = { status: 0, errorCode: 'REQUEST_ERROR' }
    expect(await http.guest.post('/a', loop)).toMatchObject(unsent)
    expect(await http.user.get('https://')).toMatchObject(unsent)
  })
})

describe('offline', () => {
  // The report lies in the phone's storage, which the common `beforeEach` leaves alone; if it
  // stayed, later tests could send nothing.
  afterEach(() => asyncStorage.removeItem('NETWORK_IS_CONNECTED'))

  test.each(['false', 'null'])('nothing is sent while the phone reports %s', async (known) => {
    await asyncStorage.setItem('NETWORK_IS_CONNECTED', known)
    const requests = answerRequests({ '': {} })
    // Unlike a failed connection, this rejects, and with undefined: a caller that reads the error
    // must expect none.
    await expect(http.guest.get('/a')).rejects.toBeUndefined()
    expect(requests).toHaveLength(0)
    expect(getToast()?.text1).toBe('Network connection lost')
  })
})

describe('reactions', () => {
  const consent = 'APP_USAGE_CONSENT(400000)'
  const isConsentAsked = () => !!OfflineSettingSelector.isPopupDecreeConsentSelector(state())
  const isFaultShown = () => OfflineSettingSelector.isShowSomethingWrong(state())
  const refreshPath = '/auth/refresh-token'

  // A 502 raises the fault notice and a 503 doesn't. A missing consent makes the user a guest, but
  // only as the first reason and only from the backend itself. A refresh refused with 400 locks
  // the session, whereas a 401 leaves it as it was.
  test.each([
    ['a server fault', '/a', { status: 502 }, { session: 'signedIn', fault: true, consent: false }],
    ['a busy server', '/a', { status: 503 }, { session: 'signedIn', fault: false, consent: false }],
    ['a missing consent', '/a', refusal(consent), { session: 'guest', fault: false, consent: true }],
    [
      'a consent that is not the first reason',
      '/a',
      refusal('OTHER(400001)', consent),
      { session: 'signedIn', fault: false, consent: false },
    ],
    [
      "another host's missing consent",
      'https://calls.example/a',
      refusal(consent),
      { session: 'signedIn', fault: false, consent: false },
    ],
    ['a refused refresh', refreshPath, refusal(), { session: 'locked', fault: false, consent: false }],
    [
      'a refresh without authority',
      refreshPath,
      { status: 401 },
      { session: 'signedIn', fault: false, consent: false },
    ],
  ])('to %s', async (_, path, reply, expected) => {
    signIn('7')
    answerRequests({ 'common-all': {}, '': reply })
    await http.user.post(path)
    expect({ session: getSession(), fault: isFaultShown(), consent: isConsentAsked() }).toEqual(expected)
  })

  test('to nothing that was asked by somebody who has left', async () => {
    signIn('7')
    answerRequests({ '': refusal(consent) })
    // Not awaited on purpose: user 8 has to sign in while the request of user 7 is on its way. If
    // the late refusal were acted on, user 8 would become a guest.
    const late = http.user.get('/a')
    signIn('8')
    expect(await late).toMatchObject({ isSuccess: false, errorCode: 'NO_RESPONSE' })
    expect(getSession()).toBe('signedIn')
  })

  test('a guest whose consent is missing is asked too', async () => {
    answerRequests({ '': refusal(consent) })
    await http.guest.get('/a')
    expect(isConsentAsked()).toBe(true)
  })
})

describe('the token refresh', () => {
  const renewed = { body: { data: { accessToken: tokenOf('7'), refreshToken: 'renewed' } } }
  const held = () => AuthenticationSelectors.refreshTokenSelector(state())

  // Sharing lasts only while a request is running: the two callers get the very same answer
  // object, and a call made after it has finished sends a second request.
  test('is shared by those who ask at the same time', async () => {
    signIn('7')
    const requests = answerRequests({ '/auth/refresh-token': renewed })
    const [one, other] = await Promise.all([refreshToken(), refreshToken()])
    expect(requests).toHaveLength(1)
    expect(requests[0]?.body).toEqual({ authId: '7', refreshToken: 'renew 7', withEBTToken: false })
    expect(one).toBe(other)
    expect(held()).toBe('renewed')
    await refreshToken()
    expect(requests).toHaveLength(2)
  })

  test('lets features bring their lists up to date', async () => {
    signIn('7')
    answerRequests({ '/auth/refresh-token': renewed })
    const load = jest.fn()
    // Subscribed after `signIn`, so the one call that is counted comes from the refresh. `stop`
    // keeps the listener out of later sign-ins.
    const stop = onSignIn(load)
    await refreshToken()
    stop()
    expect(load).toHaveBeenCalledTimes(1)
  })

  test('brings nobody back who has signed out meanwhile', async () => {
    signIn('7')
    answerRequests({ '/auth/refresh-token': renewed, '': {} })
    const refresh = refreshToken()
    // The session ends before the reply is handled; storing the renewed tokens then would sign the
    // user in again.
    endSession('clear')
    await refresh
    expect(held()).toBeNull()
  })

  // With nobody signed in the call returns undefined at once, not a promise, so a caller can't
  // chain on it unchecked.
  test('needs somebody to be known', () => {
    expect(refreshToken()).toBeUndefined()
  })
})
