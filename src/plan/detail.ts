/*
 * Fetches the detail of one plan from the gateway and turns each outcome into an Answer: a plan,
 * an error, or an empty object. quotePlan picks a loader of planDetail by the product's
 * configuration, and the loader settles the path and the HTTP method. Each loader ends in load,
 * which adds the language, sends the request and sorts out the reply. Nothing is kept between
 * calls.
 */
import {
  answerOf,
  checkGeneralSetting,
  EBaoPublicEndPointEnum,
  getProductConfig,
  http,
  notSent,
  type Answer,
  type HttpResult,
} from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { recordsOf } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { withReadable } from '@/core/shape'

import { gatewayLanguage } from './gatewayLanguage'
import type { PlanDetail } from './types'

/** What the gateway wants to know for a quote, under its own names. */
export interface QuoteRequest {
  CarrierProductId?: string
  GroupSize?: string | number
  [parameter: string]: unknown
}

// Lists and texts, however the gateway tells them.
const text = ''
const DocumentList = [{ DocumentId: text }]
const PlanBenefits = [
  {
    BenefitCode: text,
    ParentBenefit: text,
    BenefitType: text,
    CoverBenefitDescription: text,
    ShortName: text,
    SumInsuredDescription: text,
    Notes: [{ Description: text }],
    AdditionalNotes: [{ Description: text }],
    InterestInfo: [{}],
    RiderId: text,
    CoverBenefitGroup: text,
    CoverBenefitGroupDescription: text,
    Group: text,
    GroupDesc: text,
    GroupDescDetails: text,
    Subgroup: text,
    SubgroupDesc: text,
  },
]
const period = { Id: text, Name: text, Desc: text, Note: text, Group: text }
/**
 * PlanBenefits stands here twice, for the plan itself and for the package options of its riders,
 * so a field added to that constant counts for both.
 */
const readable = {
  CarrierId: text,
  CarrierPlanId: text,
  CarrierProductName: text,
  PlanName: text,
  PremiumDescription: text,
  SumInsuredDescription: text,
  PlanBenefits,
  RiderRelations: [
    {
      RiderId: text,
      RiderDescription: text,
      RiderTagDescription: text,
      PackageOptions: [{ CarrierRiderPlanId: text, PlanName: text, PlanBenefits }],
    },
  ],
  ExclusionSection: { ItemList: [{ Id: text, Desc: text }], DocumentList },
  WaitingPeriodSection: { SectionDescription: text, ItemList: [{ ...period, SubItemList: [period] }] },
  TemporaryInsurance: [{ Description: text }],
  PolicyPrinciple: { DocumentList },
  IllustrationInfo: [{}],
  Documents: [{ DocumentName: text, DocumentCode: text, DocumentList }],
} satisfies PlanDetail

/** Answers nothing when there is no such plan, or none for this customer. */
async function load(
  request: QuoteRequest,
  send: (request: QuoteRequest) => Promise<HttpResult<PlanDetail[]>>,
): Promise<Answer<PlanDetail>> {
  // LangId comes last and so replaces one that the caller put in. A rejected request becomes
  // undefined, which lets load answer notSent instead of throwing.
  const result = await send({ ...request, LangId: gatewayLanguage() }).catch(() => undefined)
  if (!result) return notSent
  if (!result.isSuccess) return answerOf(result)
  // A successful reply that isn't a list counts as an error; an empty list doesn't, and leads to
  // the empty answer below.
  if (!Array.isArray(result.data)) return { error: { error: {} } }
  // Records without a key are passed over: [{}, { PlanName: 'x' }] gives the second.
  const plan = recordsOf<PlanDetail>(result.data).find((record) => Object.keys(record).length)
  // The product id of the request replaces the one in the reply, so the caller finds the plan
  // under the id that it asked with.
  return plan ? { data: { ...withReadable(plan, readable), CarrierProductId: request.CarrierProductId } } : {}
}

/**
 * EMPLOYEE is tested first, so it keeps the group path even if ProductsR2 lists it too.
 */
function pathFor(productId: string | undefined) {
  if (productId === ProductIdEnum.EMPLOYEE) return EBaoPublicEndPointEnum.LoadGroupProductPlanDocument
  return checkGeneralSetting(GeneralSettingPropertyEnum.ProductsR2, productId)
    ? EBaoPublicEndPointEnum.LoadProductPlanDocument
    : EBaoPublicEndPointEnum.PlanDetail
}

/**
 * Runs while planDetail is being built, so it has to be defined above it.
 */
const post = (path: string) => (request: QuoteRequest) =>
  load(request, (body) => http.gateway.post<PlanDetail[]>(path, body))

/** A plan, priced for what the request tells of the customer. The configuration of products knows these names. */
export const planDetail = {
  getPlanDetail(request: QuoteRequest) {
    const { CarrierProductId, GroupSize } = request
    const isGroup = CarrierProductId === ProductIdEnum.EMPLOYEE
    // An empty or zero GroupSize becomes '1' just like a missing one. Other products send their
    // request unchanged.
    return load(isGroup ? { ...request, GroupSize: GroupSize || '1' } : request, (params) =>
      http.gateway.get<PlanDetail[]>(pathFor(CarrierProductId), { params }),
    )
  },
  getPlanDetailUVL: post(EBaoPublicEndPointEnum.LoadUVLProductPlanDocument),
  getPlanDetailTravel: post(EBaoPublicEndPointEnum.LoadTravelProductPlanDocument),
}

/**
 * Looks at own properties only, so an inherited name such as 'toString' isn't taken for a loader.
 */
const isLoader = (name: string | undefined): name is keyof typeof planDetail =>
  !!name && Object.hasOwn(planDetail, name)

/** Asks in the way of the request's product. */
export function quotePlan(request: QuoteRequest) {
  // A product without a configuration, or with a name that planDetail lacks, falls back to
  // getPlanDetail.
  const name = getProductConfig(request.CarrierProductId)?.specificFunction
  return planDetail[isLoader(name) ? name : 'getPlanDetail'](request)
}
