import { endSession, holdTokens } from '@/core/session'
import { tokenOf } from '@/backend/testing'
import { readSetting } from '@/backend/settings/state'
import { settings } from '@/core/settings'
import { I18n } from '@/i18n'
import { analytics } from '@/platform/analytics'
import { attribution } from '@/platform/attribution'
import { engagement } from '@/platform/engagement'
import type { Reply } from '@/platform/reply'

import { startAttribution } from './attribution'

import { CTAppInboxHandlerService, setCTProfile } from '.'

const success = (said: unknown): Reply => ({ isSuccess: true, said })
const failure: Reply = { isSuccess: false, said: 'offline' }

// Also puts back the account that `replaceProperty` changed, which would otherwise reach the later
// tests.
afterEach(() => jest.restoreAllMocks())

// Columns: the account, the answer to the request for the device's id, the answer to naming the
// customer, and what is told before the start. Failing at either step must not prevent the start.
test.each<[string, Reply, Reply, string[]]>([
  [
    'ACCOUNT',
    success('id1'),
    success('done'),
    ['get_clever_tap_id_success', 'id1', 'set_ctId_to_AF_success'],
  ],
  ['ACCOUNT', success('id1'), failure, ['get_clever_tap_id_success', 'id1', 'set_ctId_to_AF_fail']],
  ['ACCOUNT', failure, success('done'), ['get_clever_tap_id_fail']],
  ['', failure, failure, []],
])('with the account "%s", %j and %j lead to one start', async (account, known, named, expected) => {
  jest.replaceProperty(settings, 'CLEVERTAP_ACCOUNT_ID', account)
  // Events, the customer's id and the start go into one list, so that their order is checked and
  // not just their presence.
  const told: string[] = []
  jest.spyOn(engagement, 'getDeviceId').mockResolvedValue(known)
  jest.spyOn(analytics, 'logEvent').mockImplementation((name) => void told.push(name))
  jest.spyOn(attribution, 'setCustomer').mockImplementation(async (id) => {
    told.push(id)
    return named
  })
  jest.spyOn(attribution, 'start').mockImplementation(async () => {
    told.push('start')
    return success('started')
  })
  startAttribution()
  // `startAttribution` returns before its work is done and gives no promise to wait for. A timer
  // fires after the pending promise steps, by when the whole chain has run.
  await new Promise((resolve) => setTimeout(resolve))
  // With a falsy account the service is started directly, and no event tells how that went.
  expect(told).toEqual([...expected, 'start', ...(account ? ['init_appsflyer_success'] : [])])
})

/**
 * Read anew at each call, as the stored value is replaced by every update.
 */
const copy = () => readSetting('appInboxMessage')

test('the inbox of the engagement service is copied, and goes with the user', async () => {
  holdTokens({ accessToken: tokenOf('1'), refreshToken: '' })
  const getInbox = jest.spyOn(engagement, 'getInbox')
  // `date` counts seconds, so 1 becomes one second past the epoch. Two of the three messages lack
  // `isRead`, which makes the badge '2'.
  getInbox.mockResolvedValue(success([{ _id: 'a', date: 1, isRead: true }, { _id: 'b' }, { _id: 'c' }]))
  await CTAppInboxHandlerService.getCTAllInboxMessages()
  const messages = [
    { _id: 'a', date: 1, isRead: true, receivedTime: '1970-01-01T00:00:01.000Z' },
    { _id: 'b', receivedTime: null },
    { _id: 'c', receivedTime: null },
  ]
  expect(copy()).toEqual({ tabBarBadge: '2', messages })

  // What can't be read changes nothing.
  getInbox.mockResolvedValue(success(['{']))
  // '{' is no complete JSON, so parsing throws before the copy is written: the caller gets an
  // empty list and the former copy stays.
  expect(await CTAppInboxHandlerService.getCTAllInboxMessages()).toEqual([])
  expect(copy()).toEqual({ tabBarBadge: '2', messages })
  endSession('clear')
  expect(copy()).toEqual({ tabBarBadge: '0', messages: [] })
})

// The key `Lang` and the value 'EN' are what the service receives, so they are spelled out here
// instead of being taken from the enum.
test('a profile names the language of the app', () => {
  const updateProfile = jest.spyOn(engagement, 'updateProfile')
  I18n.setLanguage('en')
  setCTProfile({ name: 'An' })
  expect(updateProfile).toHaveBeenCalledWith({ name: 'An', Lang: 'EN' })
})
