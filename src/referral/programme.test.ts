/*
 * Checks which step a friend may be reminded of, how friends are sorted, and when a referral code
 * opens the reward popup. The first two call plain functions with fixed data. The last uses canned
 * backend answers and the shared set of open questions, so its steps must keep their order.
 */
import { answerRequests } from '@/backend/testing'
import { answerQuestion, getQuestions, openQuestions } from '@/core/questions'

import { getReferralCode } from './codes'
import { inOrder, type Order } from './order'
import { ReferralProgramStageEnum, stageToNudge } from './programme'

/**
 * A fixed moment makes the one-day limit exact: a reminder at 09:59 the day before is 24 hours and
 * 1 minute old, so step 2 is due again, while one at 10:01 is a minute short.
 */
const now = Date.parse('2026-03-02T10:00:00Z')
const invited = (notifyAt?: string, status = 'CREATED') => ({
  stages: [
    { id: 1, name: 'REFERRAL_REGISTRATION_STAGE', status: 'COMPLETED' },
    { id: 2, name: 'REFERRAL_PURCHASING_STAGE', status, notifyAt },
  ],
})

// The text "soon" parses to NaN, and a comparison with NaN is false, so that step is not offered.
test.each([
  [invited(), 2],
  [invited(undefined, 'COMPLETED'), undefined],
  [invited('2026-03-01T09:59:00Z'), 2],
  // Without a "Z" it is the same moment.
  [invited('2026-03-01T10:01:00'), undefined],
  [invited('soon'), undefined],
  [{}, undefined],
])('a friend is reminded of an open step once a day: %j', (invitation, id) => {
  expect(stageToNudge(invitation, now)?.id).toBe(id)
})

const friend = (referralName: string, registered: string, purchased: string) => ({
  referralName,
  stages: [
    { id: 1, name: ReferralProgramStageEnum.ReferralRegistrationStage, status: '', created: registered },
    { id: 2, name: ReferralProgramStageEnum.ReferralPurchasingStage, status: '', created: purchased },
  ],
})

test.each<[Order | undefined, string]>([
  [undefined, 'ABC'],
  ['oldestJoined', 'ABC'],
  ['recentlyJoined', 'CAB'],
  ['purchaseAscending', 'BCA'],
  ['purchaseDescending', 'ACB'],
])('friends stand in the order that was chosen: %s', (order, names) => {
  // A and B registered at the same moment, so they keep their given order even with the latest
  // first: CAB, not CBA.
  const friends = [friend('A', '1', '1'), friend('B', '1', '3'), friend('C', '2', '2')]
  expect(inOrder(friends, order).map(({ referralName }) => referralName)).toEqual([...names])
})

test('the user is told of the reward of a code where the caller asks for it and there is one', async () => {
  const rewardData = { promoCode: 'MGM' }
  // The handler reads this variable at each request, so assigning it later changes the next
  // answer.
  let data: object = { name: 'Mai', rewardData }
  answerRequests({ '/referral-program/referrer/TAV123456789': () => ({ body: { data } }) })
  const openAfter = async (isRewardShown?: boolean) => {
    await getReferralCode('TAV123456789', isRewardShown)
    return openQuestions()
  }
  expect(await openAfter()).toEqual([])
  expect(await openAfter(true)).toEqual(['PopupDiscountReferralProgram'])
  expect(getQuestions().PopupDiscountReferralProgram?.input).toEqual({ name: 'Mai', rewardData })
  // Closes the popup first; otherwise it would still be open and the last check could not show
  // that a missing reward opens nothing.
  answerQuestion('PopupDiscountReferralProgram', undefined)
  data = { name: 'Mai' }
  expect(await openAfter(true)).toEqual([])
})
