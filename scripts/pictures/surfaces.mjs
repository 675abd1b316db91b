// Cloths, banners and the papers that lie on them.
import { Colours, looks } from './colours.mjs'
import { napkin, plate } from './kinds.mjs'
import { usualLook } from './motifs/index.mjs'
import { lying, shadow, svg } from './paper.mjs'
import { box, number } from './shapes.mjs'

const PERIOD = 40

/** The pairs of lines of the tablecloth, 2 wide and 4 apart. */
function lines(length, first, draw) {
  let path = ''
  for (let at = first; at < length; at += PERIOD) path += draw(at) + draw(at + 6)
  return path
}

/**
 * A piece of tablecloth. Where words stand at the left, the lines come in beside them; where words move over it, no
 * line lies crosswise.
 */
export function cloth(
  width,
  height,
  { ground, line, top = 27, fades = true, isUpright = false, corner = 0 },
) {
  const crosswise = isUpright ? '' : lines(height, top, (y) => `M0 ${y}h${width}`)
  const pattern = lines(width, 27, (x) => `M${x} 0v${height}`) + crosswise
  const fade = `<defs><linearGradient id="fade" gradientUnits="userSpaceOnUse" x1="${number(width * 0.45)}" x2="${number(width * 0.75)}"><stop stop-color="${Colours[line]}" stop-opacity="0"/><stop offset="1" stop-color="${Colours[line]}"/></linearGradient></defs>`
  const field = `<rect width="${width}" height="${height}"${corner ? ` rx="${corner}"` : ''} fill="${Colours[ground]}"/>`
  return `${fades ? fade : ''}${field}<path d="${pattern}" stroke="${fades ? 'url(#fade)' : Colours[line]}" stroke-width="2"/>`
}

const paper = (width, height, r, colour) =>
  `${shadow(0, 0, width, height, r)}<path d="${box(0, 0, width, height, r)}" fill="${colour}"/>`

/** A white paper with a coloured head, a picture and three lines: an identity card, a form, a list. */
export function slip(name, look = usualLook(name)) {
  const { a, plate: ground } = looks[look]
  return (
    paper(92, 60, 8, Colours.White) +
    `<path d="M8 0h76a8 8 0 0 1 8 8v6H0V8a8 8 0 0 1 8-8z" fill="${a}"/><path d="M10 7h26" stroke="#FFF" stroke-width="4" stroke-linecap="round"/>` +
    `<path d="${box(10, 20, 27, 33, 4)}" fill="${ground}"/>${lying(name, look, { x: 23.5, y: 36.5, size: 23, edge: 0.8 })}` +
    `<path d="M46 26h34M46 36h24M46 46h30" stroke="${ground}" stroke-width="4.5" stroke-linecap="round"/>`
  )
}

/** A bank card. */
export const bankCard = () =>
  paper(92, 60, 8, Colours.Coral) +
  `<path d="M0 12h92v12H0z" fill="${Colours.Onion}"/><path d="${box(10, 31, 15, 11, 3)}" fill="${Colours.Yellow}"/>` +
  `<circle cx="76" cy="42" r="9" fill="${Colours.Romance}"/><circle cx="76" cy="42" r="5.5" fill="${Colours.Negroni}"/>` +
  `<path d="M10 51h12M28 51h10M44 51h10" stroke="#FFF" stroke-width="3.5" stroke-linecap="round"/>`

/** The banner of a stage: cloth with one paper turned 6 degrees left; the screen writes beside it. */
export const stageBanner = (content) =>
  svg(
    390,
    84,
    `${cloth(390, 84, { ground: 'Derby', line: 'SeashellOrangePeach' })}<g transform="rotate(-6 328 42) translate(282 12)">${content}</g>`,
  )

/** The head of a page: cloth with the plate of a scene at the right. */
export const pageBanner = (name, look, { height = 188, ground = 'Coral', line = 'Jaffa' } = {}) =>
  svg(
    390,
    height,
    `${cloth(390, height, { ground, line, top: 6 })}<g transform="translate(262 ${number(height - 124)})">${plate(name, look)}</g>`,
  )

/** A card's ground: pale, with cloth and one motif at the right; the screen writes beside it. */
export function cardGround(
  width,
  height,
  name,
  look = usualLook(name),
  { ground = 'SerenadeLight', line = 'Derby' } = {},
) {
  const size = Math.min(height * 0.62, 92)
  return svg(
    width,
    height,
    cloth(width, height, { ground, line, corner: 16 }) +
      lying(name, look, { x: width - size * 0.5 - 20, y: height / 2, size }),
  )
}

/** A plate on its napkin with a thing from the table at each side, for pictures wider than high. */
function spread(width, height, name, look, beside, linen = looks[look]) {
  const scale = Math.min(height / 150, width / 250)
  const [x, y] = [width / 2, height / 2]
  const things = beside.map((thing, i) =>
    lying(thing, undefined, {
      x: x + (i ? 1 : -1) * 97 * scale,
      y: y + (i ? 26 : -20) * scale,
      size: 56 * scale,
      degrees: i ? 8 : -8,
    }),
  )
  return `<g transform="translate(${number(x)} ${number(y)}) scale(${number(scale)}) translate(-57 -57)">${napkin(57, 57, 128, 128, linen)}${plate(name, look)}</g>${things.join('')}`
}

export const strip = (width, height, name, look = usualLook(name), beside = ['cup', 'sprig']) =>
  svg(width, height, spread(width, height, name, look, beside))

/** The same on cloth, across the whole screen. */
export const tableBanner = (height, name, look = usualLook(name), beside = ['cup', 'sprig']) =>
  svg(
    390,
    height,
    cloth(390, height, { ground: 'Derby', line: 'SeashellOrangePeach', fades: false }) +
      spread(390, height, name, look, beside, { plate: Colours.Negroni, well: Colours.Derby }),
  )
