/*
 * Drives the inbox through its public functions and checks what ends up in storage for each user.
 * The module keeps the present user's list in memory, so the order of signing in, storing and
 * receiving matters in each test.
 */
import { endSession, holdTokens } from '@/core/session'
import { tokenOf } from '@/backend/testing'
import { asyncStorage, storage } from '@/platform/storage'

import {
  clearAllLocalNotifications,
  fetchParkedMessages,
  markRead,
  parkMessage,
  receiveMessage,
} from './inbox'

const signIn = (user: string) => holdTokens({ accessToken: tokenOf(user), refreshToken: '' })
/**
 * Reads storage itself, not the list in memory, and shortens each message to "id text isRead". A
 * user without an inbox gives an empty list.
 */
const stored = (owner: string) =>
  (JSON.parse(storage.get(`ctTavaroGlobalChannel_${owner}`) ?? '[]') as Record<string, unknown>[]).map(
    ({ id, nt, isRead }) => [id, nt, !!isRead].join(' '),
  )

beforeEach(() => {
  for (const key of storage.keys()) storage.remove(key)
  // Moves the inbox on to the guest, so that the next signIn loads from the emptied storage rather
  // than going on with the list of the test before.
  endSession('clear')
})

test('a message that is sent again keeps its place and is unread again', () => {
  signIn('1')
  receiveMessage({ id: 'a', nt: 'old' })
  receiveMessage({ id: 'b', nt: 'other' })
  // Dropped: a message needs a text as its id, by which it is replaced and marked.
  receiveMessage({ nt: 'without an id' })
  markRead('a')
  receiveMessage({ id: 'a', nt: 'new' })
  expect(stored('1')).toEqual(['b other false', 'a new false'])
  clearAllLocalNotifications()
  expect(storage.get('ctTavaroGlobalChannel_1')).toBe('[]')
})

test('the copy of a message that was tapped and read meanwhile changes nothing', async () => {
  signIn('1')
  await parkMessage({ id: 'a', nt: 'text' })
  receiveMessage({ id: 'a', nt: 'text' })
  markRead('a')
  // The parked copy isn't younger than the one received after it, so the read message stays. It
  // still counts as settled, and its key is removed.
  fetchParkedMessages()
  expect(stored('1')).toEqual(['a text true'])
  expect(storage.keys().filter((key) => key.includes('background'))).toEqual([])
})

test('a message waits for the user it came for, whoever signs in next', async () => {
  signIn('1')
  await parkMessage({ id: 'a', nt: 'private' })
  // Can't be parsed. It must neither stop the other parked messages nor be removed.
  await asyncStorage.setItem('backgroundPushNotification_x', 'damaged')
  endSession('clear')
  signIn('2')
  // User 2 is signed in, but the owner noted when parking decides: the message goes into the
  // stored inbox of user 1.
  fetchParkedMessages()
  expect([stored('1'), stored('2')]).toEqual([['a private false'], []])
  expect(await asyncStorage.getItem('backgroundPushNotification_x')).toBe('damaged')
})

test('the inbox that everybody shared goes to the first who has none', () => {
  // Stored before signing in, because the shared inbox is taken over when a user's own is loaded
  // and found missing.
  storage.set('ctTavaroGlobalChannel', JSON.stringify([{ id: 'a', nt: 'earlier' }]))
  signIn('1')
  receiveMessage({ id: 'b', nt: 'new' })
  expect(stored('1')).toEqual(['b new false', 'a earlier false'])
  expect(storage.get('ctTavaroGlobalChannel')).toBeUndefined()
})

test('two tabs of a browser share an inbox', () => {
  signIn('1')
  receiveMessage({ id: 'a', nt: 'here' })
  const key = 'ctTavaroGlobalChannel_1'
  storage.set(
    key,
    JSON.stringify([
      { id: 'b', nt: 'there' },
      { id: 'a', nt: 'here', isRead: true },
    ]),
  )
  // Writing to storage alone doesn't touch the list in memory; this event makes the inbox load
  // again. Without it the next message would be added to the old list and "b" would be
  // overwritten.
  dispatchEvent(new StorageEvent('storage', { key: `tavaro24/${key}` }))
  receiveMessage({ id: 'c', nt: 'later' })
  expect(stored('1')).toEqual(['c later false', 'b there false', 'a here true'])
})

test('damaged messages are left as they are', () => {
  storage.set('ctTavaroGlobalChannel_1', '[{')
  signIn('1')
  // The damaged text gives no list to edit, so nothing is written and the message isn't stored.
  receiveMessage({ id: 'a' })
  expect(storage.get('ctTavaroGlobalChannel_1')).toBe('[{')
})
