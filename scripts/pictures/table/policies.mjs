/*
 * Draws the pictures of the policy screens: menu icons, wallet, health check, watermarks and
 * electronic cards. The selected and unselected menus use the same four motifs, told apart only by
 * the 'off' look. Tiny shapes and card backgrounds are written here as paths, while the rest is
 * put together by the shared makers.
 */
import { Colours } from '../colours.mjs'
import { button, icon, plate, scene, sign } from '../kinds.mjs'
import { svg } from '../paper.mjs'
import { disc } from '../shapes.mjs'
import { cardGround, cloth, pageBanner, tableBanner } from '../surfaces.mjs'
import { logo, stamp } from '../words.mjs'

/**
 * One size and edge for the wallet's round actions, so a change here reaches all six of them.
 */
const edged = (name) => button(name, 56, { edge: 'Coral' })

/** Pale rings of a plate in the corner of a card; the card's own colour shows through. */
const cardRings = (x, y) =>
  svg(
    366,
    244,
    `<g fill="none" stroke="#FFF"><path d="${disc(x, y, 112)}" stroke-width="15" opacity=".12"/><path d="${disc(x, y, 78)}" stroke-width="3" opacity=".12"/></g><path d="${disc(x, y, 58)}" fill="#FFF" opacity=".12"/>`,
  )

/**
 * The plate for declareHealthCheckList is about 114 wide, its middle being at 57 as spread
 * assumes. Scaled by 0.649 it becomes 74, which fills the height, and the shift of 10 centres it
 * in the width of 94. The two cardRings calls put the rings in opposite lower corners of a 366 by
 * 244 card, 48 from the side. The cloth for exporting keeps its crosswise lines, as isUpright is
 * not set.
 */
export const folders = {
  'menu-non-select': {
    claims: icon('claim', 'off'),
    menu: icon('menu', 'off'),
    notifications: icon('bell', 'off'),
    policies: icon('policy', 'off'),
  },
  'menu-selected': {
    claimsSelected: icon('claim'),
    menuSelected: icon('menu'),
    notificationsSelected: icon('bell'),
    policiesSelected: icon('policy'),
  },
  'expired-watermark': {
    expiredWatermarkImg: stamp('EXPIRED'),
    expiredWatermarkVIImg: stamp('HẾT HẠN'),
  },
  'policy-detail': {
    policyDetailIconImg: icon('policy'),
    claimGuideLineIconImg: icon('claim'),
  },
  wallet: {
    backButtonImg: button('back', 40, { edge: 'Derby' }),
    creditCardImg: sign('card'),
    iconListImg: sign('list'),
    detailPolicyImg: edged('cover'),
    saveIconImg: edged('download'),
    shareIconImg: edged('share'),
    hopitalIconImg: edged('hospital'),
    detailPolicyIconImg: edged('file'),
    searchCardImg: edged('search'),
    personIcon: svg(
      8,
      11,
      `<path d="${disc(4, 2.6, 2.5)}M0 11V9.6a3.4 3.4 0 0 1 3.4-3.4h1.2A3.4 3.4 0 0 1 8 9.6V11z" fill="#FFF"/>`,
    ),
    userIcon: icon('person'),
    qnaIcon: icon('question', 'warm'),
    scrollIconImg: sign('scroll'),
    walletIconImge: icon('wallet'),
    polygon: svg(
      10,
      7,
      `<path d="M1 1h8L5 6z" fill="${Colours.Onion}" stroke="${Colours.Onion}" stroke-linejoin="round"/>`,
    ),
    cardBackgroundImage: cardRings(318, 188),
    walletCardBackSideImg: cardRings(48, 206),
    baoMinhLogoCard: logo('Bảo\nMinh'),
    emptyCardImg: scene('empty'),
    eCardIcon: icon('ecard'),
    exportBackgroundImg: svg(
      390,
      844,
      cloth(390, 844, { ground: 'SeashellPeach', line: 'SeashellOrangePeach', fades: false }),
    ),
  },
  health: {
    declareHealthCheckList: svg(94, 74, `<g transform="translate(10) scale(.649)">${plate('checklist')}</g>`),
    declareHealthCheckListInfo: tableBanner(183, 'checklist', 'warm', ['stethoscope', 'pencil']),
  },
}

/**
 * Front and back of the electronic card differ only in look. At a height of 217 the motif would be
 * 134.54, so the limit of 92 applies and its middle lies at (279, 108.5). Both page banners start
 * their plate at y = 150 - 124 = 26.
 */
export const singles = {
  policy: {
    allPolicyBannerImg: pageBanner('policy', 'warm', { height: 150 }),
    importPolicyBannerImg: pageBanner('folder', 'warm', { height: 150 }),
    importPolicyImg: icon('folder', 'warm', 'plus', 'leaf'),
    cancelledWaterMarkImg: stamp('CANCELLED'),
    cancelledWaterMarkVIImg: stamp('ĐÃ HỦY'),
    emptyPolicyImg: scene('empty', 'warm', ['pencil']),
    popupCrashedScreenLogo: scene('cracked', 'warm', ['warning']),
    pdfIconImage: icon('file', 'rose'),
    backECardImage: cardGround(345, 217, 'ecard', 'leaf'),
    frontECardImage: cardGround(345, 217, 'ecard', 'warm'),
  },
}
