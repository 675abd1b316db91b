/** @jest-environment node */
import { openSandbox } from './testing.ts'

/**
 * In milliseconds, the unit in which the clock is moved.
 */
const DAY = 86_400_000

/**
 * Only what these tests read of a field. Whatever else it carries goes back untouched, because
 * `fill` copies the whole field.
 */
interface Field {
  id: string
  value: unknown
  required: boolean
  params: { documentCode?: string }
}

const sandbox = openSandbox()
/**
 * `get` and `post` read it at each call, so a test changes its user by assigning another token.
 */
let token: string

const get = (path: string) => sandbox.call(`GET ${path}`, { token })
const post = (path: string, body: object) => sandbox.call(`POST ${path}`, { token, body })
const moveClock = (ahead: number) => post('/sandbox/clock', { ahead })

beforeEach(async () => {
  token = await sandbox.signIn('+84912345678')
})

const firstPolicy = async () => (await get('/claim/policies')).data.policies[0]

/**
 * Looks for the member by role, since the list may hold others than the insured. Gives the whole
 * answer: some tests need its `data`, others the `reason` of a refusal.
 */
async function start(type: string) {
  const { policyId, listPolicyMember } = await firstPolicy()
  const insured = listPolicyMember.find(({ memberRole }: { memberRole: string }) => memberRole === 'INSURED')
  return post('/claim/start', { policyId, memberId: insured.id, type })
}

/**
 * By the id of the field. One table serves every step and both types of claim, as an answer whose
 * field isn't asked for is never looked up.
 */
const answers: Record<string, unknown> = {
  question_AccidentType: 'work',
  question_AccidentDate: '2026-01-05T07:00:00',
  question_AccidentTime: '08:30',
  question_AccidentPlace: 'Xưởng may',
  question_AccidentReport: 'Kẹt tay vào máy.',
  question_AccidentWitnesses: 'N',
  question_TreatmentType: 'outpatientTreatment',
  question_InitialDiagnosis: 'Vết thương phần mềm',
  question_PlaceOfTreatment: 'Bệnh viện Quận 7',
  question_HospitalizedDate: '2026-01-05T07:00:00',
  question_ClaimAmount: 900_000,
  payoutBank: 'ACB',
  payoutBankAccountNumber: '123456789',
  payoutBankAccountName: 'Nguyen Minh Anh',
}

/** What the app sends back: the same fields, with something in each that asks for it. */
const fill = (fields: Field[]) =>
  fields.map((field) => {
    const { documentCode } = field.params
    // Only a required document gets a photo. For an optional one this is false, and the field
    // keeps the value it came with, unless `answers` has one for it.
    const photos = documentCode && field.required && [{ fileCode: documentCode, fileName: 'photo.png' }]
    return { ...field, value: photos || (answers[field.id] ?? field.value) }
  })

/**
 * Takes any journey as the sandbox returned it, so the answer to one step can be handed straight
 * to the next call.
 */
const submit = ({ processId, fields }: { processId: string; fields: Field[] }) =>
  post('/claim/submit-form', { processId, fields: fill(fields) })

/**
 * Asks for a code, reads it where the sandbox shows it, and spends one wrong try before the right
 * one. The wrong code must differ from the real one, hence '1111' should that be '0000'. Two tries
 * left after the first mistake make three in all. The number is fixed, so this suits only the user
 * of `beforeEach`.
 */
async function sign(processId: string) {
  const mobileNumber = '+84912345678'
  const { agreementId } = (await post('/e-sign/certify', { mobileNumber, processId, type: 'claim' })).data
  const otp = (await get('/sandbox/codes')).content[mobileNumber]
  const wrong = otp === '0000' ? '1111' : '0000'
  expect((await post('/e-sign/validate-otp', { agreementId, otp: wrong })).data).toEqual({
    success: false,
    remainingCounter: 2,
  })
  expect((await post('/e-sign/validate-otp', { agreementId, otp })).data.success).toBe(true)
}

/** A claim that only needs to be signed, and the steps that led there. */
async function fillIn(type: string) {
  let journey = (await start(type)).data
  const stages = []
  // Each stage is noted before it is sent, so 'E_SIGN' itself is not in the list and the journey
  // returned still waits there.
  while (journey.applicationStage !== 'E_SIGN') {
    stages.push(journey.applicationStage)
    journey = (await submit(journey)).data
  }
  return { journey, stages }
}

test('a claim is filled in step by step, signed, and then decided by the insurer', async () => {
  const { journey, stages } = await fillIn('accidentClaim')
  expect(stages).toEqual(['REGISTRATION', 'QUESTIONNAIRES', 'UPLOADING_DOCUMENTS', 'PAYMENT', 'REVIEW'])

  // Sent without a signature, the step is refused but not lost: after signing, the same journey is
  // sent again. The signature alone doesn't complete the claim; this second submission does.
  expect((await submit(journey)).reason).toBe('INVALID_OTP_ERROR(400004)')
  await sign(journey.processId)
  expect((await submit(journey)).data.applicationStage).toBe('COMPLETED')

  const newest = async () => (await get('/claim?claimStatusCategory=all')).data.claimList[0]
  expect(await newest()).toMatchObject({
    processId: journey.processId,
    claimType: 'HEALTH_ACCIDENT',
    claimAmount: 900_000,
    insurerStatus: 'SUBMITTED',
  })
  await moveClock(2 * DAY)
  // Takes a fresh token at the new time; `newest` uses it at once, although it was defined before.
  token = await sandbox.signIn('+84912345678')
  expect((await newest()).insurerStatus).toBe('APPROVED')

  const { data } = await get(`/claim/details/${journey.processId}`)
  expect(data).toMatchObject({ approvedClaimAmount: 900_000, paymentBankName: 'ACB' })
  expect(data.claimAnswers.CQ_A01[0].answerDisplayEn).toBe('Accident at work')
  // The order of the keys counts here, not only which documents there are.
  expect(Object.keys(data.claimDocuments)).toEqual(['CD_001', 'CD_002', 'CD_008', 'CL001', 'CL002'])
})

test('a step is not left without its answers, and can be returned to until the claim is signed', async () => {
  const { data: first } = await start('illnessOrDisease')
  // Sent back just as it came, with nothing filled in. The refusal leaves the claim at its step,
  // so the same form is accepted below once it has its answers.
  const refused = await post('/claim/submit-form', first)
  expect(refused.reason).toBe('MISSING_REQUIRED_FIELDS_OF_JOURNEY(400003)')

  const { data: second } = await submit(first)
  // An illness comes to the documents in its second step, an accident in its third.
  expect(second).toMatchObject({ applicationStage: 'UPLOADING_DOCUMENTS', stageNo: 2, total: 5 })
  const back = { processId: second.processId, taskDefinitionKey: second.previousStage }
  const { fields } = (await post('/claim/move-stage', back)).data
  expect(fields).toContainEqual(expect.objectContaining({ id: 'question_ClaimAmount', value: 900_000 }))
  // The first move has already brought the claim to this stage, so the same move again has nowhere
  // to go.
  expect((await post('/claim/move-stage', back)).reason).toBe('INVALID_TARGET_STATE_MOVE(400010)')
})

// Another place of treatment leaves the photo of the medical report in place; another type of
// treatment, here inpatient in place of outpatient, drops it.
test.each([
  ['question_PlaceOfTreatment', 'Bạch Mai', 1],
  ['question_TreatmentType', 'inpatientTreatment', 0],
])('with another %s, a claim comes back with %s and its photos: %i', async (id, corrected, photos) => {
  const first = (await start('illnessOrDisease')).data
  // Sends the first form and then the documents, so photos exist before the claim is taken back.
  await submit((await submit(first)).data)
  const back = { processId: first.processId, taskDefinitionKey: first.currentStage }
  const { fields } = (await post('/claim/move-stage', back)).data
  const sent = fields.map((field: Field) => (field.id === id ? { ...field, value: corrected } : field))
  // Goes past `submit`, which would put the answer from the table over the corrected one.
  const { data } = await post('/claim/submit-form', { processId: first.processId, fields: sent })
  const report = data.fields.find((field: Field) => field.id === 'uploadClaimDocument_MedicalReport')
  expect(report.value).toHaveLength(photos)
})

test('a claim that was begun can be resumed, or cancelled', async () => {
  const { policyId } = await firstPolicy()
  const validate = async () => (await post('/claim/validate', { policyId: String(policyId) })).data
  expect(await validate()).toEqual({ claimable: true })

  const begun = (await submit((await start('illnessOrDisease')).data)).data
  expect(await validate()).toMatchObject({ processId: begun.processId, claimType: 'illnessOrDisease' })
  // A second start for the same policy opens no new claim but returns the begun one at the step it
  // had reached.
  expect((await start('illnessOrDisease')).data).toEqual(begun)

  const { processId } = begun
  expect((await post('/claim/cancel', { processId })).data.success).toBe(true)
  expect(await validate()).toEqual({ claimable: true })
})

test('an insurer who waits for documents goes on once they are there', async () => {
  const { claimList } = (await get('/claim?claimStatusCategory=reviewing')).data
  const path = `/claim/details/${claimList[0].processId}`
  const { claimDocuments, insurerStatus, claimId } = (await get(path)).data
  expect(insurerStatus).toBe('WAITING_DOCUMENT')

  // Marks each file of this one document as no longer needing an update. Once that is sent, the
  // claim keeps its id and goes from 'WAITING_DOCUMENT' back to 'SUBMITTED'.
  const sent = { CD_004: claimDocuments.CD_004.map((file: object) => ({ ...file, isUpdateNeeded: false })) }
  await post(`${path}/documents`, { claimDocuments: sent })
  expect((await get(path)).data).toMatchObject({
    claimId,
    insurerStatus: 'SUBMITTED',
    claimDocuments: sent,
  })
})

test('an insurer may pay less than was claimed', async () => {
  const { claimList } = (await get('/claim?claimStatusCategory=reviewing')).data
  const [{ processId }] = claimList
  // Decides the claim at once, without moving the clock. The amount is sent as text and comes back
  // as a number, next to the 8 650 000 that were claimed.
  await post('/sandbox/claims', { processId, amount: '5000000' })
  expect((await get(`/claim/details/${processId}`)).data).toMatchObject({
    insurerStatus: 'APPROVED',
    claimAmount: 8_650_000,
    approvedClaimAmount: 5_000_000,
  })
})

describe('a claim is refused', () => {
  // Gives one reason for each policy of the user. The tests look for a reason among them, so it is
  // enough that one policy has it.
  const validateAll = async () => {
    const { all } = (await get('/user/policies')).data
    const answers = all.map(({ policyId }: { policyId: number }) =>
      post('/claim/validate', { policyId: String(policyId) }),
    )
    return (await Promise.all(answers)).map(({ reason }) => reason)
  }

  test('for a policy that is not claimed online, or not in force', async () => {
    token = await sandbox.signIn('+84987654321')
    const reasons = await validateAll()
    expect(reasons).toContain('CLAIM_ONLINE_NOT_SUPPORTED(405010)')
    expect(reasons).toContain('POLICY_NUMBER_EXPIRED_FOR_CLAIM(500056)')
    // Seen from a year earlier, a policy that is in force now hasn't begun yet.
    await moveClock(-365 * DAY)
    expect(await validateAll()).toContain('POLICY_NOT_ACTIVATED_YET(405012)')
  })

  test('when it is the fourth of a day', async () => {
    // Each claim is signed and submitted before the next begins, since a start would otherwise
    // resume the open one and the count would not grow.
    for (let count = 0; count < 3; count++) {
      const { journey } = await fillIn('illnessOrDisease')
      await sign(journey.processId)
      await submit(journey)
    }
    expect((await firstPolicy()).todaySubmittedClaims).toBe(3)
    // Refused at the start already, before any form is filled in.
    expect((await start('illnessOrDisease')).reason).toBe('TOO_MANY_CLAIMED(429004)')
  })

  test('for whoever is not identified', async () => {
    token = await sandbox.signIn('+84399001122')
    expect((await start('accidentClaim')).reason).toBe('KYC_NOT_COMPLETE(400030)')
  })
})
