/*
 * Draws the pictures of the claim screens as the module loads. The stage banners are made in two
 * steps: slip or bankCard gives bare markup, and stageBanner lays it on cloth and wraps it as a
 * picture. Scenes, icons and signs come finished from kinds.mjs.
 */
import { icon, scene, sign } from '../kinds.mjs'
import { joint } from '../lines.mjs'
import { bankCard, pageBanner, slip, stageBanner, strip } from '../surfaces.mjs'

/**
 * What goes into stageBanner must be 92 by 60, as slip and bankCard are. Moved to (282, 12), such
 * a paper has its middle at 282 + 46 = 328 and 12 + 30 = 42, the point the banner turns it about.
 */
export const folders = {
  error: {
    errIcon: scene('warning'),
  },
  'policy-claim': {
    policyClaimBannerImg: pageBanner('claim', 'warm', { height: 150 }),
    emptyClaimImg: scene('empty'),
  },
  claim: {
    rejectIcon: sign('cross', 'White'),
    waitingReviewIcon: icon('clock'),
    successIcon: sign('check', 'White'),
    changeQuestionIllustration: scene('question', 'sky', ['warning']),
    claimSentIllustration: scene('envelope', 'leaf', ['tick']),
    createFormConsent: scene('claim', 'warm', ['pencil']),
    emptyClaimIllustrator: scene('empty'),
    emptyProductIllustration: scene('empty', 'warm', ['pencil']),
    lostDocumentsWarning: scene('folder', 'warm', ['warning']),
    notClaimOnlineIllustration: scene('phone', 'warm', ['cross', 'rose']),
    provideAccidentInformation: scene('plaster', 'warm', ['pencil']),
    orangeMailIcon: sign('mail'),
    orangleDownloadIcon: sign('download'),
  },
  'icon-progress-claim': {
    progressClaimIconShort: joint(20),
    progressClaimIconLong: joint(128),
    alertClaimIconOrange: icon('caution'),
    minusCircleIcon: icon('minus', 'rose'),
  },
  'banner-claim': {
    selectClaimMemberBanner: stageBanner(slip('family')),
    claimQuestionsBanner: stageBanner(slip('question')),
    uploadDocumentBanner: stageBanner(slip('document')),
    paymentBanner: stageBanner(bankCard()),
    confirmInformationBanner: stageBanner(slip('tick')),
  },
}

/**
 * The strip has no cloth behind it. Its scale is min(192 / 150, 330 / 250) = 1.28, so the height
 * decides.
 */
export const singles = {
  claim: {
    selectPolicyToClaimBanner: stageBanner(slip('policy')),
    policyNotSupportClaimImage: scene('claim', 'warm', ['cross', 'rose']),
    accidentWarningImg: strip(330, 192, 'plaster', 'warm', ['warning', 'pencil']),
  },
}
