/*
 * Ties the names of the account screens to the code that draws them, and declares the parameters
 * that some of them take. Most screens have a module of their own, imported when their function is
 * called. The four result pages share one module, from which outcome picks a page by its export
 * name.
 */
import { oneOf } from '@/core/lazily'

import type { AccountFlow } from './flows'

/**
 * The argument must be the name of an export of outcomes.tsx: outcome('MPinChanged') stands for
 * the page that follows a changed mPIN.
 */
const outcome = oneOf(() => import('./outcomes'))

export const screens = {
  AccountSetting: () => import('./screens/Menu'),

  ReviewYourInformation: () => import('./screens/ReviewInformation'),
  AccountUpdateNotice: () => import('./screens/UpdateNotice'),
  AccountUpdateInformation: () => import('./screens/UpdateInformation'),
  AccountUpdateSuccessful: outcome('InformationUpdated'),

  AccountUpdateSignInMethod: () => import('./screens/SignInMethod'),
  AccountCheckCurrentMPin: () => import('./screens/CheckCurrentMPin'),
  AccountUpdateNewMPin: () => import('./screens/NewMPin'),
  AccountUpdateConfirmMPin: () => import('./screens/ConfirmMPin'),
  AccountUpdateMPinSuccessful: outcome('MPinChanged'),

  AccountUpdateChangePhoneNumber: () => import('./screens/NewPhoneNumber'),
  AccountVerifyOTPPhoneNumber: () => import('./screens/NewPhoneCode'),
  AccountUpdatePhoneNumberSuccessful: outcome('PhoneNumberChanged'),
  UpdateProfileFailueScreen: outcome('UpdateRefused'),

  DeviceManagementScreen: () => import('./screens/DeviceManagement'),
  WarningOneDevice: () => import('./screens/WarningOneDevice'),
  DeleteAccountVerifyOTPPhoneNumber: () => import('./screens/DeletionCode'),
  LanguageSetting: () => import('./screens/LanguageSetting'),
}

declare module '@/core/navigation/params' {
  // Merged into the interface of the navigation module, where useParams finds the type by screen
  // name. A key here must be spelled as in screens above.
  interface ScreenParams {
    /** Asked for by the renewal of a policy. */
    ReviewYourInformation: { isRenewFromJourney?: boolean }
    AccountUpdateNotice: { type: AccountFlow }
    AccountUpdateInformation: {
      /** Something was refused until the identity is proved. */
      isKYCJourney?: boolean
      /** The user buys for others, and may correct what the card tells. */
      isSaleKYCJourney?: boolean
      /**
       * Handed on by ReviewYourInformation, and handed back when the user cancels.
       */
      isRenewFromJourney?: boolean
    }
    /**
     * The flow decides where a right mPIN leads: to a new phone number or to a new mPIN.
     */
    AccountCheckCurrentMPin: { type: AccountFlow }
    /** As it was typed. */
    AccountVerifyOTPPhoneNumber: { phoneNumber: string }
    /** The backend's reason. */
    UpdateProfileFailueScreen: { errorCode?: string }
  }
}
