/*
 * Checks how the app follows its remote configuration: when it asks, when it takes over new values
 * and which launcher icon it switches to. The service is replaced by spies and time by a fake
 * clock, so the ten seconds between rounds pass at once. What was taken over is read back from the
 * store.
 */
import { OfflineSettingSelector } from '@/backend'
import { RootStore } from '@/core/state'
import { launcherIcon } from '@/platform/launcherIcon'
import { remoteConfig } from '@/platform/remoteConfig'

import { followRemoteConfiguration } from './remoteConfiguration'

const held = () => OfflineSettingSelector.remoteConfigSelector(RootStore.getState())
/**
 * The async variant also lets promises settle, so `later(0)` is enough for the first round to end.
 */
const later = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds)

let stop: () => void
const fetchValues = jest.spyOn(remoteConfig, 'fetchAndActivate')

/** What the service holds from now on. */
const publish = (texts: Record<string, string>) =>
  jest
    .spyOn(remoteConfig, 'getAll')
    .mockReturnValue(Object.fromEntries(Object.entries(texts).map(([key, _value]) => [key, { _value }])))

beforeEach(async () => {
  jest.useFakeTimers()
  fetchValues.mockClear().mockResolvedValue(true)
})
afterEach(() => {
  // Comes before the real clock returns, so that no round goes on into the next test.
  stop()
  jest.useRealTimers()
})

test('new values arrive with a new version, all together', async () => {
  publish({ lastRemoteConfigVersion: '3', isMaintained: 'false', faqUrls: '{}' })
  stop = followRemoteConfiguration()
  await later(0)
  expect(held()).toMatchObject({ isMaintained: { _value: 'false' }, faqUrls: { _value: '{}' } })

  // The version is still 3, so the changed `isMaintained` must not be taken over.
  publish({ lastRemoteConfigVersion: '3', isMaintained: 'true' })
  await later(10_000)
  expect(held()).toMatchObject({ isMaintained: { _value: 'false' } })

  publish({ lastRemoteConfigVersion: '4', isMaintained: 'true' })
  await later(10_000)
  // `toEqual` shows that the values are replaced as a whole: `faqUrls` came with version 3 and is
  // gone with version 4.
  expect(held()).toEqual({ lastRemoteConfigVersion: { _value: '4' }, isMaintained: { _value: 'true' } })
})

test('a round begins ten seconds after the one before has ended, however it ended', async () => {
  publish({ lastRemoteConfigVersion: '5' })
  // Each fetch takes 9 seconds and then answers false, the last argument of `setTimeout` being
  // passed to `resolve`.
  fetchValues.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 9000, false)))
  stop = followRemoteConfiguration()
  // The pause counts from the end of the fetch: 9,000 + 10,000 = 19,000 ms, so one millisecond
  // earlier there is still a single call.
  await later(18_999)
  expect(fetchValues).toHaveBeenCalledTimes(1)
  await later(1)
  expect(fetchValues).toHaveBeenCalledTimes(2)
  // After a fetch that answered false, version 5 is not taken over even though `getAll` would give
  // it.
  expect(held()).not.toMatchObject({ lastRemoteConfigVersion: { _value: '5' } })
  stop()
  await later(60_000)
  expect(fetchValues).toHaveBeenCalledTimes(2)
})

// The current icon stays while it is itself shown, whatever else is. Of two others the later one
// is expected. The text "true" doesn't count as true, and neither a null entry nor broken JSON
// leads to a switch.
test.each([
  ['{"tet":{"isShow":true},"plain":{"isShow":false}}', ['tet']],
  ['{"tet":{"isShow":true},"summer":{"isShow":true}}', ['summer']],
  ['{"plain":{"isShow":true},"summer":{"isShow":true}}', []],
  ['{"tet":{"isShow":"true"},"summer":null}', []],
  ['[broken', []],
  ['', []],
])('the icons %s lead from "plain" to %j', async (iconApp, switchedTo) => {
  jest.spyOn(launcherIcon, 'getName').mockResolvedValue('plain')
  const switchTo = jest.spyOn(launcherIcon, 'switchTo').mockClear()
  publish({ iconApp })
  stop = followRemoteConfiguration()
  await later(0)
  // The flattened calls hold the names switched to, so an empty list means that no switch was
  // asked for.
  expect(switchTo.mock.calls.flat()).toEqual(switchedTo)
})
