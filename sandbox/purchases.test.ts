/** @jest-environment node */
import { companion, openSandbox } from './testing.ts'

// Everything that is sold, from its page to its policy: what somebody chose is what they pay, and what they get.

type Values = Record<string, unknown>

/**
 * One question of a stage. enter copies the whole object and replaces its value, so whatever else
 * the backend put in it is sent back too.
 */
interface Field {
  id: string
  value: unknown
  required: boolean
}

/**
 * The part of a listed plan that these tests read. Plans without riders may lack the list, which
 * counts as empty.
 */
interface Plan {
  planId: string
  productId: string
  subCategoryId: string
  riders?: { riderId: string }[]
}

/**
 * Benefits that belong to a rider carry its id and premium; quote looks riders up by that id to
 * add their price.
 */
interface Quote {
  SumInsured: number
  InsuredPeriod: string
  Premiums: Record<string, number>
  PlanBenefits: { RiderId?: string; RiderPremium?: number }[]
}

/** What the products of a sub-category need. */
interface Kind {
  /** What is told before the price: to the gateway, and to the backend when the purchase begins. */
  quote?: Values
  /**
   * The same facts as in quote, under the names that the backend uses: DOB there is dateOfBirth
   * here. The two must agree, or the quoted premium and the one charged would differ.
   */
  start?: Values
  /** Where a product asks in its form what else others are asked before: for how long, and with which riders. */
  chosen?: Record<string, { duration: string; riders: string }>
  /** The gateway quotes a company for one of its people. */
  companyOf?: number
  /**
   * How many people the policy must list, 1 where this is left out.
   */
  insured?: number
  /**
   * Picks the function in lengths that measures the policy; without it the period is counted in
   * months.
   */
  unit?: 'days' | 'years'
  /** What the policy tells besides. */
  policy?: Values
  /**
   * The phone number to sign in with, where the usual customer does not suit the product.
   */
  buyer?: string
}

/**
 * One sandbox serves the whole file. The table test resets it before every plan, but the tests
 * after it do not, so they must not count on an untouched state.
 */
const sandbox = openSandbox()
/**
 * Read by call at the moment of each request, so a test has to sign in before its first request as
 * a customer.
 */
let token: string
const call = (route: string, body?: object) => sandbox.call(route, { token, body })

/**
 * Takes the date in UTC and sets a fixed hour: on 1 January, day(9) is 10 January at 07:00:00.
 */
const day = (ahead: number) =>
  `${new Date(Date.now() + ahead * 86_400_000).toISOString().slice(0, 10)}T07:00:00`

const woman = { gender: 'F', dateOfBirth: '1992-04-18' }
/**
 * One person told twice, once in the gateway's names and once in the backend's; a change of the
 * birth date has to reach both.
 */
const byAge = { quote: { Gender: 'F', DOB: '1992-04-18' }, start: woman }

/**
 * Computed once as the file loads, so that the quote, the start and the expected policy share the
 * same two days, ten apart.
 */
const [departure, arrival] = [day(30), day(40)]
/**
 * The departure goes out with the hour 07:00:00, yet the policy is expected to begin at 00:00:00
 * of that day.
 */
const trip: Kind = {
  quote: {
    TravelType: '2',
    NumberOfTravellers: '3',
    Destination: '188',
    StartDate: departure.slice(0, 10),
    EndDate: arrival.slice(0, 10),
  },
  start: {
    travelType: '2',
    returnOrOneWay: '1',
    numberOfPeople: '3',
    destinationCountries: '188',
    departureDate: departure,
    arrivalDate: arrival,
  },
  insured: 3,
  unit: 'days',
  policy: {
    tripInformation: { travelPolicyType: '2', destinationCountry: '188' },
    insuredPeriodFrom: `${departure.slice(0, 10)}T00:00:00`,
  },
}

const car = { purposeOfUsingVehicle: 1, numberOfSeats: '7', pickupOrMinivan: 'OTHERS' }
/**
 * The seats are sent as the text '7' and come back as the number 7. The plate is the one in
 * entered, so the two must be changed together.
 */
const insuredCar = { plateNumber: '59C1-11223', seatingCapacity: 7, pickupOrMinivan: 'OTHERS' }

/** By the ids of the sub-categories. */
const kinds: [name: string, id: string, kind: Kind][] = [
  ['single health', '1', byAge],
  ['cancer', '2', {}],
  ['critical illness', '3', {}],
  ['men’s cancer', '16', { buyer: '+84987654321' }],
  ['families', '12', { quote: { NoOfMembers: '3' }, insured: 3 }],
  ['accidents of families', '5', { quote: { NoOfMembers: '3' }, start: { numberOfPeople: '3' }, insured: 3 }],
  ['accidents', '4', {}],
  [
    'driver and passengers',
    '11',
    { start: car, policy: { insuredProperties: [{ plateNumber: '59C1-11223' }] } },
  ],
  ['trips', '20', trip],
  ['trips of families', '19', trip],
  ['women', '9', byAge],
  ['women’s cancer', '15', {}],
  [
    'motorbikes',
    '7',
    {
      chosen: { 10014: { duration: '2', riders: '8' }, 10016: { duration: '3', riders: '19' } },
      policy: { motorbikes: [{ plateNumber: '59C1-11223' }] },
    },
  ],
  [
    'liability of cars',
    '25',
    {
      quote: { PurposeOfUsage: 1, SeatingCapacity: 7, BuyingMiniVanPickupVan: 'N' },
      start: car,
      chosen: { XE: { duration: '2', riders: '6' } },
      policy: { insuredProperties: [insuredCar] },
    },
  ],
  [
    'damage of cars',
    '24',
    {
      quote: { PurposeOfUsage: 1, SeatingCapacity: 7, ManufactureYear: '2022', EstimatedValue: '800000000' },
      start: { ...car, manufactureYear: '2022', estimatedValue: '800000000', make: 'TOYOTA', model: 'VIOS' },
      policy: { insuredProperties: [{ ...insuredCar, carMake: 'TOYOTA', valueOfVehicle: 800_000_000 }] },
    },
  ],
  ['phones', '8', { policy: { propertyInformation: [{ brand: 'OPPO' }] } }],
  ['life', '10', byAge],
  [
    'investments',
    '23',
    {
      quote: { ...byAge.quote, Duration: 2, AnnualAmount: 8, PaymentTerm: 1 },
      start: { ...woman, insuredPeriod: '2', annualPremium: '8', maritalStatus: '1', numberOfChildren: '2' },
      unit: 'years',
      policy: { duration: '2', annualAmount: 8 },
    },
  ],
  [
    'loans',
    '30',
    {
      quote: { EMIOption: '6', Duration: '10' },
      start: { emiOption: '6', insuredPeriod: '10', creditCompany: 'DIRIZIVE' },
      policy: { loanInformation: { emiValue: 3_000_000 }, insuredPeriod: { periodValue: 12 } },
    },
  ],
  [
    'employees',
    '13',
    {
      quote: { GroupSize: 25 },
      start: { GroupSize: 25 },
      companyOf: 25,
      policy: { numberOfEmployees: 25 },
    },
  ],
  [
    'shops',
    '28',
    {
      quote: { NumberOfEmployees: 2, RiderPlanId: 'SEP-E1', RiderId: '20' },
      start: { numberofEmployees: 2, riderPlanId: 'SEP-E1', riderId: '20' },
      insured: 3,
      policy: { numberOfEmployees: 2, riderOpted: '20', productElementCode: 'SEP-E1' },
    },
  ],
]

/** What is entered where nothing is known yet. */
const entered: Values = {
  policyHolderRelation: '1',
  policyHolderCurrentAddress: '12 Nguyễn Huệ, Phường Bến Nghé, Quận 1, Thành phố Hồ Chí Minh',
  policyHolderPassportNumber: 'C1234567',
  householdCurrentAddress: '8 Đồng Khởi',
  nameOfBusinessPremises: 'Quán Anh',
  taxCodeBusinessRegistrationCertificateNumber: '0312345678',
  locationOfBusinessPremises: '8 Đồng Khởi',
  mrcPlateNumber: '59C1-11223',
  propertyBrand: 'OPPO',
  effectiveDate: day(9),
  beneficiaryFullName_0: 'Lý Hoàng Phúc',
  // The app answers with the last part of "3|6".
  beneficiaryRelation_0: '6',
  paymentMethod: 'cash',
  ...companion(1),
  ...companion(2),
}

/**
 * Answers a stage as a customer would: choices of the product first, then what the form already
 * holds, then the usual answers.
 */
const enter = (fields: Field[], own: Values = {}) =>
  fields.map((field) => {
    const { id, value, required } = field
    // A value that is already filled in is sent back untouched, which lets the review show what
    // was told at the start. 'N' is not taken as filled in, because a required consent may come
    // with it.
    if (own[id] === undefined && value && value !== 'N') return field
    // Health questions get 'N' before the rule for required fields could make them 'Y'. A required
    // field with 'N' that entered does not know goes back as 'Y', and an optional one keeps its
    // value.
    const usual = entered[id] ?? (id.startsWith('questionnaire') ? 'N' : required ? 'Y' : value)
    return { ...field, value: own[id] ?? usual }
  })

/**
 * What a rider chosen in the form adds to the premium, for each seat and each year.
 */
const SEAT_RIDER = 10_000
const DAY = 86_400_000
/**
 * Compares calendar months and ignores the day: 10 January 2025 to 10 January 2026 gives 12, and
 * 30 November to 1 January gives 2.
 */
const monthsBetween = (from: string, to: string) => {
  const [start, end] = [new Date(from), new Date(to)]
  return (end.getFullYear() - start.getFullYear()) * 12 + end.getMonth() - start.getMonth()
}
/** How long a policy lasts, in the units in which its product is quoted. */
const lengths = {
  // Rounding takes up a part of a day at either end, so 9 days and 23 hours count as 10.
  days: (from: string, to: string) => Math.round((Date.parse(to) - Date.parse(from)) / DAY),
  months: monthsBetween,
  // Not rounded, so a policy that misses a whole number of years gives a fraction and fails the
  // comparison.
  years: (from: string, to: string) => monthsBetween(from, to) / 12,
}

/** What the gateway tells of a plan, with all the riders that can be added on its page. */
async function quote(plan: Plan, { quote: known, companyOf = 1, chosen }: Kind, told = known) {
  // The facts come from the kind on the first call and from the review on the second. Both go
  // through the same sums, which makes the two premiums comparable.
  const asked = { CarrierPlanId: plan.planId, CarrierProductId: plan.productId, ...told }
  // The gateway is called with this token and not with the customer's, hence sandbox.call here
  // instead of call.
  const { userApp } = (await sandbox.call('GET /workflow/common-all')).data
  const route = 'POST /dirizive/1.0/v1/loadTravelProductPlanDocument'
  const [quoted]: Quote[] = (await sandbox.call(route, { token: userApp, body: asked })).content
  // Names the plan that failed; otherwise the next line would break on undefined without saying
  // which one it was.
  if (!quoted) throw new Error(`${plan.planId} has no price`)
  const { Premiums, PlanBenefits, SumInsured, InsuredPeriod } = quoted
  const own = chosen?.[plan.productId]
  // Where riders are chosen in the form, none are added beforehand. Elsewhere every rider of the
  // plan is added, so that each one's price is tried.
  const riders = chosen ? [] : (plan.riders ?? []).map(({ riderId }) => riderId)
  const added = riders.map((id) => PlanBenefits.find(({ RiderId }) => RiderId === id)?.RiderPremium ?? 0)
  // One seat where the product tells none, as with motorbikes.
  const seats = Number(told?.SeatingCapacity) || 1
  const yearly = added.reduce((sum, premium) => sum + premium, Premiums.TotalPremium ?? 0)
  // With a yearly premium of 400000, seven seats and two years, the sum is (400000 + 7 * 10000) *
  // 2 = 940000. A company multiplies the price of one person by its number of people, and the
  // period grows with the years: 12 months become 24.
  return {
    riders,
    premium: (yearly + (own ? SEAT_RIDER * seats : 0)) * Number(own?.duration ?? 1) * companyOf,
    sumInsured: SumInsured,
    period: Number.parseInt(InsuredPeriod, 10) * Number(own?.duration ?? 1),
  }
}

/** What the review tells the gateway of the application that it shows. */
const askedIn = (review: Values, { quote: known }: Kind) => ({
  DOB: review.insuredDateOfBirth && String(review.insuredDateOfBirth).slice(0, 10),
  Gender: review.insuredGender,
  NoOfMembers: review.numberOfInsuredMember,
  NumberOfTravellers: review.numberOfInsuredMember,
  TravelType: review.travelType,
  Destination: review.destinationCountry,
  StartDate: review.travelDepartureDate && String(review.travelDepartureDate).slice(0, 10),
  EndDate: review.travelArrivalDate && String(review.travelArrivalDate).slice(0, 10),
  PurposeOfUsage: review.purposeOfUsingVehicle,
  SeatingCapacity: review.mrcNumberOfSeats,
  BuyingMiniVanPickupVan: review.pickupOrMinivan === 'OTHERS' ? 'N' : 'Y',
  ManufactureYear: review.yearOfManufacturer,
  EstimatedValue: review.sumInsured,
  AnnualAmount: review.annualPremium,
  EMIOption: review.equatedMonthlyInstallment,
  Duration: review.insuredPeriod,
  NumberOfEmployees: review.numberOfEmployees,
  RiderPlanId: review.productElementCode,
  GroupSize: known?.GroupSize,
})

/** Goes through all stages, and tells what the review says and what was reported as changed. */
async function apply(plan: Plan, riders: string[], { start, chosen }: Kind) {
  const riderDetailsList = riders.map((riderOpted) => ({ riderOpted, productElementCode: 'RIDERDETAILS' }))
  const { planId, productId } = plan
  let answer = await call('POST /journey/start', { planId, productId, ...start, riderDetailsList })
  const changes: string[] = []
  let review: Values = {}
  // Every round answers the current stage and takes the next one from the reply, so the test needs
  // no list of stages.
  while (answer.data?.applicationStage !== 'PAYMENT_WAITING') {
    // Covers the start as well as each submission, and stops the loop at the first refusal with
    // the backend's own answer.
    if (answer.status !== 200) throw new Error(`${planId}: ${JSON.stringify(answer.content)}`)
    const { processId, applicationStage, fields } = answer.data
    // Collects keys such as newPremium, by which the backend would report that something differs
    // from what was told. The table test expects none.
    changes.push(...Object.keys(answer.data).filter((name) => /^new[A-Z]/.test(name)))
    if (applicationStage === 'REVIEW') {
      const told = Object.fromEntries(fields.map(({ id, value }: Field) => [id, value]))
      // The fields replace properties of the answer with the same name, and an earlier review
      // replaces both, so the first one seen is kept if the stage comes again.
      review = { ...answer.data, ...told, ...review }
    }
    // The duration and the riders are given at the IDENTITY stage alone. In later stages the
    // form's own values go back, which shows whether the backend kept the choice.
    const sent = enter(fields, applicationStage === 'IDENTITY' ? chosen?.[productId] : undefined)
    answer = await call('POST /journey/submit-field', { processId, fields: sent })
  }
  return { processId: answer.data.processId, carrierPlanId: answer.data.carrierPlanId, review, changes }
}

/**
 * The order matters: the bill supplies the id to pay, and the check after payment supplies the
 * number under which the policy is fetched.
 */
async function pay(proposalNo: string) {
  const { billId, paymentAmount, paymentDueDate } = (
    await call('POST /payment/bill-generation', { proposalNo, paymentType: 'cash' })
  ).data
  await call('POST /sandbox/payments', { billId })
  const { policyNumber, paidAmount } = (await call('POST /payment/check', { billId })).data
  // The policy is read through the customer's own route, so the tests see the record that the app
  // would get.
  return {
    policy: (await call(`GET /user/policies/${policyNumber}`)).data,
    paymentAmount,
    paymentDueDate,
    paidAmount,
  }
}

// Runs once for each kind and, within it, for each plan of that sub-category. A kind without plans
// would pass without a single expectation; the test of whatever is sold rules that out by
// comparing the ids.
test.each(kinds)('%s: what was chosen is what is paid, and what the policy says', async (_, id, kind) => {
  const plans: Plan[] = (await sandbox.call('GET /master/products/plan-level-flatten')).data
  for (const plan of plans.filter(({ subCategoryId }) => subCategoryId === id)) {
    // The reset keeps purchases of one plan from touching the next, and it comes before the
    // sign-in whose token the rest of the round uses.
    await call('POST /sandbox/reset')
    token = await sandbox.signIn(kind.buyer ?? '+84912345678')
    const { premium, sumInsured, riders, period } = await quote(plan, kind)
    const { review, changes, carrierPlanId, processId } = await apply(plan, riders, kind)
    // Asks for the price again with what the review shows. If the application lost or altered a
    // fact that the price depends on, this premium departs from the first.
    const reviewed = await quote(plan, kind, askedIn(review, kind))
    const { policy, paymentAmount, paidAmount } = await pay(processId)

    // Gathered into one object so that a failure shows all differences of a plan together.
    const story = {
      plans: [carrierPlanId, policy.carrierPlanId],
      premiums: [
        review.premium,
        reviewed.premium,
        paymentAmount,
        paidAmount,
        policy.premium,
        policy.whatYouPay,
      ],
      sums: [review.sumInsured, reviewed.sumInsured, policy.sumInsured],
      riders: policy.riderOptedList,
      period: lengths[kind.unit ?? 'months'](policy.insuredPeriodFrom, policy.insuredPeriodTo),
      insured: policy.insuredMembers.length,
      changes,
    }
    const own = kind.chosen?.[plan.productId]
    // All six premiums, from the review to the policy, must equal the first quote. With a choice
    // made in the form, the expected riders are that one rider.
    expect(story).toEqual({
      plans: [plan.planId, plan.planId],
      premiums: Array(6).fill(premium),
      sums: [sumInsured, sumInsured, sumInsured],
      riders: own ? [own.riders] : riders,
      period,
      insured: kind.insured ?? 1,
      changes: [],
    })
    // Compares just the properties that the kind names and ignores the rest of the record.
    expect(policy).toMatchObject(kind.policy ?? {})
  }
})

test('cover begins on the day that was chosen, and is paid until the one before', async () => {
  token = await sandbox.signIn('+84912345678')
  const { processId } = await apply({ planId: 'CN.6_1', productId: 'CN.6', subCategoryId: '1' }, [], byAge)
  const { paymentDueDate, policy } = await pay(processId)
  // The begin comes from effectiveDate in entered, nine days ahead, so payment is due on the
  // eighth.
  expect(paymentDueDate.slice(0, 10)).toBe(day(8).slice(0, 10))
  expect(policy.insuredPeriodFrom).toBe(`${day(9).slice(0, 10)}T00:00:00`)
})

test('what is signed is written for the application', async () => {
  token = await sandbox.signIn('+84912345678')
  // Set before applying, because the words looked for below are English.
  await call('POST /user/update-language', { language: 'en' })
  const { review } = await apply({ planId: '20001_1', productId: '20001', subCategoryId: '10' }, [], byAge)
  // The illustration is fetched by the last part of its link, while the link of the application
  // form goes into the route whole. Neither needs a payment first.
  const illustration = String(review.illustrationLink).split('/').at(-1)
  const papers = [
    await call(`GET /journey/render-illustration-by-code?code=${illustration}`),
    await call(`GET /dms/download/file/${review.applicationFormLink}`),
  ]
  for (const { content } of papers) expect(content).toContain('(Term Life)')
})

test('whatever is sold is tried here', async () => {
  const plans: Plan[] = (await sandbox.call('GET /master/products/plan-level-flatten')).data
  const sold = new Set(plans.map(({ subCategoryId }) => subCategoryId))
  // Sorted lists are compared, not sets, so a sub-category entered twice in kinds fails just as a
  // missing or unsold one does.
  expect(kinds.map(([, id]) => id).toSorted()).toEqual([...sold].toSorted())
})

test('who benefits is to the insured person what was told', async () => {
  token = await sandbox.signIn('+84912345678')
  const { processId } = await apply({ planId: '20001_1', productId: '20001', subCategoryId: '10' }, [], byAge)
  const { policy } = await pay(processId)
  const parents = '3'
  // entered answers '6', which relationOf turns into '3'. Matching against a list of one also
  // requires that there is exactly one beneficiary.
  expect(policy.policyBeneficiaryList).toMatchObject([{ relationshipWithInsured: parents }])
})
