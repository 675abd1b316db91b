/*
 * Finds an insurer's logo by its code, in exact case: `BMI` has one, `bmi` gives undefined. The
 * product matters for MSIG alone, and leaving it out gives the insurer's general logo.
 */
import {
  aaaLogo,
  baoMinhLogo,
  baoVietLogo,
  bliLogo,
  bshLogo,
  chubbLogo,
  csgLogo,
  fwdLogo,
  hdiLogo,
  micLogo,
  msigCTPLLogo,
  msigLogo,
  ptiLogo,
  pviLogo,
  uicLogo,
  vbiLogo,
} from '@/assets/image/insurer-logo'
import { opesLogoImg } from '@/assets/image/partner'
import { ProductIdEnum } from '@/core/products'

import { pick } from './pick'

const logos = {
  BMI: baoMinhLogo,
  BVL: baoVietLogo,
  CSG: csgLogo,
  HDI: hdiLogo,
  MIC: micLogo,
  PVI: pviLogo,
  VBI: vbiLogo,
  BLI: bliLogo,
  FWD: fwdLogo,
  MSIG: msigLogo,
  BSH: bshLogo,
  CHUBB: chubbLogo,
  PTI: ptiLogo,
  UIC: uicLogo,
  AAA: aaaLogo,
  OPES: opesLogoImg,
}

/**
 * The pair is tested before the table, because `pick` sees only the code and would give `msigLogo`
 * for this product too.
 */
export const getPartnerLogoImage = (insurerCode: string | null | undefined, productId?: string | null) =>
  insurerCode === 'MSIG' && productId === ProductIdEnum.MSIG_CTPL ? msigCTPLLogo : pick(logos, insurerCode)
