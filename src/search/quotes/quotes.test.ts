/*
 * Runs product list requests of the search service against prepared replies, then lists the
 * catalogue with what was told for the sub-category. A reply holds groups of options; their
 * figures are kept by plan id and laid over the catalogue plans when these are listed. What was
 * told is shared state, so it is forgotten before each test, while the token for the gateway is
 * set once for them all. The tests at the end hold replies back to show which one counts.
 */
import { forgetAnswers, toldIn } from '@/answers'
import { answerRequests } from '@/backend/testing'
import { AuthenticationActions } from '@/core/session'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import type { CataloguePlan, QuoteGroup, QuoteOption } from '@/plan'

import { SearchProductService } from '../productService'
import type { QuoteListRequest } from './load'
import { listPlans } from './quotes'

/**
 * Plans 1 and 2 share a sub-category but not a product, plans 1 and 3 a product but not a
 * sub-category, so a mix-up of the two filters shows. Plan 1 also has a group, a cover and a
 * discount that a quote can replace, clear or leave.
 */
const plans: CataloguePlan[] = [
  {
    planId: '1',
    productId: 'A',
    subCategoryId: '4',
    planGroup: 'Gold',
    productNameEn: 'Accident',
    productNameVi: 'Tai nạn',
    premium: 900,
    oldPremium: 1000,
    discountPercent: 0.1,
    sumInsured: 50,
  },
  { planId: '2', productId: 'B', subCategoryId: '4', premium: 800 },
  { planId: '3', productId: 'A', subCategoryId: '7', premium: 700 },
]

/**
 * Reads what was told anew at each call, so it has to be called after the load whose prices it
 * checks.
 */
const listed = (subCategoryId = '4') => listPlans(plans, toldIn(subCategoryId).quotes, subCategoryId)
const answerOf = (...options: QuoteOption[]): QuoteGroup[] => [
  { CarrierProductName: 'Trip', PackageOptions: options },
]
const request = { ProductSubCategory: '4' }
const told = { family: { members: '4' } }
const loadProductList = (asked: QuoteListRequest) => SearchProductService.loadProductList(asked, told)

beforeAll(() => void RootStore.dispatch(AuthenticationActions.setUserApp('gateway token')))
beforeEach(() => forgetAnswers('family'))

// The expected figures are those of plan 1. A discounted premium of 270 comes before the full 300,
// which becomes the old premium. A discounted premium of 0 counts as none, so 250 is taken, and
// the 10% of the catalogue is cleared since it belonged to the premium of 900.
test.each<[string, Partial<QuoteOption>, object]>([
  [
    'a discount',
    { Premium: 300, DiscountedPremium: 270, DiscountPercent: 0.1, SumInsured: 60 },
    { premium: 270, oldPremium: 300, discountPercent: 0.1, sumInsured: 60, isQuoted: true },
  ],
  [
    'no discount, so that of the catalogue goes',
    { DiscountedPremium: 0, Premium: 250 },
    { premium: 250, oldPremium: 250, discountPercent: undefined },
  ],
  ['a premium for each person', { PremiumPerPerson: 40 }, { premium: 40, oldPremium: undefined }],
  [
    'no group and no cover, so those of the catalogue stay',
    { Premium: 250 },
    { planGroup: 'Gold', sumInsured: 50 },
  ],
])('a quote with %s', async (_, option, expected) => {
  // The id of plan 1 is added here, since figures are looked up by it; an option with another id
  // would leave the plan hidden.
  answerRequests({ loadProductList: { body: answerOf({ CarrierPlanId: '1', ...option }) } })
  await loadProductList(request)
  expect(listed()[0]).toMatchObject(expected)
})

// The reply has an option for plan 1 only, so plan 2 is hidden. Nothing was told for sub-category
// 7, and without quotes its plan is listed just as the catalogue has it.
test('plans without a quote are hidden in their own list only', async () => {
  answerRequests({ loadProductList: { body: answerOf({ CarrierPlanId: '1', Premium: 1 }) } })
  await loadProductList(request)
  expect(listed().map(({ isHidden }) => !!isHidden)).toEqual([false, true])
  expect(listed('7')).toEqual([plans[2]])
})

// Plan 2 has an option with a premium, but it is of product B and the request was for A. The
// product is compared before the figures are looked up, so the option doesn’t help it.
test('a quote for one product hides the others, even those with an option', async () => {
  const body = answerOf({ CarrierPlanId: '1', Premium: 1 }, { CarrierPlanId: '2', Premium: 1 })
  answerRequests({ loadProductList: { body } })
  await loadProductList({ ...request, productId: 'A' })
  expect(listed().map(({ isHidden }) => !!isHidden)).toEqual([false, true])
})

test('a trip names its product in the language that was asked for', async () => {
  I18n.setLanguage('en')
  // There is neither a Premium nor a SumInsured here, so the total of 5 and the cover of 6 for
  // each person are taken in their place.
  const requests = answerRequests({
    loadTravelProductsList: {
      body: answerOf({ CarrierPlanId: '1', TotalPremium: 5, SumInsuredPerPerson: 6 }),
    },
  })
  await SearchProductService.loadProductTravelList(request, told)
  // The language goes along with the request, while the answers in the second argument are not
  // part of the body.
  expect(requests[0]?.body).toEqual({ ...request, LangId: 'en_US' })
  // The name of the group replaces the English one alone; the Vietnamese name stays that of the
  // catalogue.
  expect(listed()[0]).toMatchObject({
    productNameEn: 'Trip',
    productNameVi: 'Tai nạn',
    premium: 5,
    sumInsured: 6,
  })
})

// A 422 counts as an answer and not as a failure: the load resolves, with nothing, and is told as
// quotes without figures. An outage rejects instead and hides no plan.
test('answers that nobody can be insured with hide every plan', async () => {
  answerRequests({ loadProductList: { status: 422 } })
  expect(await loadProductList(request)).toBeUndefined()
  expect(listed().every(({ isHidden }) => isHidden)).toBe(true)
})

test('whoever can’t be insured at that age keeps the former prices until there is another answer', async () => {
  answerRequests({ loadProductList: { body: answerOf({ CarrierPlanId: '1', Premium: 300 }) } })
  await loadProductList(request)
  // This reply is an empty list, which would hide both plans if it were taken up as quotes. The
  // load gives it back to the caller, and the 300 from the first load stays.
  answerRequests({ loadAgeBasedProductList: { body: [] } })
  expect(await SearchProductService.loadProductBaseOnValidateAge(request, told)).toEqual([])
  expect(listed()[0]?.premium).toBe(300)
})

// In each case the load rejects and nothing is told, so the list has neither new prices nor hidden
// plans. An empty list of options is not among them; these replies can’t be read as a list at all.
test.each([
  ['an outage', { status: 503 }],
  ['an empty answer', { body: '' }],
  ['no list', { body: {} }],
  ['plans without options', { body: [{}] }],
])('%s leaves the prices as they are', async (_, reply) => {
  answerRequests({ loadProductList: reply })
  await expect(loadProductList(request)).rejects.toBeDefined()
  expect(listed()).toEqual(plans.slice(0, 2))
})

describe('a late answer', () => {
  /** Answers each request when its turn is called. */
  function answerByHand() {
    // In the order in which the requests arrive, so index 0 answers the first one, whichever is
    // answered first.
    const answers: ((premium: number) => void)[] = []
    answerRequests({
      loadProductList: () =>
        new Promise((answer) => {
          answers.push((Premium) => answer({ body: answerOf({ CarrierPlanId: '1', Premium }) }))
        }),
    })
    return answers
  }
  // Lets the requests reach the backend. Before that there is nothing in the list to call, the
  // optional call would do nothing, and the load would wait forever.
  const sent = () => new Promise((resolve) => setTimeout(resolve))

  test('does not replace that to a later request', async () => {
    const answers = answerByHand()
    const loads = [loadProductList(request), loadProductList(request)]
    await sent()
    // The second request is answered first. The 111 for the first one comes after it and would win
    // if the last answer to arrive counted.
    answers[1]?.(222)
    await loads[1]
    answers[0]?.(111)
    await loads[0]
    expect(listed()[0]?.premium).toBe(222)
  })

  test('is not taken up by a list that began anew', async () => {
    const answers = answerByHand()
    const load = loadProductList(request)
    await sent()
    // Forgets while the request is still under way. Its 111 then belongs to answers that are gone,
    // so plan 1 shows the 900 of the catalogue again.
    forgetAnswers('family')
    answers[0]?.(111)
    await load
    expect(listed()[0]?.premium).toBe(900)
  })
})
