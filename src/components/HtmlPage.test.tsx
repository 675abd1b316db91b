/*
 * Posts messages as the framed page would and checks what comes of them: the height of the frame's
 * parent and the calls of globalNavigate.
 */
import { act, render, screen } from '@testing-library/react'

import { globalNavigate } from '@/core/navigation'

import { HtmlPage } from './HtmlPage'

jest.mock('@/core/navigation', () => ({
  ...jest.requireActual<object>('@/core/navigation'),
  globalNavigate: jest.fn(),
}))

test('a page tells its height and where it leads, and nothing else counts', async () => {
  render(<HtmlPage html="<!doctype html><header>text</header>" label="page" />)
  // The page draws nothing until its typeface style is settled, so the frame has to be awaited.
  const frame = await screen.findByTitle<HTMLIFrameElement>('page')
  const post = (data: string) =>
    act(() => void window.dispatchEvent(new MessageEvent('message', { source: frame.contentWindow, data })))
  const height = () => getComputedStyle(frame.parentElement as HTMLElement).height

  // A document keeps its kind, and its own looks come after the app's.
  expect(frame.srcdoc).toMatch(/^<!doctype html><style>.*<\/style><header>/)
  // Nothing is measured yet: 0 plus the spare 200. Later 700 gives 900.
  expect(height()).toBe('200px')
  post('measured:::700')
  expect(height()).toBe('900px')
  post('height:::850')
  // The first is valid, but a told height outranks a measured one, so 850 + 200 stays. The others
  // are blank, no number, one part too many, or lack the separator.
  for (const message of ['measured:::900', 'height:::', 'height:::tall', 'height:::1:::2', 'height:900'])
    post(message)
  expect(height()).toBe('1050px')

  for (const address of ['javascript:alert(1)', 'https://a.vn/claims']) post(`openLink:::${address}`)
  post('tavaro24/link/https://a.vn/next')
  expect(jest.mocked(globalNavigate).mock.calls).toEqual([
    ['InternalWebScreen', { addressUrl: 'https://a.vn/claims' }],
    ['InternalWebScreen', { addressUrl: 'https://a.vn/next' }],
  ])
})
