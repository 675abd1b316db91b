import {
  answerOf,
  http,
  MasterEndPointEnum,
  notSent,
  OfflineSettingSelector,
  pathTo,
  PromotionEndPointEnum,
  type Answer,
} from '@/backend'
import { isEqual } from '@/core/equal'
import { inLanguage } from '@/core/language'
import { recordsOf, uniq } from '@/core/lists'
import { RootStore } from '@/core/state'
import { createTurns, shared } from '@/core/turns'

import { PlanSelectors, readPlanState, writePlanState, type PlanState } from './state'
import type {
  BackendData,
  CataloguePlan,
  PlanKey,
  PlanRider,
  PlanTag,
  ProductTagLink,
  PromotionProductTag,
  PromotionTag,
  SubCategory,
} from './types'

/** The records of a list, as far as they have their ids; nothing where something else came in its place. */
function listIn<Item extends object>(value: unknown, ...ids: (keyof Item)[]) {
  if (!Array.isArray(value)) return undefined
  const records = recordsOf<Item>(value).filter((record) => ids.every((id) => record[id]))
  return records.length || !value.length ? records : undefined
}

/** The plans of an answer. */
export const plansIn = (value: unknown) =>
  listIn<CataloguePlan>(value, 'planId', 'productId')?.map((plan) => ({
    ...plan,
    tags: recordsOf<PlanTag>(plan.tags),
    riders: recordsOf<PlanRider>(plan.riders),
  }))

/**
 * Loads a list and keeps what `read` finds in the answer; an answer without it leaves the list as it was. Mostly
 * nothing has changed since the last time, and then nothing is stored or drawn again.
 */
function loader<Path extends keyof BackendData, Field extends keyof PlanState>(
  path: Path,
  field: Field,
  read: (data: BackendData[Path]) => PlanState[Field] | undefined,
  { params, as = 'guest' }: { params?: Record<string, unknown>; as?: 'guest' | 'user' } = {},
) {
  const takeTurn = createTurns()
  async function load() {
    const isNewest = takeTurn()
    const answer = answerOf(await http[as].get<Answer<BackendData[Path]>>(path, { params }))
    const list = answer.data && read(answer.data)
    if (list && isNewest() && !isEqual(list, readPlanState()[field])) writePlanState({ [field]: list })
    return answer
  }
  return as === 'guest' ? shared(load) : load
}

const getPlanById = (planId: string | undefined, productId: string | undefined) =>
  PlanSelectors.planFinderSelector(RootStore.getState()).plan({ planId, productId })

function setUpdateSpecificPlan(plan: CataloguePlan | undefined) {
  if (plan) writePlanState({ specifyPlan: plan })
}

const loadPlans = loader(MasterEndPointEnum.GetAllSubCategories, 'rawPlans', plansIn, {
  params: { isDetails: false },
})

const settingsVersion = () => OfflineSettingSelector.lastRemoteConfigVersionSelector(RootStore.getState())
/** The settings that the app had when it last asked for the plans; nothing once that has failed. */
let plansAsked: { version: unknown } | undefined

/** What lists of plans are made of. */
const lists = {
  async getAllSubCategoryPlans() {
    const asked = { version: settingsVersion() }
    plansAsked = asked
    const answer = await loadPlans().catch(() => undefined)
    if (!answer?.data && plansAsked === asked) plansAsked = undefined
    return answer ?? notSent
  },
  getAllSubCategories: loader(
    MasterEndPointEnum.GetSubCategories,
    'subCategories',
    (subCategories) => listIn<SubCategory>(subCategories, 'subCategoryId', 'categoryId'),
    { params: { isDetails: true } },
  ),
  getAllPromotionTags: loader(PromotionEndPointEnum.AllPromotionTags, 'promotionTag', ({ promotionTag }) =>
    listIn<PromotionTag>(promotionTag)?.filter(({ isEnabled }) => isEnabled),
  ),
  getAllPromotionProductTags: loader(
    PromotionEndPointEnum.AllProductTags,
    'promotionProductTag',
    ({ promotionProduct }) =>
      listIn<ProductTagLink>(promotionProduct)?.map((product) => ({
        ...product,
        promotionProductTags: recordsOf<PromotionProductTag>(product.promotionProductTags).filter(
          ({ isEnable }) => isEnable,
        ),
      })),
  ),
}

export const catalogue = {
  ...lists,
  /** Loads the plans, unless this run of the app has done so since other settings were published. */
  async refreshPlans() {
    if (!plansAsked || plansAsked.version !== settingsVersion()) await lists.getAllSubCategoryPlans()
  },
  getAllItemB1G1: loader(
    MasterEndPointEnum.Buy1Get1,
    'plansB1G1',
    ({ buyOneGetOne }) => listIn(buyOneGetOne),
    {
      as: 'user',
    },
  ),

  /** Loads all of the lists. What can't be had stays as it was. */
  async loadCatalogue() {
    await Promise.allSettled(Object.values(lists).map((load) => load()))
  },

  async getSpecificPlanById({ planId, productId }: PlanKey) {
    const path = pathTo(pathTo(MasterEndPointEnum.Plan, productId), planId)
    const answer = answerOf(await http.guest.get<Answer<CataloguePlan>>(path))
    setUpdateSpecificPlan(answer.data)
    return answer
  },

  getPlanById,
  getAllProductName: () =>
    uniq(
      readPlanState().rawPlans.flatMap((plan) => inLanguage(plan.productNameVi, plan.productNameEn) ?? []),
    ),
  setUpdateSpecificPlan,
  setUpdateSpecificPlanById: (planId: string, productId: string) =>
    setUpdateSpecificPlan(getPlanById(planId, productId)),
}
