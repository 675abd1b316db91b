// Banners as they are published, not built into the app. The sandbox serves them from its resource store.
import { Colours, looks } from './colours.mjs'
import { usualLook } from './motifs/index.mjs'
import { lying, shadow, svg } from './paper.mjs'
import { box, number } from './shapes.mjs'
import { cloth, tableBanner } from './surfaces.mjs'
import { text } from './words.mjs'

const WOOD = '#E8C4A0'

/** A dish on a white plate; what lies on it is drawn 40 wide around the middle. */
const dish = (x, y, r, food) =>
  `${shadow(x - r, y - r, 2 * r, 2 * r, r, 5)}<circle cx="${x}" cy="${y}" r="${r}" fill="#FFF"/><circle cx="${x}" cy="${y}" r="${number(r * 0.84)}" fill="${Colours.Romance}" stroke="${Colours.AlbescentWhite}"/><g transform="translate(${x} ${y}) scale(${number(r / 35)})" stroke-linecap="round">${food}</g>`

/**
 * Four arches in a row, each as wide as width: the first bends up and every t mirrors the one
 * before. From -18 with a width of 9 the line ends at 18. The control point lies 5.5 off the line,
 * so an arch rises half of that, 2.75. The colour is a key of Colours, not a value.
 */
const wave = (y, colour, x = -18, width = 9) =>
  `<path d="M${x} ${y}q${width / 2}-5.5 ${width} 0t${width} 0t${width} 0t${width} 0" fill="none" stroke="${Colours[colour]}" stroke-width="5.6"/>`

/**
 * The plate's inner circle has a radius of 0.84 * 35 = 29.4 in these units, so the outer waves are
 * shorter than the middle ones: the top one runs from -8 to 12, the middle one from -20 to 16.
 */
const greens = [
  wave(-16, 'Atlantis', -8, 5),
  wave(-8, 'GreenToast'),
  wave(0.5, 'VidaLocal', -20),
  wave(9, 'Atlantis', -17),
  wave(17.5, 'GreenToast', -12, 6.5),
].join('')

const fish = `<path d="M-27 1C-18-13 5-14 15-1L27-11c3 0 2 23-1 23L15 4C5 15-18 13-27 1z" fill="${Colours.Coral}"/><path d="M-7-6q5 7 0 14M1-6q5 7 0 14" fill="none" stroke="${Colours.PeachOrang}" stroke-width="2.6"/><circle cx="-18" cy="0" r="2" fill="${Colours.Onion}"/><path d="M-3 20q8 1 17-3" fill="none" stroke="${Colours.GreenToast}" stroke-width="4"/>`

/**
 * Moved first and turned second, so an egg turns around its own middle and x and y stay in the
 * units of the dish.
 */
const egg = (x, y, degrees) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees})"><ellipse rx="9" ry="11.5" fill="#FFF"/><circle cy="1" r="5.2" fill="${Colours.Yellow}"/></g>`
/**
 * What comes later is painted over what came before, so the broth has to stay first. Its radius of
 * 28 leaves a narrow rim of the inner circle, which reaches 29.4.
 */
const stew = `<circle r="28" fill="#C0622F"/>${egg(-9, -7, -15)}${egg(10, -9, 20)}<path d="${box(-14, 8, 13, 11, 3)}${box(5, 7, 13, 11, 3)}" fill="${WOOD}"/><path d="M-14 12h13M5 11h13" stroke="${Colours.Derby}" stroke-width="2.4"/>`

const soup = `<circle r="28" fill="${Colours.ColonialWhite}"/><circle cx="-6" cy="-9" r="8.5" fill="${Colours.Mandy}"/><circle cx="9" cy="6" r="8.5" fill="${Colours.Mandy}"/><circle cx="-10" cy="11" r="3.4" fill="none" stroke="${Colours.GreenToast}" stroke-width="2.6"/>`

/**
 * Drawn as large as the other food although its plate is small, since dish scales it: at a radius
 * of 20 the 27 here become about 15.4, within an inner circle of 16.8.
 */
const sauce = `<circle r="27" fill="${Colours.Yellow}"/><circle cx="-8" cy="-6" r="4" fill="${Colours.RedDark}"/><circle cx="9" cy="2" r="4" fill="${Colours.RedDark}"/><circle cx="-3" cy="11" r="4" fill="${Colours.RedDark}"/><circle cx="6" cy="-12" r="3.4" fill="#FFF"/>`

/** A round wooden board with a meal for everyone. */
const meal = [
  `<circle cx="345" cy="190" r="129" fill="${WOOD}"/><circle cx="345" cy="187" r="121" fill="${Colours.Negroni}"/><circle cx="345" cy="187" r="113" fill="none" stroke="${WOOD}"/>`,
  dish(278, 146, 35, greens),
  dish(354, 112, 36, stew),
  dish(304, 248, 36, fish),
  dish(396, 250, 36, soup),
  dish(346, 184, 20, sauce),
].join('')

/**
 * The card turns around its own middle: 30 + 120 / 2 = 90 and 189 + 74 / 2 = 226. The darker band
 * starts at 232 and ends at 232 + 22 + 9 = 263, the card's lower edge, with the same corners of 9.
 * Whoever moves the card has to change all of these together.
 */
const card = `<g transform="rotate(-7 90 226)">${shadow(30, 189, 120, 74, 9)}<path d="${box(30, 189, 120, 74, 9)}" fill="${Colours.Coral}"/><path d="M30 232h120v22a9 9 0 0 1-9 9H39a9 9 0 0 1-9-9z" fill="${Colours.Jaffa}"/>${lying('shield', 'warm', { x: 51, y: 210, size: 24, edge: 1 })}<path d="M70 205h36M70 214h24M44 248h22M73 248h14M94 248h14" stroke="${Colours.Romance}" stroke-width="4" stroke-linecap="round"/></g>`

/** One thing on a plate that reaches over the edge of the screen. */
const plated = (name, look = usualLook(name)) =>
  `${shadow(212, 58, 258, 258, 129, 8)}<circle cx="341" cy="187" r="129" fill="#FFF"/><circle cx="341" cy="187" r="108" fill="${looks[look].plate}"/><circle cx="341" cy="187" r="96" fill="${looks[look].well}"/>${lying(name, look, { x: 318, y: 184, size: 138, degrees: -5, edge: 0.8 })}`

/**
 * The place is spread last and may override x and align. In heroBanner titles stand at 97 and 126
 * and the lines start at 151, so there is room for two titles; a third would come to 155, onto the
 * first line.
 */
const line = (words, colour, place) => text(words, colour, { x: 15, align: 'start', ...place })

/** The top of the home screen, 390 by 299. The search field covers the uppermost 45. */
export const heroBanner = ({ title, lines, thing }) =>
  svg(390, 299, [
    cloth(390, 299, { ground: 'Derby', line: 'SeashellOrangePeach' }),
    thing === 'meal' ? meal + card : plated(thing),
    ...title.map((words, i) => line(words, 'Onion', { y: 97 + i * 29, size: 22 })),
    ...lines.map((words, i) => line(words, 'Onion', { y: 151 + i * 18, size: 12, face: 'regular' })),
  ])

/** A strip between the sections of the home screen, 360 by 96. */
export const flashBanner = ({ title, lines, thing }) => {
  const look = usualLook(thing)
  // Two grounds serve all looks: whatever isn't warm gets the second one.
  const ground = look === 'warm' ? Colours.Negroni : Colours.ColonialWhite
  // The circle reaches from 246 to 386 and from -20 to 120, past the strip on three sides, so it
  // is clipped to the rounded paper, and the thing with it. The words come after the group and
  // aren't clipped. Only the first title and the first line are shown.
  return svg(360, 96, [
    `<defs><clipPath id="paper"><path d="${box(0, 0, 360, 96, 16)}"/></clipPath></defs>`,
    `<g clip-path="url(#paper)"><path d="M0 0h360v96H0z" fill="${ground}"/><circle cx="316" cy="50" r="70" fill="${Colours.OrangeLight}"/>`,
    lying(thing, look, { x: 302, y: 47, size: 66, degrees: -5, edge: 1 }),
    '</g>',
    text(title[0], 'Onion', { x: 20, y: 41, size: 17, align: 'start' }),
    text(lines[0], 'Onion', { x: 20, y: 62, size: 12, face: 'regular', align: 'start' }),
  ])
}

/** The head of a product's page. */
export const productBanner = (thing) => tableBanner(219, thing)
