import { imageCache } from '@/platform/imageCache'

import { settings } from '../settings'
import { PreloadImageService } from './PreloadImageService'

jest.mock('@/platform/imageCache', () => ({ imageCache: { preload: jest.fn() } }))

const documents = {
  '30001-en': ['/a.webp', '/b.webp'],
  '30001-vi-rider': ['/c.webp'],
  '30002-en': ['/d.webp'],
}

async function preloadedFor(productId: string | undefined, configured: unknown = documents) {
  const preload = jest.mocked(imageCache.preload).mockClear()
  await new PreloadImageService(() => configured).preloadTncImages(productId)
  return preload.mock.calls[0]?.[0].map(({ uri }) => uri.replace(settings.S3_FRONT_END_RESOURCE, ''))
}

test('the terms of a product are fetched in every language and kind', async () => {
  expect(await preloadedFor('30001')).toEqual(['/a.webp', '/b.webp', '/c.webp'])
})

test('without a product all terms are fetched', async () => {
  expect(await preloadedFor(undefined)).toHaveLength(4)
  expect(await preloadedFor('')).toHaveLength(4)
})

test.each([[null], ['text'], [{ '30001-en': '/a.webp' }], [{ '30001-en': [7] }]])(
  'a broken configuration fetches nothing: %j',
  async (configured) => {
    expect(await preloadedFor('30001', configured)).toBeUndefined()
  },
)
