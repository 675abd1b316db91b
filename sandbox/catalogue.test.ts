/** @jest-environment node */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { join } from 'node:path'

import { en } from '../src/i18n/en'
import { vi } from '../src/i18n/vi'
import type { CataloguePlan, PlanDetail, QuoteGroup } from '../src/plan/types.ts'
import { openSandbox } from './testing.ts'

const sandbox = openSandbox()
/**
 * Taken before each test from the public `common-all` answer, so `ask` and `detail` work with
 * nobody signed in; they read it at the call and can't be used before `beforeEach` has run.
 */
let token: string

beforeEach(async () => {
  token = (await sandbox.call('GET /workflow/common-all')).data.userApp
})

/**
 * Goes without a token, and serves the whole list as well as a search.
 */
const plansOf = async (route: string): Promise<CataloguePlan[]> => (await sandbox.call(route)).data
const allPlans = () => plansOf('GET /master/products/plan-level-flatten?isDetails=false')

/**
 * These routes answer in `content`, where the routes of the catalogue answer in `data`. A query
 * may be part of `path`, as `compareProduct` shows.
 */
const ask = async (path: string, body: object) =>
  (await sandbox.call(`POST /dirizive/1.0/v1/${path}`, { token, body })).content

/**
 * The product is the plan's id up to its last underscore: 'XE_PD_1' belongs to 'XE_PD', where a
 * cut at the first one would give 'XE'. What stands in `more` comes last and wins over the two
 * ids.
 */
const detail = async (planId: string, more: Record<string, string> = {}): Promise<PlanDetail> => {
  const productId = planId.slice(0, planId.lastIndexOf('_'))
  const query = new URLSearchParams({ CarrierProductId: productId, CarrierPlanId: planId, ...more })
  const path = `GET /dirizive/1.0/v1/loadProductPlanDocument?${query}`
  return (await sandbox.call(path, { token })).content[0]
}

/**
 * The first of January makes the age right on every day of the year: in 2027 an age of 25 gives
 * '2002-01-01', a birthday that is never still to come.
 */
const birthday = (age: number) => `${new Date().getFullYear() - age}-01-01`

describe('the catalogue', () => {
  test('fills every sub-category with plans of a dozen insurers', async () => {
    const plans = await allPlans()
    const subCategories = (await sandbox.call('GET /master/products/sub-cat-level-flatten')).data
    // A set keeps the order in which its values first came. The comparison below therefore asks
    // for plans in every sub-category, in the order of the sub-categories, and for none outside
    // them.
    const withPlans = new Set(plans.map(({ subCategoryId }) => subCategoryId))
    expect([...withPlans]).toEqual(subCategories.map((each: CataloguePlan) => each.subCategoryId))
    expect(plans.length).toBeGreaterThan(200)
    expect(new Set(plans.map(({ insurerKey }) => insurerKey)).size).toBeGreaterThan(11)
  })

  test('tells each plan apart and names it in both languages', async () => {
    const plans = await allPlans()
    expect(new Set(plans.map(({ planId }) => planId)).size).toBe(plans.length)
    // Written as "not above zero" because a missing price becomes NaN, which is neither above nor
    // below zero; `<= 0` would let it pass. Comparing the leftovers with an empty list makes a
    // failure show the plans at fault.
    const incomplete = plans.filter(
      (plan) =>
        !plan.planNameEn ||
        !plan.planNameVi ||
        !plan.productNameEn ||
        !plan.productNameVi ||
        !(Number(plan.premium) > 0) ||
        !(Number(plan.sumInsured) > 0),
    )
    expect(incomplete).toEqual([])
  })

  // Both languages are tried, with and without accents and capitals; the sub-category is compared
  // by its English name whatever was typed.
  test.each([
    ['motorbike', 'Motorbike'],
    ['xe may', 'Motorbike'],
    ['Xe Máy', 'Motorbike'],
    ['ung thu vbi', 'Cancer Care'],
  ])('finds "%s"', async (keyword, subCategory) => {
    const found = await plansOf(`GET /master/products/search?query=${encodeURIComponent(keyword)}`)
    expect(found.map(({ subCategoryNameEn }) => subCategoryNameEn)).toContain(subCategory)
    // The whole catalogue has more than 200 plans and would contain the sub-category too, so the
    // upper bound is what proves that the keyword filters.
    expect(found.length).toBeLessThan(40)
  })
})

describe('a quote', () => {
  // Looks through the packages of all groups and gives the whole option, as each kind of insurance
  // has its price in other fields. A plan that isn't offered comes out as undefined, which the
  // tests below use as the sign of a refusal.
  const price = async (path: string, planId: string, body: object) => {
    const groups: QuoteGroup[] = await ask(path, body)
    return groups
      .flatMap(({ PackageOptions }) => PackageOptions)
      .find((each) => each.CarrierPlanId === planId)
  }

  test('grows with age, up to the age at which nobody is insured any more', async () => {
    const at = async (age: number) =>
      (
        await price('loadAgeBasedProductList', 'CN.6_1', {
          ProductSubCategory: '1',
          Gender: 'F',
          DOB: birthday(age),
        })
      )?.DiscountedPremium
    // The comparison below needs numbers, hence the zeros for the first two; the third has no
    // default because undefined is the answer expected at 63.
    const [young = 0, old = 0, tooOld] = [await at(25), await at(55), await at(63)]
    expect(old).toBeGreaterThan(young)
    expect(tooOld).toBeUndefined()
  })

  // A child born this year, a group of eleven and a journey of a whole year. Each gets an empty
  // list, not an error.
  test.each([
    ['loadAgeBasedProductList', { ProductSubCategory: '1', Gender: 'M', DOB: birthday(0) }],
    ['loadProductList', { ProductSubCategory: '5', NoOfMembers: '11' }],
    [
      'loadTravelProductsList',
      { ProductSubCategory: '20', TravelType: '1', StartDate: '2027-01-01', EndDate: '2027-12-31' },
    ],
  ])('of %s is refused to those whom nobody insures', async (path, body) => {
    expect(await ask(path, body)).toEqual([])
  })

  // Each case has the route, the plan, the answers and then just the fields to check. For
  // 'XE_PD_1' the premium is 1.3 percent of the value: 13 000 000 of 1 000 000 000, which is also
  // the sum insured. For 'BV-NAUVL05_1' the sum assured is ten times the yearly premium.
  test.each([
    [
      'loadProductList',
      '10007_1',
      { ProductSubCategory: '5', NoOfMembers: '4' },
      { DiscountedPremium: 162_000 },
    ],
    [
      'loadProductList',
      'XE_1',
      { ProductSubCategory: '25', PurposeOfUsage: 1, SeatingCapacity: 7, BuyingMiniVanPickupVan: 'N' },
      { DiscountedPremium: 873_400 },
    ],
    [
      'loadProductList',
      'XE_PD_1',
      { ProductSubCategory: '24', PurposeOfUsage: 1, EstimatedValue: '1000000000' },
      { AssetPremium: 13_000_000, SumInsured: 1_000_000_000 },
    ],
    // Three millions a month for twelve months.
    [
      'loadProductList',
      '30010_1',
      { ProductSubCategory: '30', EMIOption: '6', Duration: '10' },
      { SumInsured: 36_000_000 },
    ],
    [
      'loadUVLProductList',
      'BV-NAUVL05_1',
      { ProductSubCategory: '23', AnnualAmount: 16, Duration: 3, DOB: birthday(30), Gender: 'M' },
      { PremiumPerYear: 20_000_000, SumAssured: 200_000_000 },
    ],
    [
      'loadTravelProductsList',
      'travel-easy_2',
      {
        ProductSubCategory: '20',
        TravelType: '1',
        Destination: '206',
        StartDate: '2027-01-01',
        EndDate: '2027-01-03',
      },
      { TotalPremium: 190_000 },
    ],
  ])('of %s prices %s for the answers', async (path, planId, body, expected) => {
    // Other fields of the option may hold anything, but a plan that wasn't found is undefined and
    // fails here.
    expect(await price(path, planId, body)).toMatchObject(expected)
  })

  test('leaves out plans that are too small for a far journey', async () => {
    const body = { ProductSubCategory: '20', TravelType: '1', StartDate: '2027-01-01', EndDate: '2027-01-09' }
    // The plan and the dates stay the same, so nothing but the destination can make the difference
    // between the two answers.
    const to = (Destination: string) => price('loadTravelProductsList', 'BLI-TR_1', { ...body, Destination })
    expect(await to('206')).toBeDefined()
    expect(await to('71')).toBeUndefined()
  })
})

describe('the page of a plan', () => {
  test('is written in the language asked for', async () => {
    expect((await detail('PVI-FH_2', { LangId: 'en_US' })).PlanName).toBe('Gold Plan')
    expect((await detail('PVI-FH_2', { LangId: 'vi_VN' })).PlanName).toBe('Gói Vàng')
  })

  test('shows the price of the list, what is covered and what riders would add', async () => {
    const plan = await detail('PVI-FH_2')
    // The total equals the plan's own premium, while the prices of the two riders, 800 000 and 450
    // 000, are listed next to it. `toMatchObject` compares the length of arrays too, so there must
    // be exactly these two riders in this order.
    expect(plan).toMatchObject({
      Premium: 2_250_000,
      Premiums: { TotalPremium: 2_250_000, 'Outpatient Benefit': 800_000, 'Dental Benefit': 450_000 },
      RiderRelations: [{ RiderId: '1' }, { RiderId: '2' }],
    })
    expect(plan.PlanBenefits?.find(({ ShortName }) => ShortName === 'Hospitalization')).toMatchObject({
      SumInsuredDescription: 'Up to 250000000',
    })
  })

  test('counts the package for the people of a shop into its premium', async () => {
    const employees = { NumberOfEmployees: '2', RiderPlanId: 'SEP-E1', RiderId: '20' }
    // The total less the main benefit, 1 990 000 - 1 590 000, leaves 400 000 for the package with
    // two employees.
    expect(await detail('SEP_3', employees)).toMatchObject({
      Premium: 1_990_000,
      Premiums: { TotalPremium: 1_990_000, MainBenefitPremium: 1_590_000 },
    })
  })

  test('leads to documents that can be opened', async () => {
    const { Documents = [] } = await detail('30005_1')
    // Takes the second group of documents and, below, the second document in it, so the order in
    // which the page lists them matters here.
    const [, guide] = Documents as { DocumentList: { DocumentId: string }[] }[]
    const id = encodeURIComponent(guide?.DocumentList[1]?.DocumentId ?? '')
    const path = `GET /dirizive/1.0/v1/downloadDocument?DocumentId=${id}`
    // Every PDF begins with these four characters. The same path without a token must give 401, so
    // a document can't be opened by its link alone.
    expect((await sandbox.call(path, { token })).content).toMatch(/^%PDF/)
    expect((await sandbox.call(path)).status).toBe(401)
  })

  test('exists for every plan', async () => {
    const plans = await allPlans()
    // `Promise.all` keeps the order of the plans whichever page comes first, so `place` leads from
    // an incomplete page back to the id of its plan, even when there is no page to read an id
    // from.
    const pages = await Promise.all(plans.map(({ planId }) => detail(planId)))
    const empty = pages.flatMap((page, place) =>
      page?.PlanBenefits?.length && page.SumInsured && page.InsuredPeriod ? [] : [plans[place]?.planId],
    )
    expect(empty).toEqual([])
  })

  test('has the price of the list until something is told', async () => {
    const others = (await allPlans()).map(async ({ planId, premium }) => {
      // Of companies the app says so much unasked.
      const { Premium, DiscountedPremium, PremiumPerPerson } = await detail(planId, { GroupSize: '1' })
      // A price per person goes first. After it `||` and not `??` is needed, because a discounted
      // premium of 0 has to give way to the full one: 0 and 2 250 000 show 2 250 000.
      const shown = PremiumPerPerson ?? (DiscountedPremium || Premium)
      // Compared without conversion, so the list and the page must agree in type as well as in
      // amount.
      return shown === premium ? [] : [{ planId, premium, shown }]
    })
    expect((await Promise.all(others)).flat()).toEqual([])
  })
})

test('two plans are compared by what both pay', async () => {
  const { ProductList, CompareResultList } = await ask('compareProduct?LangId=en_US', {
    ProductCodeList: ['MIC-FH_1', 'PVI-FH_2'],
  })
  // The products come back in the order in which their ids were sent. Premiums are numbers, while
  // the compared values below are texts.
  expect(ProductList.map(({ Premium }: { Premium: number }) => Premium)).toEqual([1_180_000, 2_250_000])
  expect(CompareResultList).toContainEqual({
    ItemName: 'Sum Insured',
    ItemValues: [
      { CarrierPlanId: 'MIC-FH_1', ItemValue: '200000000' },
      { CarrierPlanId: 'PVI-FH_2', ItemValue: '500000000' },
    ],
  })
})

describe('signed in', () => {
  test('keywords are remembered once each, the last at the end, until they are deleted', async () => {
    const user = { token: await sandbox.signIn('+84912345678') }
    // 'health' is searched twice on purpose: its second search moves it behind 'travel & fun' and
    // adds no third entry. The searches wait for one another, since the order is what is tested.
    for (const keyword of ['health', 'travel & fun', 'health']) {
      await sandbox.call(`GET /master/products/search?query=${encodeURIComponent(keyword)}`, user)
    }
    const keywords = async () =>
      (await sandbox.call('GET /master/products/search-history', user)).data.keywords
    expect(await keywords()).toEqual(['travel & fun', 'health'])
    // Unless encoded as %26, the "&" would end the keyword after "travel ".
    await sandbox.call('DELETE /master/products/search?keyword=travel%20%26%20fun', user)
    expect(await keywords()).toEqual(['health'])
  })

  test('one user has a free plan to claim, others have none', async () => {
    // Signs in for each number anew, so the two answers differ by user only. Having no gift means
    // an empty list, not a missing one.
    const giftsOf = async (mobileNumber: string) => {
      const answer = await sandbox.call('GET /customer-promotion/buy-one-get-one', {
        token: await sandbox.signIn(mobileNumber),
      })
      return answer.data.buyOneGetOne
    }
    expect(await giftsOf('+84399001122')).toHaveLength(1)
    expect(await giftsOf('+84912345678')).toEqual([])
  })
})

describe('the published values', () => {
  test('name only plans that exist', async () => {
    const planIds = new Set((await allPlans()).map(({ planId }) => planId))
    const { promotionProduct } = (await sandbox.call('GET /back-office/promotion-product/search')).data
    const tagged = promotionProduct.map((each: CataloguePlan) => each.planId)
    const { commonAll, bannerList } = (await sandbox.call('GET /remote-config')).content
    // Both values are JSON kept as text. Searching the text finds ids at any depth; those that
    // don't end in an underscore and digits are no plans and are passed over.
    const shown = [commonAll, bannerList].flatMap((text: string) =>
      [...text.matchAll(/"(?:id|planId)":"([^"]+_\d+)"/g)].map(([, id]) => id),
    )
    // Should the pattern stop matching, the list would be empty and the check below would pass
    // without having checked anything; this line prevents that.
    expect(shown.length).toBeGreaterThan(20)
    expect([...tagged, ...shown].filter((id) => !planIds.has(id))).toEqual([])
  })

  test.each(Object.entries({ en, vi }))(
    'answer questions in "%s" with the names of buttons',
    async (language, texts) => {
      const { faqList } = (await sandbox.call('GET /remote-config')).content
      // Parsed to pick the language, then made one text again, so that names are found however
      // deep the answers are nested.
      const answers = JSON.stringify(JSON.parse(faqList)[language])
      const named = [...answers.matchAll(/<b>(.+?)<\/b>/g)].map(([, name]) => name)
      // The app's texts lose an arrow and the spaces around them before they are compared, as
      // answers name a button without its arrow. A name must then equal a whole text, not a part
      // of one.
      const shown = Object.values(texts).map((text) => String(text).replace('→', '').trim())
      expect(named.length).toBeGreaterThan(10)
      expect(named.filter((name) => !shown.includes(name ?? ''))).toEqual([])
    },
  )
})

// A process of its own, because the tests can't load what draws them.
test('every published picture can be fetched', async () => {
  // Port 0 lets the system choose a free one, so this server can't collide with another that is
  // running. Its address is therefore known only from what it prints.
  const server = spawn(process.execPath, [join(__dirname, 'server.ts')], {
    env: { ...process.env, PORT: '0' },
  })
  try {
    // Waits for the first output, which also means that the server is up; the address has to be in
    // that first piece.
    const [greeting] = await once(server.stdout, 'data')
    const [address] = /http:\S+/.exec(String(greeting)) ?? []
    const { commonAll, bannerList, tncDocuments, ...others } = (await sandbox.call('GET /remote-config'))
      .content
    // Keys that merely begin with `imageLink` count too. These links get a leading slash here, as
    // do the pages below, while the paths in `terms` are used as they are and must bring their
    // own.
    const links = [commonAll, bannerList].flatMap((text: string) =>
      [...text.matchAll(/"imageLink\w*":"([^"]+)"/g)].map(([, link]) => `/${link}`),
    )
    const [terms = []] = Object.values<string[]>(JSON.parse(tncDocuments))
    const hospitals = Object.values<{ links: string[] }>(JSON.parse(others.blacklistHospital))
    const pages = [
      ...hospitals.flatMap((list) => list.links),
      JSON.parse(others.renewalLotteryConfigs).winnerAnnouncementUrl,
    ]
    // The set drops repeated paths, so each picture is fetched once and the count below is one of
    // different pictures.
    const paths = [...new Set([...links, ...terms, ...pages.map((page) => `/${page}`)])]
    const answers = await Promise.all(paths.map((path) => fetch(`${address}/resources${path}`)))
    expect(answers.length).toBeGreaterThan(20)
    expect(answers.filter(({ headers }) => headers.get('content-type') !== 'image/svg+xml')).toEqual([])
  } finally {
    // Runs after a failed expectation as well; otherwise the process would outlive the tests.
    server.kill()
  }
})
