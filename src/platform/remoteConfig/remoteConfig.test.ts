/*
 * Walks the remote values through defaults alone, values published over them, an unchanged answer
 * and then failing ones. The steps share the module's state, so their order matters.
 */
import { remoteConfig } from '.'

const answer = (body: unknown, ok = true, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    ok,
    status,
    headers: new Map([['ETag', '"4"']]),
    json: async () => body,
  } as unknown as Response)

test('lays the published values over the defaults, and keeps them when the service fails', async () => {
  remoteConfig.configure({ address: '/remote-config', timeout: 1000 })
  remoteConfig.setDefaults({ isMaintained: false, bankListJson: '[]' })
  expect(remoteConfig.getAll()).toEqual({ isMaintained: { _value: 'false' }, bankListJson: { _value: '[]' } })

  answer({ isMaintained: 'true', lastRemoteConfigVersion: '4' })
  expect(await remoteConfig.fetchAndActivate()).toBe(true)
  const published = {
    isMaintained: { _value: 'true' },
    bankListJson: { _value: '[]' },
    lastRemoteConfigVersion: { _value: '4' },
  }
  expect(remoteConfig.getAll()).toEqual(published)

  // The body is undefined and `ok` is false, so this passes only if the 304 is met before the body
  // is read.
  const asked = answer(undefined, false, 304)
  expect(await remoteConfig.fetchAndActivate()).toBe(true)
  expect(asked.mock.lastCall?.[1]?.headers).toEqual({ 'If-None-Match': '"4"' })
  expect(remoteConfig.getAll()).toEqual(published)

  // A failed status, an empty record, a list and a bare text are all refused, and the earlier
  // values stay.
  for (const [body, ok] of [
    [{ isMaintained: 'false' }, false],
    [{}, true],
    [['list'], true],
    ['<html>', true],
  ] as const) {
    answer(body, ok)
    expect(await remoteConfig.fetchAndActivate()).toBe(false)
    expect(remoteConfig.getAll()).toEqual(published)
  }
})
