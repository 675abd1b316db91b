/*
 * Delivers a policy as on an iPhone, with a map in place of the disk, and checks that it lands in
 * the cache and that removeAll takes it away.
 */
import { Platform } from 'react-native'

import { files } from './index.native'

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables whose names
 * begin with "mock".
 */
const mockDisk = new Map<string, string>()

jest.mock('react-native-blob-util', () => ({
  fs: { dirs: { CacheDir: '/cache', DocumentDir: '/documents' } },
  config: ({ path }: { path: string }) => ({
    async fetch() {
      mockDisk.set(`file://${path}`, 'a policy')
      return {
        path: () => path,
        info: () => ({ status: 200, headers: { 'Content-Type': 'application/pdf' } }),
      }
    },
  }),
}))
jest.mock('expo-file-system', () => ({
  // This file has no size, and isFile turns down only a size of 0.
  File: function File() {
    return { preview: async () => {} }
  },
  Directory: function Directory(uri: string) {
    const remove = () => {
      for (const path of mockDisk.keys()) if (path.startsWith(`${uri}/`)) mockDisk.delete(path)
    }
    return { delete: remove }
  },
}))
jest.mock('./album.native', () => ({}))

test('a policy that was downloaded on an iPhone stays out of backups and leaves with its owner', async () => {
  // The platform is read at each delivery; on Android the download manager would take over.
  jest.replaceProperty(Platform, 'OS', 'ios' as 'web')
  expect(await files.deliver('https://backend.example/policy.pdf', { name: 'policy.pdf' })).toBe(true)
  // Of the app's folders, backups hold all but the cache.
  expect([...mockDisk.keys()]).toEqual([expect.stringMatching(/^file:\/\/\/cache\//)])
  await files.removeAll()
  expect(mockDisk.size).toBe(0)
})
