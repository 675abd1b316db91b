// What a handle can be: an icon, a tile, a scene or a sign. Each function gives a whole picture.
import { Colours, looks } from './colours.mjs'
import { usualLook } from './motifs/index.mjs'
import { cut, lying, svg } from './paper.mjs'
import { number } from './shapes.mjs'
import { signs } from './signs.mjs'

/** A small second motif in the lower right corner tells what is the matter with the first. */
const badge = (name, look) => lying(name, look, { x: 17.9, y: 17.9, size: 11.4, edge: 2 })

/** The bare motif, 24 wide. */
export const icon = (name, look, mark, markLook) =>
  svg(
    24,
    24,
    mark ? `<g transform="scale(.9)">${cut(name, look)}</g>${badge(mark, markLook)}` : cut(name, look),
  )

/** The motif upright on a plate, 56 wide. */
export function tile(name, look = usualLook(name)) {
  const { plate, well } = looks[look]
  return svg(
    56,
    56,
    `<circle cx="28" cy="28" r="28" fill="${plate}"/><circle cx="28" cy="28" r="22.5" fill="${well}"/>${lying(name, look, { x: 28, y: 28, size: 33, edge: 1.3 })}`,
  )
}

const plateShadow = `<defs><radialGradient id="soft"><stop offset=".86" stop-color="${Colours.Onion}" stop-opacity=".16"/><stop offset="1" stop-color="${Colours.Onion}" stop-opacity="0"/></radialGradient></defs>`

/** A white plate 114 wide with a motif turned 5 degrees left. */
export const plate = (name, look = usualLook(name), x = 57, y = 57) =>
  `${plateShadow}<circle cx="${x}" cy="${y + 3}" r="62" fill="url(#soft)"/><circle cx="${x}" cy="${y}" r="57" fill="#FFF"/><circle cx="${x}" cy="${y}" r="47" fill="${looks[look].well}"/>${lying(name, look, { x, y, size: 86, degrees: -5, edge: 1 })}`

/** A checked napkin turned 8 degrees right. */
export function napkin(x, y, width, height, { plate, well }) {
  const [left, top] = [-width / 2, -height / 2]
  const inset = Math.min(width, height)
  const lines = (length) => [0.13, 0.19].flatMap((f) => [-length / 2 + f * inset, length / 2 - f * inset])
  const path =
    lines(width)
      .map((at) => `M${number(at)} ${top}v${height}`)
      .join('') +
    lines(height)
      .map((at) => `M${left} ${number(at)}h${width}`)
      .join('')
  return `<g transform="translate(${x} ${y}) rotate(8)"><rect x="${left}" y="${top}" width="${width}" height="${height}" rx="${number(inset * 0.14)}" fill="${plate}"/><path d="${path}" stroke="${well}" stroke-width="2.5"/></g>`
}

const BESIDE = {
  warm: ['cup', 'warm'],
  leaf: ['sprig', 'leaf'],
  sky: ['pencil', 'warm'],
  sun: ['cup', 'warm'],
  rose: ['sprig', 'leaf'],
  quiet: ['cup', 'quiet'],
}

/** Napkin, plate and motif, with one thing from the table at the lower right, 160 wide. */
export function scene(name, look = usualLook(name), beside = BESIDE[look]) {
  const [thing, thingLook] = [beside].flat()
  return svg(
    160,
    160,
    napkin(78, 78, 128, 128, looks[look]) +
      plate(name, look, 78, 78) +
      lying(thing, thingLook, { x: 132, y: 130, size: 46, degrees: 8 }),
  )
}

const strokes = (name, colour, width) =>
  `<path d="${signs[name]}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

/** A sign in one colour, 24 wide. */
export const sign = (name, colour = 'Coral', width = 2) => svg(24, 24, strokes(name, Colours[colour], width))

/** A sign on a disc of colour, 24 wide. */
export const signOnDisc = (name, disc = 'Coral', colour = 'White') =>
  svg(
    24,
    24,
    `<circle cx="12" cy="12" r="11" fill="${Colours[disc]}"/><g transform="translate(4.8 4.8) scale(.6)">${strokes(name, Colours[colour], 3.2)}</g>`,
  )

/** A sign in a ring of its own colour, 24 wide. */
export const signInRing = (name, colour = 'Coral') =>
  svg(
    24,
    24,
    `<circle cx="12" cy="12" r="10" fill="none" stroke="${Colours[colour]}" stroke-width="1.8"/><g transform="translate(4.8 4.8) scale(.6)">${strokes(name, Colours[colour], 3)}</g>`,
  )

/** A round button: a disc with an edge and a sign in the middle. */
export const button = (name, size, { disc = 'White', edge = disc, colour = 'Coral' } = {}) =>
  svg(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${(size - 1) / 2}" fill="${Colours[disc]}" stroke="${Colours[edge]}"/><g transform="translate(${number(size / 2 - size * 0.23)} ${number(size / 2 - size * 0.23)}) scale(${number((size * 0.46) / 24)})">${strokes(name, Colours[colour], 2.2)}</g>`,
  )
