import { readdirSync } from 'node:fs'
import { join } from 'node:path'

import { folder, load } from './modules.ts'
import { startSandbox } from './server.ts'

function freeze(value: unknown) {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return
  Object.values(Object.freeze(value)).forEach(freeze)
}

/** Nobody may change what every sandbox starts from: here, whoever tries fails. */
function freezeContent() {
  const files = readdirSync(join(folder, 'data'), { recursive: true, encoding: 'utf8' })
  for (const file of files.filter((name) => name.endsWith('.ts'))) {
    Object.values(load(join(folder, 'data', file)) as object).forEach(freeze)
  }
}

interface Sent {
  token?: string
  body?: object
}

/** What the form of an application is told of a further person. */
export const companion = (place: number) => ({
  [`policyHolderRelation_${place}`]: '2',
  [`insuredFullName_${place}`]: `Phan Hoàng ${place}`,
  [`insuredMemberDob_${place}`]: '1990-09-02T07:00:00',
  [`insuredGender_${place}`]: 'M',
  [`insuredNationalId_${place}`]: `07909000778${place}`,
  [`insuredPassportNumber_${place}`]: `C765432${place}`,
  [`insuredMobileNumber_${place}`]: `090123456${place}`,
})

/** A sandbox for the tests of a file, reset before each of them, and a way to talk to it. */
export function openSandbox() {
  let server: Awaited<ReturnType<typeof startSandbox>>

  beforeAll(async () => {
    // It tells the one-time codes that it sends.
    jest.spyOn(console, 'log').mockImplementation()
    freezeContent()
    server = await startSandbox({ port: 0, host: '127.0.0.1' })
  })
  beforeEach(() => call('POST /sandbox/reset'))
  afterAll(() => server.close())

  async function call(route: string, { token, body }: Sent = {}) {
    const [method, path] = route.split(' ')
    const answer = await fetch(`http://127.0.0.1:${server.port}${path}`, {
      method,
      headers: token ? { authorization: `Bearer ${token}` } : {},
      body: body && JSON.stringify(body),
    })
    const text = await answer.text()
    const isJson = answer.headers.get('content-type') === 'application/json'
    const content = isJson ? JSON.parse(text) : text
    const reason = content.error?.errors[0]?.reason
    return { status: answer.status, headers: answer.headers, content, data: content.data, reason }
  }

  /** Answers the user's token. */
  async function signIn(mobileNumber: string): Promise<string> {
    const body = { mobileNumber, deviceId: 'my-phone', mpin: '123456' }
    return (await call('POST /auth/validate-mpin-phone', { body })).data.accessToken
  }

  return { call, signIn }
}
