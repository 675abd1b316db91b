/*
 * Tests the browser's sign-in, in which a provider's page opens in a window and posts the account
 * back as a message. openPage fakes that window and post fakes its messages, so each test decides
 * what arrives, from whom, and whether the window has closed by then.
 */
import { socialSignIn } from '.'

const HOME = 'https://tavaro24.vn'

function openPage() {
  const page = { closed: false, close: jest.fn() }
  jest.spyOn(window, 'open').mockReturnValue(page as unknown as Window)
  socialSignIn.configure({ address: `${HOME}/providers` })
  return page
}

function post(source: object, origin: string, credential: string) {
  const message = new MessageEvent('message', { origin, data: { credential } })
  // The MessageEvent constructor takes no plain object as its source, so the fake window is put
  // there afterwards.
  Object.defineProperty(message, 'source', { value: source })
  window.dispatchEvent(message)
}

test('takes the account from the page it opened, and from nobody else', async () => {
  const page = openPage()
  const result = socialSignIn.signIn('google')
  // signIn opens the window before its first await, so the call is already recorded.
  expect(String(jest.mocked(window.open).mock.calls[0]?.[0])).toBe(`${HOME}/providers/google`)

  // First the right window with a wrong origin, then the right origin with a wrong window: neither
  // is enough alone.
  post(page, 'https://elsewhere.example', 'forged')
  post({}, HOME, 'forged')
  post(page, HOME, 'credential')
  expect(await result).toEqual({ credential: 'credential' })
  expect(page.close).toHaveBeenCalled()
})

test('a closed page is a cancelled sign-in', async () => {
  jest.useFakeTimers()
  const page = openPage()
  const result = socialSignIn.signIn('facebook')
  page.closed = true
  jest.advanceTimersByTime(1000)
  expect(await result).toBe('cancelled')
})

test('a page may close before its account arrives', async () => {
  jest.useFakeTimers()
  const page = openPage()
  const result = socialSignIn.signIn('facebook')
  page.closed = true
  // Half a second after closing, the wait must still be on; in the test above, a full second ends
  // it.
  jest.advanceTimersByTime(500)
  post(page, HOME, 'credential')
  expect(await result).toEqual({ credential: 'credential' })
})

test('whoever chooses another provider gives up the first', async () => {
  const page = openPage()
  const first = socialSignIn.signIn('google')
  const second = socialSignIn.signIn('facebook')
  // Both sign-ins share one fake window, so the first would take this message too, had the second
  // not given it up.
  post(page, HOME, 'credential')
  expect(await first).toBe('cancelled')
  expect(await second).toEqual({ credential: 'credential' })
})
