import {
  OfflineSettingSelector,
  OfflineSettingService,
  PERMISSION_TYPE,
  PermissionsSettingService,
  withOverlay,
} from '@/backend'
import { currentUserId } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { identityCheck } from '@/platform/identityCheck'

/** The scans of an application are counted, so that the service tells them apart. */
function nextSession(processId: string) {
  const state = RootStore.getState()
  const scans = OfflineSettingSelector.hPVTransactionIdSelector(state)
  const transactionId = `TAV-${processId}-${currentUserId() || 0}`
  const count = scans.find((scan) => scan.transactionId === transactionId)?.count ?? 1
  const others = scans.filter((scan) => scan.transactionId !== transactionId)
  OfflineSettingService.setHPVTransactionIdState([...others, { transactionId, count: count + 1 }])
  return `${transactionId}-${count}`
}

/** Begins a scan: all pictures taken from now on belong to it. Not without the camera. */
export async function beginScan(processId: string) {
  if (!(await PermissionsSettingService.checkPermissionIsGranted(PERMISSION_TYPE.CAMERA))) return false
  identityCheck.configure({
    applicationId: settings.HYPER_VERGE_API_KEY,
    applicationKey: settings.HYPER_VERGE_APP_KEY,
    cover: withOverlay,
    addresses: {
      nationalId: `${settings.HYPER_VERGE_NID_URL}/v2/nationalID`,
      registration: `${settings.HYPER_VERGE_MRC_URL}/v1/readMRC`,
      faces: `${settings.HYPER_VERGE_FACE_URL}/v1/photo/verifyPair`,
    },
  })
  identityCheck.beginSession(nextSession(processId))
  return true
}
