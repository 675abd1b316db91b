import {
  agentLogoImg,
  cashLogoImg,
  feCardLogoImg,
  momoLogoImg,
  payooLogoImg,
  qrbankLogo,
  smartPayNewLogo,
} from '@/assets/image/payment-logo'

import { pick } from './pick'

const methods = {
  cash: cashLogoImg,
  fecrc: feCardLogoImg,
  payoo: payooLogoImg,
  cashAgent: agentLogoImg,
  momoGw: momoLogoImg,
  smpGw: smartPayNewLogo,
  vpTransfer: qrbankLogo,
}

export const getPaymentMethodImage = (method: string | null | undefined) => pick(methods, method)
