/*
 * Ties the names of the refund screens to their modules, each imported when its loader is called,
 * and adds the parameters of three of them to the app-wide map of screen parameters.
 */
import type { ParamsOf } from '@/core/navigation/params'

import type { RefundRecord } from './record'

export const screens = {
  RefundScreen: () => import('./screens/Refunds'),
  RefundDetailScreen: () => import('./screens/RefundDetail'),
  InputBankRefundInformationScreen: () => import('./screens/BankAccount'),
  UpdateRefundBankSuccessfullyScreen: () => import('./screens/AccountAdded'),
}

export interface RefundParams {
  refund: RefundRecord
  /** The policy whose page led here, and is led back to. */
  policy?: ParamsOf<'PolicyDetail'>['policy']
}

declare module '@/core/navigation/params' {
  // Declaration merging adds these entries to the interface of that module and keeps those it has.
  interface ScreenParams {
    RefundDetailScreen: RefundParams
    InputBankRefundInformationScreen: RefundParams
    UpdateRefundBankSuccessfullyScreen: RefundParams
  }
}
