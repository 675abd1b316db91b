/*
 * Draws the pictures for renewals, refunds, the renewal lottery and the referral programme as the
 * module loads. The outcome of a step is told by the look and badge given to a shared motif: a
 * policy, for example, is quiet with a cross or warm with a warning. The slogan and the prizes are
 * imported ready-made and stored as they are.
 */
import { gathering } from '../guides.mjs'
import { button, icon, scene, sign, signOnDisc, tile } from '../kinds.mjs'
import { slogan } from '../mark.mjs'
import { prizes } from '../prizes.mjs'
import { svg } from '../paper.mjs'
import { cloth, pageBanner, strip, tableBanner } from '../surfaces.mjs'

/**
 * All three strips are limited by their width. At 180 by 127 the scale is min(0.847, 0.72) = 0.72,
 * so a side thing has its middle 97 * 0.72 = 69.84 from the centre and is 40.32 in size; it
 * reaches 69.84 + 20.16 = 90, just the edge of the picture before its turn of 8 degrees. Moving
 * the things further out in spread would thus cut them here first. The lottery background is cloth
 * in one even colour, since fades is false, and it has to be wrapped in svg because cloth returns
 * bare markup.
 */
export const folders = {
  renewal: {
    discountIcon: scene('discount', 'warm', ['tick']),
    ineligibleRenewalIcon: scene('policy', 'quiet', ['cross', 'rose']),
    warningRenewalIcon: scene('policy', 'warm', ['warning']),
    notArrivedRenewalIcon: scene('hourglass', 'sun'),
    expiredRenewalIcon: scene('calendar', 'quiet', ['clock']),
    renewScanNid: strip(180, 127, 'idcard', 'warm', ['camera', 'pencil']),
    newNIDNotMatchOldNIDIcon: gathering(230, 124, ['idcard', 'idcard']),
    renewGrayIconImg: sign('again', 'Silver'),
    renewContactHotlineIcon: sign('call'),
  },
  refund: {
    accountRefundIcon: icon('refund'),
    refundBanner: tableBanner(150, 'refund', 'warm', ['coins', 'cup']),
    refundNoLogo: scene('empty', 'warm', ['coins', 'sun']),
    bankRefundCheckedIcon: signOnDisc('check', 'GreenToast'),
    alertCircleRectangle: icon('caution'),
    bankRefundAddIcon: signOnDisc('plus'),
    bankRefundIcon: icon('bank'),
    refundMoneyLogo: scene('refund'),
    refundArrowIcon: button('next', 32, { disc: 'SeashellPeach' }),
    updateRefundSuccessfullyIcon: scene('bank', 'leaf', ['tick']),
    cancellationPolicyIcon: scene('policy', 'warm', ['cross', 'rose']),
  },
  'renewal-lottery': {
    fullRenewalLotteryBG: svg(
      390,
      844,
      cloth(390, 844, { ground: 'Derby', line: 'SeashellOrangePeach', fades: false }),
    ),
    renewalLotteryCloseIcon: button('cross', 40),
    renewalLotteryLogo: strip(315, 280, 'trophy', 'sun', ['gift', 'voucher']),
    tavaro24Slogan: slogan,
    renewalLotteryPrizesInfo: prizes,
    renewalLotteryIllustration: strip(240, 152, 'voucher', 'warm', ['gift', 'star']),
  },
  'referral-program': {
    referralProgramHeader: pageBanner('friends'),
    referralProgramIcon: icon('friends'),
    orangeQuestionMarkIconImg: sign('help', 'Orange'),
    shareSocialActivityIcon: sign('share', 'White'),
    numberOfSharesIcon: icon('share'),
    rewardedVouchersIcon: icon('voucher'),
    successPurchaseIcon: icon('policy'),
    howToGetRewardBanner: tile('gift'),
    myInvitationFilterIcon: sign('filter'),
    normalReferralProgramIcon: icon('friends', 'off'),
    greenReferralProgramIcon: icon('friends', 'leaf'),
    voucherReferralProgramIcon: icon('voucher', 'sun'),
    referralPurchasePolicyIcon: icon('policy', 'off'),
    completedReferralPurchasePolicyIcon: icon('policy', 'leaf', 'tick'),
    orangeVoucheNoneBorderColorIcon: icon('voucher'),
    orangeNudgeNotiIcon: icon('bell'),
    grayBorderCloseIcon: sign('cross', 'Gray'),
    discountReferralProgramIcon: scene('discount'),
    completedReferralProgramLogo: scene('friends', 'warm', ['tick']),
    referralProgramGiftLogo: scene('gift'),
    shareCodeGuideIcon: tile('share'),
    referrakGuideStep2: tile('policy'),
  },
}
