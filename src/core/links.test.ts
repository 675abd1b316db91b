/*
 * Checks where addresses are opened, and what the user is told when a number is dialled or a text
 * copied. The platform modules are replaced by mocks, so each test decides whether dialling or
 * copying succeeds and then reads the current toast.
 */
import { I18n } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import { links } from '@/platform/links'

import { callNumber, copyToClipboard, openDeepLink } from './links'
import { settings } from './settings'
import { getToast, hideToast } from './toast'

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => true) }))
jest.mock('@/platform/links', () => ({ links: { open: jest.fn(), dial: jest.fn() } }))

// Clearing forgets the recorded calls but keeps the mocks' behaviour, so copying still succeeds by
// default.
beforeEach(() => {
  jest.clearAllMocks()
  hideToast()
  I18n.setLanguage('en')
})

// The second address also starts with our domain, but what follows lacks the leading slash of an
// app path; undefined stands for the address unchanged.
test.each([
  ['/app/main/noti', 'tavaro24://app/main/noti'],
  ['.example.com/app', undefined],
])('our own address followed by %s opens %s', async (path, link) => {
  const address = settings.DOMAIN_WEB + path
  await openDeepLink(address)
  expect(links.open).toHaveBeenCalledWith(link ?? address)
})

test('our address inside the query of another stays there', async () => {
  const address = `https://example.com/?next=${settings.DOMAIN_WEB}/app`
  await openDeepLink(address)
  expect(links.open).toHaveBeenCalledWith(address)
})

test('without a dialler the number can be copied', async () => {
  jest.mocked(links.dial).mockResolvedValue(false)
  await callNumber('19000024')
  expect(getToast()).toMatchObject({ type: 'Warning', text1: 'Contact Hotline 19000024', text2: 'Copy' })
  expect(copyText).not.toHaveBeenCalled()
  // Needs no await: the callback reaches copyText before anything in it waits.
  getToast()?.props?.onUndoCallback?.()
  expect(copyText).toHaveBeenCalledWith('19000024')
})

test('a call that goes through shows nothing', async () => {
  jest.mocked(links.dial).mockResolvedValue(true)
  await callNumber('19000024')
  expect(getToast()).toBeUndefined()
})

test('copying is confirmed, and a refusal told', async () => {
  await copyToClipboard('0123')
  expect(getToast()).toMatchObject({ type: 'Sucess', text1: 'Copied', text2: 'Hide' })
  hideToast()
  // Refuses this one copy only; the next would succeed again.
  jest.mocked(copyText).mockResolvedValueOnce(false)
  await copyToClipboard('0123')
  expect(getToast()).toMatchObject({ type: 'Warning', text1: I18n.sorrySomethingWrong })
})
