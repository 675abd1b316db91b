import { beginTelling, type Answers } from '@/answers'
import { answerOf, EBaoPublicEndPointEnum, http, withOverlay, type BackendErrorBody } from '@/backend'
import { isLike } from '@/core/shape'
import { checkCurrentLanguageIsEnglish } from '@/i18n'
import { gatewayLanguage, type QuoteGroup } from '@/plan'

import { readOption, readQuotes, readTravelOption, type ReadOption } from './quotes'

/** The answers of a pre-quote form, under the gateway's names. */
export interface QuoteListRequest {
  /** The one product to price; all of the sub-category without it. */
  productId?: string
  ProductCategory?: string
  ProductSubCategory: string
  [answer: string]: unknown
}

const UNPROCESSABLE = 422
/** The reason when a success brings nothing that can be read. */
export const unreadable: BackendErrorBody = { error: {} }

interface Loader {
  path: string
  read?: ReadOption
  hasLanguage?: boolean
  /** Whoever gets no plan is asked for other answers, and sees the former prices until then. */
  wantsPlans?: boolean
}

/**
 * Prices the plans of a sub-category for what was told, and keeps both. Answers the gateway's list, or nothing when it
 * can't insure with these answers; then no plan has a price. Any other failure rejects and changes nothing.
 */
const loader =
  ({ path, read = readOption, hasLanguage, wantsPlans }: Loader) =>
  (request: QuoteListRequest, told: Partial<Answers>) =>
    withOverlay(async () => {
      const keep = beginTelling(request.ProductSubCategory)
      const isEnglish = checkCurrentLanguageIsEnglish()
      const body = hasLanguage ? { ...request, LangId: gatewayLanguage() } : request
      const result = await http.gateway.post<QuoteGroup[]>(path, body)
      if (!result.isSuccess && result.status !== UNPROCESSABLE) throw answerOf(result).error
      const groups = result.isSuccess ? result.data : undefined
      if (result.isSuccess && !isLike(groups, [{ PackageOptions: [] }])) throw unreadable
      if (groups?.length || !wantsPlans) {
        const figures = readQuotes(groups ?? [], read, isEnglish)
        keep({ ...told, quotes: { productId: request.productId ?? '', figures } })
      }
      return groups
    })

export const quoteLoaders = {
  loadProductList: loader({ path: EBaoPublicEndPointEnum.LoadProductList }),
  loadProductBaseOnValidateAge: loader({
    path: EBaoPublicEndPointEnum.LoadProductBaseOnValidateAge,
    wantsPlans: true,
  }),
  loadProductTravelList: loader({
    path: EBaoPublicEndPointEnum.LoadTravelProductsList,
    read: readTravelOption,
    hasLanguage: true,
  }),
  loadLoadUVLProductList: loader({ path: EBaoPublicEndPointEnum.LoadUVLProductList, wantsPlans: true }),
  loadProductBaseOnEmployeeNo: loader({
    path: EBaoPublicEndPointEnum.LoadProductBaseOnEmployeeNo,
    wantsPlans: true,
  }),
}
