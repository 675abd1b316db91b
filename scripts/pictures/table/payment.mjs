/*
 * Draws the pictures for paying: ways to pay, step-by-step guides, receipts of money, gifts and
 * the backgrounds of the payment screens. Written marks come from paymentMark, drawn ones from
 * method or tile, and the guides from codeGuide and phoneGuide, which take the words to show.
 * Where a surface returns bare markup, as cloth and bankCard do, it is wrapped in svg here.
 */
import { Colours } from '../colours.mjs'
import { codeGuide, phoneGuide } from '../guides.mjs'
import { button, icon, scene, sign, tile } from '../kinds.mjs'
import { lying, svg } from '../paper.mjs'
import { bankCard, cloth, tableBanner } from '../surfaces.mjs'
import { paymentMark } from '../words.mjs'

/**
 * A motif by itself, with no tile or disc added here. Its middle is the middle of the 65 square,
 * so a size of 40 leaves 12.5 on each side. The edge is set to 0, where slip asks for 0.8.
 */
const method = (name, look) => svg(65, 65, lying(name, look, { x: 32.5, y: 32.5, size: 40, edge: 0 }))

/**
 * The guide texts are drawn into the pictures, so another language needs a picture of its own, as
 * step1Momo and step1MomoVi show. In the transfer background isUpright drops the crosswise lines,
 * and without the fade the lines have full colour from edge to edge. The upright pairs start at x
 * = 27, 67 and so on up to 387; the second line of that last pair, at 393, falls outside the width
 * of 390.
 */
export const folders = {
  'payment-logo': {
    giveCashLogoImg: icon('shop'),
    paymentOnlineLogoImg: icon('phone'),
    momoLogoImg: paymentMark('MoMo'),
    payooLogoImg: paymentMark('Payoo'),
    feCardLogoImg: paymentMark('DI\nRizive'),
    agentLogoImg: method('agent'),
    cashLogoImg: method('shop'),
    cashToAgentLogoImg: tile('agent'),
    payWithCashLogoImg: tile('phone'),
    payAtPostLogoImg: tile('shop'),
    smartPayNewLogo: paymentMark('Smart\nPay'),
    qrbankLogo: method('qr'),
    vpbankLogo: paymentMark('VPBank'),
    momoLogo: paymentMark('MoMo'),
    payooLogo: paymentMark('Payoo'),
    smartPayLogo: paymentMark('Smart\nPay'),
  },
  'cash-method': {
    cashBannerImg: tableBanner(148, 'shop', 'warm', ['cash', 'claim']),
    process1: tile('shop'),
    process2: tile('cash'),
    process3: tile('policy'),
    threeVerticalDots: sign('more', 'Silver', 3),
    shareIcon: sign('share'),
    copyIcon: sign('copy'),
    locationIcon: sign('pin'),
  },
  'cash-to-agent-method': {
    cashToAgentBannerImg: tableBanner(148, 'agent', 'warm', ['cash', 'call']),
    shareCircleIcon: button('share', 32, { disc: 'Derby' }),
    phoneCircleIcon: button('call', 32, { disc: 'Derby' }),
    clockCircleIcon: button('clock', 32, { disc: 'Derby' }),
  },
  payment: {
    clockPerspectiveImg: scene('clock'),
    failedPaymentImg: scene('card', 'warm', ['stop']),
    warnVPTransferLogo: scene('bank', 'warm', ['warning']),
    shieldPerspectiveImg: scene('shield'),
  },
  'guide-momo': {
    step1Momo: codeGuide('Tavaro24', 'Payment Code', 'Copy', { head: 'Coral' }),
    step1MomoVi: codeGuide('Tavaro24', 'Mã thanh toán', 'Sao chép', { head: 'Coral' }),
    step2Momo: phoneGuide('MoMo', 'Tavaro24', { name: 'search', place: 0 }),
    step3Momo: codeGuide('MoMo', 'Số hợp đồng bảo hiểm', 'Tiếp tục'),
    step2Option2Momo: phoneGuide('MoMo đề xuất', 'Tất cả', { name: 'more', place: 2 }),
    step3Option2Momo: phoneGuide('Tài chính - Bảo hiểm', 'Thanh toán phí bảo hiểm', { name: 'umbrella' }),
    step4Option2Momo: phoneGuide('Xem tất cả', 'Tavaro24'),
    step5Option2Momo: codeGuide('MoMo', 'Số hợp đồng bảo hiểm', 'Tiếp tục'),
  },
  'guide-smart-pay': {
    step2SmartPay: phoneGuide('SmartPay', 'Bảo hiểm', { name: 'umbrella' }),
    step3SmartPay: phoneGuide('SmartPay', 'Tavaro24', { place: 0 }),
    step4SmartPay: codeGuide('SmartPay', 'Số hợp đồng bảo hiểm', 'Kiểm tra'),
  },
  'guide-payoo': {
    step2Payoo: phoneGuide('Payoo', 'Thanh Toán Hóa Đơn', { name: 'invoice' }),
    step3Payoo: phoneGuide('Bảo hiểm', 'TAVARO24', { place: 2 }),
    step4Payoo: codeGuide('Payoo', 'Mã hợp đồng', 'Tiếp tục'),
  },
  'receive-money': {
    receiveCash: icon('cash'),
    receiveBanking: icon('bank'),
  },
  'gift-box': {
    giftBoxImg: scene('gift'),
    giftBoxSmallImg: icon('gift'),
  },
  'bank-transfer': {
    bankTransferBG: svg(
      390,
      844,
      cloth(390, 844, { ground: 'Coral', line: 'Jaffa', fades: false, isUpright: true }),
    ),
  },
}

/**
 * The bank card is 60 high in a picture of 66, which leaves 6 below it for the shadow that its
 * paper draws. In the card background the rings are centred at (318, 178); the larger one reaches
 * x = 318 + 92 = 410, past the width of 360, so only a part of it shows.
 */
export const singles = {
  payment: {
    DiRiziveCardBackgroundImg: svg(
      360,
      205,
      `<rect width="360" height="205" rx="16" fill="${Colours.Coral}"/><circle cx="318" cy="178" r="92" fill="none" stroke="#FFF" stroke-width="16" opacity=".12"/><circle cx="318" cy="178" r="60" fill="#FFF" opacity=".12"/>`,
    ),
    bankCardImage: svg(92, 66, bankCard()),
    moneyIcon: scene('coins', 'sun'),
    exactPremiumImg: scene('invoice'),
    changedPremiumLogo: scene('invoice', 'warm', ['caution']),
  },
  'gift-box': {
    giftBoxSuccessImg: scene('gift', 'rose', ['tick']),
    expiredIcon: scene('voucher', 'quiet', ['clock']),
    groupCardIcon: scene('idcard', 'warm', ['agent']),
  },
}
