// Pictures of the welcome pages: a napkin, one big thing whose best part is lifted off, and a cup of coffee.
import { Colours, looks } from './colours.mjs'
import { napkin } from './kinds.mjs'
import { usualLook } from './motifs/index.mjs'
import { lying, shadow, svg } from './paper.mjs'
import { box, heart, number } from './shapes.mjs'
import { signs } from './signs.mjs'

/**
 * A rounded paper, drawn after its shadow so that it covers the middle of it. The colour is a
 * finished value, not a key of Colours.
 */
const sheet = (x, y, width, height, r, colour = '#FFF') =>
  `${shadow(x, y, width, height, r, 9)}<path d="${box(x, y, width, height, r)}" fill="${colour}"/>`

/**
 * A square shadow whose corner radius is half its side is a circle, so the same shadow function
 * serves discs.
 */
const round = (x, y, r, colour = '#FFF') =>
  `${shadow(x - r, y - r, 2 * r, 2 * r, r, 7)}<circle cx="${x}" cy="${y}" r="${number(r)}" fill="${colour}"/>`

/**
 * The round ends reach half the width past each end: from x 60, length 46 and width 6 cover 57 to
 * 109. Here the colour is a key of Colours.
 */
const bar = (x, y, length, colour = 'Negroni', width = 6) =>
  `<path d="M${number(x)} ${number(y)}h${length}" stroke="${Colours[colour]}" stroke-width="${width}" stroke-linecap="round"/>`

/**
 * The look may be undefined. The two discs need a real key, so the usual look is found here, while
 * lying falls back by itself. For r 15 the well is 12 and the motif 17.7 wide.
 */
export const smallPlate = (name, look, x, y, r) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${looks[look ?? usualLook(name)].plate}"/><circle cx="${x}" cy="${y}" r="${number(r * 0.8)}" fill="${looks[look ?? usualLook(name)].well}"/>${lying(name, look, { x, y, size: r * 1.18, edge: 0.7 })}`

/**
 * Placed in the phone's own measures: 112 wide at 14 leaves 14 on either side of the 140, and y +
 * 26 is the middle of the 52 high sheet.
 */
const row = (name, y) =>
  [
    sheet(14, y, 112, 52, 10),
    smallPlate(name, undefined, 36, y + 26, 15),
    bar(60, y + 19, 46),
    bar(60, y + 33, 28),
  ].join('')

/** A phone 140 wide with the app's list of products. */
const phone = [
  sheet(0, 0, 140, 285, 28, Colours.Onion),
  `<path d="${box(7, 7, 126, 271, 21)}" fill="${Colours.SeashellPeach}"/>`,
  `<path d="M28 7h84a21 21 0 0 1 21 21v48H7V28A21 21 0 0 1 28 7z" fill="${Colours.Coral}"/>`,
  `<path d="M24 7v69M29 7v69M112 7v69M117 7v69M7 28h126M7 33h126" stroke="${Colours.Jaffa}" stroke-width="2"/>`,
  `<path d="${box(50, 14, 40, 9, 4.5)}" fill="${Colours.Onion}"/>`,
  `<path d="${box(17, 40, 106, 24, 12)}" fill="#FFF"/>`,
  `<g transform="translate(22 45) scale(.6)"><path d="${signs.search}" fill="none" stroke="${Colours.Coral}" stroke-width="3.6" stroke-linecap="round"/></g>`,
  bar(44, 52, 34, 'Negroni', 5),
  row('car', 86),
  row('house', 214),
].join('')

/** A policy on paper. */
const document = [
  sheet(0, 0, 178, 250, 16),
  `<path d="M16 0h146a16 16 0 0 1 16 16v46H0V16A16 16 0 0 1 16 0z" fill="${Colours.Coral}"/>`,
  lying('shield', 'warm', { x: 34, y: 31, size: 36, edge: 1 }),
  bar(62, 24, 76, 'White', 7),
  bar(62, 40, 46, 'PeachOrang', 6),
  ...[
    ['policy', 92],
    ['clock', 212],
  ].flatMap(([name, y]) => [smallPlate(name, undefined, 34, y, 18), bar(64, y - 7, 84), bar(64, y + 8, 52)]),
].join('')

/** A round tray with something for everyone. */
const tray = `${round(100, 100, 104, Colours.PeachOrang)}<circle cx="100" cy="100" r="97" fill="${Colours.Negroni}"/>${[
  'family',
  'car',
  'house',
  'plane',
  'tooth',
  'scooter',
]
  .map((name, i) => {
    const angle = (i * Math.PI) / 3
    const [x, y] = [100 + 63 * Math.sin(angle), 100 - 63 * Math.cos(angle)].map((n) => Math.round(n))
    return `<circle cx="${x}" cy="${y + 2}" r="29" fill="${Colours.Onion}" opacity=".07"/>${smallPlate(name, undefined, x, y, 28)}`
  })
  .join('')}`

/**
 * x and y are the middle. The white disc stands out 3 all round the green one and parts it from
 * whatever lies below.
 */
const tick = (x, y) =>
  `<circle cx="${x}" cy="${y}" r="17" fill="#FFF"/><circle cx="${x}" cy="${y}" r="14" fill="${Colours.GreenToast}"/><path d="M${x - 6} ${y + 1}l4 4 8-9" fill="none" stroke="#FFF" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round"/>`

/** The part lifted off: a row of a list with a tick. */
const lifted = (name, x, y) =>
  [
    sheet(x, y, 194, 70, 16),
    smallPlate(name, undefined, x + 35, y + 35, 24),
    bar(x + 74, y + 21, 62, 'Onion', 8),
    bar(x + 74, y + 35, 40),
    bar(x + 74, y + 51, 50, 'Orange', 9),
    tick(x + 184, y + 2),
  ].join('')

/**
 * y is the inner end, which must fall under the cup; the line rises 9 from there to the outer end.
 */
const handle = (y, colour) =>
  `<path d="M244 ${y}l17-9" stroke="${colour}" stroke-width="11" stroke-linecap="round"/>`

/**
 * Stacked from the saucer up. The handle comes before the cup's disc of 30, which hides its inner
 * end, about 25 from the middle. Its shadow is the same line drawn 3 lower.
 */
const cup = [
  round(223, 306, 46),
  `<circle cx="223" cy="306" r="40" fill="none" stroke="${Colours.AlbescentWhite}"/>`,
  `<g opacity=".08">${handle(295, Colours.Onion)}</g>`,
  handle(292, '#FFF'),
  round(223, 306, 30),
  `<circle cx="223" cy="306" r="26" fill="${Colours.Onion}"/>`,
  '<circle cx="223" cy="306" r="23.5" fill="none" stroke="#8A4522" stroke-width="2.5"/>',
  `<path d="${heart(223, 307, 13)}" fill="${Colours.Negroni}"/>`,
  `<path d="${heart(223, 308, 6.5)}" fill="#E3B98F"/>`,
].join('')

/**
 * The thing is given in the slide's measures and turned 5 degrees left about the napkin's middle,
 * 135 178. The cup comes last and outside that group, so it stays level and covers whatever
 * reaches under it.
 */
const slide = (thing) =>
  svg(
    273,
    371,
    `${napkin(135, 178, 204, 286, { plate: Colours.Negroni, well: Colours.Derby })}<g transform="rotate(-5 135 178)">${thing}</g>${cup}`,
  )

/**
 * The phone is shifted by 62 32 but the lifted row is not. On the phone the row spans 134 to 204,
 * over the gap between the list rows, which end at 138 and begin again at 214. Moving one means
 * moving the other.
 */
export const phoneSlide = slide(`<g transform="translate(62 32)">${phone}</g>${lifted('family', 40, 166)}`)
/**
 * On the paper the lifted row spans 114 to 184, between the small plates, which end at 110 and
 * begin again at 194.
 */
export const documentSlide = slide(
  `<g transform="translate(46 48)">${document}</g>${lifted('claim', 40, 162)}`,
)
/**
 * The tray's middle, 100 100, shifted by 35 74 lands on 135 174, where the shield stands. Its disc
 * of 42 covers the inner 7 of the motifs around it, whose plates come within 63 - 28 = 35 of the
 * middle.
 */
export const traySlide = slide(
  `<g transform="translate(35 74)">${tray}</g>${round(135, 174, 42)}${smallPlate('shield', 'warm', 135, 174, 36)}${tick(168, 146)}`,
)

/** One big motif with a small one lifted off it. */
export const bigSlide = (name, part) =>
  slide(
    `${lying(name, undefined, { x: 132, y: 168, size: 184, edge: 0.7 })}${round(196, 85, 36)}${smallPlate(part, undefined, 196, 85, 31)}${tick(224, 62)}`,
  )
