/*
 * Holds one flag, off at the start, that says whether biometric sign-in is on; readers go through
 * the selector and needn't know how it is nested.
 */
import { defineState, type PayloadAction, type RootState } from '@/core/state'

const biometricSetting = defineState({
  name: 'biometricSettingName',
  initial: { currentUsingMethod: { isHasUseBiometric: false } },
  user: 'all',
  reducers: {
    setIsApproveUseBiometrics(state, { payload }: PayloadAction<boolean>) {
      // Replaces the whole object, so a field added beside the flag would be lost here.
      state.currentUsingMethod = { isHasUseBiometric: payload }
    },
  },
})

export const BiometricSettingActions = biometricSetting.actions

export const BiometricSettingSelector = {
  /** Whether the user signs in on this phone by face or finger. */
  approveUseBiometrics: (state: RootState) =>
    biometricSetting.select(state).currentUsingMethod.isHasUseBiometric,
}
