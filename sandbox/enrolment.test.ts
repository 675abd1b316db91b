/** @jest-environment node */
import { companion, openSandbox } from './testing.ts'

/**
 * A field of a form as the backend sends it. The tests send the whole field back with its value
 * filled in, not just the id and the answer.
 */
interface Field {
  id: string
  value: unknown
  required: boolean
  /**
   * isUsed says that an optional place in the form is taken; submitFor sets it to add people.
   */
  params: { isUsed?: boolean; isHidden?: boolean }
}

const sandbox = openSandbox()
/**
 * Tests assign another token to go on as somebody else; beforeEach sets it back to the usual
 * customer.
 */
let token: string

/**
 * Reads the token at the time of the request, so a new sign-in counts from the next call on.
 * Requests made through sandbox.call directly, such as those to the clock, go without a token.
 */
const call = (route: string, body?: object) => sandbox.call(route, { token, body })

beforeEach(async () => {
  // This is user 1001, whose identity check is complete and whose card details are filled in.
  // Expected names, and the birthday 1992-04-18, come from that account.
  token = await sandbox.signIn('+84912345678')
})

/**
 * The product is the plan without its last part: "PVI-HC_2" belongs to "PVI-HC". The last
 * underscore counts, since "XE_PD_1" has to give "XE_PD" and not "XE".
 */
const start = (planId: string, more = {}) =>
  call('POST /journey/start', { planId, productId: planId.slice(0, planId.lastIndexOf('_')), ...more })

/** What somebody enters where the account doesn't know it already. */
const entered: Record<string, unknown> = {
  policyHolderRelation: '1',
  policyHolderCurrentAddress: '12 Nguyễn Huệ, Phường Bến Nghé, Quận 1, Thành phố Hồ Chí Minh',
  isInformationConfirmed: 'Y',
  isAgreeTNC: 'Y',
  mrcBrand: 'HONDA',
  mrcModel: 'VISION',
  mrcCc: '110',
  mrcPlateNumber: '59C1-11223',
  policyHolderPassportNumber: 'C1234567',
  paymentMethod: 'cash',
}

/**
 * Answers of the test come first, then the usual entries, then "N" for questions whose id starts
 * with "questionnaire". A field with none of these goes back unchanged, which keeps what the
 * backend filled in from the account.
 */
const fill = (fields: Field[], answers: Record<string, unknown>) =>
  fields.map((field) => {
    // An empty string counts as an answer here, because ?? passes over null and undefined only. So
    // a test can send mrcPlateNumber as "" and leave a gap where the usual number plate would be.
    const given =
      answers[field.id] ?? entered[field.id] ?? (field.id.startsWith('questionnaire') ? 'N' : undefined)
    return given === undefined ? field : { ...field, value: given }
  })

/**
 * Hands back refusals too instead of throwing, so the caller looks at status, reason or data.
 */
const submit = ({ processId, fields }: { processId: string; fields: Field[] }, answers = {}) =>
  call('POST /journey/submit-field', { processId, fields: fill(fields, answers) })

/** Enters everything until the money is awaited, and tells which stages there were. */
async function applyFor(planId: string, told = {}, answers = {}) {
  let journey = (await start(planId, told)).data
  const stages = [journey.applicationStage]
  // The backend names the next stage in each answer, so the same loop serves products with
  // different stages. A motorbike gives IDENTITY, REVIEW, PAYMENT and PAYMENT_WAITING.
  while (journey.applicationStage !== 'PAYMENT_WAITING') {
    const answer = await submit(journey, answers)
    // Stops at a refused form here, with the answer in the message, rather than going on with a
    // journey that has no stage.
    expect(answer).toMatchObject({ status: 200 })
    journey = answer.data
    stages.push(journey.applicationStage)
  }
  return { journey, stages }
}

/**
 * The proposal number is the processId of the journey.
 */
const makeBill = async (proposalNo: string, paymentType = 'cash', more = {}) =>
  (await call('POST /payment/bill-generation', { proposalNo, paymentType, ...more })).data

/**
 * The dates lie far ahead so that the trip is still to come when the tests run. It is for two
 * people, the customer and one companion.
 */
const trip = {
  travelType: '2',
  returnOrOneWay: '1',
  numberOfPeople: '2',
  destinationCountries: '188',
  departureDate: '2040-05-01T07:00:00',
  arrivalDate: '2040-05-10T07:00:00',
}

describe('a purchase', () => {
  // Each row has a name for the title, the plan, what is told at the start, the answers in the
  // forms, the stages before REVIEW, and what the policy has to contain.
  test.each([
    [
      'health',
      'PVI-HC_2',
      {},
      {},
      ['REGISTRATION', 'IDENTITY', 'UNDERWRITING'],
      { insuredMembers: [{ relation: '1' }] },
    ],
    [
      'a motorbike',
      '10014_1',
      {},
      {},
      ['IDENTITY'],
      { motorbikes: [{ plateNumber: '59C1-11223', make: 'HONDA' }] },
    ],
    [
      'a trip',
      'travel-easy_2',
      trip,
      companion(1),
      ['IDENTITY'],
      {
        insuredPeriodFrom: '2040-05-01T00:00:00',
        tripInformation: { destinationCountry: '188' },
        insuredTravelMembers: [{ customerName: 'Nguyễn Minh Anh' }, { customerName: 'Phan Hoàng 1' }],
      },
    ],
  ])('of cover for %s leads to a policy', async (_, planId, told, answers, ownStages, expected) => {
    const { journey, stages } = await applyFor(planId, told, answers)
    expect(stages).toEqual([...ownStages, 'REVIEW', 'PAYMENT', 'PAYMENT_WAITING'])

    const bill = await makeBill(journey.processId)
    // Asked twice, before and after the payment, to see the answer change.
    const ask = () => call('POST /payment/check', { billId: bill.billId, paymentMethod: 'cash' })
    // The amount is named although nothing has been paid yet, so isSuccess is what tells whether
    // the money is there.
    expect((await ask()).data).toMatchObject({ isSuccess: false, paidAmount: bill.paymentAmount })
    // Plays the arrival of the money, which no request of the app could bring about.
    await call('POST /sandbox/payments', { billId: bill.billId })

    const { data: paid } = await ask()
    const issued = await call('POST /journey/issue-policy-check', { proposalId: journey.processId })
    // Both ways of asking have to tell the same about one purchase.
    expect(issued.data).toEqual(paid)
    const { active, pending } = (await call('GET /user/policies')).data
    const policy = active.activePolicy.find(
      (each: { carrierPolicyNumber: string }) => each.carrierPolicyNumber === paid.policyNumber,
    )
    expect(policy).toMatchObject({ carrierPlanId: planId, premium: bill.paymentAmount, ...expected })
    // The application has to leave the pending ones as soon as it is a policy, or the customer
    // would see it twice.
    expect(pending).toEqual([])
    const document = await call(`GET /dms/download/file/${policy.s3DocLink}`)
    // A PDF begins with these characters, so an error page or an empty file would fail here.
    expect(document.content).toMatch(/^%PDF/)
  })

  test('costs what the insured person’s age asks for, and says when that changes', async () => {
    // The birthday told for the first price differs from that of the account. The form is filled
    // in from the account, so submitting it unchanged moves the birthday from 2005 to 1992 and the
    // price goes up.
    const { data } = await start('PVI-HC_2', { dateOfBirth: '2005-01-01T07:00:00', gender: 'F' })
    const answer = await submit(data)
    expect(answer.data).toMatchObject({
      oldDateOfBirth: '2005-01-01T07:00:00',
      newDateOfBirth: '1992-04-18T07:00:00',
      newPremium: expect.any(Number),
    })
    expect(answer.data.newPremium).toBeGreaterThan(answer.data.oldPremium)
  })
})

describe('a policy for somebody else', () => {
  // Gives the values in the order of the ids. A field that isn't in the form gives undefined, so
  // an expected null means that the field is there and empty.
  const read = ({ fields }: { fields: Field[] }, ...ids: string[]) =>
    ids.map((id) => fields.find((field) => field.id === id)?.value)
  // Has no birthday, because each test adds its own: one for a small child, one for a grown-up.
  const child = { policyHolderRelation: '4', insuredFullName: 'Phan An Nhiên', insuredGender: 'F' }

  // Submits the first form once for each relation and goes back in between, like a customer who
  // changes their mind. It returns the stage that follows the last choice.
  async function choose(...relations: string[]) {
    let { data } = await start('PVI-HC_2', { dateOfBirth: '1992-04-18T07:00:00', gender: 'F' })
    for (const [place, policyHolderRelation] of relations.entries()) {
      const { processId, previousStage: taskDefinitionKey } = data
      // Before the first choice there is nothing to go back from. Later ones return to the stage
      // that the latest answer names as the previous one.
      if (place > 0) data = (await call('POST /journey/move-stage', { processId, taskDefinitionKey })).data
      data = (await submit(data, { policyHolderRelation })).data
      // A relation alone says nothing about the age, so it must not bring a new price.
      expect(data.newPremium).toBeUndefined()
    }
    return data
  }

  test('has another price once the birthday of the child is told', async () => {
    const data = await choose('4', '5', '4')
    // The name of the account's owner stays, but the birthday is empty: neither the owner's own
    // nor one from an earlier choice may pass for the child's.
    expect(read(data, 'policyHolderFullName', 'insuredDateOfBirth')).toEqual(['Nguyễn Minh Anh', null])
    const told = await submit(data, { ...child, insuredDateOfBirth: '2023-02-14T07:00:00' })
    // The old birthday is null, not the one from the start, since it had been emptied along with
    // the change of relation.
    expect(told.data).toMatchObject({
      applicationStage: 'UNDERWRITING',
      oldDateOfBirth: null,
      newDateOfBirth: '2023-02-14T07:00:00',
      newPremium: expect.any(Number),
    })
  })

  test('has its price as long as nothing is told of whom it is for instead', async () => {
    // User 1002, whose birthday is the one told at the start, so nothing about the age changes the
    // price.
    token = await sandbox.signIn('+84987654321')
    let { data } = await start('20001_1', { dateOfBirth: '1985-11-02T07:00:00', gender: 'M' })
    for (const policyHolderRelation of ['1', '2', '5']) {
      data = (await submit(data, { policyHolderRelation })).data
      expect(data).toMatchObject({ applicationStage: 'IDENTITY' })
      expect(data.newPremium).toBeUndefined()
      const { processId, previousStage: taskDefinitionKey } = data
      // Goes back after each choice, so that the next one is made in the same form again.
      data = (await call('POST /journey/move-stage', { processId, taskDefinitionKey })).data
    }
  })

  test('asks for the child’s own card when the child is of age', async () => {
    // Somebody born in 2003 is of age, and a further IDENTITY stage follows; the child born in
    // 2023 went straight on to UNDERWRITING.
    const told = await submit(await choose('4'), { ...child, insuredDateOfBirth: '2003-02-14T07:00:00' })
    expect(told.data.applicationStage).toBe('IDENTITY')
    // In this stage the policyHolder fields are about the child: the name is taken over, while the
    // number of the card is still to be entered.
    expect(read(told.data, 'policyHolderFullName', 'policyHolderNationalId')).toEqual(['Phan An Nhiên', null])
  })
})

describe('more people than the price was for', () => {
  /** Takes one place more in the form. */
  async function submitFor(places: number[], planId: string, told = {}) {
    const { data } = await start(planId, told)
    const taken = places.map((place) => `informationOfInsured_${place}`)
    // Copies the field and its params, so the form that the backend sent stays as it was. Places
    // that aren't listed keep their own state.
    const fields = data.fields.map((field: Field) =>
      taken.includes(field.id) ? { ...field, params: { ...field.params, isUsed: true } } : field,
    )
    // Merges the details of all companions into one set of answers. The ids in it carry the number
    // of the place, so they don't overwrite one another.
    return (await submit({ ...data, fields }, Object.assign({}, ...places.map(companion)))).data
  }

  test('cost more in a shop', async () => {
    const shop = { numberofEmployees: 2, riderId: '20', riderPlanId: 'SEP-E1' }
    // The new price is the sum of its two parts, 450,000 + 600,000 = 1,050,000. That is 200,000
    // more than for two people.
    expect(await submitFor([1, 2, 3], 'SEP_1', shop)).toMatchObject({
      oldNumberOfPeople: 2,
      newNumberOfPeople: 3,
      oldPremium: 850_000,
      newPremium: 1_050_000,
      newMainProductPremium: 450_000,
      newRiderPremium: 600_000,
    })
  })

  test('are told of beside those before, also on a trip of a family', async () => {
    // Takes away the number of people that trip brings along; this family counts as two adults and
    // one child, three in all.
    const family = { ...trip, travelType: '3', numberOfPeople: undefined, numberOfAdults: 2 }
    const { data } = await start('travel-easy_1', { ...family, numberOfChildren: 1 })
    // The relation stands last because it has to win over one that companion(2) may set.
    const people = { ...companion(1), ...companion(2), policyHolderRelation_2: '23' }
    // Ten more days change the price while the people stay the same, so both numbers are 3 and are
    // reported nevertheless.
    const { data: longer } = await submit(data, { ...people, travelArrivalDate: '2040-05-20T07:00:00' })
    expect(longer).toMatchObject({ oldNumberOfPeople: 3, newNumberOfPeople: 3, relations: ['1', '2', '3'] })
  })

  test('let the next stage of a family begin with its price', async () => {
    // Three places are taken besides the customer, which makes the four members expected below.
    const { processId, fields, newPremium } = await submitFor([1, 2, 3], 'PVI-FH_1')
    // No separate notice of a changed price comes here; the next form has the new total in one of
    // its fields.
    expect(newPremium).toBeUndefined()
    expect(fields).toContainEqual(
      expect.objectContaining({ id: 'reviewInsuredPremiumTotal', value: 1_800_000 }),
    )
    const price = (await call(`GET /journey/get-member-family-health?processId=${processId}`)).data
    // Ten percent of 2,000,000 is 200,000, which leaves 1,800,000, the same total as in the form.
    expect(price).toMatchObject({
      premium: 2_000_000,
      discountPercentage: 10,
      discountAmount: 200_000,
      totalPremium: 1_800_000,
    })
    expect(price.members).toHaveLength(4)
  })
})

describe('an application', () => {
  test('is gone on with where it was left, but not for another plan of the product', async () => {
    const { data } = await start('PVI-HC_2')
    expect(data).toMatchObject({ isInprogressApp: false, isBackAllowed: false })
    await submit(data)
    // Starting the same plan again finds the application by customer and plan: the processId is
    // the old one, and the stage is the one after the submitted form.
    expect((await start('PVI-HC_2')).data).toMatchObject({
      isInprogressApp: true,
      processId: data.processId,
      applicationStage: 'IDENTITY',
    })
    // Another plan of the same product begins at its first stage instead of taking over the
    // answers.
    expect((await start('PVI-HC_1')).data).toMatchObject({
      isInprogressApp: false,
      carrierPlanId: 'PVI-HC_1',
      applicationStage: 'REGISTRATION',
    })
  })

  test('takes no form of a step that it has left, such as from an older phone', async () => {
    const { data } = await start('PVI-HC_2')
    await submit(data)
    // This is the form of the first stage once more, although the journey has moved on to the
    // next. Accepting it would overwrite answers out of order.
    expect((await submit(data)).reason).toBe('INVALID_VARIABLE_STAGES(400011)')
  })

  test('keeps what was entered when its customer goes back', async () => {
    const { data } = await start('PVI-HC_2')
    const { data: identity } = await submit(data)
    const { data: health } = await submit(identity, { policyHolderFullName: 'Nguyễn Anh' })
    // Not bound to the previous stage, so the test can also name one that the customer hasn't
    // reached.
    const back = (taskDefinitionKey: string) =>
      call('POST /journey/move-stage', { processId: data.processId, taskDefinitionKey })
    // Moving is for going back: the payment stage still lies ahead, and jumping there would skip
    // the forms between.
    expect((await back('PVI-HC_Payment')).reason).toBe('INVALID_TARGET_STATE_MOVE(400010)')
    const { data: again } = await back(health.previousStage)
    const name = again.fields.find(({ id }: Field) => id === 'policyHolderFullName')
    // The corrected name has to be there, not the one that the account would fill in.
    expect(name).toMatchObject({ value: 'Nguyễn Anh', required: true })
  })

  // The last two columns are questionnaire1 and isAgreeTNC after the correction. A new address
  // keeps the answers on health but takes back the consent, a new card number empties both, and
  // submitting without a change keeps both. A null in the last column stands for a consent that is
  // back at "N".
  test.each([
    ['policyHolderAddress', '5 Lê Lợi', 'N', null],
    ['policyHolderNationalId', '079190003344', null, null],
    ['policyHolderAddress', undefined, 'N', 'Y'],
  ])('asks anew what follows from a corrected %s (%s)', async (id, corrected, health, tick) => {
    let journey = (await start('PVI-HC_2')).data
    const visited = []
    while (journey.applicationStage !== 'PAYMENT') {
      // Kept before it is submitted, so that each entry still has the stage's own form and key.
      visited.push(journey)
      journey = (await submit(journey)).data
    }
    const identity = visited.find(({ applicationStage }) => applicationStage === 'IDENTITY')
    const back = { processId: journey.processId, taskDefinitionKey: identity.currentStage }
    const again = (await call('POST /journey/move-stage', back)).data
    // Without a correction the form goes back with the values it already has, which must not count
    // as a change.
    journey = (await submit(again, corrected ? { [id]: corrected } : {})).data
    // Looks into whichever form is current when it is called. The first use reads the health
    // questions, the second one the review that follows them.
    const valueOf = (field: string) => journey.fields.find((one: Field) => one.id === field).value
    expect(valueOf('questionnaire1')).toBe(health)
    journey = (await submit(journey)).data
    expect(valueOf('isAgreeTNC')).toBe(tick ?? 'N')
  })

  // A corrected name leaves the shares of 90 and 10 alone, while another relation empties both of
  // them, not just the one of the changed person.
  test.each([
    ['beneficiaryFullName_0', 'Lý Phúc', ['90', '10']],
    ['beneficiaryRelation_0', '2', [null, null]],
  ])('asks for the shares anew only if somebody else receives them (%s)', async (id, value, shares) => {
    const named = { beneficiaries: '2', beneficiaryRelation_0: '6', beneficiaryRelation_1: '5' }
    const told = { ...named, beneficiaryCompensationRatio_0: '90', beneficiaryCompensationRatio_1: '10' }
    // Ticks every required field that is still empty with "Y", so the test gets through stages
    // that it has nothing to say about. Answers given by the test still win, because submit fills
    // them in afterwards.
    const enter = ({ processId, fields }: { processId: string; fields: Field[] }, answers = {}) =>
      submit(
        {
          processId,
          fields: fields.map((field) => ({ ...field, value: field.value ?? (field.required ? 'Y' : null) })),
        },
        answers,
      )
    let journey = (await start('20001_1', { dateOfBirth: '1992-04-18T07:00:00', gender: 'F' })).data
    // The stage is found by the end of its key, since the number of stages before it doesn't
    // matter here.
    while (!journey.currentStage.endsWith('BeneficiaryInformation')) journey = (await enter(journey)).data
    const taskDefinitionKey = journey.currentStage
    // Two forms in a row get the same answers: the first takes the people, the second their
    // shares. Each form picks out the ids that it has.
    journey = (await enter((await enter(journey, told)).data, told)).data
    const back = { processId: journey.processId, taskDefinitionKey }
    const again = (await call('POST /journey/move-stage', back)).data
    // Submits the people again with one change; the form that comes next has the shares to look
    // at.
    const { fields } = (await enter(again, { [id]: value })).data
    expect(
      fields
        .filter((field: Field) => field.id.startsWith('beneficiaryCompensationRatio'))
        .map((field: Field) => field.value),
    ).toEqual(shares)
  })

  test('stands among the policies and in the profile until it is cancelled', async () => {
    // User 1007, who has two unfinished applications without any preparation by the test.
    token = await sandbox.signIn('+84399001122')
    const { policies } = (await call('GET /user/profile')).data
    expect(policies).toMatchObject([
      { processId: '70001', planId: 'PVI-HC_2', percent: 60, sumInsured: 500_000_000 },
      { processId: '70002', planId: 'UTV_2', percent: 20, sumInsured: '' },
    ])
    expect((await call('POST /journey/cancel', { processId: '70001', reason: 'options' })).data).toEqual({
      success: true,
    })
    // The list has to match in length too, so this also proves that the cancelled one is gone.
    expect((await call('GET /user/policies')).data.pending).toMatchObject([{ proposalNumber: '70002' }])
  })

  test('can’t be cancelled while its bill is open', async () => {
    const { journey } = await applyFor('10014_1')
    await makeBill(journey.processId)
    const cancel = () => call('POST /journey/cancel', { processId: journey.processId, reason: 'options' })
    // An open bill could still be paid, so the application behind it has to stay.
    expect((await cancel()).reason).toBe('INVALID_PROPOSAL_CANCELLATION(400031)')
    const body = { processId: journey.processId, taskDefinitionKey: journey.previousStage }
    // Going back from the waiting stage to PAYMENT gives up the bill, after which the very same
    // cancellation is accepted.
    expect((await call('POST /journey/move-stage', body)).data.applicationStage).toBe('PAYMENT')
    expect((await cancel()).status).toBe(200)
  })
})

test('a motorbike without a number plate is told by chassis and engine', async () => {
  const { data } = await start('10014_1')
  // The empty number plate is needed to replace the usual one from entered. The engine number is
  // left out on purpose, so the refusal has to name that field alone.
  const told = { inputManual: 'chassisNumberButton', mrcPlateNumber: '', mrcChassisNumber: 'RLHJF58' }
  expect((await submit(data, told)).content.error.errors[0].data.fields).toEqual(['mrcEngineNumber'])
  expect((await submit(data, { ...told, mrcEngineNumber: 'JF58E' })).data.applicationStage).toBe('REVIEW')
})

describe('a car', () => {
  /** Goes on to its appraisal. */
  async function show(journey: { processId: string; applicationStage: string; fields: Field[] }, more = {}) {
    const told = { pickupOrMinivan: 'OTHERS', purposeOfUsingVehicle: 1 }
    const photos = Object.fromEntries([1, 2, 3, 4, 5].map((place) => [`photo${place}`, 'car-1.png']))
    let data = journey
    while (data.applicationStage !== 'VERIFY')
      data = (await submit(data, { ...told, ...photos, ...more })).data
    return data
  }
  const begin = async () => {
    // The value of 900,000,000 is what the later tests repeat or change.
    const car = { manufactureYear: '2024', numberOfSeats: '5', estimatedValue: 900_000_000 }
    const riderDetailsList = [{ riderOpted: '17', productElementCode: 'RIDERDETAILS' }]
    return (await start('XE_PD_1', { ...car, make: 'AUDI', model: 'A4', riderDetailsList })).data
  }
  // Plays the insurer's decision on the car, with "premium" for another price and "approve" for
  // consent.
  const appraise = (processId: string, verdict: string) =>
    call('POST /sandbox/appraisals', { processId, verdict })

  test('that is worth less costs less, and is told with its riders', async () => {
    const { processId } = await show(await begin())
    await appraise(processId, 'premium')
    // Starting the plan again picks up the waiting application, which now brings the new price
    // along.
    const { data } = await start('XE_PD_1')
    // Sets a lower limit only: the new price has to stay above nine tenths of the old one.
    expect(data.newPremium).toBeGreaterThan(data.oldPremium * 0.9)
    expect(data.fields).toContainEqual(expect.objectContaining({ id: 'sumInsured', value: 900_000_000 }))
    const { fields } = (await submit(data)).data
    // The next form has to show the changed price and not the one from the start.
    expect(fields).toContainEqual(expect.objectContaining({ id: 'premium', value: data.newPremium }))
  })

  // Null means that the approval is lost. Telling the same value again or correcting the
  // customer's birthday keeps it, while another value or another number plate calls for a new
  // appraisal.
  test.each([
    ['estimateValueOfVehicle', 900_000_000, 'APPROVED'],
    ['estimateValueOfVehicle', 990_000_000, null],
    ['policyHolderDateOfBirth', '1992-04-19T07:00:00', 'APPROVED'],
    ['mrcPlateNumber', '51H-12345', null],
  ])('that was approved, and whose %s is then %s, is %s', async (id, value, status) => {
    const first = await begin()
    const { processId } = await show(first)
    await appraise(processId, 'approve')
    // Goes all the way back to the first form, whose key was kept from the start; show then
    // submits every stage again.
    const back = { processId, taskDefinitionKey: first.currentStage }
    const { fields } = await show((await call('POST /journey/move-stage', back)).data, { [id]: value })
    const progress = fields.find(({ id }) => id === 'verifyPropertyProgress')
    expect(progress?.params).toMatchObject({ appraisalStatus: status })
  })
})

describe('is refused', () => {
  // Some refusals come at the start already and others with the first form. Whichever it is, the
  // refused answer is returned.
  const refusalOf = async (planId: string, told = {}, answers = {}) => {
    const started = await start(planId, told)
    return started.data ? submit(started.data, answers) : started
  }

  test('a form with gaps, and it names them', async () => {
    const refused = await refusalOf('10014_1', {}, { mrcPlateNumber: '', mrcCc: '' })
    // Both gaps are named in one refusal, so the customer needn't find them one after the other.
    expect(refused.content.error.errors[0]).toMatchObject({
      reason: 'MISSING_REQUIRED_FIELDS_OF_JOURNEY(400003)',
      data: { fields: ['mrcPlateNumber', 'mrcCc'] },
    })
  })

  test('a customer whom the insurer doesn’t take', async () => {
    const refused = await refusalOf('CN.6_1', { dateOfBirth: '1950-01-01T07:00:00' })
    expect(refused.reason).toBe('AGE_NOT_ALLOW_ERROR(409013)')
    // The app gives up the application that it is told of.
    const { processId } = refused.content.error.errors[0].data
    // The refused start has left an application behind, which stands among the pending ones until
    // it is cancelled.
    expect((await call('GET /user/policies')).data.pending).toMatchObject([{ proposalNumber: processId }])
    expect((await call('POST /journey/cancel', { processId })).status).toBe(200)
  })

  test('a rider that isn’t for the insured person’s age', async () => {
    const riderDetailsList = [{ riderOpted: '13', productElementCode: 'RIDERDETAILS' }]
    // Born on the first of January, so the person has reached the given age on any day of the
    // current year. This keeps the limit between 49 and 50 exact whenever the test runs.
    const startAt = (age: number) =>
      start('20001_1', { riderDetailsList, dateOfBirth: `${new Date().getFullYear() - age}-01-01` })
    // Here data is a list of the refused riders, not an object with fields as for gaps in a form.
    expect((await startAt(50)).content.error.errors[0]).toMatchObject({
      reason: 'RIDER_VALIDATE_FAILED(405013)',
      data: [{ riderOpted: '13' }],
    })
    expect((await startAt(49)).status).toBe(200)
  })

  test('a motorbike that is insured already', async () => {
    expect((await refusalOf('10014_1', {}, { mrcPlateNumber: '29B1-45678' })).reason).toBe(
      'REGISTRATION_NO_EXIST_SAME_PRODUCT(409019)',
    )
  })

  test('an answer, which then doesn’t count as the one before', async () => {
    const { data } = await start('10014_1')
    // Both tries send the same form and the same duration; they differ in the number plate alone,
    // 59F1-1234 and 59F1-12345.
    const told = (mrcPlateNumber: string) => submit(data, { mrcPlateNumber, duration: '2' })
    expect((await told('59F1-1234')).reason).toBe('AGE_OF_THE_VEHICLE_IS_NOT_ALLOWED(405005)')
    // The refused try must not move the application on, or this second form would belong to a
    // stage already left.
    expect((await told('59F1-12345')).data.newPremium).toBeUndefined()
  })

  test('somebody else’s application', async () => {
    const { data } = await start('PVI-HC_2')
    token = await sandbox.signIn('+84987654321')
    // Answered as if there were no such application, although the id is a real one.
    expect(await submit(data)).toMatchObject({ status: 404, reason: 'INVALID_PROCESS_ID(404006)' })
  })
})

describe('payment', () => {
  test('in cash to an agent counts with the agent’s code', async () => {
    // Replaces the usual payment in cash; the code of the agent has to be in the application
    // before the bill is made.
    const { journey } = await applyFor('10014_1', {}, { agentCode: 'DR10001', paymentMethod: 'cashAgent' })
    const { billId, agentName } = await makeBill(journey.processId, 'cashAgent', { agentCode: 'DR10001' })
    expect(agentName).toBe('Trịnh Công Hậu')

    const send = async () =>
      (await call('POST /payment/generate-agent-otp', { billId, agentCode: 'DR10001' })).data
    const { agentEmail } = await send()
    // A second request right after the first sends nothing, but it still names the address.
    expect(await send()).toMatchObject({ isSuccess: false, agentEmail })

    // Reads the latest code sent to this address, so it has to be called again after each new one.
    const lastCode = async () => (await sandbox.call('GET /sandbox/codes')).content[agentEmail]
    const enter = (otpCode: string) => call('POST /payment/validate-agent-otp', { agentEmail, otpCode })
    // Five wrong tries use the code up, and the right one is then refused as well.
    for (let tries = 5; tries > 0; tries--) expect((await enter('nonsense')).data).toEqual({ success: false })
    expect((await enter(await lastCode())).data).toEqual({ success: false })
    // One that can't be tried any more is sent anew.
    expect(await send()).toMatchObject({ isSuccess: true })
    expect((await enter(await lastCode())).data).toEqual({ success: true })
    // The confirmed code settles the bill by itself: no payment is played in this test.
    expect((await call('POST /payment/check', { billId })).data).toMatchObject({ isSuccess: true })
  })

  test('can’t be handed to a friend whose code was entered', async () => {
    const { journey } = await applyFor('10014_1', {}, { agentCode: 'TAV000001002' })
    // With a friend's code in place of an agent's, the choice of paying an agent is there but
    // can't be changed.
    expect(journey.fields.find(({ id }: Field) => id === 'cashAgent')).toMatchObject({ readonly: true })
  })

  test('may arrive before the policy is issued', async () => {
    const { journey } = await applyFor('10014_1')
    const { billId } = await makeBill(journey.processId)
    // The money arrives at once, while the policy takes its time.
    await sandbox.call('POST /sandbox/payments', { body: { billId, isSlow: true } })
    const ask = async () =>
      (await call('POST /journey/issue-policy-check', { proposalId: journey.processId })).data
    const early = await ask()
    expect(early).toMatchObject({ isSuccess: true })
    // The customer has to be told of the success without a number, since there is no policy yet.
    expect(early.policyNumber).toBeUndefined()
    // Nobody pays twice, in whichever way.
    expect(await makeBill(journey.processId, 'momoGw')).toMatchObject({ billId, paymentSucceeded: true })
    await sandbox.call('POST /sandbox/clock', { body: { ahead: 60_000 } })
    const { activePolicy } = (await call('GET /user/policies')).data.active
    // Looked at before the check is repeated, so the policy has to be there by the passing of time
    // and not because somebody asked.
    expect(activePolicy[0]).toMatchObject({ proposalNumber: journey.processId })
    expect((await ask()).policyNumber).toMatch(/^BMI-/)
  })

  test('is due until 23:54 of the day that the application names, which lapses then', async () => {
    const started = Date.now()
    const { journey } = await applyFor('10014_1')
    // The date stands in the form of the PAYMENT stage, so the test goes back there before it
    // makes the bill.
    const { previousStage: taskDefinitionKey, processId } = journey
    const { fields } = (await call('POST /journey/move-stage', { processId, taskDefinitionKey })).data
    const named: string = fields.find(({ id }: Field) => id === 'expirePaymentDate').value
    const { paymentDueDate } = await makeBill(processId, 'vpTransfer')
    // The form has the day first and the bill the year: "07/03/2040" turns into
    // "2040-03-07T23:54:00".
    expect(paymentDueDate).toBe(`${named.split('/').toReversed().join('-')}T23:54:00`)

    const pending = async (time: number) => {
      // The clock takes a distance and not a time, so it is reckoned from when the test began.
      await sandbox.call('POST /sandbox/clock', { body: { ahead: time - started } })
      // Signs in again after the jump, so that the request doesn't depend on how long a token
      // lasts.
      token = await sandbox.signIn('+84912345678')
      return (await call('GET /user/policies')).data.pending
    }
    // The time of the bill has no offset and is meant in Vietnam. Without +07:00 it would be read
    // in the time zone of the machine that runs the test.
    const due = Date.parse(`${paymentDueDate}+07:00`)
    // One minute before the end the application is still there, and one minute after it is gone.
    expect(await pending(due - 60_000)).toMatchObject([{ proposalNumber: processId }])
    expect(await pending(due + 60_000)).toEqual([])
    // The bill has to go together with its application, so that nobody can pay for one that has
    // lapsed.
    expect((await sandbox.call('GET /cashier')).content).toMatch('None.')
  })

  test('is less with a promotion code, as the policy and its refund say, too', async () => {
    // The code is given at this first start; applyFor then goes on with the same application and
    // its discount.
    await start('10014_1', { promotionCodes: ['TAVARO10'] })
    const { journey } = await applyFor('10014_1')
    const { billId, paymentAmount } = await makeBill(journey.processId)
    await call('POST /sandbox/payments', { billId })
    const [policy] = (await call('GET /user/policies')).data.active.activePolicy
    // Ten percent off 66,000 leaves 59,400. The policy keeps the full premium beside what was
    // paid.
    expect([paymentAmount, policy.whatYouPay, policy.premium]).toEqual([59_400, 59_400, 66_000])
    // The refund is asked for after this, since it follows from the cancelled policy.
    await call('POST /sandbox/cancellations', { policyNumber: policy.policyNumber })
    const refund = (await call(`GET /crm-refund/${policy.policyNumber}`)).data
    // What comes back is the sum that was paid, not the full premium.
    expect([refund.refundAmount, refund.product.premium]).toEqual([59_400, 59_400])
  })

  test('is not needed where promotion codes cover the premium', async () => {
    const { data } = await start('10014_1', { promotionCodes: ['QUATANG'] })
    const check = (code: string) =>
      call('POST /journey/promotion/validate-codes', { proposalNo: data.processId, codes: [code] })
    // The discount equals the whole premium, so nothing is left to pay.
    expect((await check('QUATANG')).data.promotions).toMatchObject([{ discountAmount: 66_000 }])
    // An expired code doesn't refuse the request: the error stands beside the code in the list.
    expect((await check('TETDOANVIEN')).data.promotions[0].error.key).toBe('PROMO_CODE_EXPIRED(400065)')

    const { journey } = await applyFor('10014_1')
    // A bill over nothing counts as paid when it is made, and the number of the policy is in the
    // same answer. No payment has to be played.
    expect(await makeBill(journey.processId)).toMatchObject({
      paymentSucceeded: true,
      paidAmount: 0,
      policyNumber: expect.stringMatching(/^BMI-/),
    })
  })
})

test('a policy is sent by e-mail once a minute, to its holder only', async () => {
  const { all } = (await call('GET /user/policies')).data
  const send = () => call('POST /email/policy-document', { policyNumber: all[0].carrierPolicyNumber })
  expect((await send()).status).toBe(200)
  // The second request follows at once, well within the minute.
  expect((await send()).reason).toBe('EMAIL_E_POLICY_TOO_MANY_REQUEST(429003)')
  token = await sandbox.signIn('+84987654321')
  // The same policy number under another account is answered as if there were no such policy, not
  // with the limit on requests.
  expect((await send()).reason).toBe('POLICY_NOT_EXISTED(404018)')
})
