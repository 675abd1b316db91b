/*
 * Runs the real start-up under fake timers, with only the store's answer mocked, and checks what
 * it leaves in storage and state. Browser events stand in for the phone's reports of connection
 * and return.
 */
import { OfflineSettingSelector } from '@/backend'
import { KeyStorageEnum } from '@/core/constants'
import { RootStore } from '@/core/state'
import { connectivity } from '@/platform/connectivity'
import { asyncStorage } from '@/platform/storage'
import { checkStoreVersion } from '@/platform/storeVersion'

import { startUp } from './startUp'

jest.mock('@/platform/storeVersion', () => ({ checkStoreVersion: jest.fn(async () => undefined) }))

let stop = () => {}
async function start() {
  stop = startUp()
  // No time passes, but waiting promises settle, so the store's answer reaches the state.
  await jest.advanceTimersByTimeAsync(0)
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  // The stops clear fake timers, so they run before the real ones are back.
  stop()
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test.each([
  [undefined, undefined],
  [false, 'false'],
  [true, 'true'],
])('with the connection %s, requests find "%s"', async (isConnected, stored) => {
  // A leftover "false" shows that an unknown connection removes the entry instead of leaving it.
  await asyncStorage.setItem(KeyStorageEnum.NETWORK_IS_CONNECTED, 'false')
  jest.spyOn(connectivity, 'current').mockReturnValue(isConnected)
  await start()
  expect(await asyncStorage.getItem(KeyStorageEnum.NETWORK_IS_CONNECTED)).toBe(stored)
  window.dispatchEvent(new Event('online'))
  expect(await asyncStorage.getItem(KeyStorageEnum.NETWORK_IS_CONNECTED)).toBe('true')
})

test('an update is asked for at the start and at each return, and forced only by an answer', async () => {
  const offer = (isNeeded: boolean) =>
    jest.mocked(checkStoreVersion).mockResolvedValueOnce({ isNeeded, storeUrl: '' })
  const isForced = () => OfflineSettingSelector.isForceUpdateSelector(RootStore.getState())
  const comeBack = async () => {
    document.dispatchEvent(new Event('visibilitychange'))
    await jest.advanceTimersByTimeAsync(0)
  }
  offer(true)
  await start()
  expect(isForced()).toBe(true)
  offer(false)
  await comeBack()
  expect(isForced()).toBe(false)
  offer(true)
  await comeBack()
  expect(isForced()).toBe(true)
  // No answer is queued for this return, so the earlier true has to stay.
  await comeBack()
  expect(isForced()).toBe(true)
})
