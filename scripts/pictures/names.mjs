// How files are called. A file takes the name of its handle, less the word for "picture" at its end.
const OWN_NAMES = {
  ptiPartnerLogo: 'pti_logo',
  cameraWhiteImg: 'camera_white',
  importPolicyImg: 'import-policy/inport-policy',
  welcomeDravikUserGIF: 'from-dravik/welcome-dravik-user-ani',
  planDetailsDefaultNotFoundIcon: 'plan-details-default-icon',
  travelAssistanceIcon: 'travel-assistance',
  travelVisitationIcon: 'visitation',
  travelJourneyIcon: 'journey',
  benefitGolfPrivilegesIcon: 'benefit-golf-privileges',
  benefitExtensionIcon: 'benefit-extension',
  expiredWatermarkVIImg: 'expired-watermark-vi',
  step1Momo: 'step-1',
  step1MomoVi: 'step-1-vi',
  unCheckIconImg: 'uncheck-box/uncheck-box',
  downloadIconImage: 'download-icon-image',
  momoLogo: 'list-e-wallet/momo-logo',
  payooLogo: 'list-e-wallet/payoo-logo',
  smartPayLogo: 'list-e-wallet/smart-pay-logo',
  infoUpdateNoticeBanner: 'account/info-update-notice-banner',
  phoneNumberUpdateNoticeBanner: 'account/phone-number-update-notice-banner',
  signInUpdateMethodBanner: 'account/sign-in-update-method-banner',
  hotlineContactCenterBanner: 'account/hotline-contact-center-banner',
}

/**
 * The ending goes only if something stands before it. A hyphen then follows a small letter before
 * a capital or digit, a digit before a capital, and a capital before a capitalised word:
 * guidelineCarPhoto1Vi becomes guideline-Car-Photo-1-Vi, while the VI in cancelledWaterMarkVIImg
 * stays together.
 */
const hyphened = (handle) =>
  handle
    .replace(/(?<=.)(Img|Image|Imge)$/, '')
    .replace(/([a-z])(?=[A-Z\d])|(\d)(?=[A-Z])|([A-Z])(?=[A-Z][a-z])/g, '$&-')

/**
 * Gives a path without its ending. Own names are returned as written, folders included; only names
 * made by the rule are put in small letters.
 */
export function fileOf(handle) {
  // Tried first, so that the code keeps its capital: planDetailsC0001636Icon gives
  // plan-details-C0001636-icon, where the rule would write c0001636.
  const benefit = /^planDetails([BC]\d+)Icon$/.exec(handle)
  if (benefit) return `plan-details-${benefit[1]}-icon`
  return OWN_NAMES[handle] ?? hyphened(handle).toLowerCase()
}

/** Handles that show the picture of another handle. */
export const sharedPictures = {
  shieldIconImg: 'shieldIcon',
  planDetailsC0000932Icon: 'planDetailsC0001636Icon',
}
