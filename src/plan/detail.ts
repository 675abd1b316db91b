import {
  answerOf,
  checkGeneralSetting,
  EBaoPublicEndPointEnum,
  http,
  withOverlay,
  type BackendErrorBody,
  type HttpResult,
} from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { ProductIdEnum } from '@/core/products'
import { createTurns } from '@/core/turns'

import { gatewayLanguage } from './gatewayLanguage'
import { writePlanState } from './state'
import type { PlanDetail } from './types'

/** What the gateway wants to know for a quote, under its own names. */
export interface QuoteRequest {
  CarrierProductId?: string
  GroupSize?: string | number
  [parameter: string]: unknown
}

/** The names under which a product's configuration asks for one of the loaders. */
export const PLAN_DETAIL_FUNCTION_ENUM = {
  PLAN_DETAIL_UVL: 'getPlanDetailUVL',
  PLAN_DETAIL_TRAVEL: 'getPlanDetailTravel',
  PLAN_DETAIL_DEFAULT: 'getPlanDetail',
} as const

type Loaded = PlanDetail[] | { error?: BackendErrorBody } | undefined

const takeTurn = createTurns()

/** Answers nothing when there is no such plan, or no way to ask. */
const load = (request: QuoteRequest, send: (request: QuoteRequest) => Promise<HttpResult<PlanDetail[]>>) =>
  withOverlay(async (): Promise<Loaded> => {
    const isNewest = takeTurn()
    const result = await send({ ...request, LangId: gatewayLanguage() }).catch(() => undefined)
    if (!result) return undefined
    if (!result.isSuccess) return answerOf(result)
    const [first, ...others] = result.data
    if (!first) return undefined
    const planDetail = { ...first, CarrierProductId: request.CarrierProductId }
    if (isNewest()) writePlanState({ planDetail })
    return [planDetail, ...others]
  })

function pathFor(productId: string | undefined) {
  if (productId === ProductIdEnum.EMPLOYEE) return EBaoPublicEndPointEnum.LoadGroupProductPlanDocument
  return checkGeneralSetting(GeneralSettingPropertyEnum.ProductsR2, productId)
    ? EBaoPublicEndPointEnum.LoadProductPlanDocument
    : EBaoPublicEndPointEnum.PlanDetail
}

const post = (path: string) => (request: QuoteRequest) =>
  load(request, (body) => http.gateway.post<PlanDetail[]>(path, body))

export const planDetail = {
  getPlanDetail(request: QuoteRequest) {
    const { CarrierProductId, GroupSize } = request
    const isGroup = CarrierProductId === ProductIdEnum.EMPLOYEE
    return load(isGroup ? { ...request, GroupSize: GroupSize || '1' } : request, (params) =>
      http.gateway.get<PlanDetail[]>(pathFor(CarrierProductId), { params }),
    )
  },
  getPlanDetailUVL: post(EBaoPublicEndPointEnum.LoadUVLProductPlanDocument),
  getPlanDetailTravel: post(EBaoPublicEndPointEnum.LoadTravelProductPlanDocument),
}
