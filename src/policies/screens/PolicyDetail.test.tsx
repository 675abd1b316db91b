/*
 * Tests the page of one policy: what it shows before and after the policy is loaded anew, and what
 * it offers in which state. The tests hand a policy over in the route, answer requests by path and
 * mostly compare the text of the whole page. Where the order of answers matters, a test keeps the
 * `resolve` of a promise and calls it when it wants the reply to arrive.
 */
import { act, screen } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf, type Reply } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { navigationRef } from '@/core/navigation'
import { endSession, holdTokens } from '@/core/session'
import { steps } from '@/core/steps'
import { I18n } from '@/i18n'

import type { PolicyRecord } from '../records'
import PolicyDetail from './PolicyDetail'

/**
 * The two numbers differ by a prefix, so a test can tell which of them was used. `more` comes last
 * and replaces the defaults.
 */
const policyOf = (number: string, more: PolicyRecord = {}): PolicyRecord => ({
  policyNumber: number,
  carrierPolicyNumber: `BMI-${number}`,
  carrierProductId: '30005',
  carrierPlanId: '30005_1',
  policyId: 7,
  status: 'active',
  product: { productNameEn: `Product of ${number}` },
  ...more,
})

/**
 * Joins the texts of all elements with nothing between them, hence expectations such as
 * "Gender--".
 */
const shown = () => document.body.textContent

beforeEach(() => {
  I18n.setLanguage('en')
  holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renewal' })
})
afterEach(() => endSession('clear'))

// A refusal, an empty array and an empty object all have to count as no policy, or the page would
// lose what it was given.
test.each<Reply>([{ status: 500 }, { body: { data: [] } }, { body: { data: {} } }])(
  'a policy that cannot be loaded anew stays as it came, and so do its buttons: %j',
  async (reply) => {
    answerRequests({ '/user/policies/1': reply })
    const startClaim = jest.spyOn(steps, 'startClaim')
    // The first member isn't insured and must not reach the claim. The second one's role is in
    // lower case, which `isInsured` accepts.
    const insuredMembers = [
      { id: 1, memberRole: 'PO', customerName: 'The holder' },
      { id: 2, memberRole: 'insured', customerName: 'The child' },
    ]
    renderScreen('PolicyDetail', PolicyDetail, { policy: policyOf('1', { insuredMembers }) })
    await settle()
    expect(shown()).toContain('Product of 1')
    act(() => screen.getByRole('button', { name: I18n.makeAClaim }).click())
    const [policy, members] = startClaim.mock.calls[0] ?? []
    expect(policy?.policyId).toBe(7)
    // The records have only `customerName`, so `name` must have been filled from it on the way to
    // the claim.
    expect(members?.map(({ name }) => name)).toEqual(['The child'])
    // The spy sits on an object that all rows share, so it is taken off before the next one.
    startClaim.mockRestore()
  },
)

test('nothing of one policy reaches the page of the next', async () => {
  // Keeps the open replies by policy number, so that the test decides in which order they arrive.
  const waiting: Record<string, (reply: Reply) => void> = {}
  const answerLater = (number: string) => () =>
    new Promise<Reply>((answer) => {
      waiting[number] = answer
    })
  answerRequests({ '/policies/1': answerLater('1'), '/policies/2': answerLater('2') })
  renderScreen('PolicyDetail', PolicyDetail, { policy: policyOf('1') })
  await settle()
  // Changes the params of the same route, so the page isn't mounted anew and anything it kept of
  // the first policy could still show.
  await act(async () => navigationRef.setParams({ policy: policyOf('2') }))
  await settle()
  // The answer for the second policy comes first. The late one for the first must not replace it.
  waiting[2]?.({ body: { data: policyOf('2', { isRenewPolicy: true }) } })
  await settle()
  waiting[1]?.({ body: { data: policyOf('1') } })
  await settle()
  expect(shown()).toContain('BMI-2')
  expect(shown()).toContain('Renewal Policy')
  expect(shown()).not.toContain('BMI-1')
})

test('a policy known by its number alone is looked for, again where that fails', async () => {
  let reply: Reply = { status: 500 }
  answerRequests({ '/user/policies/BMI-1': () => reply })
  // With no `policyNumber`, the insurer's number goes into the path of the request.
  renderScreen('PolicyDetail', PolicyDetail, { policy: { carrierPolicyNumber: 'BMI-1' } })
  await settle()
  // Nothing but a number is known yet, so there is no policy to claim for.
  expect(screen.queryByText(I18n.makeAClaim)).toBeNull()
  // The reply is read at each request, so trying again gets the policy.
  reply = { body: { data: policyOf('1') } }
  await act(async () => screen.getByRole('button', { name: I18n.tryAgain }).click())
  await settle()
  expect(shown()).toContain('Product of 1')
})

test('a policy that ended too long ago to be renewed cannot be cancelled any more', async () => {
  answerRequests({ '/user/policies/1': { status: 500 } })
  const policy = policyOf('1', { status: 'expired', policyRenewStatus: 'RENEW_PERIOD_EXPIRE' })
  renderScreen('PolicyDetail', PolicyDetail, { policy })
  await settle()
  // The button stays on the page and is only marked as disabled, so the attribute is checked and
  // not its absence.
  expect(screen.getByRole('button', { name: I18n.cancelPolicy }).getAttribute('aria-disabled')).toBe('true')
})

test('what the policy lacks is told as unknown', async () => {
  answerRequests({ '/user/policies/1': { status: 500 } })
  // A rate of 0 is a value and reads "0%", while the empty second beneficiary has none and gives
  // "--". The question has no answer, which gives "--" too.
  const policy = policyOf('1', {
    policyHolder: { customerName: 'The holder' },
    policyBeneficiaryList: [{ beneficiaryName: 'The heir', siRatioPercent: 0 }, {}],
    questionList: [{ question: { lang: { en: { text: 'Are you well?' } } } }],
  })
  renderScreen('PolicyDetail', PolicyDetail, { policy })
  await settle()
  expect(shown()).toContain('Gender--')
  expect(shown()).toContain('Compensation Rate0%')
  expect(shown()).toContain('Compensation Rate--')
  expect(shown()).toContain('Answer: --')
})

test('a plan that is not sold any more leaves the figures that the policy knows', async () => {
  // The premium is a number and the sum insured a text, and both must come out formatted alike.
  const policy = policyOf('1', { premium: 1000, sumInsured: '50000', carrierProductId: '20001' })
  answerRequests({ '/user/policies/1': { body: { data: policy } }, '/v1/': { body: [] }, '': {} })
  renderScreen('PolicyDetail', PolicyDetail, { policy })
  await settle()
  expect(shown()).toContain('Premium1,000 đ')
  expect(shown()).toContain('Sum Insured50,000 đ')
  // An empty list of plans is no failure, so the page neither reports one nor shows what the plan
  // includes.
  expect(screen.queryByText(I18n.notLoaded)).toBeNull()
  expect(screen.queryByText(I18n.whatsInclude)).toBeNull()
})

test('a policy that was cancelled meanwhile offers neither its card nor help that is another insurer’s', async () => {
  // Settings arrive as JSON texts under `_value`. Both name the product that `policyOf` uses by
  // default.
  const generalSetting = { _value: JSON.stringify({ productShowInforCardTrip: ['30005'] }) }
  const eCardConfiguration = { _value: JSON.stringify([{ productId: '30005' }]) }
  OfflineSettingService.setRemoteConfig({ generalSetting, eCardConfiguration })
  // The answers below read this variable at each request, so a new value is what the next load
  // finds.
  let policy = policyOf('1', { insurerId: 'MSIG', insuredMembers: [{ memberRole: 'INSURED' }] })
  answerRequests({
    '/user/policies/1': () => ({ body: { data: policy } }),
    '/user/card-policies': () => ({ body: { data: policy.status === 'active' ? [policy] : [] } }),
  })
  renderScreen('PolicyDetail', PolicyDetail, { policy })
  await settle()
  expect(shown()).toContain(I18n.viewECard)
  expect(shown()).toContain(I18n.callMsigHotline)

  // Two changes in one load: the new status must take away the card, the new insurer the hotline
  // of the former one.
  policy = { ...policy, status: 'cancelled', insurerId: 'PVI' }
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')))
  await settle()
  // The claim button stays, disabled, whereas the card and the hotline disappear altogether.
  expect(screen.getByRole('button', { name: I18n.makeAClaim }).getAttribute('aria-disabled')).toBe('true')
  expect(shown()).not.toContain(I18n.viewECard)
  expect(shown()).not.toContain(I18n.callMsigHotline)
})

// Each row gives the words for the title, the reply to the request for cards and whether a card is
// expected. A failed request shows no card, like an empty one.
test.each<[string, Reply, boolean]>([
  ['has a card', { body: { data: [policyOf('1', { insuredMembers: [{ memberRole: 'INSURED' }] })] } }, true],
  ['has none', { body: { data: [] } }, false],
  ['may have one', { status: 503 }, false],
])(
  'the documents of a policy that %s wait for no card, and none moves when it comes',
  async (_, reply, hasCard) => {
    OfflineSettingService.setRemoteConfig({
      eCardConfiguration: { _value: JSON.stringify([{ productId: '30005' }]) },
    })
    // Does nothing until the request for cards arrives and puts its `resolve` here.
    let answer = (_reply: Reply) => {}
    answerRequests({
      '/user/policies/1': { body: { data: policyOf('1') } },
      '/user/card-policies': () => new Promise<Reply>((resolve) => (answer = resolve)),
    })
    renderScreen('PolicyDetail', PolicyDetail, { policy: policyOf('1') })
    await settle()
    const titles = [I18n.viewECard, I18n.seePolicyDetail, I18n.emailPolicyDetail, I18n.downloadPolicyDetail]
    // Goes through `titles` and not through the page, so it tells which rows are there but not in
    // what order.
    const rows = () => titles.filter((name) => screen.queryByRole('button', { name }))
    // The cards are still awaited here, and the other three rows must not wait with them.
    expect(rows()).toEqual(titles.slice(1))
    const stack = screen.getByRole('button', { name: I18n.emailPolicyDetail }).parentElement
    const count = stack?.children.length
    answer(reply)
    await settle()
    expect(rows()).toEqual(hasCard ? titles : titles.slice(1))
    // The number of children is the same with and without the card, so its place was kept from the
    // start and the rows below don't move.
    expect(stack?.children).toHaveLength(count ?? 0)
  },
)

test('nobody gets past the veil over a policy that the insurer still works on', async () => {
  answerRequests({ '/user/policies/1': { status: 500 } })
  renderScreen('PolicyDetail', PolicyDetail, { policy: policyOf('1', { isPendingInsurer: true }) })
  await settle()
  // Looked for by its text, because a query by role leaves out what is `aria-hidden`.
  const claim = screen.getByText(I18n.makeAClaim)
  // `inert` keeps touch and focus away from the button, and `aria-hidden` keeps it from screen
  // readers; one ancestor must have both.
  expect(claim.closest('[inert][aria-hidden]')).toBeTruthy()
  // A query by role finds this button, so the way back lies outside the hidden part.
  expect(screen.getByRole('button', { name: I18n.back })).toBeTruthy()
})
