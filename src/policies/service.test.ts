/*
 * Runs PolicyService against prepared answers and checks what the selectors then find in the
 * store. Tokens are held before each test and the session is cleared after it, so no test starts
 * with the policies of another. The cases cover failed loads, malformed fields and answers that
 * arrive out of order.
 */
import { answerRequests, tokenOf, type Reply } from '@/backend/testing'
import { endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'

import { PolicySelectors, PolicyService } from './index'

const lists = (number: string) => ({ all: [{ policyNumber: number }] })
/**
 * Asks the store anew at each call, so it sees what the load just awaited has written.
 */
const read = <Value>(select: (state: ReturnType<typeof RootStore.getState>) => Value) =>
  select(RootStore.getState())

beforeEach(() => holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renewal' }))
afterEach(() => endSession('clear'))

test('what was loaded stays when the next load fails, and goes with its user', async () => {
  // The text 'odd' among the records is expected to be dropped, which leaves P1 alone.
  let reply: Reply | undefined = { body: { data: { all: [...lists('P1').all, 'odd'] } } }
  answerRequests({
    '/user/policies': () => {
      if (!reply) throw new TypeError('Network request failed')
      return reply
    },
    '/user/card-policies': { body: { data: [{ policyNumber: 'P1' }] } },
  })
  await Promise.all([PolicyService.getAllPolicy(), PolicyService.getPolicyCards()])
  // In turn: a server error, a page of HTML, a list that is a text, and no connection at all. None
  // may reject or touch the stored P1.
  for (const failure of [
    { status: 500 },
    { body: '<html>Sign in to this network</html>' },
    { body: { data: { all: 'none' } } },
    undefined,
  ]) {
    reply = failure
    await PolicyService.getAllPolicy()
    expect(read(PolicySelectors.policyDataSelector)).toEqual(lists('P1'))
  }
  endSession('clear')
  expect(read(PolicySelectors.policyDataSelector)).toBeUndefined()
  expect(read(PolicySelectors.policyCardsSelector)).toBeUndefined()
})

test('a text in place of a policy’s list takes nothing else of it away', async () => {
  // The text becomes an empty list and the null member goes, while Minh and the product stay.
  const odd = { carrierProductId: 'A', riderOptedList: 'none', insuredMembers: [null, { name: 'Minh' }] }
  const known = { carrierProductId: 'A', riderOptedList: [], insuredMembers: [{ name: 'Minh' }] }
  answerRequests({
    '/user/policies/1': { body: { data: odd } },
    '/user/policies': { body: { data: { all: [odd], active: { activePolicy: [odd] } } } },
  })
  expect((await PolicyService.getPolicyByPolicyNumber('1')).data).toEqual(known)
  await PolicyService.getAllPolicy()
  const all = { all: [known], active: { activePolicy: [known] } }
  expect(read(PolicySelectors.policyDataSelector)).toEqual(all)
})

test('nobody who had no policy is told so again when the next load fails', async () => {
  answerRequests({ '/user/policies': { body: { data: { all: [] } } } })
  await PolicyService.getAllPolicy()
  expect(read(PolicySelectors.policyDataSelector)).toEqual({ all: [] })
  answerRequests({ '/user/policies': { status: 500 } })
  await PolicyService.getAllPolicy()
  // Unlike P1 above, an empty list doesn't outlive a failed load: the state is unknown again.
  expect(read(PolicySelectors.policyDataSelector)).toBeUndefined()
})

test('an earlier answer that comes late does not replace a later one', async () => {
  const waiting: ((reply: Reply) => void)[] = []
  answerRequests({ '/user/policies': () => new Promise<Reply>((answer) => void waiting.push(answer)) })
  const loads = [PolicyService.getAllPolicy(), PolicyService.getAllPolicy()]
  // Lets both requests reach the stub first; otherwise waiting[1] would be missing and the next
  // await would never end.
  await new Promise((resolve) => setTimeout(resolve))
  waiting[1]?.({ body: { data: lists('new') } })
  await loads[1]
  waiting[0]?.({ body: { data: lists('old') } })
  await loads[0]
  expect(read(PolicySelectors.policyDataSelector)).toEqual(lists('new'))
})
