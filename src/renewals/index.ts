import { loadOrTell } from '@/backend'
import type { RenewablePolicy, RenewalRequest } from '@/core/steps'

export {
  RenewalFlowSelectors,
  setDisplayRenewalLottery,
  setRenewalCampaign,
  type RenewalCampaign,
} from './campaign'

// What starts a renewal stands on the application, which the home screen needn't load.

export const checkRenewal = async (policy: RenewablePolicy) =>
  (await loadOrTell(() => import('./check')))?.checkRenewal(policy)
export const startRenewal = async (request: RenewalRequest) =>
  (await loadOrTell(() => import('./start')))?.startRenewal(request)
export const getRenewalCampaign = async () => (await import('./campaignRequests')).getRenewalCampaign()
