/*
 * Draws the pictures for accounts, sign-in, notifications, help and devices once, while the module
 * loads, and keeps them in two tables that go from group to key to picture. A small mark comes
 * straight from a maker in kinds.mjs, while wide banners are laid out by pageBanner or
 * tableBanner. The sign-in marks, logos and moving pictures are imported as finished values and
 * are stored without a call.
 */
import { Colours } from '../colours.mjs'
import { icon, scene, sign, signOnDisc, tile } from '../kinds.mjs'
import { launchLogo, logoTile } from '../mark.mjs'
import { cut, svg } from '../paper.mjs'
import { box } from '../shapes.mjs'
import { apple, facebook, google } from '../signIn.mjs'
import { scanning, welcoming } from '../moving.mjs'
import { pageBanner, tableBanner } from '../surfaces.mjs'

/**
 * The content is drawn with square corners over the full 32 by 22 field, and the clip path rounds
 * them to a radius of 3. New content must therefore fill the field itself, since nothing is
 * painted behind it.
 */
const flag = (content) =>
  svg(
    32,
    22,
    `<defs><clipPath id="r"><path d="${box(0, 0, 32, 22, 3)}"/></clipPath></defs><g clip-path="url(#r)">${content}</g>`,
  )

/**
 * Passed to pageBanner in place of its Coral and Jaffa cloth, this gives the same pair that
 * stageBanner and tableBanner use. Both values are keys of Colours, which cloth looks up. The
 * height stays at 188.
 */
const white = { ground: 'Derby', line: 'SeashellOrangePeach' }

/** Stands for a photo until there is one. */
const portrait = (figure) =>
  svg(
    176,
    176,
    `<path fill="${Colours.Derby}" d="M0 0h176v176H0z"/><g transform="translate(4 25) scale(7)">${cut(figure)}</g>`,
  )

/**
 * An array means different things to different makers. In tableBanner it names two things, left
 * then right; in scene its second entry is a look, as in ['person', 'sky']. At height 237 the
 * banner's scale is min(237 / 150, 390 / 250) = 1.56, so there the width sets the limit.
 */
export const folders = {
  flag: {
    enFlagImg: flag(
      '<path fill="#5F9FCD" d="M0 0h32v22H0z"/><path d="M0 0l32 22M32 0L0 22" stroke="#FFF" stroke-width="4.4"/><path d="M0 0l32 22M32 0L0 22" stroke="#D92525" stroke-width="1.6"/><path d="M16 0v22M0 11h32" stroke="#FFF" stroke-width="7"/><path d="M16 0v22M0 11h32" stroke="#D92525" stroke-width="4"/>',
    ),
    viFlagImg: flag(
      '<path fill="#D92525" d="M0 0h32v22H0z"/><path fill="#FFC107" d="M16 4.6l1.5 4.4h4.6l-3.7 2.7 1.4 4.4L16 13.4l-3.8 2.7 1.4-4.4L9.9 9h4.6z"/>',
    ),
  },
  social: {
    fbIconImg: facebook,
    ggIconImg: google,
  },
  'biometric-icon': {
    biometricIcon: icon('faceid'),
    biometricIconDetected: scanning,
  },
  account: {
    bellImg: icon('bell'),
    passwordImg: icon('lock'),
    fileImg: icon('file'),
    headphoneImg: icon('headset'),
    mobileAndroidImg: icon('phone'),
    shieldCheckImg: icon('seal'),
    signOutImg: icon('signout'),
    translateImg: icon('language'),
    deviceManagementImg: icon('devices'),
    usersImg: icon('friends'),
    heartImg: icon('heart'),
    cameraImg: icon('camera'),
    cameraWhiteImg: sign('camera', 'White'),
    profileDefaultImg: portrait('person'),
    womanDefaultImg: portrait('woman'),
    editImg: sign('edit', 'White'),
    photoImg: icon('photo'),
    notificationSettingBannerImg: tableBanner(150, 'bell'),
  },
  notification: {
    notificationBellImg: scene('bell'),
    systemIcon: sign('info', 'White'),
    accountIcon: sign('person', 'White'),
    policyIcon: sign('file', 'White'),
    claimIcon: sign('cover', 'White'),
  },
  'help-center': {
    questionHotlineCenterImg: tile('question'),
    personHotlineCenterImg: tile('headset'),
  },
  banner: {
    planDetailBanner: tableBanner(237, 'question'),
    benefitIconImg: icon('shieldplus'),
    infoUpdateNoticeBanner: tableBanner(150, 'idcard'),
    phoneNumberUpdateNoticeBanner: tableBanner(150, 'phone'),
    notificationDetailBanner: pageBanner('bell', 'warm', white),
    signInUpdateMethodBanner: tableBanner(150, 'lock'),
    hotlineContactCenterBanner: tableBanner(150, 'headset'),
  },
  device: {
    oneDeviceOneAccountIcon: scene('phone', 'warm', ['person', 'sky']),
    oneDeviceOneAccountWarnIcon: scene('phone', 'warm', ['warning']),
    cellPhoneMinusIcon: signOnDisc('minus', 'Mandy'),
    cellPhoneSymbolIcon: sign('phone'),
    orangeCellPhoneIcon: icon('phone'),
  },
}

/**
 * The banner of height 206 is scaled by 206 / 150, about 1.37. The phone thus stands near x = 195
 * - 133 = 62 and the warning near x = 328, a little lower.
 */
export const singles = {
  'sign-in': {
    appleImg: apple,
    logoImg: logoTile,
    logoLaunchScreen: launchLogo,
    successRecoverPasswordImg: scene('seal', 'leaf'),
    faceIdImg: icon('faceid'),
    greatImg: scene('tick'),
    touchIdIcon: icon('fingerprint'),
    verifyOnePhoneNid: tableBanner(206, 'idcard', 'warm', ['phone', 'warning']),
    welcomeDravikUserGIF: welcoming,
  },
}
