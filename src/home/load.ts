import { GeneralInformationService } from '@/backend'
import { getSession } from '@/core/session'
import { steps } from '@/core/steps'
import { PlanService } from '@/plan'

/** Whoever is offline is told by the request itself. */
const quietly = (request: Promise<unknown>) => request.catch(() => {})

export const loadPlans = () => void quietly(PlanService.getAllSubCategoryPlans())

export function loadUser() {
  if (getSession() === 'signedIn') void quietly(GeneralInformationService.getUserData())
}

/** Loads everything that the home screen shows. */
export function reload() {
  loadUser()
  return Promise.all([
    steps.refreshRemoteConfiguration(),
    PlanService.loadCatalogue(),
    quietly(GeneralInformationService.getHomeData()),
  ])
}
