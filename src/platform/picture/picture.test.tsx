/*
 * Checks how pictures reach the page in a browser: those with headers through a fetch and an
 * object address, the others straight from their own. Fakes stand in for both steps, and the tests
 * read the result from the images in the document.
 */
import { act, render } from '@testing-library/react'

import { PictureView } from '.'

const headers = { Authorization: 'Bearer token' }
const shown = () => [...document.images].map(({ src }) => src)

let fetches: jest.SpyInstance
const free = jest.fn()
beforeEach(() => {
  fetches = jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue({ ok: true, blob: async () => new Blob() } as Response)
  Object.assign(URL, { createObjectURL: () => 'blob:picture', revokeObjectURL: free })
})

afterEach(() => jest.restoreAllMocks())

test('a picture that only its user may have is fetched once, and freed when nothing shows it', async () => {
  const source = { uri: 'https://backend.example/id.jpg', headers }
  const picture = (key: string) => <PictureView key={key} source={source} contentFit="cover" style={{}} />
  const view = render(<>{[picture('a'), picture('b')]}</>)
  // Lets the pending promises settle, so that the fetched address is shown before the images are
  // read.
  await act(async () => {})
  expect(fetches.mock.calls).toEqual([[source.uri, { headers }]])
  expect(shown()).toEqual(['blob:picture', 'blob:picture'])

  view.rerender(<>{[picture('a')]}</>)
  await act(async () => {})
  // One of two users is left, so the address must stay valid.
  expect(free).not.toHaveBeenCalled()
  view.unmount()
  await act(async () => {})
  expect(free.mock.calls).toEqual([['blob:picture']])
})

test('a lost connection is waited out', async () => {
  // Only the first fetch fails; the one after 'online' gets the answer set in `beforeEach`.
  fetches.mockRejectedValueOnce(new TypeError())
  render(<PictureView source={{ uri: '/late.jpg', headers }} contentFit="cover" style={{}} />)
  await act(async () => {})
  expect(shown()).toEqual([])
  await act(async () => void dispatchEvent(new Event('online')))
  expect(shown()).toEqual(['blob:picture'])
})

test('any other picture is left to the browser', () => {
  render(<PictureView source={{ uri: 'https://cdn.example/a.png' }} contentFit="cover" style={{}} />)
  expect(shown()).toEqual(['https://cdn.example/a.png'])
  expect(fetches).not.toHaveBeenCalled()
})
