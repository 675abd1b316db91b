/*
 * Runs the permission check against a mocked platform and looks at its two results: the value it
 * returns and the warning it leaves in the store.
 */
import { RootStore } from '@/core/state'
import { permissions, type PermissionStatus } from '@/platform/permissions'

import { PERMISSION_TYPE, PermissionsSettingService } from './permissions'
import { OfflineSettingSelector, OfflineSettingService } from './settings'

const isWarned = () => OfflineSettingSelector.isShowWarningAccessCameraSelector(RootStore.getState())

// The store outlives a case, so a warning raised by one would still be up in the next.
beforeEach(() => OfflineSettingService.onChangePopupWarningAccessCamera(false))

// Only "denied" leads to a request. In the first row the answer "blocked" is never asked for, so
// the result stays true.
test.each<[PermissionStatus, PermissionStatus, boolean, boolean, boolean]>([
  ['granted', 'blocked', false, true, false],
  ['limited', 'blocked', false, true, false],
  ['blocked', 'blocked', false, false, true],
  ['blocked', 'blocked', true, false, false],
  // Asked for the first time: whoever can't go on without it waits for the user.
  ['denied', 'granted', false, true, false],
  ['denied', 'blocked', false, false, true],
  ['denied', 'granted', true, false, false],
  ['denied', 'blocked', true, false, false],
])(
  'a %s permission, answered with %s, silently: %s',
  async (status, answer, silent, isAllowed, hasWarning) => {
    jest.spyOn(permissions, 'check').mockResolvedValue(status)
    jest.spyOn(permissions, 'request').mockResolvedValue(answer)
    const { checkPermissionIsGranted } = PermissionsSettingService
    expect(await checkPermissionIsGranted(PERMISSION_TYPE.CAMERA, silent)).toBe(isAllowed)
    expect(isWarned()).toBe(hasWarning)
  },
)
