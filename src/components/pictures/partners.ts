/*
 * Finds a partner's picture by its code, in exact case; a code that is missing or not listed gives
 * undefined. The insurers among them also stand in the table behind `getPartnerLogoImage`, but the
 * two tables differ: HDI and CHUBB, for example, have a logo there and no entry here.
 */
import {
  aaaPartnerLogo,
  baoMinhPartnerImg,
  bliLogoImg,
  bshLogoImg,
  bvlLogoImg,
  diRizivePartnerImg,
  fwdLogoImg,
  micPartnerImg,
  momoPartnerImg,
  msigLogoImg,
  opesLogoImg,
  payooPartnerImg,
  ptiPartnerLogo,
  pviPartnerImg,
  smartPayPartnerImg,
  vbiPartnerImg,
  vietinbankPartnerImg,
} from '@/assets/image/partner'

import { pick } from './pick'

const partners = {
  VIETINBANK: vietinbankPartnerImg,
  BMI: baoMinhPartnerImg,
  PVI: pviPartnerImg,
  MIC: micPartnerImg,
  MOMO: momoPartnerImg,
  PAYOO: payooPartnerImg,
  SMARTPAY: smartPayPartnerImg,
  RUZ: diRizivePartnerImg,
  VBI: vbiPartnerImg,
  BLI: bliLogoImg,
  BVL: bvlLogoImg,
  FWD: fwdLogoImg,
  MSIG: msigLogoImg,
  BSH: bshLogoImg,
  OPES: opesLogoImg,
  AAA: aaaPartnerLogo,
  PTI: ptiPartnerLogo,
}

/** Insurers, banks, e-wallets and payment partners. */
export const getPartnerImage = (partnerCode: string | null | undefined) => pick(partners, partnerCode)
