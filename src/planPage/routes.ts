import type { RouteName } from '@/core/navigation'
import type { PlanReference } from '@/core/plans'

const planPage = () => import('./screens/PlanDetail')
const terms = () => import('./screens/TermsAndConditions')

export const screens = {
  PlanDetail: planPage,
  PlanDetailSpecial: planPage,
  TermsAndConditionsPlanDetail: terms,
  TermsAndConditionsJourney: terms,
}

interface TermsParams {
  carrierProductId: string
  /** The field of the application that the customer agrees in. */
  fieldId?: string
  /** Where to go back to, where there is no field. */
  screen?: RouteName
  /** They are only read. */
  isHiddenButtonAgree?: boolean
  isHasRider?: boolean
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    PlanDetail: PlanReference
    PlanDetailSpecial: PlanReference
    TermsAndConditionsPlanDetail: TermsParams
    TermsAndConditionsJourney: TermsParams
  }
}
