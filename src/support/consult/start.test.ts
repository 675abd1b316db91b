/*
 * Runs startConsult against faked gateway replies, with navigation and toasts mocked. It covers
 * both ways to a consultant: the call screen in the app and the dialler of the phone. Each test
 * publishes its remote settings and fakes its replies before the start, since both are read during
 * the run.
 */
import { answerRequests, tokenOf, type Reply } from '@/backend/testing'
import { OfflineSettingService } from '@/backend'
import { globalNavigate } from '@/core/navigation'
import { holdTokens } from '@/core/session'
import { showToast } from '@/core/toast'
import { links } from '@/platform/links'

import { startConsult } from './start'

jest.mock('@/core/navigation', () => ({
  ...jest.requireActual<object>('@/core/navigation'),
  globalNavigate: jest.fn(),
}))
jest.mock('@/core/toast', () => ({ ...jest.requireActual<object>('@/core/toast'), showToast: jest.fn() }))

/**
 * Wraps each plain value as { _value }, the shape in which setRemoteConfig is given its entries
 * here.
 */
const publish = (values: Record<string, string>) =>
  OfflineSettingService.setRemoteConfig(
    Object.fromEntries(Object.entries(values).map(([key, _value]) => [key, { _value }])),
  )
/**
 * The token request is answered as well, because each gateway call asks for a token first.
 */
const answer = (path: string, reply: Reply) =>
  answerRequests({ '/auth/token': { body: { data: { token: 'T' } } }, [path]: reply })

beforeEach(() => {
  jest.clearAllMocks()
  // Empties the remote settings, so that the switch to phone calls from one test doesn't reach the
  // next.
  publish({})
  holdTokens({ accessToken: tokenOf('7'), refreshToken: '' })
})

test.each<[string, Reply, boolean]>([
  ['a new extension', { body: { data: {} } }, true],
  ['one that is there already', { status: 400, body: { error: 'extension is existed' } }, true],
  ['a refused one', { status: 400, body: { error: 'quota' } }, false],
  ['a gateway that fails without a word', { status: 503, body: '' }, false],
])('%s leads to the call, or the user is told', async (_, reply, isOpened) => {
  const requests = answer('/v3/extension', reply)
  await startConsult()
  expect(requests.at(-1)).toMatchObject({ headers: { Authorization: 'Bearer T' }, body: { extension: '7' } })
  const call = ['Tel4VnDialCallScreen', expect.objectContaining({ extension: '7' })]
  expect(jest.mocked(globalNavigate).mock.calls).toEqual(isOpened ? [call] : [])
  // Exactly one toast: a failure that the backend has already told must not be told a second time.
  expect(showToast).toHaveBeenCalledTimes(isOpened ? 0 : 1)
})

test('without calls in the app the phone dials, whatever became of the announcement', async () => {
  // The damaged hotline settings must still leave a number to dial.
  publish({ isVoIPBackupSolution: 'true', hotlineConfigs: 'damaged' })
  const dial = jest.spyOn(links, 'dial').mockResolvedValue(true)
  answer('/log-customer-data', { status: 503 })
  await startConsult()
  expect(dial).toHaveBeenCalledWith('19000024')
})
