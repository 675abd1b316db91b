import type { FlowEnum } from '@/core/session'

import type { SocialOrigin } from './social'

// What the screens of the sign-in hand on. Phone numbers are as they were typed, where nothing else is said.

export interface ConsentGiven {
  /** The user has read and accepted the terms. */
  isAgreed?: boolean
}

export interface PhoneCodeParams extends SocialOrigin {
  phoneNumber: string
  type: typeof FlowEnum.Register | typeof FlowEnum.RecoverPassword
}

export interface RecoveryParams {
  type: typeof FlowEnum.RecoverPassword
  accessToken: string
}

/** The policy on which a newcomer's number stands. */
export interface PolicyOwnerParams extends SocialOrigin {
  /** As the backend writes it: "+84…". */
  mobileNumber: string
  otp: string
  policyId?: string
  productId?: string
  /** Who bought the policy. */
  register?: string
}
