import { AppState } from 'react-native'

import { GeneralInformationService } from '@/backend'
import { getSession } from '@/core/session'
import { steps } from '@/core/steps'
import { PlanService } from '@/plan'
import { SearchProductService } from '@/search'

/** Whoever is offline is told by the request itself. */
const quietly = (request: Promise<unknown>) => request.catch(() => {})

const loadProfile = () => void quietly(GeneralInformationService.getUserData())

export const loadPlans = () => void quietly(PlanService.getAllSubCategoryPlans())

/** The user's profile, unfinished applications and latest searches. */
export function loadUser() {
  if (getSession() !== 'signedIn') return
  loadProfile()
  void quietly(SearchProductService.searchHistory())
}

/** Whoever comes back to the app may have paid for an application elsewhere. */
export function loadUserOnReturn() {
  const listener = AppState.addEventListener('change', (state) => {
    if (state === 'active' && getSession() === 'signedIn') loadProfile()
  })
  return () => listener.remove()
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
