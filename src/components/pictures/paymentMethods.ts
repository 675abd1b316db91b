/*
 * Finds the picture of a payment method; a string that is not in the table gives undefined.
 */
import {
  agentLogoImg,
  cashLogoImg,
  feCardLogoImg,
  momoLogoImg,
  payooLogoImg,
  qrbankLogo,
  smartPayNewLogo,
} from '@/assets/image/payment-logo'
import type { PaymentMethod } from '@/core/paymentMethods'

import type { PictureHandle } from '../Picture'
import { pick } from './pick'

/**
 * Keyed by `PaymentMethod`, so that a method added to that type doesn't compile until it has a
 * picture here.
 */
const methods: Record<PaymentMethod, PictureHandle> = {
  cash: cashLogoImg,
  fecrc: feCardLogoImg,
  payoo: payooLogoImg,
  cashAgent: agentLogoImg,
  momoGw: momoLogoImg,
  smpGw: smartPayNewLogo,
  vpTransfer: qrbankLogo,
}

export const getPaymentMethodImage = (method: string | null | undefined) => pick(methods, method)
