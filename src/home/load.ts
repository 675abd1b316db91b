import { GeneralInformationService } from '@/backend'
import { getSession } from '@/core/session'
import { steps } from '@/core/steps'
import { PlanService } from '@/plan'
import { SearchProductService } from '@/search'

/** Offline, the request itself tells the user. */
const quietly = (request: Promise<unknown>) => request.catch(() => {})

export const loadPlans = () => void quietly(PlanService.refreshPlans())

/** The user's profile, unfinished applications and latest searches. */
export function loadUser() {
  if (getSession() !== 'signedIn') return
  void quietly(GeneralInformationService.getUserData())
  void quietly(SearchProductService.searchHistory())
}

/** Applications are paid for, discarded and begun elsewhere. Where that can't be learned, what is known stays. */
export async function loadApplications() {
  if (getSession() === 'signedIn') await GeneralInformationService.getUserData({ isQuiet: true })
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
