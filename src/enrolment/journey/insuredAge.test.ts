/*
 * Checks how the answer to a question about a birthday becomes a verdict, with the years where the
 * message tells them.
 */
import { answerRequests } from '@/backend/testing'

import { askInsuredAge } from './insuredAge'

// The age is read after the first hyphen: "Insured age-17 Years" gives 17, while "18" has none, so
// it is read from its start. "fine" is no number, which leaves the years undefined but the verdict
// accepted.
test.each([
  [{ code: '1' }, { verdict: 'refused' }],
  [{ code: '0' }, { verdict: 'unclear' }],
  ['<html>', { verdict: 'unclear' }],
  [{ validationmessage: 'Insured age-17 Years' }, { verdict: 'accepted', years: 17 }],
  [{ validationmessage: '18' }, { verdict: 'accepted', years: 18 }],
  [{ validationmessage: 'Insured age-200 Days' }, { verdict: 'accepted', years: 0 }],
  [{ validationmessage: 'Insured age-fine' }, { verdict: 'accepted', years: undefined }],
])('%j', async (body, expected) => {
  answerRequests({ triggerRuleEvent: { body }, home: { body: { data: { userApp: 'token' } } } })
  expect(await askInsuredAge('2000-01-01')).toEqual(expected)
})

test('a refused request says nothing about the age', async () => {
  // The 422 still comes back as an answer without a message, hence "unclear"; undefined is kept
  // for a request that throws.
  answerRequests({ triggerRuleEvent: { status: 422, body: {} } })
  expect(await askInsuredAge('2000-01-01')).toEqual({ verdict: 'unclear' })
})
