/*
 * Checks which addresses are fetched with the user's token and the app's secret. Base address,
 * secret and token are fixed before each test, so the expected headers are known.
 */
import { AuthenticationActions } from '@/core/session'
import { RootStore } from '@/core/state'

import { OfflineSettingService } from './settings'
import { storedFile } from './storedFile'

beforeEach(() => {
  jest.spyOn(OfflineSettingService, 'getBaseUrl').mockReturnValue('https://backend.example')
  jest.spyOn(OfflineSettingService, 'getSecretKey').mockReturnValue('secret')
  RootStore.dispatch(AuthenticationActions.updateToken('token'))
})

const headers = { 'X-Secret-Key': 'secret', Authorization: 'Bearer token' }

test.each([
  ['dms/front.jpg', 'https://backend.example/dms/front.jpg'],
  ['/dms/front.jpg', 'https://backend.example/dms/front.jpg'],
  ['https://backend.example/dms/front.jpg', 'https://backend.example/dms/front.jpg'],
  ['.evil.example/a', 'https://backend.example/.evil.example/a'],
  ['@evil.example/a', 'https://backend.example/@evil.example/a'],
  ['//evil.example/a', 'https://backend.example/evil.example/a'],
])('%s is fetched from the backend, as the user', (address, uri) => {
  expect(storedFile(address)).toEqual({ uri, headers })
})

// Two of these begin with the backend's address yet name another host, and one differs only in its
// scheme, so comparing beginnings isn't enough.
test.each([
  'https://evil.example/a.jpg',
  'https://backend.example.evil.example/a.jpg',
  'https://backend.example@evil.example/a.jpg',
  'http://backend.example/a.jpg',
  'file:///pictures/front.jpg',
])('%s gets no credential', (address) => {
  expect(storedFile(address)).toEqual({ uri: address })
})
