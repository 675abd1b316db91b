/*
 * Checks the browser's `WebView` from outside: messages are sent to the window as if a frame had
 * posted them, and the frame's attributes or the callbacks show what came of it.
 */
import { act, render, screen } from '@testing-library/react'

import { WebView } from '.'

const frameOf = (label: string) => screen.getByTitle<HTMLIFrameElement>(label)

function post(source: Window | null, data: string) {
  // `act` lets React finish the change of address that a message may cause before the next line
  // looks at the frame.
  act(() => void window.dispatchEvent(new MessageEvent('message', { source, data })))
}

test('hears the page it shows, and nobody else', () => {
  const onMessage = jest.fn()
  render(<WebView label="page" html="<p>text</p>" onMessage={onMessage} />)
  // The source is the app's own window and not the frame's, so this one must be dropped.
  post(window, 'copy:::forged')
  post(frameOf('page').contentWindow, 'copy:::text')
  expect(onMessage.mock.calls).toEqual([['copy:::text']])
})

test('tells how far the page is scrolled', () => {
  const onScroll = jest.fn()
  render(<WebView label="page" html="" onScroll={onScroll} />)
  post(frameOf('page').contentWindow, 'tavaro24/scroll/120/900/600')
  expect(onScroll).toHaveBeenCalledWith({
    nativeEvent: {
      contentOffset: { y: 120 },
      contentSize: { height: 900 },
      layoutMeasurement: { height: 600 },
    },
  })
})

test('follows a link only when it may, and never to anything but a web page', () => {
  const mayLoad = jest.fn((address: string) => !address.includes('refused'))
  render(<WebView label="page" html="" mayLoad={mayLoad} />)
  // The first is stopped by `mayLoad`; the other two pass it and are stopped because they are no
  // web addresses.
  for (const link of ['https://a.vn/refused', 'javascript:alert(1)', 'tel:19000024']) {
    post(frameOf('page').contentWindow, `tavaro24/link/${link}`)
    expect(frameOf('page').getAttribute('src')).toBeNull()
  }
  post(frameOf('page').contentWindow, 'tavaro24/link/https://a.vn/next')
  expect(frameOf('page').getAttribute('src')).toBe('https://a.vn/next')
})

test('scripts of a document of our own are cut off from the app', () => {
  render(<WebView label="page" html="<p>text</p>" script="document.title = '</script>'" />)
  expect(frameOf('page').getAttribute('sandbox')).toBe('allow-scripts')
  // The script's own '</script>' must arrive as '<\/script>', or it would end the element early.
  // The one match left is the real closing tag.
  expect(frameOf('page').srcdoc.match(/<\/script>/g)).toHaveLength(1)
})

test.each(['javascript:alert(1)', 'file:///etc', 'data:text/html,x', ''])(
  'shows nothing for %j',
  (address) => {
    render(<WebView label="page" address={address} />)
    expect(screen.queryByTitle('page')).toBeNull()
  },
)
