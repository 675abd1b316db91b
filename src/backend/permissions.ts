import { permissions, type PermissionKind } from '@/platform/permissions'

import { OfflineSettingService } from './settings'

export const PERMISSION_TYPE = {
  CAMERA: 'camera',
  LIBRARY: 'photos',
  MICROPHONE: 'microphone',
} as const satisfies Record<string, PermissionKind>

const isGranted = (status: string) => status === 'granted' || status === 'limited'

function answer(isAllowed: boolean, silent: boolean) {
  if (!isAllowed && !silent) OfflineSettingService.onChangePopupWarningAccessCamera(true)
  return isAllowed
}

/** Tells whether the phone lets the app do something, and tells the user when not, unless it is asked silently. */
export const PermissionsSettingService = {
  async checkPermissionIsGranted(kind: PermissionKind, silent = false) {
    const status = await permissions.check(kind)
    if (status !== 'denied') return answer(isGranted(status), silent)
    const request = PermissionsSettingService.requestPermission(kind, silent)
    // Silent callers go on with another way to a picture while the phone asks.
    return silent ? false : request
  },
  async requestPermission(kind: PermissionKind, silent = false) {
    return answer(isGranted(await permissions.request(kind)), silent)
  },
}
