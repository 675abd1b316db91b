/*
 * Writes the names of partners and insurers as pictures, since no drawn logos are read here. The
 * maker sets the style: partner and logo each take only the text, so one name can appear in both
 * forms.
 */
import { icon } from '../kinds.mjs'
import { logo, partner } from '../words.mjs'

/**
 * The ending of a key doesn't tell its maker: several that end in LogoImg or PartnerLogo go
 * through partner too. A line feed in the text marks where the name is broken.
 */
export const folders = {
  partner: {
    vietinbankPartnerImg: partner('VietinBank'),
    micPartnerImg: partner('MIC'),
    momoPartnerImg: partner('MoMo'),
    payooPartnerImg: partner('Payoo'),
    smartPayPartnerImg: partner('SmartPay'),
    pviPartnerImg: partner('PVI'),
    baoMinhPartnerImg: partner('Bảo Minh'),
    diRizivePartnerImg: partner('DI Rizive'),
    vbiPartnerImg: partner('VBI'),
    bliLogoImg: partner('Bảo Long'),
    bvlLogoImg: partner('Bảo Việt\nNhân Thọ'),
    fwdLogoImg: partner('FWD'),
    msigLogoImg: partner('MSIG'),
    bshLogoImg: partner('BSH'),
    // Also stands on the cards of plans.
    opesLogoImg: logo('OPES'),
    ptiPartnerLogo: partner('PTI'),
    aaaPartnerLogo: partner('AAA'),
  },
  'insurer-logo': {
    baoMinhLogo: logo('Bảo\nMinh'),
    baoVietLogo: logo('Bảo\nViệt'),
    csgLogo: logo('CSG'),
    hdiLogo: logo('HDI'),
    micLogo: logo('MIC'),
    pviLogo: logo('PVI'),
    vbiLogo: logo('VBI'),
    bliLogo: logo('Bảo\nLong'),
    fwdLogo: logo('FWD'),
    msigLogo: logo('MSIG'),
    bshLogo: logo('BSH'),
    chubbLogo: logo('CHUBB'),
    ptiLogo: logo('PTI'),
    uicLogo: logo('UIC'),
    msigCTPLLogo: logo('MSIG'),
    aaaLogo: logo('AAA'),
  },
}

/**
 * The group 'payment-logo' is also a folder in payment.mjs, but the keys inside the two don't
 * overlap.
 */
export const singles = {
  'payment-logo': {
    feLogoImg: logo('DI\nRizive'),
    baoMinhLogoCardImage: logo('Bảo\nMinh'),
    bankIconImg: icon('bank'),
  },
}
