import { GeneralInformationService } from '@/backend'
import { getSession } from '@/core/session'
import { PlanService } from '@/plan'

/** Whoever is offline is told by the request itself. */
const quietly = (request: Promise<unknown>) => void request.catch(() => {})

export const loadPlans = () => quietly(PlanService.getAllSubCategoryPlans())

export function loadUser() {
  if (getSession() === 'signedIn') quietly(GeneralInformationService.getUserData())
}

/** Loads everything that the home screen shows. */
export function reload() {
  quietly(GeneralInformationService.getHomeData())
  quietly(PlanService.getAllSubCategories())
  loadPlans()
  loadUser()
}
