/*
 * Sends one request with a PIN through `http` and reads it back from the request log: a test build
 * keeps it with secret texts masked, a production build adds no entry.
 */
import { settings } from '@/core/settings'

import { answerRequests } from '../testing'
import { http } from '.'
import { getRequestLog } from './requestLog'

test.each([
  ['production', undefined, undefined],
  [
    'test',
    { mpin: '•••', mobileNumber: '+84912345678' },
    { error: { code: 400 }, data: { accessToken: '•••', userApp: '•••' } },
  ],
])('a %s build shows testers what it may', async (build, sent, answered) => {
  // The log isn't emptied between rows, so production goes first.
  settings.IS_PRODUCTION = build === 'production'
  answerRequests({
    '': { status: 400, body: { error: { code: 400 }, data: { accessToken: 'abc', userApp: 'def' } } },
  })
  await http.guest.post('/a', { mpin: '123456', mobileNumber: '+84912345678' })
  const entry = getRequestLog()[0]
  expect(entry && JSON.parse(entry.sent)).toEqual(sent)
  expect(entry && JSON.parse(entry.answered)).toEqual(answered)
})
