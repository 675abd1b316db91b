/*
 * Runs the state module against real stored records, from start through changes and restarts to
 * signing out. `start` loads the module afresh, which takes over an earlier state and restores the
 * `wallet` slice, so records must be stored before it is called. What outlives a second `start`
 * can only have come from storage.
 */
import { storage } from '@/platform/storage'

const initial = {
  plans: [] as string[],
  profile: { name: '' },
  isOpen: false,
}

/** The app as it starts: its state module with one slice. */
async function start() {
  // Without this the import would answer with the module already loaded, whose store still holds
  // the state of the previous start.
  jest.resetModules()
  const state = await import('.')
  const wallet = state.defineState({
    name: 'wallet',
    initial,
    user: ['profile'],
    passing: ['isOpen'],
  })
  return { ...state, ...wallet }
}

const stored = () => Object.fromEntries(storage.keys().map((key) => [key, storage.get(key)]))

/** As earlier versions of the app wrote it: each member of a record is a JSON text. */
const writeEarlier = (key: string, members: Record<string, unknown>) =>
  storage.set(
    `persist:${key}`,
    JSON.stringify(
      Object.fromEntries(Object.entries(members).map(([name, value]) => [name, JSON.stringify(value)])),
    ),
  )

beforeEach(() => {
  localStorage.clear()
  // The throttle of 300 ms then passes only when a test says so, and `Date.now()` stands still
  // while waits are compared with it.
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

test('what changes is written by itself, and once for many changes', async () => {
  const { write } = await start()
  const written = jest.spyOn(Storage.prototype, 'setItem')
  for (const plan of ['A', 'B', 'C']) write({ plans: [plan] })
  write({ isOpen: true })
  expect(written).not.toHaveBeenCalled()
  jest.advanceTimersByTime(300)
  // The first change starts the timer and the later ones find it running, so the one write holds
  // the last list. `isOpen` is passing and is not written.
  expect(written.mock.calls).toEqual([['tavaro24/device/wallet/plans', '["C"]']])
  written.mockRestore()
})

test('a restart finds what was kept, over the first values of what was not', async () => {
  const { write, writeState } = await start()
  write({ profile: { name: 'Anh' }, plans: ['A'], isOpen: true })
  writeState()
  // The closing bracket is missing, so the text can't be parsed and `plans` falls back to its
  // first value, while `profile` is restored.
  storage.set('device/wallet/plans', '["A"')
  const restarted = await start()
  expect(restarted.read()).toEqual({ ...initial, profile: { name: 'Anh' } })
})

test.each([
  ['device/wallet/plans', '{"A": 1}'],
  ['device/wallet/plans', 'null'],
  ['user/wallet/profile', '{}'],
  ['user/wallet/profile', '"Anh"'],
])('a stored "%s" that is %s counts as none', async (key, text) => {
  storage.set(key, text)
  expect((await start()).read()).toEqual(initial)
  // `restore` also removes the record it refuses.
  expect(stored()).toEqual({})
})

test('a state of an earlier version is taken over once', async () => {
  writeEarlier('root', {
    wallet: { plans: ['A'], isOpen: true, gone: 1 },
    search: { recentSearch: ['car'], isFirstRender: true },
    _persist: { version: 3 },
  })
  writeEarlier('authentication', { accessToken: 'token' })
  const { read, defineState } = await start()
  // `isOpen` is passing and `gone` is no field of the slice, so only `plans` is taken from the
  // earlier record.
  expect(read()).toEqual({ ...initial, plans: ['A'] })

  const define = (name: string, first: object) => defineState({ name, initial: first }).read()
  // From version 3 on, version 4 sets `isFirstRender` to false and version 12 empties
  // `recentSearch`, both over the stored values.
  expect(define('search', { recentSearch: null, isFirstRender: null })).toEqual({
    recentSearch: [],
    isFirstRender: false,
  })
  expect(define('authentication', { accessToken: null, typeLogin: null })).toEqual({
    accessToken: 'token',
    typeLogin: 'LogOut',
  })
  // The earlier records are gone by now; `plans` comes from the record of its own that the first
  // start wrote.
  expect((await start()).read()).toEqual({ ...initial, plans: ['A'] })
})

test('a damaged state of an earlier version is none', async () => {
  storage.set('persist:root', '{"wallet":"{"')
  expect((await start()).read()).toEqual(initial)
  expect(stored()).toEqual({})
})

test('clearing the user leaves what is kept on purpose, and nothing else that is stored', async () => {
  const purposely = {
    deviceId: 'phone',
    ctTavaroGlobalChannel_1001: '[]',
    'async/17-4-quick-survey': 'rating',
    'async/verifyEmail_mai@example.vn': String(Date.now() + 60_000),
  }
  for (const [key, text] of Object.entries(purposely)) storage.set(key, text)
  // This wait ended a millisecond ago, so unlike the one above it no longer protects its record.
  storage.set('async/verifyEmail_anh@example.vn', String(Date.now() - 1))
  storage.set('async/lastAnswer', 'mine')
  // No slice `claims` is defined, so this stays under `user/earlier/` until the clearing removes
  // it.
  writeEarlier('root', { claims: { open: ['mine'] }, _persist: { version: 65 } })
  storage.set('user/policies/policyData', '["mine"]')
  const { read, write, clearUserState } = await start()
  write({ profile: { name: 'Anh' }, plans: ['A'] })
  clearUserState()
  expect(read()).toEqual({ ...initial, plans: ['A'] })
  expect(stored()).toEqual({ ...purposely, 'device/wallet/plans': '["A"]' })
})
