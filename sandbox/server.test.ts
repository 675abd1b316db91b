/** @jest-environment node */
import { openSandbox } from './testing.ts'

const sandbox = openSandbox()

describe('answers asked for by a test', () => {
  const steer = (body: object) => sandbox.call('POST /sandbox/answers', { body })

  test('come once, then the real ones again', async () => {
    // Part of the address is enough: "/common-all" also catches "/workflow/common-all".
    await steer({ method: 'GET', path: '/common-all', status: 503, body: { down: true } })
    expect(await sandbox.call('GET /workflow/common-all')).toMatchObject({
      status: 503,
      content: { down: true },
    })
    expect((await sandbox.call('GET /workflow/common-all')).data.userApp).toBeTruthy()
  })

  test('come as often as asked, in the order asked', async () => {
    // Without a method the answer holds for any, here for GET.
    await steer({ path: '/common-all', status: 500, times: 2 })
    await steer({ path: '/common-all', status: 404 })
    const statuses = []
    for (let count = 0; count < 4; count++) {
      statuses.push((await sandbox.call('GET /workflow/common-all')).status)
    }
    // Two answers from the first order, one from the second, which gave no number of times, and
    // then the real one.
    expect(statuses).toEqual([500, 500, 404, 200])
  })

  test('leave other methods and paths alone', async () => {
    await steer({ method: 'POST', path: '/common-all', status: 500 })
    expect((await sandbox.call('GET /workflow/common-all')).status).toBe(200)
  })

  test('tell the gateway tables apart by their query', async () => {
    await steer({ path: 'DataTableName=RiderMaster', body: [{ Id: '1' }] })
    const table = 'GET /dirizive/1.0/v1/datatable/loadRecordList?DataTableName'
    // This table was not steered, so the real gateway answers and refuses the call for want of a
    // token. The prepared answer is not used up by it.
    expect((await sandbox.call(`${table}=CarrierMaster`)).status).toBe(401)
    // A body without a status is sent with 200, and the handler with its check of the token is not
    // run.
    expect((await sandbox.call(`${table}=RiderMaster`)).content).toEqual([{ Id: '1' }])
  })

  test('can be the real answer, late and with headers of its own', async () => {
    // Neither status nor body is given, so the real handler runs after the delay and its answer
    // gets the extra header.
    await steer({ path: '/common-all', delay: 150, headers: { 'x-request-id': '7' } })
    const start = Date.now()
    const { data, headers } = await sandbox.call('GET /workflow/common-all')
    expect(data.userApp).toBeTruthy()
    expect(headers.get('x-request-id')).toBe('7')
    // Five milliseconds less than asked for, because timers and the clock round differently.
    expect(Date.now() - start).toBeGreaterThanOrEqual(145)
  })

  test('can be a cut connection', async () => {
    await steer({ path: '/common-all', cut: true })
    // The server destroys the socket without a response, which fetch reports as a rejection and
    // not as a status.
    await expect(sandbox.call('GET /workflow/common-all')).rejects.toThrow('fetch failed')
  })
})

test('tells what it received since the reset', async () => {
  // Nothing answers this path, yet it is recorded, since requests are noted before they are
  // handled.
  await sandbox.call('POST /auth/nowhere?page=2', { body: { a: 1 }, token: 'T' })
  const { content } = await sandbox.call('GET /sandbox/requests')
  // Calls to the controls are not noted, so the one that reads the list is missing from it.
  expect(content).toEqual([
    expect.objectContaining({
      method: 'POST',
      path: '/auth/nowhere',
      query: { page: '2' },
      headers: expect.objectContaining({ authorization: 'Bearer T' }),
      body: { a: 1 },
    }),
  ])
})

test('takes photos, but nothing larger than 20 MB', async () => {
  const send = (megabytes: number) =>
    sandbox.call('POST /auth/nowhere', { body: { photo: 'a'.repeat(megabytes * 1024 * 1024) } })
  expect((await send(19)).status).toBe(404)
  // The letters alone make up 20 MB, and the JSON around them takes the body past it. With 19 the
  // body is read and the request fails only at its unknown path.
  expect((await send(20)).status).toBe(413)
})

test('answers an unknown path with the body of a refusal', async () => {
  expect(await sandbox.call('GET /user/unheard-of')).toMatchObject({
    status: 404,
    content: { error: { code: 404, errors: [] } },
  })
})

test('publishes remote values under a new version, unless one is given', async () => {
  const publish = (body: object) => sandbox.call('PATCH /sandbox/remote-config', { body })
  const { content: before } = await sandbox.call('GET /remote-config')
  await publish({ isMaintained: 'true' })
  // Values not mentioned stay as they were. The version is a string that is counted as a number:
  // "41" would become "42".
  expect((await sandbox.call('GET /remote-config')).content).toEqual({
    ...before,
    isMaintained: 'true',
    lastRemoteConfigVersion: String(Number(before.lastRemoteConfigVersion) + 1),
  })
  await publish({ isMaintained: 'false', lastRemoteConfigVersion: '70' })
  expect((await sandbox.call('GET /remote-config')).content.lastRemoteConfigVersion).toBe('70')
})
