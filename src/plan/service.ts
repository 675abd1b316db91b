import { EBaoPublicEndPointEnum, needGatewayToken, OfflineSettingService } from '@/backend'
import { AuthenticationSelectors } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'

import { catalogue } from './catalogue'
import { compareTwoPlan } from './comparison'
import { planDetail } from './detail'
import { wishlist } from './wishlist'

/** Where a document of the gateway lies, with what its reader must send; nothing while the gateway can't be asked. */
async function gePDFDocumentUri(documentId: string) {
  await needGatewayToken()
  const token = AuthenticationSelectors.userAppSelector(RootStore.getState())
  if (!token) return undefined
  const address = settings.EBAO_GATEWAY_URL + EBaoPublicEndPointEnum.GetDocument
  return {
    uri: address + encodeURIComponent(documentId),
    headers: {
      'X-Secret-Key': OfflineSettingService.getSecretKey(),
      'Content-Type': 'application/json',
      Authorization: `Bearer ${token}`,
    },
  }
}

/** The catalogue, single plans with their quotes, and the user's wishlist. */
export const PlanService = { ...catalogue, ...planDetail, ...wishlist, compareTwoPlan, gePDFDocumentUri }
