/** @jest-environment node */
import { companion, openSandbox } from './testing.ts'

const DAY = 86_400_000

interface Policy {
  premium: number
  policyNumber: string
  carrierPolicyNumber: string
  carrierPlanId: string
  carrierProductId: string
  insurerId: string
}

const sandbox = openSandbox()
let token: string

const get = (path: string) => sandbox.call(`GET ${path}`, { token })
const post = (path: string, body: object) => sandbox.call(`POST ${path}`, { token, body })

/**
 * Searches all policies, including ended and cancelled ones, and takes the first with this plan.
 * Once a policy has been renewed, two share the plan and the order of the list decides.
 */
async function policyOf(planId: string): Promise<Policy> {
  const { all } = (await get('/user/policies')).data
  return all.find(({ carrierPlanId }: Policy) => carrierPlanId === planId)
}

const check = async ({ policyNumber }: Policy) =>
  (await get(`/renew/renewability-check/${policyNumber}`)).data.status

/**
 * Takes the names that a policy uses to those that the renewal expects: insurerId becomes
 * carrierId, for instance.
 */
const start = ({ insurerId, carrierPlanId, carrierProductId, policyNumber }: Policy) =>
  post('/renew/start', {
    carrierId: insurerId,
    planId: carrierPlanId,
    productId: carrierProductId,
    policyNumber,
  })

interface Field {
  id: string
  value: unknown
  required: boolean
}
/**
 * A field that is missing gives undefined, so a test fails at its comparison and shows which value
 * was absent.
 */
const valueOf = (id: string, { data }: Awaited<ReturnType<typeof start>>) =>
  data.fields.find((field: Field) => field.id === id)?.value

/**
 * Fills in whatever lets an application proceed. A value already there stays, unless it is "N",
 * which is decided anew: a required consent turns into "Y", a question of the questionnaire stays
 * "N", and so does an optional field. The questionnaire comes before the check for required, as
 * its required questions would otherwise be answered with "Y".
 */
const answerTo = ({ id, value, required }: Field) => {
  if (value && value !== 'N') return value
  if (id === 'paymentMethod') return 'cash'
  return id.startsWith('questionnaire') ? 'N' : required ? 'Y' : value
}

interface Application {
  processId: string
  applicationStage: string
  fields: Field[]
}

/** Goes through all stages of an application, and pays. */
async function buy(application: Application, own: Record<string, unknown> = {}) {
  let data = application
  // Each submission returns the next stage with its own fields, so the answers are worked out
  // again in every round.
  while (data.applicationStage !== 'PAYMENT_WAITING') {
    // Answers given by the test win over the general ones; with ?? even an empty string counts as
    // given.
    const fields = data.fields.map((field) => ({ ...field, value: own[field.id] ?? answerTo(field) }))
    data = (await post('/renew/submit-form', { processId: data.processId, fields })).data
  }
  // The process id of the application serves as the number of the proposal to be billed.
  const bill = { proposalNo: data.processId, paymentType: 'cash' }
  const { billId } = (await post('/payment/bill-generation', bill)).data
  // The bill is only issued above; this call to the controls of the sandbox pays it.
  await post('/sandbox/payments', { billId })
}

beforeEach(async () => {
  token = await sandbox.signIn('+84987654321')
})

test.each([
  ['that ends soon', 'PVI-HC_1', 'POLICY_HOLDER_ENABLE'],
  ['that ended lately', 'BMI-PA_2', 'POLICY_HOLDER_ENABLE'],
  ['that ended long ago', 'MIC-HC_1', 'RENEW_PERIOD_EXPIRE'],
  ['that still runs for months', '10014_1', 'RENEW_DATE_NOT_ARRIVE'],
  ['that was cancelled', 'VBI-CA_1', 'NOT_ELIGIBLE'],
])('a policy %s', async (_, planId, status) => {
  const policy = await policyOf(planId)
  expect(await check(policy)).toBe(status)
  // One status stands for a renewal that may start; with the others of this table, the start has
  // to be refused as well.
  const isRenewable = status === 'POLICY_HOLDER_ENABLE'
  expect((await start(policy)).reason).toBe(isRenewable ? undefined : 'NOT_ELIGIBLE_TO_RENEW(405021)')
})

test('a renewal that was begun goes on, or is cancelled', async () => {
  const policy = await policyOf('PVI-HC_1')
  const { processId, isRenewJourney, refPolicyNumber } = (await start(policy)).data
  expect({ isRenewJourney, refPolicyNumber }).toEqual({
    isRenewJourney: true,
    refPolicyNumber: policy.policyNumber,
  })
  expect(await check(policy)).toBe('IN_PROGRESS')
  // Starting again while a renewal is in progress returns to the same process instead of opening a
  // second one.
  expect((await start(policy)).data.processId).toBe(processId)

  await post('/renew/cancel', { processId, reason: 'options' })
  // After the cancellation the policy is as renewable as before.
  expect(await check(policy)).toBe('POLICY_HOLDER_ENABLE')
})

test.each([
  ['BMI-PA_2', { oldPremium: 120_000, newPremium: 135_000 }],
  ['PVI-HC_1', {}],
])('a renewal of %s tells at its start whether it costs something else', async (planId, news) => {
  const { oldPremium, newPremium } = (await start(await policyOf(planId))).data
  // toEqual treats undefined members as absent, so the empty object means that neither premium was
  // given.
  expect({ oldPremium, newPremium }).toEqual(news)
})

test('a renewed policy insures the same vehicle', async () => {
  const policy = await policyOf('10014_1')
  // Today this policy is refused with RENEW_DATE_NOT_ARRIVE; 150 days later it is near enough to
  // its end.
  await post('/sandbox/clock', { ahead: 150 * DAY })
  // The jump outlasts the 24 hours of an access token, so the user signs in again.
  token = await sandbox.signIn('+84987654321')
  const { fields } = (await start(policy)).data
  expect(fields).toContainEqual(expect.objectContaining({ id: 'mrcPlateNumber', value: '29B1-45678' }))
})

test('whoever renews has told before how to be reached', async () => {
  const { data } = await start(await policyOf('PVI-HC_1'))
  // Sends the fields of the first stage back unchanged, so the values checked below were filled in
  // by the sandbox and not by the test.
  const next = await post('/renew/submit-form', { processId: data.processId, fields: data.fields })
  const told = ['policyHolderMobileNumber', 'policyHolderProvince'].map((id) => valueOf(id, next))
  expect(told).toEqual(['+84987654321', '01'])
})

test('the campaign tells which policies to renew, and what that costs', async () => {
  // Read before any renewal is started, since the starts below change how the policies stand.
  const { renewablePolicies } = (await get('/user/renewal-campaign')).data
  const policies = await Promise.all(['PVI-HC_1', 'BMI-PA_2'].map(policyOf))
  const premiums = await Promise.all(policies.map(async (policy) => valueOf('premium', await start(policy))))
  // Arrays must agree in length and order here, so the campaign has to list exactly these two
  // policies, in this order.
  expect(renewablePolicies).toMatchObject(
    policies.map(({ carrierPolicyNumber }, index) => ({ carrierPolicyNumber, whatYouPay: premiums[index] })),
  )
})

test('a renewal costs what the age at its beginning asks for, as the gateway says, too', async () => {
  // Between the renewal and the end of the policy, the child turns seven.
  const dateOfBirth = new Date(Date.now() + 360 * DAY)
  dateOfBirth.setFullYear(dateOfBirth.getFullYear() - 7)
  const DOB = dateOfBirth.toISOString().slice(0, 10)
  const child = { policyHolderRelation: '4', insuredFullName: 'Trần Minh', insuredGender: 'M' }
  const plan = { planId: 'PVI-HC_2', productId: 'PVI-HC' }
  const { data } = await post('/journey/start', { ...plan, dateOfBirth: `${DOB}T07:00:00`, gender: 'M' })
  // The child's details replace the general answers, which would otherwise put "Y" into a required
  // name.
  await buy(data, child)
  const bought = await policyOf('PVI-HC_2')

  await post('/sandbox/clock', { ahead: 350 * DAY })
  token = await sandbox.signIn('+84987654321')
  expect(await check(bought)).toBe('INSURED_STILL_UNDER_EIGHTEEN')
  const premium = valueOf('premium', await start(bought))
  // The age of seven costs less than six did, so a lower premium shows that the later age was
  // used.
  expect(premium).toBeLessThan(bought.premium)
  // The gateway takes a token of its own, which comes with the home data, and not that of the
  // user.
  const { userApp } = (await get('/workflow/common-all')).data
  const query = new URLSearchParams({ CarrierPlanId: plan.planId, CarrierProductId: plan.productId, DOB })
  const quoted = await sandbox.call(`GET /dirizive/1.0/v1/loadProductPlan?${query}`, { token: userApp })
  expect(quoted.content[0].Premium).toBe(premium)
})

test('a child who has come of age is asked for a card before the renewal', async () => {
  // Another user holds the same plan, but the person insured has turned eighteen.
  token = await sandbox.signIn('+84977112233')
  const policy = await policyOf('PVI-HC_1')
  expect(await check(policy)).toBe('INSURED_TURN_TO_EIGHTEEN')
  const { data } = await start(policy)
  const next = await post('/renew/submit-form', { processId: data.processId, fields: data.fields })
  const told = ['policyHolderFullName', 'policyHolderNationalId'].map((id) => valueOf(id, next))
  // The name is carried over from the old policy, while the card number is left for the user to
  // enter.
  expect(told).toEqual(['Vương Gia Khánh', ''])
})

test('a family is renewed with all its people', async () => {
  // The clock moves before the sign-in, so this token is issued at the later time and holds for
  // the calls below.
  await post('/sandbox/clock', { ahead: 320 * DAY })
  token = await sandbox.signIn('+84977001026')
  const renewal = await start(await policyOf('30003_1'))
  // People are told apart by the number at the end of the field id, so this checks their order as
  // well as their names.
  const names = [1, 2, 3].map((place) => valueOf(`insuredFullName_${place}`, renewal))
  expect(names).toEqual(['Lý Hoàng Phúc', 'Lý Gia Bảo', 'Tạ Thị Lan'])
})

test('a shop is renewed with all its employees', async () => {
  const shop = {
    planId: 'SEP_1',
    productId: 'SEP',
    numberofEmployees: 2,
    riderId: '20',
    riderPlanId: 'SEP-E1',
  }
  // Each companion brings answers under ids with its own number, so the two can be merged without
  // one replacing the other.
  await buy((await post('/journey/start', shop)).data, { ...companion(1), ...companion(2) })
  await post('/sandbox/clock', { ahead: 350 * DAY })
  token = await sandbox.signIn('+84987654321')
  const renewal = await start(await policyOf('SEP_1'))
  const names = [1, 2].map((place) => valueOf(`insuredFullName_${place}`, renewal))
  expect(names).toEqual(['Phan Hoàng 1', 'Phan Hoàng 2'])
})

test('a policy can be renewed again when its renewal was cancelled', async () => {
  const policy = await policyOf('PVI-HC_1')
  await buy((await start(policy)).data)
  expect(await check(policy)).toBe('NOT_ALLOW_TO_RENEW')

  // The plan now belongs to two policies, and the first in the list is taken to be the renewal.
  // Cancelling the old one instead would not make it renewable again.
  const { policyNumber } = await policyOf('PVI-HC_1')
  await post('/sandbox/cancellations', { policyNumber })
  // This asks about the old policy, whose renewal no longer stands in the way.
  expect(await check(policy)).toBe('POLICY_HOLDER_ENABLE')
})
