/*
 * Draws the small signs shared by many screens: arrows, closing crosses, bins, ticks, choices,
 * toasts and rating stars. Motifs come from kinds.mjs by name and colour, while checkboxes and
 * radio buttons are built here by field and choice on a 24 by 24 grid. The same call often stands
 * under several keys, so to restyle a sign everywhere, look for all the keys that make it. The
 * helpers are constants used while the tables are built, so they must stay above them.
 */
import { Colours } from '../colours.mjs'
import { button, icon, scene, sign, signInRing, signOnDisc, tile } from '../kinds.mjs'
import { svg } from '../paper.mjs'
import { box, disc, heart } from '../shapes.mjs'
import { starMark } from '../words.mjs'

/**
 * A checkbox. The square runs from 1 to 23 and its stroke has the default width of 1, so it ends
 * at 23.5 and isn't cut off by the 24 box. The parameter tick hides the constant of the same name
 * below: field('White', 'Silver') stays empty because the default is an empty string. To pass a
 * tick, the edge has to be given first, even when it equals the fill.
 */
const field = (colour, edge = colour, tick = '') =>
  svg(
    24,
    24,
    `<path d="${box(1, 1, 22, 22, 6)}" fill="${Colours[colour]}" stroke="${Colours[edge]}"/>${tick}`,
  )
/**
 * Bare markup in the coordinates of field's 24 box, running from (6.5, 12.6) down to (10.2, 16.3)
 * and up to (17.5, 8.3). It is white, so it shows only on a coloured fill such as Coral or
 * GreenToast.
 */
const tick =
  '<path d="M6.5 12.6l3.7 3.7 7.3-8" fill="none" stroke="#FFF" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>'

/**
 * A radio button, whose state is set by dot: a colour name draws the inner disc and a ring 2 wide,
 * while undefined leaves the disc out and thins the ring to 1. With the radius of 11 the wider
 * ring reaches 11 + 1 = 12, exactly the edge of the box. To set the ground of an empty one, pass
 * undefined for dot, as disableCheckedIcon does.
 */
const choice = (ring, dot, ground = 'White') =>
  svg(
    24,
    24,
    `<path d="${disc(12, 12, 11)}" fill="${Colours[ground]}" stroke="${Colours[ring]}" stroke-width="${dot ? 2 : 1}"/>${dot ? `<path d="${disc(12, 12, 5.5)}" fill="${Colours[dot]}"/>` : ''}`,
  )

/**
 * The rating keys are put together at load, so a search for ratingLevel3On finds nothing here.
 * Each level yields two pairs of key and picture; flatMap removes just one level of nesting, which
 * leaves a flat list of ten pairs for Object.fromEntries, from ratingLevel1On to ratingLevel5Off.
 * With a plain map the pairs would stay nested and the keys would come out wrong. In the groups
 * written by hand, a key used twice would silently keep only its last picture.
 */
export const folders = {
  icon: {
    thumbIconImg: svg(
      34,
      34,
      `<circle cx="17" cy="18" r="15" fill="${Colours.Onion}" opacity=".12"/><circle cx="17" cy="17" r="14" fill="#FFF" stroke="${Colours.Coral}" stroke-width="3"/>`,
    ),
    cameraIconImg: sign('camera'),
    cameraIDIconImg: icon('idcard'),
    circleCheckedIconImg: signOnDisc('check', 'GreenToast'),
    arrowIconImg: sign('back'),
    downIconImg: sign('down', 'Onion'),
    downIconBigImg: svg(
      16,
      8,
      `<path d="M1.5 1L8 7l6.5-6" fill="none" stroke="${Colours.Coral}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
    ),
    alertIconImg: icon('stop'),
    lockedIconImg: tile('lock'),
    disableLockedIconImg: tile('lock', 'off'),
    contactHotlineIconImg: sign('call'),
    sortLowestIconImg: sign('fall', 'Onion'),
    sortHighestIconImg: sign('rise', 'Onion'),
    sortClearIconImg: sign('sort', 'Onion'),
    filterIconImg: sign('filter', 'Onion'),
    plusIconImg: sign('plus'),
    circleDownIconImg: signOnDisc('down'),
    circleUpIconImg: signOnDisc('up'),
    trashIconImg: sign('bin', 'RedDark'),
    questionMarkIconImg: sign('help', 'White'),
    favoriteIconImg: sign('wish', 'White'),
    addedCompareIconImg: signOnDisc('check', 'VidaLocal'),
    infoIconImg: sign('info'),
    wishlistIconImg: sign('wish', 'White'),
    docIconImg: sign('file'),
    blackDocIconImg: icon('document', 'warm'),
    periodTimeIconImg: icon('clock'),
    exclusionIconImg: icon('stop', 'warm'),
    orangeUpIconImg: signOnDisc('up', 'Orange'),
    orangeDownIconImg: signOnDisc('down', 'Orange'),
    clearIconImg: signOnDisc('cross', 'Silver'),
    warnInfoIcon: icon('stop'),
    darkCalendarImg: sign('calendar', 'Black'),
    orangeCameraIconImg: sign('camera', 'Orange'),
    invalidWarningIcon: icon('stop'),
    blackMenuDotsImg: sign('dots', 'Onion', 3),
    alertClaimIcon: icon('warning'),
    paperClipImg: sign('clip'),
    folderImg: icon('folder'),
    nextIcon: sign('next'),
    prevIcon: sign('previous'),
    clockThree: sign('clock'),
    zoomDocsIcon: button('enlarge', 40),
    uploadDocmentIcon: sign('upload', 'White'),
    alertOctagon: icon('stop', 'warm'),
    effectiveDateIcon: icon('calendar'),
    employeesProtectionIcon: icon('employee'),
    additionalBenefitEmployee: icon('group'),
    additionalBenefitWarningLogo: scene('shieldplus', 'warm', ['warning']),
  },
  check: {
    checkIconImg: field('Coral', 'Coral', tick),
    checkIconGreenImg: field('GreenToast', 'GreenToast', tick),
  },
  clear: {
    clearIcon: signOnDisc('cross', 'Silver'),
    clearOrangeIcon: sign('cross'),
  },
  shield: {
    shieldIcon: icon('shield'),
    shieldPlusIcon: icon('shieldplus'),
  },
  heart: {
    activeHeartImg: svg(
      24,
      24,
      `<path d="${heart(12, 12.3, 9.4)}" fill="#FFF" stroke="#FFF" stroke-width="2" stroke-linejoin="round"/>`,
    ),
    inactiveHeartImg: sign('wish', 'White'),
  },
  'close-icon': {
    closeOrangeImg: sign('cross'),
    blackCloseImg: sign('cross', 'Onion'),
    closeCircleOrangeImg: signOnDisc('cross'),
  },
  'trash-icon': {
    trashIcon: sign('bin'),
    trashBlackIcon: sign('bin', 'Onion'),
  },
  'alert-octagon': {
    alertOctagonIcon: icon('stop', 'warm'),
    alertOctagonRedIcon: icon('stop'),
    alertOctagonGrayIcon: icon('stop', 'off'),
  },
  'warning-icon': {
    warningIcon: scene('warning'),
    warningIcon2: scene('agent', 'warm', ['warning']),
  },
  'rating-levels': Object.fromEntries(
    [1, 2, 3, 4, 5].flatMap((level) => [
      [`ratingLevel${level}On`, starMark(level, 'sun')],
      [`ratingLevel${level}Off`, starMark(level, 'off')],
    ]),
  ),
}

// Each of these lies in a folder of its own; one module holds them all.
export const singles = {
  signs: {
    backImg: button('back', 40),
    nextImg: sign('next'),
    upImg: sign('up', 'White'),
    expandDownIcon: sign('down', 'White'),
    arrowLeftImg: sign('next'),
    searchIconImg: sign('search'),
    searchBlackImg: sign('search', 'Onion'),
    clockIcon: sign('clock', 'Gray'),
    plusIcon: signInRing('plus'),
    trashImg: sign('bin', 'RedDark'),
    refreshImg: sign('again'),
    renewIconImg: sign('again', 'White'),
    mailIconImg: sign('mail'),
    downloadIconImg: sign('download'),
    downloadIconImage: sign('download', 'White'),
    shareIconImage: sign('share', 'White'),
    swipeIconImage: sign('flip'),
    xIconImage: signOnDisc('cross', 'Mandy'),
    uploadIcon: sign('upload'),
    uploadButtonImage: signOnDisc('upload'),
    editOrangeIcon: sign('edit'),
    settingIcon: sign('filter'),
    percentIcon: sign('percent', 'Gray'),
    helpCircleImg: sign('help', 'White'),
    flashIcon: sign('flash', 'White'),
  },
  choices: {
    unCheckIconImg: field('White', 'Silver'),
    checkedIcon: choice('Coral', 'Coral'),
    disableCheckedIcon: choice('Silver', undefined, 'Gallery'),
    uncheckIcon: choice('Silver'),
    selectedIcon: signOnDisc('check'),
    selectedImg: sign('check'),
    whiteCheckImg: sign('check', 'White', 3.4),
    addedIcon: signOnDisc('check', 'GreenToast'),
    checkCircleImage: signOnDisc('check'),
    uncheckCircleImage: choice('Silver'),
    radialActiveButtonImg: choice('White', 'White', 'Coral'),
    radialInactiveButtonImg: choice('Silver'),
    shieldIconActiveImg: icon('shield'),
    shieldIconInactiveImg: icon('shield', 'off'),
    activeInsuredMemberIcon: tile('person'),
    inactiveInsuredMemberIcon: tile('person', 'off'),
  },
  toasts: {
    trashToastImage: icon('bin', 'rose'),
    successToastImage: icon('tick'),
    addedToastImage: signInRing('check', 'White'),
    warningToastImage: icon('warning'),
    errorToastImage: icon('stop'),
    warningCircleIcon: icon('caution'),
  },
}
