/*
 * Checks what is sent to the services beside the stages, and which of their answers count. Each
 * request takes the number of the application from the kept journey, so a signed-in session and a
 * journey are set up before every test. Faked answers record the requests, which lets the tests
 * compare path and body.
 */
import { answerRequests, tokenOf } from '@/backend/testing'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'

import {
  callCheck,
  checkAgentCode,
  checkSupervisorCode,
  getMemberFamilyHealth,
  issuePolicyCheck,
  validatePromoCode,
} from './requests'
import { keepJourney } from './state'

beforeEach(() => {
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  // This number must come back as proposalNo, in the path or in the query, although most calls
  // aren't given it.
  keepJourney({ processId: '7', applicationStage: 'REVIEW', currentStage: '' })
})
afterEach(() => endSession('clear'))

test.each<[string, () => Promise<unknown>, string, object | undefined]>([
  [
    'an agent',
    () => checkAgentCode('A1'),
    '/journey/agent-check',
    { agentCode: 'A1', agentChannel: 'vymo', proposalNo: '7' },
  ],
  [
    'an agent beside promotions',
    () => checkAgentCode('A1', ['X']),
    '/journey/agent-check',
    { agentCode: 'A1', agentChannel: 'vymo', proposalNo: '7', codes: ['X'] },
  ],
  [
    'a supervisor',
    () => checkSupervisorCode('S'),
    '/journey/supervisor-check',
    { proposalNo: '7', supCode: 'S' },
  ],
  [
    'promotions in small letters',
    () => validatePromoCode(['tet']),
    '/journey/promotion/validate-codes',
    { proposalNo: '7', codes: ['TET'] },
  ],
  ['a policy', () => issuePolicyCheck('7'), '/journey/issue-policy-check', { proposalId: '7' }],
  ['a call', callCheck, '/journey/call-check/7', undefined],
  ['a family', getMemberFamilyHealth, '/journey/get-member-family-health?processId=7', undefined],
])('%s is asked about for the open application', async (_, ask, path, body) => {
  // One answer serves all the calls, as it holds the status, members and promotions that they
  // variously expect. Its "tet" still matches the "TET" that was sent, since both are compared in
  // capitals.
  const answer = { data: { status: 'VALID', members: [], promotions: [{ code: 'tet' }] } }
  const requests = answerRequests({ journey: { body: answer } })
  expect(await ask()).toEqual(answer)
  expect(requests[0]?.url.endsWith(path)).toBe(true)
  expect(requests[0]?.body).toEqual(body)
})

// In the first case both codes are judged, yet the ErrorCode spoils the answer; in the second XUAN
// is missing from it.
test.each([
  ['refuses in a success', { data: { promotions: [{ code: 'TET' }, { code: 'XUAN' }] }, ErrorCode: 'X' }],
  ['leaves a code out', { data: { promotions: [{ code: 'TET' }] } }],
])('a service that %s has judged nothing', async (_, body) => {
  answerRequests({ promotion: { body } })
  expect(await validatePromoCode(['TET', 'XUAN'])).toEqual({ error: { error: {} } })
})

test('nobody is asked for a guest', async () => {
  endSession('clear')
  const requests = answerRequests({})
  // The call check looks at the session first and returns its error before any request is made.
  expect((await callCheck()).error).toBeTruthy()
  expect(requests).toEqual([])
})
