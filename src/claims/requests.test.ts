/*
 * Checks that both lists of claims treat a malformed response as a failure, and an empty list as a
 * valid answer.
 */
import { answerRequests } from '@/backend/testing'

import { getClaimablePolicies, getClaims } from './requests'
import { enterAsUser } from './testing'

beforeEach(enterAsUser)

test.each([
  ['nothing of use', [], false],
  ['another kind of list', { policies: {}, claimList: {} }, false],
  ['empty lists', { policies: [], claimList: [] }, true],
])('nobody takes a failure for having nothing: %s', async (_, data, isEmpty) => {
  // One body serves both requests, so the rows carry both keys.
  answerRequests({ claim: { body: { data } } })
  for (const answer of [await getClaimablePolicies(), await getClaims('all')])
    expect(!!answer.data).toBe(isEmpty)
})
