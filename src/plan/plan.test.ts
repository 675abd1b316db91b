/*
 * Runs PlanService against prepared gateway replies and reads the outcome back from RootStore
 * through PlanSelectors. answerRequests sets the replies by a piece of the URL and hands back the
 * requests that were made; calling it again within a test changes what the gateway says from then
 * on. The store is shared by the tests, so each starts by ending the session, and those that need
 * the catalogue load it themselves.
 */
import { OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf } from '@/backend/testing'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore, type RootState } from '@/core/state'
import { I18n } from '@/i18n'

import { PlanService } from './service'
import { PlanSelectors } from './state'

const read = <Value>(selector: (state: RootState) => Value) => selector(RootStore.getState())
const signIn = (user: string) => holdTokens({ accessToken: tokenOf(user), refreshToken: 'renewal' })
const wishes = () => read(PlanSelectors.wishListPlansSelector).map(({ planId }) => planId)

/**
 * silver and another share a planId, silver and gold a productId, so a lookup that compares only
 * one of the two ids can hit the wrong plan.
 */
const silver = { planId: '1', productId: 'A' }
const gold = { planId: '2', productId: 'A' }
const another = { planId: '1', productId: 'B' }
const plans = [silver, another, gold]
const catalogue = { 'plan-level-flatten': { body: { data: plans } } }
const wishList = (...wishList: object[]) => ({ body: { data: { wishList } } })

beforeEach(() => {
  I18n.setLanguage('en')
  answerRequests({})
  endSession('clear')
  RootStore.dispatch(AuthenticationActions.setUserApp('gateway token'))
})

test('products that are hidden leave the lists, but not the catalogue', async () => {
  answerRequests(catalogue)
  await PlanService.getAllSubCategoryPlans()
  // Hiding is a matter of the remote configuration alone: the lists change with each publish,
  // without another request for the catalogue.
  const publish = (excluded: object[]) =>
    OfflineSettingService.setRemoteConfig({
      excludeProductsForBrowse: { _value: JSON.stringify(excluded) },
    })
  publish([{ productId: 'A' }])
  expect(read(PlanSelectors.subCategoryPlansSelector)).toMatchObject([another])
  // getPlanById still finds a plan of the hidden product A, because rawPlans keeps the whole
  // catalogue.
  expect(PlanService.getPlanById('2', 'A')).toMatchObject(gold)
  publish([])
  expect(read(PlanSelectors.subCategoryPlansSelector)).toHaveLength(3)
})

test.each(['text', { plans: [] }, null])(
  'an answer that holds %j leaves the catalogue as it was',
  async (data) => {
    // Fills the catalogue with three plans first, so that the unusable reply afterwards has
    // something to spoil.
    answerRequests(catalogue)
    await PlanService.getAllSubCategoryPlans()
    answerRequests({ '': { body: { data } } })
    await PlanService.loadCatalogue()
    expect(read(PlanSelectors.rawPlansSelector)).toHaveLength(3)
  },
)

test('the catalogue stays the same object until it changes', async () => {
  answerRequests(catalogue)
  await PlanService.getAllSubCategoryPlans()
  const before = read(PlanSelectors.rawPlansSelector)
  await PlanService.getAllSubCategoryPlans()
  // toBe compares identity, not content. Selectors such as planFinderSelector are computed from
  // this array, and an equal but new one would make them build their maps again.
  expect(read(PlanSelectors.rawPlansSelector)).toBe(before)
})

test('screens that miss the catalogue at once share its requests', async () => {
  const requests = answerRequests(catalogue)
  // Both ways of loading join the request that is already under way, so three calls make one.
  await Promise.all([PlanService.loadCatalogue(), PlanService.loadCatalogue(), PlanService.refreshPlans()])
  expect(requests.filter(({ url }) => url.includes('plan-level-flatten'))).toHaveLength(1)
  // Sharing ends with the request: a later loadCatalogue asks again, although the plans are there.
  await PlanService.loadCatalogue()
  expect(requests.filter(({ url }) => url.includes('plan-level-flatten'))).toHaveLength(2)
})

test('plans that have come are asked for again only with other settings', async () => {
  let asked = 0
  // The counter lives outside the reply, so it runs on when count is called again with another
  // one.
  const count = (reply: object) => answerRequests({ 'plan-level-flatten': () => ((asked += 1), reply) })
  const publish = (version: string) =>
    OfflineSettingService.setRemoteConfig({ lastRemoteConfigVersion: { _value: version } })
  publish('1')
  count({ status: 500 })
  await PlanService.loadCatalogue()
  await PlanService.refreshPlans()
  // The failed load brought no plans, so refreshPlans asks a second time.
  expect(asked).toBe(2)
  count({ body: { data: plans } })
  await PlanService.refreshPlans()
  await PlanService.refreshPlans()
  // Of these two refreshes only the first asks, which makes three; the second finds plans that
  // came under version '1'.
  expect(asked).toBe(3)
  publish('2')
  await PlanService.refreshPlans()
  // The new version makes the plans out of date, hence the fourth request.
  expect(asked).toBe(4)
})

describe('the wishlist', () => {
  // Runs after the outer beforeEach, which has ended the session, so the wishlist tests start with
  // user 7 signed in.
  beforeEach(() => signIn('7'))

  test('finds its plans when the catalogue arrives after it', async () => {
    answerRequests({
      'plan-level-flatten': { body: { data: [] } },
      'wish-list': wishList(gold, another),
    })
    await PlanService.getAllSubCategoryPlans()
    await PlanService.getWishlist()
    // The wishes are stored as keys and matched with rawPlans on reading, so they stay out of
    // sight until their plans arrive.
    expect(wishes()).toEqual([])
    answerRequests(catalogue)
    await PlanService.getAllSubCategoryPlans()
    // The order is that of the wishes, gold before another, though the catalogue lists them the
    // other way round.
    expect(wishes()).toEqual(['2', '1'])
  })

  test('is empty for whoever signs in next', async () => {
    answerRequests({ ...catalogue, 'wish-list': wishList(silver) })
    await PlanService.getAllSubCategoryPlans()
    await PlanService.getWishlist()
    expect(wishes()).toEqual(['1'])
    endSession('clear')
    // wishlistIds is among the user's fields of the plan state, which go when the session ends;
    // the catalogue isn't.
    expect(wishes()).toEqual([])
  })

  test('comes with the sign-in, and never from whoever was signed in before', async () => {
    // The reply tells the requests apart: silver can only come from the POST of the first user,
    // gold from another method.
    answerRequests({ 'wish-list': ({ method }) => wishList(method === 'POST' ? silver : gold) })
    // Left without await on purpose, so that the user changes while the request is still under
    // way.
    const late = PlanService.addWishlist(silver)
    endSession('clear')
    signIn('8')
    await late
    // The late answer is dropped, and the list holds what was loaded for user 8, without a call to
    // getWishlist here.
    expect(read(PlanSelectors.wishlistSelector)).toEqual([gold])
  })

  test('stays as it was when a change is refused', async () => {
    answerRequests({ 'wish-list': wishList(silver) })
    await PlanService.getWishlist()
    answerRequests({ 'wish-list': { status: 503, body: '<html>' } })
    // The error carries the code 502, not the status 503 of the reply.
    expect(await PlanService.deleteWishlist(silver)).toEqual({ error: { error: { code: 502 } } })
    expect(read(PlanSelectors.wishlistSelector)).toEqual([silver])
  })
})

describe('a plan with its quote', () => {
  // The product id in the reply differs from the requested one, to show that load puts the
  // requested id in its place.
  const answer = { body: [{ CarrierPlanId: '1', CarrierProductId: 'another', Premium: 5 }] }

  // The first product is the group one and gets a GroupSize of 1 by default, the second is listed
  // in productsR2 below, and the third takes the remaining path.
  test.each([
    ['30009', '/v1/loadGroupProductPlanDocument', '&GroupSize=1'],
    ['30001', '/v1/loadProductPlanDocument', ''],
    ['20001', '/v1/loadProductPlan', ''],
  ])('of product %s comes from %s', async (CarrierProductId, path, more) => {
    OfflineSettingService.setRemoteConfig({
      generalSetting: { _value: JSON.stringify({ productsR2: ['30001'] }) },
    })
    const requests = answerRequests({ '/v1/': answer })
    const loaded = await PlanService.getPlanDetail({ CarrierProductId })
    // LangId stands last in the query because load adds it after the parameters of the request.
    expect(requests[0]?.url).toContain(`${path}?CarrierProductId=${CarrierProductId}${more}&LangId=en_US`)
    expect(loaded.data).toEqual({ CarrierPlanId: '1', CarrierProductId, Premium: 5 })
  })

  test('is nothing when there is none', async () => {
    answerRequests({ '/v1/': { body: [] } })
    // Neither data nor error: an empty list is a valid answer.
    expect(await PlanService.getPlanDetailUVL({})).toEqual({})
  })
})

test('a comparison tells only the answers that it is priced for', async () => {
  OfflineSettingService.setRemoteConfig({
    generalSetting: { _value: JSON.stringify({ productNeedToValidateMembers: ['A'] }) },
  })
  const requests = answerRequests({ compareProduct: { body: {} } })
  const plan = { planId: '1', productId: 'A', categoryId: '3', subCategoryId: '5' }
  await PlanService.compareTwoPlan([plan, { ...plan, planId: '2' }])
  // Nothing was told before, so the members fall back to the least number, 2, and no other answer
  // may appear in the body.
  expect(requests[0]?.body).toEqual({
    ProductCodeList: ['1', '2'],
    ProductCategory: '3',
    ProductSubCategory: '5',
    NoOfMembers: 2,
  })
})
