import { OfflineSettingSelector, OfflineSettingService, popupFlag } from '@/backend/settings'
import { closeFilter, isFilterOpen } from '@/core/filterDrawer'
import { AuthenticationSelectors } from '@/core/session'
import { RootStore, type RootState } from '@/core/state'

import type { Stack } from '../routes'

interface PopupRow {
  isShown: (state: RootState) => boolean
  /** Lowers what shows the popup and does nothing else: it also runs when the session changes. */
  close?: () => void
  stacks: readonly Stack[]
  /** Fills the whole screen; whatever else is open waits beneath it. */
  isCover?: true
  /** Told at once, also when something else is raised in the same moment. */
  isUrgent?: true
}

const signedIn: readonly Stack[] = ['signedIn']
const both: readonly Stack[] = ['signedOut', 'signedIn']

const isUpdateForced = (state: RootState) =>
  OfflineSettingSelector.isForceUpdateSelector(state) &&
  OfflineSettingSelector.isEnableForceUpdateSelector(state)

/** Users who have closed the offer aren't made it again. */
function closeGift() {
  const gift = OfflineSettingSelector.popupGiftScreenSelector(RootStore.getState())
  OfflineSettingService.setPopupGiftScreen({
    ...gift,
    visible: false,
    isAllowShow: false,
    isShowRating: false,
  })
}

/**
 * Everything that may lie over the screens, by the name under which a feature's `popups.ts` says what it looks like.
 * A caller that wants a popup raises its flag through `OfflineSettingService`. Among the covers, a later one hides an
 * earlier one.
 */
const table = {
  // notices of the app itself
  UnderConstructionAlert: {
    ...popupFlag('isShowingUnderConstruction', 'isShowPopupUnderComntruction'),
    stacks: both,
  },
  SomethingWrongAlert: { ...popupFlag('isShowSomethingWrong'), stacks: both, isUrgent: true },
  PopupErrorMessage: {
    ...popupFlag('showErrorMessage', 'isShow'),
    close: OfflineSettingService.closeWarningError,
    stacks: both,
  },
  PopupErrorMessageHotline: {
    ...popupFlag('showErrorContactHotline', 'isShow'),
    close: OfflineSettingService.closeWarningHotlineError,
    stacks: both,
  },
  PopupWarningAccessPermission: { ...popupFlag('isShowWarningAccessCamera'), stacks: both },
  ContactHotline: { ...popupFlag('isShowContactHotline'), stacks: signedIn },
  PopupDecreeConsent: { ...popupFlag('isPopupDecreeConsent'), stacks: both },
  WelcomeTavaroCompany: { ...popupFlag('popupEmployeeCare', 'isShowPopup'), stacks: signedIn },

  // the drawer of the product lists
  FilterScreenComponent: { isShown: isFilterOpen, close: closeFilter, stacks: both },

  // journeys
  KYCFirstAlert: { ...popupFlag('warningKyc', 'isShowWarningKyc'), stacks: both },
  PopupChangeNIDMessage: {
    ...popupFlag('showPopupChangeNIDMessage', 'isShow'),
    close: OfflineSettingService.closePopupChangeNIDMessage,
    stacks: both,
  },
  RiderLimitationBottomSheet: {
    ...popupFlag('riderValidateFailure', 'isShowBottomSheetWarning'),
    stacks: signedIn,
  },
  PopupAdditionalBenefitWarning: { ...popupFlag('popupAdditionalBenefitWarning'), stacks: both },
  PopupAlreadyHasBeenRegistered: { ...popupFlag('isShowPopupAlreadyRegistered'), stacks: signedIn },
  EmployeesHealthcareContactHotlineBottomSheet: {
    ...popupFlag('isShowGetThisPolicyEmployee'),
    stacks: signedIn,
  },

  // devices
  PopupCrackedScreen: { ...popupFlag('popupCrackedScreenState', 'isShowPopup'), stacks: signedIn },

  // gifts
  GiftScreen: { ...popupFlag('popupGiftScreen', 'visible'), close: closeGift, stacks: signedIn },

  // covers
  ForceUpdateScreen: { isShown: OfflineSettingSelector.isForceUpdateSelector, stacks: both, isCover: true },
  LoginEndSessionComponent: {
    isShown: (state) => AuthenticationSelectors.isShowEndSessionSelector(state) && !isUpdateForced(state),
    stacks: both,
    isCover: true,
  },
  MaintenanceScreen: {
    isShown: (state) =>
      OfflineSettingSelector.isMaintainedSelector(state) &&
      !OfflineSettingSelector.isInternalTesterSelector(state),
    stacks: both,
    isCover: true,
  },
} satisfies Record<string, PopupRow>

export type PopupName = keyof typeof table
export const popups: Record<PopupName, PopupRow> = table
